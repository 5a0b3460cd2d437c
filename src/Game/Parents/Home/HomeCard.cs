using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the first card: two who read by the lamp, the children below them, and six tiles.</summary>
internal static class HomeCard
{
    private const float Top = 641;

    public static ViewParentsAreaNavigation Add(Node viewport, MessageWindow messages, ConfirmationWindow question, VerifyWithPasswordWindow password)
    {
        var card = viewport.AddUiFill("Home");
        AddLamp(card);
        var paper = card.AddUi("Paper", new(976, Bottom - Top), At(540, (Top + Bottom) / 2));
        paper.Add(new UiImage { Sprite = Art.Parents.PanelSheet });
        AddReaders(card);
        card.AddLine("For grown-ups", new(205, 122), 820, 84, ButtonColor.Ink, weight: 125);
        card.AddLine("Your children", new(128, 726), 800, 58, ButtonColor.Ink, weight: 115);
        var children = card.AddChildren(At(540, 934), place: 274, face: 214, nameSize: 50, showPencil: true);
        card.AddUi("Line", new(806, 6), At(540, 1092)).Add(new UiImage { Color = Line, Radius = 3 });

        card.AddUi("Dot", new(8), At(540, 1700)).Add(new UiImage { Color = ButtonColor.PaleInk, Radius = 4 });

        var signIn = AddTile(card, "Sign In", Art.Parents.IconSignIn, 2, 1);
        return card.Add(new ViewParentsAreaNavigation
        {
            BackButton = card.AddBack(),
            ChildrenContainer = children,
            MessageWindow = messages,
            ConfirmationWindow = question,
            VerifyWithPasswordWindow = password,
            BtnPrintables = AddTile(card, "Printables", Art.Parents.IconPrintables, 0, 0),
            BtnNews = AddTile(card, "News", Art.Parents.IconNews, 1, 0),
            BtnQuestions = AddTile(card, "Questions", Art.Parents.IconQuestions, 2, 0),
            BtnFeedback = AddTile(card, "Feedback", Art.Parents.IconFeedback, 0, 1),
            BtnSettings = AddTile(card, "Settings", Art.Parents.IconSettings, 1, 1),
            BtnSignIn = signIn,
            SignInIcon = signIn.Node.Child("Icon")!.Get<UiImage>()!,
            BtnPrivacyPolicy = card.AddLink("Privacy policy", new(382, 1698), new(290, 66), 40, ButtonColor.PaleInk),
            BtnTermsOfUse = card.AddLink("Terms of use", new(692, 1698), new(270, 66), 40, ButtonColor.PaleInk),
            BtnDeleteAccount = card.AddLink("Delete account", new(540, 1756), new(400, 60), 38, Color.Hex("#D3433F")),
        });
    }

    private static void AddLamp(Node card)
    {
        var glow = card.AddUi("Glow", new(560), At(858, 300)).Add(new UiImage { Sprite = Art.Particles.Glow, Color = Color.Hex("#FFE9A0"), CatchesTouches = false });
        glow.Node.Add(new LampGlow { Light = glow });
        card.AddImage("Lamp", card.Session.Get<Drawings>().Sprite(Art.Parents.PropLamp, "lamp"), At(858, 432), new(148, 421));
    }

    private static void AddReaders(Node card)
    {
        var reader = card.AddUiWumble("Reader", WumbleSkins.LightningFluff, At(450, 650), 397);
        reader.Node.AddUi("Glasses", new(317, 397), new(0, 0), new(0.5f, 0), new(0.5f, 0)).Add(new UiImage { Sprite = Art.Parents.PropGlasses, CatchesTouches = false });
        card.AddUiWumble("Listener", WumbleSkins.OrangeFluff, At(668, 650), 269);
        card.AddUi("Book", new(224, 152), At(513, 580)).Add(new UiImage { Sprite = Art.Parents.PropBook, CatchesTouches = false });
    }

    private static AnimatableButton AddTile(Node card, string text, DrawingName icon, int column, int row)
    {
        var tile = card.AddRow(text, new(246, 254), At(266 + column * 274, 1246 + row * 274));
        tile.AddUi("Icon", new(154), new(0, 38)).Add(new UiImage { Sprite = icon, CatchesTouches = false });
        tile.AddUi("Text", new(222, 56), new(0, -66)).Add(new Label { Text = text, Size = 44, MinSize = 30, Weight = 112, Color = ButtonColor.Ink, Wraps = false });
        return tile.Add(new AnimatableButton { ScaleDownMultiplier = 0.95f });
    }

    /// <summary>Breathes, as warm light does.</summary>
    private sealed class LampGlow : Component
    {
        public required UiImage Light { get; init; }

        protected override void OnStep() => Light.Alpha = 0.6f + 0.05f * MathF.Sin((float)Time.Now * MathF.Tau / 4);
    }
}
