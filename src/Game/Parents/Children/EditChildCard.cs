using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Views;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the card on which a child gets its name, age and picture.</summary>
internal static class EditChildCard
{
    public static ViewEditChild Add(Node viewport, WarningWindow question)
    {
        var card = viewport.AddCard("EditChild", 406, lyingTop: 48);
        var disc = card.AddUi("Disc", new(450), At(540, 317));
        disc.Add(new UiImage { Color = Palette.Cream, Radius = 230 });
        var avatar = card.AddUi("Avatar", new(420), At(540, 317));
        var drift = card.AddUi("Fireflies", new(900, 400), At(540, 300)).Add(new ParticleSystem { PlaysOnStart = false, Effect = Fireflies });
        var burst = card.AddUi("Burst", new(10), At(540, 317)).Add(new ParticleSystem { PlaysOnStart = false, Effect = Hearts });

        var ageQuestion = card.AddLine("How old is your child?", new(125, 785), 830, 46, ButtonColor.Ink);
        ageQuestion.HasTags = false;
        var friendQuestion = card.AddLine("Choose a friend", new(125, 1022), 830, 46, ButtonColor.Ink);
        var ages = Enumerable.Range(2, 7).Select(age => AddAge(card, age)).ToList();
        var avatars = ChildPieces.Avatars.Avatars.Where(entry => entry.Type != AvatarType.None).Select((entry, i) => AddAvatar(card, entry, i)).ToList();
        var delete = card.AddLink("Delete", new(540, 1690), new(700, 90), color: Palette.TomatoShade);
        delete.Node.GetBelow<Label>()!.HasTags = false;
        var done = card.AddPlateButton("Done", new(500, 146), ButtonColor.Leaf, At(540, 1545), "Done", 76, isPill: true);
        var name = card.AddField("Name", At(540, 645), ProfileData.DEFAULT_NAME, mark: Art.Parents.MarkPencil, maxLength: 20);
        LyingLayout.Of(card)
            .Put(disc, 96, 270, 460, 460)
            .Put(avatar, 111, 285, 430, 430)
            .Put(drift.Node, 26, 100, 600, 800)
            .Put(burst.Node, 321, 495, 10, 10)
            .Put(name.Node, 664, 88, 1104, 116, lip: 0)
            .Put(ageQuestion.Node, 672, 215, 1090, 74, 52)
            .Put(friendQuestion.Node, 672, 429, 1090, 74, 52)
            .Put(delete.Node, 676, 870, 500, 92, 50, align: TextAlign.Left)
            .PutPlate(done.Node, 1208, 850, 560, 128);
        return card.Add(new ViewEditChild
        {
            BackButton = card.AddBack(),
            ForwardButton = done,
            AvatarRenderer = avatar.Add(new UiImage { Sprite = Art.Parents.AvatarNone, CatchesTouches = false }),
            SelectableAges = ages,
            SelectableAvatars = avatars,
            NameInput = name,
            DeleteButton = delete,
            AgeQuestion = ageQuestion,
            ConfirmationWindow = question,
            BackgroundParticles = drift,
            AvatarParticles = burst,
        });
    }

    private static AgeSelectionButton AddAge(Node card, int age)
    {
        var node = card.AddUi($"Age {age}", new(108, 128), At(540 + (age - 5) * 118, 893));
        LyingLayout.Of(card).Put(node, 664 + (age - 2) * 160.8f, 292, 139, 112, lip: 10);
        var plate = node.Add(new UiImage { Sprite = Art.Parents.Row });
        node.AddUiFill("Text").Add(new Label { Text = $"{age}", Size = 62, Weight = 115, Color = ButtonColor.Ink });
        return node.Add(new AgeSelectionButton
        {
            Age = age,
            ButtonFill = plate,
            SelectedFillSprite = Art.Ui.PlateLeaf,
            SelectedTextColor = ButtonColor.CreamText,
            DeselectedTextColor = ButtonColor.Ink,
        });
    }

    private static AvatarSelectionButton AddAvatar(Node card, AvatarEntry avatar, int index)
    {
        var node = card.AddUi(avatar.Type.ToString(), new(162), At(540 + (index % 5 - 2) * 168, 1150 + index / 5 * 182));
        LyingLayout.Of(card).Put(node, 673 + index % 5 * 234, 507 + index / 5 * 166, 150, 150);
        var picture = node.Add(new UiImage { Sprite = avatar.Sprite });
        var ring = node.AddUi("Ring", new(162), new(0, 2));
        ring.Add(new UiImage { Sprite = Art.Parents.AvatarRing, CatchesTouches = false });
        ring.AddUi("Tick", new(56), new(58, -52)).Add(new UiImage { Sprite = Art.Ui.Tick, CatchesTouches = false });
        ring.Active = false;
        return node.Add(new AvatarSelectionButton { AvatarType = avatar.Type, AvatarImage = picture, Ring = ring, CustomSelectableColors = false });
    }

    private static ParticleEffect Fireflies => new()
    {
        Sprites = [Art.Particles.Sparkle],
        Colors = [Palette.Sunny.WithAlpha(0.4f)],
        Loops = true,
        Rate = 1.5f,
        Life = (3, 5),
        Speed = (8, 24),
        Size = (18, 40),
        Spin = (-20, 20),
        Shape = EmitterShape.Box,
        EmitterSize = new(900, 360),
    };

    private static ParticleEffect Hearts => new()
    {
        Sprites = [Art.Particles.Heart, Art.Particles.Sparkle],
        Colors = [Palette.Rose, Palette.Sunny, Palette.Plum],
        Duration = 0.1f,
        Burst = 16,
        Life = (0.5f, 1),
        Speed = (300, 700),
        Drag = 2.5f,
        Size = (28, 60),
        Spin = (-120, 120),
        Shape = EmitterShape.Ring,
        EmitterSize = new(210, 210),
    };
}
