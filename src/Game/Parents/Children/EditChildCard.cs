/*
 * Lays out the editing card for both ways of holding the screen and hands its pieces to a
 * ViewEditChild. Upright places are given as each piece is made and lying ones through
 * LyingLayout.Of(card), so moving a piece usually means changing both. AddAge and AddAvatar build
 * the choices and register their own lying places. The Done button is different: its lying width
 * depends on whether the editor is adding a child, so an action works it out when the layout is
 * applied.
 */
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
        var place = card.AddUi("Place", new(450), At(540, 317));
        // The layout moves the place around it, while the editor is given only this inner node.
        var friend = place.AddUiFill("Friend");
        var disc = friend.AddUiFill("Disc").Add(new UiImage { Color = Palette.Cream, Radius = 225, CatchesTouches = false });
        var avatar = friend.AddUi("Avatar", new(420));
        // Neither particle system plays on start, so nothing flies until it is told to.
        var drift = card.AddUi("Fireflies", new(900, 400), At(540, 300)).Add(new ParticleSystem { PlaysOnStart = false, Effect = Fireflies });
        var burst = card.AddUi("Burst", new(10), At(540, 317)).Add(new ParticleSystem { PlaysOnStart = false, Effect = Hearts });

        var ageQuestion = card.AddLine("How old is your child?", new(125, 785), 830, 46, ButtonColor.Ink);
        ageQuestion.HasTags = false;
        var friendQuestion = card.AddLine("Choose a friend", new(125, 1022), 830, 46, ButtonColor.Ink);
        // The second number is a count, not an end: the ages are 2 to 7.
        var ages = Enumerable.Range(2, 6).Select(age => AddAge(card, age)).ToList();
        // None is filtered out before the index is counted, so it leaves no gap in the grid.
        var avatars = ChildPieces.Avatars.Avatars.Where(entry => entry.Type != AvatarType.None).Select((entry, i) => AddAvatar(card, entry, i)).ToList();
        var title = card.AddTitle("", 0, lyingLines: 2);
        title.HasTags = false;
        var lead = card.AddLead("", default, lyingTop: 402, lines: 2);
        var delete = card.AddLink("Delete", new(540, 1690), new(700, 90), color: Palette.TomatoShade);
        delete.Node.GetBelow<Label>()!.HasTags = false;
        var done = card.AddPlateButton("Done", new(500, 146), ButtonColor.Leaf, At(540, 1545), "Done", 76, isPill: true);
        var name = card.AddField("Name", At(540, 645), "Type a name", mark: Art.Parents.MarkPencil, maxLength: 20);
        LyingLayout.Of(card)
            .Show(title.Node, whenLying: true)
            .Show(lead.Node, whenLying: true)
            .Put(place, 101, 477, 450, 450)
            .Put(drift.Node, 26, 100, 600, 800)
            .Put(burst.Node, 321, 697, 10, 10)
            .Put(name.Node, 664, 84, 1104, 108, lip: 0)
            .Put(ageQuestion.Node, 672, 200, 1090, 66, 46)
            .Put(friendQuestion.Node, 672, 374, 1090, 66, 46)
            .Put(delete.Node, 676, 882, 500, 92, 50, align: TextAlign.Left);
        // The question window comes from the caller and outlives this line: the face is put into
        // its picture, so each call of Add leaves one more there. It stays off until the editor,
        // which gets it as LostFace, has a use for it.
        var lost = FurlessFace.Add(question.Picture.Node, question.Picture.Node.Rect!.Size.X);
        lost.Face.Active = false;
        // Declared ahead because the layout action below captures it, but assigned only in the
        // return. The action must therefore not run before that, or it would read null.
        ViewEditChild editor = null!;
        LyingLayout.Of(card).Do(isLying =>
        {
            // Alone on its line, it fills that.
            var width = editor.IsAdding ? 1104 : 560;
            // Taking off half the width keeps the right edge at 808 for both sizes: the middle is
            // at 256 for 1104 and at 528 for 560.
            done.Node.Rect!.Offset = isLying ? new(808 - width / 2, -392) : At(540, 1545);
            done.Node.Rect.SizeDelta = isLying ? new(width, 124) : new(500, 146);
            // The turn gives the name field another box as well, so the name has to be fitted
            // again.
            editor.FitName();
        });
        return editor = card.Add(new ViewEditChild
        {
            Title = title,
            Lead = lead,
            Friend = friend,
            FriendDisc = disc,
            BackButton = card.AddBack(),
            ForwardButton = done,
            AvatarRenderer = avatar.Add(new UiImage { Sprite = Art.Parents.AvatarNone, CatchesTouches = false }),
            FurlessFace = FurlessFace.Add(avatar, 420),
            LostFace = lost,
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
        // 4.5 is the middle of 2 to 7, which centres the row on 540: age 2 stands at 195 and age 7
        // at 885.
        var node = card.AddUi($"Age {age}", new(124, 128), At(540 + (age - 4.5f) * 138, 893));
        // Here the place is counted from the left edge. Age 7 starts at 1599 and ends at 1768,
        // just where the name field of 664 + 1104 ends; other ages or widths would break that
        // line.
        LyingLayout.Of(card).Put(node, 664 + (age - 2) * 187, 270, 169, 88, lip: 10);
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
        // Five to a row. Index 7 is column 2 of row 1 and stands at (540, 1332). The whole-number
        // division has to come before the multiplication, as it rounds down to the row.
        var node = card.AddUi(avatar.Type.ToString(), new(162), At(540 + (index % 5 - 2) * 168, 1150 + index / 5 * 182));
        LyingLayout.Of(card).Put(node, 667 + index % 5 * 221, 434 + index / 5 * 209, 215, 215);
        var picture = node.Add(new UiImage { Sprite = avatar.Sprite });
        var ring = node.AddUiFill("Ring");
        (ring.Rect!.OffsetMin, ring.Rect.OffsetMax) = (new(0, 2), new(0, 2));
        ring.Add(new UiImage { Sprite = Art.Parents.AvatarRing, CatchesTouches = false });
        ring.AddUi("Tick", new(56), new(-23, 29), new(1, 0)).Add(new UiImage { Sprite = Art.Ui.Tick, CatchesTouches = false });
        // AvatarSelectionButton compares this with IsSelected, so an unselected button must start
        // with its ring off for the first selection to pop.
        ring.Active = false;
        return node.Add(new AvatarSelectionButton { AvatarType = avatar.Type, AvatarImage = picture, Ring = ring, CustomSelectableColors = false });
    }

    /// <summary>
    /// Loops thinly: at 1.5 a second and a life of 3 to 5, about six are in sight once it has run
    /// for a while.
    /// </summary>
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

    /// <summary>
    /// Does not ask to loop, so one play gives a single burst of 16, which Drag slows down as it
    /// flies apart.
    /// </summary>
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
