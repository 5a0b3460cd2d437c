using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the cards and windows of the account, for the parents' area and for the first launch.</summary>
internal static class AccountCards
{
    public static ViewSignIn AddSignIn(Node viewport, MessageWindow messages, ForgotPasswordWindow forgotten)
    {
        var card = viewport.AddCard("SignIn", 476, guest: new(WumbleSkins.FlowerFluff));
        card.AddTitle("Welcome back", 590);
        card.AddLine("An account is optional. Progress is kept without it.", new(540, 696), 700, 42, ButtonColor.PaleInk, TextAlign.Center, 100, 2);
        var email = AddEmail(card, 856);
        var password = AddPassword(card, "Password", 1011);
        var forgot = card.AddLink("Forgot password?", new(736, 1118), new(370, 70), 42, align: TextAlign.Right);
        var signIn = card.AddPlateButton("SignIn", new(774, 146), ButtonColor.Leaf, At(540, 1236), "Sign in", 76, isPill: true);

        var store = card.AddUiFill("Store");
        store.AddUi("Left", new(300, 6), At(304, 1356)).Add(new UiImage { Color = Line, Radius = 3 });
        store.AddLine("or", new(540, 1356), 120, 42, ButtonColor.PaleInk, TextAlign.Center);
        store.AddUi("Right", new(300, 6), At(776, 1356)).Add(new UiImage { Color = Line, Radius = 3 });
        var storeButton = store.AddRow("StoreAccount", new(774, 130), At(540, 1464));
        storeButton.AddUiFill("Text", 20).Add(new Label { Text = "Use my store account", Size = 54, MinSize = 30, Weight = 112, Color = ButtonColor.Ink });

        card.AddLine("New here?", new(470, 1630), 300, 44, ButtonColor.PaleInk, TextAlign.Right);
        return card.Add(new ViewSignIn
        {
            BackButton = card.AddBack(),
            ShouldClearOnFocus = true,
            ForwardButton = signIn,
            EmailInputField = email,
            PasswordInputField = password,
            StoreSection = store,
            BtnSignInWithStore = storeButton.Add(new AnimatableButton()),
            BtnCreateAccount = card.AddLink("Create an account", new(690, 1630), new(410, 80), 44),
            BtnForgotPassword = forgot,
            MessageWindow = messages,
            ForgotPasswordWindow = forgotten,
        });
    }

    public static ViewCreateAccount AddCreateAccount(Node viewport, MessageWindow messages)
    {
        var card = viewport.AddCard("CreateAccount", 300, guest: new(WumbleSkins.FlowerFluff, 850, 376));
        card.AddLine("New account", new(132, 400), 640, 84, ButtonColor.Ink, weight: 125);
        var email = AddEmail(card, 560);
        var password = AddPassword(card, "Password", 740);
        var again = AddPassword(card, "Password again", 1094);
        // Only a service could send any letters.
        var hasLetters = !AuthenticationConfig.IsLocal;
        var promotions = hasLetters ? AddCheckbox(card, "Tell me about offers", 1222) : null;
        var newsletter = hasLetters ? AddCheckbox(card, "Send me the newsletter", 1310) : null;
        var terms = AddCheckbox(card, "I accept the terms of use", hasLetters ? 1398 : 1260);
        var button = card.AddPlateButton("Create", new(774, 146), ButtonColor.Leaf, At(540, hasLetters ? 1540 : 1440), "Create account", 70, isPill: true);
        return card.Add(new ViewCreateAccount
        {
            BackButton = card.AddBack(),
            ShouldClearOnFocus = true,
            ForwardButton = button,
            EmailInputField = email,
            PasswordInputField = password,
            PasswordConfirmInputField = again,
            PromotionsCheckbox = promotions,
            NewsletterCheckbox = newsletter,
            TermsCheckbox = terms,
            PasswordValidator = card.Add(new PasswordValidator
            {
                LengthCheckmark = AddRule(card, "8 characters or more", 844),
                UpperCheckmark = AddRule(card, "Small and large letters", 898),
                NumberCheckmark = AddRule(card, "A number", 952),
                CheckmarkValidSprite = Art.Parents.MarkTick,
                CheckmarkInvalidSprite = Art.Parents.MarkOpen,
            }),
            MessageWindow = messages,
            BtnTerms = card.AddLink("Terms of use", new(382, 1690), new(290, 80), 40, ButtonColor.PaleInk),
            BtnPrivacy = card.AddLink("Privacy policy", new(698, 1690), new(290, 80), 40, ButtonColor.PaleInk),
        });
    }

