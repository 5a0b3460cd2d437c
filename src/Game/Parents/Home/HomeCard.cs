using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the first card: two who read by the lamp, the children, and six tiles.</summary>
internal static class HomeCard
{
    private const float Top = 641;

    public static ViewParentsAreaNavigation Add(Node viewport, MessageWindow messages, ConfirmationWindow question, WarningWindow warning, VerifyWithPasswordWindow password)
    {
        var card = viewport.AddUiFill("Home");
        var layout = LyingLayout.Of(card);
        AddLamp(card);
        var paper = card.AddUi("Paper", new(976, Bottom - Top), At(540, (Top + Bottom) / 2));
        paper.Add(new UiImage { Sprite = Art.Parents.PanelSheet });
        AddReaders(card);
        var title = card.AddLine("For grown-ups", new(205, 122), 820, 84, ButtonColor.Ink, weight: 125);
        var heading = card.AddLine("Your children", new(128, 726), 800, 58, ButtonColor.Ink, weight: 115);
        var children = card.AddChildren(At(540, 928), place: 274, face: 214, nameSize: 50, isForParents: true);
        var line = card.AddUi("Line", new(806, 6), At(540, 1102));
        line.Add(new UiImage { Color = Line, Radius = 3 });
        var privacy = card.AddLink("Privacy policy", new(382, 1690), new(290, 62), 40, ButtonColor.SoftInk);
        var dot = card.AddUi("Dot", new(8), At(540, 1692));
        dot.Add(new UiImage { Color = ButtonColor.SoftInk, Radius = 5 });
        var terms = card.AddLink("Terms of use", new(692, 1690), new(270, 62), 40, ButtonColor.SoftInk);
        var delete = card.AddLink("Delete account", new(540, 1744), new(400, 50), 38, ButtonColor.Warning);
        layout.Put(paper, 96, 292, 1728, 742, lip: 22)
            .Put(title.Node, 244, 44, 900, 120, 84).AtTop()
            .Put(heading.Node, 164, 324, 520, 90, 60)
            .Show(line, whenLying: false)
            .Put(privacy.Node, 970, 936, 320, 72, 42)
            .Put(dot, 1295, 967, 10, 10)
            .Put(terms.Node, 1312, 936, 310, 72, 42)
            .Put(delete.Node, 164, 936, 420, 72, 42, align: TextAlign.Left);

        var signIn = AddTile(card, "Sign In", Art.Parents.IconSignIn, 2, 1);
        return card.Add(new ViewParentsAreaNavigation
        {
            BackButton = card.AddBack(),
            ChildrenContainer = children,
            MessageWindow = messages,
            ConfirmationWindow = question,
            WarningWindow = warning,
            VerifyWithPasswordWindow = password,
            BtnPrintables = AddTile(card, "Printables", Art.Parents.IconPrintables, 0, 0),
            BtnNews = AddTile(card, "Tips", Art.Parents.IconNews, 1, 0),
            BtnQuestions = AddTile(card, "Questions", Art.Parents.IconQuestions, 2, 0),
            BtnFeedback = AddTile(card, "Feedback", Art.Parents.IconFeedback, 0, 1),
            BtnSettings = AddTile(card, "Settings", Art.Parents.IconSettings, 1, 1),
            BtnSignIn = signIn,
            SignInIcon = signIn.Node.Child("Icon")!.Get<UiImage>()!,
            BtnPrivacyPolicy = privacy,
            BtnTermsOfUse = terms,
            BtnDeleteAccount = delete,
        });
    }

    private static void AddLamp(Node card)
    {
        var place = card.AddUi("Light", Vector2.Zero, At(858, Top));
        var glow = place.AddUi("Glow", new(560), new(0, 341)).Add(new UiImage { Sprite = Art.Particles.Glow, Color = Color.Hex("#FFE9A0"), CatchesTouches = false });
        glow.Node.Add(new LampGlow { Light = glow });
        place.AddImage("Lamp", card.Session.Get<Drawings>().Sprite(Art.Parents.PropLamp, "lamp"), new(0, 209), new(148, 421));
        LyingLayout.Of(card).Set(place, new(1622 - 960, 540 - 292), scale: 0.62f);
    }

    /// <summary>They sit on the paper's edge, with their shadows on it.</summary>
    private static void AddReaders(Node card)
    {
        var place = card.AddUi("Readers", Vector2.Zero, At(450, 650));
        place.AddShadow(new(0, 6), new(300, 32));
        place.AddShadow(new(243, 6), new(200, 32));
        var reader = place.AddUiWumble("Reader", WumbleSkins.LightningFluff, height: 397);
        reader.Node.AddUi("Glasses", new(317, 397), new(0, 0), new(0.5f, 0), new(0.5f, 0)).Add(new UiImage { Sprite = Art.Parents.PropGlasses, CatchesTouches = false });
        place.AddUiWumble("Listener", WumbleSkins.OrangeFluff, new(243, 0), 269);
        place.AddUi("Book", new(202, 137), new(75, 60)).Add(new UiImage { Sprite = Art.Parents.PropBook, CatchesTouches = false });
        place.AddUi("Paw", new(51, 39), new(-21, 48)).Add(new UiImage { Sprite = Art.Parents.PropPaw, CatchesTouches = false });
        place.AddUi("OtherPaw", new(42, 32), new(171, 51)).Add(new UiImage { Sprite = Art.Onboarding.Paw, CatchesTouches = false });
        var plant = card.AddUi("Plant", new(159), At(196, 570));
        plant.AddShadow(new(0, -74), new(120, 32));
        plant.AddUiFill("Picture").Add(new UiImage { Sprite = Art.Parents.PropPlant, CatchesTouches = false });
        LyingLayout.Of(card).Set(place, new(1290 - 960, 540 - 300), scale: 0.665f).Show(plant, whenLying: false);
    }

    private static AnimatableButton AddTile(Node card, string text, DrawingName icon, int column, int row)
    {
        var tile = card.AddRow(text, new(246, 254), At(266 + column * 274, 1246 + row * 274));
        var picture = tile.AddUi("Icon", new(154), new(0, 38));
        picture.Add(new UiImage { Sprite = icon, CatchesTouches = false });
        var words = tile.AddUi("Text", new(204, 56), new(0, -66));
        words.Add(new Label { Text = text, Size = 44, MinSize = 30, Weight = 112, Color = ButtonColor.Ink, Wraps = false });
        LyingLayout.Of(card)
            .Put(tile, 840 + column * 316, 346 + row * 302, 288, 270, lip: 10)
            .Set(picture, new(0, 32), new(168))
            .Set(words, new(0, -82), new(256, 64), 48);
        return tile.Add(new AnimatableButton { ScaleDownMultiplier = 0.95f });
    }

    /// <summary>Breathes, as warm light does.</summary>
    private sealed class LampGlow : Component
    {
        public required UiImage Light { get; init; }

        protected override void OnStep() => Light.Alpha = 0.6f + 0.05f * MathF.Sin(Time.Sway * MathF.Tau / 4);
    }
}