    public static ForgotPasswordWindow AddForgotPassword(Node front, MessageWindow messages)
    {
        var (window, background, panel) = front.AddWindow("ForgotPassword", 900);
        var text = AuthenticationConfig.IsLocal
            ? "This computer can't send you a new one. You can remove the account and create another."
            : "We send you a link for a new one.";
        return window.Add(new ForgotPasswordWindow
        {
            Background = background,
            TitleText = panel.AddWindowText("Forgot password?", 310, 72),
            MessageText = panel.AddWindowText(text, 176, 44),
            EmailInputField = AddEmail(panel, 960 + 10),
            CloseButton = AddWindowButton(panel, "Back", ButtonColor.Tangerine, -1),
            ConfirmButton = AddWindowButton(panel, AuthenticationConfig.IsLocal ? "Remove" : "Send", ButtonColor.Leaf, 1),
            MessageWindow = messages,
        });
    }

    public static VerifyWithPasswordWindow AddVerifyWithPassword(Node front)
    {
        var (window, background, panel) = front.AddWindow("VerifyWithPassword", 900);
        return window.Add(new VerifyWithPasswordWindow
        {
            Background = background,
            TitleText = panel.AddWindowText("", 310, 72),
            MessageText = panel.AddWindowText("", 176, 48),
            PasswordInputField = AddPassword(panel, "Password", 960 + 10),
            CloseButton = AddWindowButton(panel, "Back", ButtonColor.Tangerine, -1),
            ConfirmButton = AddWindowButton(panel, "Delete", ButtonColor.Tomato, 1),
        });
    }

    private static AnimatableButton AddWindowButton(Node panel, string text, ButtonColor color, int side)
    {
        var button = panel.AddPlateButton(text, new(350, 150), color, new(side * 195, -290), text, 66, isPill: true);
        if (side < 0)
            button.Node.Add(new PressedByEscape());
        return button;
    }

    private static EmailInputField AddEmail(Node card, float y) => card.Add(new EmailInputField
    {
        InputField = card.AddField("Email", At(540, y), icon: Art.Parents.MarkMail),
        TextPlaceholder = AddCaption(card, "E-mail", y),
    });

    private static PasswordInputField AddPassword(Node card, string caption, float y)
    {
        var field = card.AddField(caption, At(540, y), icon: Art.Parents.MarkKey, isPassword: true);
        var eye = field.Node.AddUi("Show", new(96), new(-66, 0), new(1, 0.5f));
        eye.Add(new UiImage { Color = Color.Clear });
        var picture = eye.AddUi("Eye", new(64)).Add(new UiImage { Sprite = Art.Parents.MarkEye, CatchesTouches = false });
        return card.Add(new PasswordInputField
        {
            InputField = field,
            TextPlaceholder = AddCaption(card, caption, y),
            BtnShowPassword = eye.Add(new SelectableButton { ButtonFill = picture, SelectedFillSprite = Art.Parents.MarkEyeClosed, CustomSelectableColors = false }),
        });
    }

    private static Label AddCaption(Node card, string text, float y) => card.AddLine(text, new(190, y - 74), 600, 30, ButtonColor.PaleInk);

    private static UiImage AddRule(Node card, string text, float y)
    {
        card.AddLine(text, new(236, y), 640, 38, ButtonColor.PaleInk);
        return card.AddUi("Rule", new(40), At(196, y)).Add(new UiImage { Sprite = Art.Parents.MarkOpen, CatchesTouches = false });
    }

    private static SelectableButton AddCheckbox(Node card, string text, float y)
    {
        var row = card.AddUi(text, new(774, 86), At(540, y));
        row.Add(new UiImage { Color = Color.Clear });
        var check = row.AddUi("Check", new(72), new(46, 0), new(0, 0.5f)).Add(new UiImage { Sprite = Art.Parents.CheckOff, CatchesTouches = false });
        row.AddUi("Text", new(650, 60), new(104, 0), new(0, 0.5f), new(0, 0.5f))
            .Add(new Label { Text = text, Size = 44, MinSize = 28, Weight = 105, Color = ButtonColor.Ink, Align = TextAlign.Left });
        return row.Add(new SelectableButton { ButtonFill = check, SelectedFillSprite = Art.Parents.CheckOn, CustomSelectableColors = false, ScaleDownMultiplier = 0.98f });
    }
}
