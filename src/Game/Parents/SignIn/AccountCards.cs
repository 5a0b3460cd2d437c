using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the cards and windows of the account, for the parents' area and for the first launch.</summary>
internal static class AccountCards
{
    /// <summary>Said before an account is deleted.</summary>
    public const string ChildrenStay = "Your children and their progress stay.";

    /// <summary>What it is good for: so far, for nothing that a family would miss.</summary>
    private static string Optional => AuthenticationConfig.IsLocal
        ? "You don't need one: it changes nothing in the games and stays on this computer."
        : "You don't need an account. Progress is kept without one.";

    public static ViewSignIn AddSignIn(Node viewport, MessageWindow messages, ForgotPasswordWindow forgotten)
    {
        var hasStore = Authentication.Store != null;
        var card = viewport.AddCard("SignIn", 476, lyingTop: 248, bottom: hasStore ? Bottom : 1500, guest: new(WumbleSkins.FlowerFluff));
        card.AddTitle(AuthenticationConfig.IsLocal ? "Account" : "Welcome back", 590, lyingLines: AuthenticationConfig.IsLocal ? 1 : 2);
        card.AddLead(Optional, new(540, 690), lyingTop: AuthenticationConfig.IsLocal ? 306 : 402, width: 760, lines: 2);
        var email = AddEmail(card, 856);
        var password = AddPassword(card, "Password", 1025, "Enter your password");
        var forgot = card.AddLink("Forgot password?", new(736, 1128), new(370, 70), 42, align: TextAlign.Right);
        var signIn = card.AddPlateButton("SignIn", new(774, 146), ButtonColor.Leaf, At(540, 1246), "Sign in", 76, isPill: true);

        var store = card.AddUiFill("Store");
        var or = store.AddUiFill("Or");
        or.AddUi("Left", new(300, 6), At(304, 1362)).Add(new UiImage { Color = Line, Radius = 3 });
        or.AddLine("or", new(540, 1362), 120, 42, ButtonColor.SoftInk, TextAlign.Center);
        or.AddUi("Right", new(300, 6), At(776, 1362)).Add(new UiImage { Color = Line, Radius = 3 });
        var storeButton = store.AddRow("StoreAccount", new(774, 130), At(540, 1468));
        storeButton.AddUiFill("Text", 20).Add(new Label { Text = "Use my store account", Size = 54, MinSize = 30, Weight = 112, Color = ButtonColor.Ink });

        var newHereY = hasStore ? 1630 : 1390;
        var newHere = card.AddLine("New here?", new(470, newHereY), 300, 44, ButtonColor.SoftInk, TextAlign.Right);
        var create = card.AddLink("Create an account", new(690, newHereY), new(410, 80), 44);
        PutField(card, email, 664, 354).Put(forgot.Node, 1240, 684, 520, 80, 46);
        PutField(card, password, 664, 560)
            .PutPlate(signIn.Node, 664, 780, hasStore ? 536 : 1104, 132)
            .Show(or, whenLying: false)
            .Put(storeButton, 1232, 780, 536, 138, lip: 10)
            .Put(newHere.Node, 700, 932, 404, 80, 46)
            .Put(create.Node, 1120, 932, 464, 80, 46);
        return card.Add(new ViewSignIn
        {
            BackButton = card.AddBack(),
            ShouldClearOnFocus = true,
            ForwardButton = signIn,
            EmailInputField = email,
            PasswordInputField = password,
            StoreSection = store,
            BtnSignInWithStore = storeButton.Add(new AnimatableButton()),
            BtnCreateAccount = create,
            BtnForgotPassword = forgot,
            MessageWindow = messages,
            ForgotPasswordWindow = forgotten,
        });
    }

    public static ViewCreateAccount AddCreateAccount(Node viewport, MessageWindow messages)
    {
        var card = viewport.AddCard("CreateAccount", 300, lyingTop: 128, guest: new(WumbleSkins.FlowerFluff, 850, 376));
        card.AddTitle("New account", 400, 84, x: 132, align: TextAlign.Left);
        LyingLayout.Of(card).Show(card.AddLead(Optional, new(540, 300), lyingTop: 306).Node, whenLying: true);
        var email = AddEmail(card, 560);
        var password = AddPassword(card, "Password", 740, "Choose one");
        var again = AddPassword(card, "Password again", 1094, "Once more");
        // Only a service could send any letters.
        var hasLetters = !AuthenticationConfig.IsLocal;
        var promotions = hasLetters ? AddCheckbox(card, "Tell me about offers", 1222, 558) : null;
        var newsletter = hasLetters ? AddCheckbox(card, "Send me the newsletter", 1310, 626) : null;
        var terms = AddCheckbox(card, "I accept the terms of use", hasLetters ? 1398 : 1260, hasLetters ? 694 : 568);
        var button = card.AddPlateButton("Create", new(774, 146), ButtonColor.Leaf, At(540, hasLetters ? 1540 : 1440), "Create account", 70, isPill: true);
        var termsLink = card.AddLink("Terms of use", new(382, 1690), new(290, 80), 40, ButtonColor.SoftInk);
        var privacyLink = card.AddLink("Privacy policy", new(698, 1690), new(290, 80), 40, ButtonColor.SoftInk);
        var dot = card.AddUi("Dot", new(10));
        dot.Add(new UiImage { Color = ButtonColor.SoftInk, Radius = 5, CatchesTouches = false });
        LyingLayout.Of(card).Put(dot, 1211, 969, 10, 10).Show(dot, whenLying: true);
        PutField(card, email, 664, 226);
        PutField(card, password, 664, 426, 536);
        PutField(card, again, 1232, 426, 536)
            .PutPlate(button.Node, 664, 768, 1104, 132)
            .Put(termsLink.Node, 890, 932, 312, 80, 42)
            .Put(privacyLink.Node, 1236, 932, 312, 80, 42);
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
                LengthCheckmark = AddRule(card, "8 characters or more", 844, 598),
                UpperCheckmark = AddRule(card, "Capital and small letters", 898, 654),
                NumberCheckmark = AddRule(card, "A number", 952, 710),
                CheckmarkValidSprite = Art.Parents.MarkTick,
                CheckmarkInvalidSprite = Art.Parents.MarkOpen,
            }),
            MessageWindow = messages,
            BtnTerms = termsLink,
            BtnPrivacy = privacyLink,
        });
    }

    public static ForgotPasswordWindow AddForgotPassword(Node front, MessageWindow messages, WarningWindow warning)
    {
        var (window, background, panel) = front.AddWindow("ForgotPassword", 900);
        var text = AuthenticationConfig.IsLocal
            ? "This computer can't send you a new one. You can remove the account and create another."
            : "We'll send you a link to set a new one.";
        return window.Add(new ForgotPasswordWindow
        {
            Background = background,
            TitleText = panel.AddWindowText("Forgot password?", 310, 72),
            MessageText = panel.AddWindowText(text, 176, 44),
            EmailInputField = AddEmail(panel, 960 + 40),
            CloseButton = AddWindowButton(panel, "Back", ButtonColor.Sky, -1).PressedBy(Key.Escape),
            ConfirmButton = AuthenticationConfig.IsLocal ? AddWindowButton(panel, "Remove", ButtonColor.Tomato, 1) : AddWindowButton(panel, "Send", ButtonColor.Leaf, 1).PressedBy(Key.Enter),
            WarningWindow = warning,
            MessageWindow = messages,
        });
    }

    public static VerifyWithPasswordWindow AddVerifyWithPassword(Node front)
    {
        var (window, background, panel) = front.AddWindow("VerifyWithPassword", 900);
        panel.AddWindowText(ChildrenStay, -150, 42);
        return window.Add(new VerifyWithPasswordWindow
        {
            Background = background,
            TitleText = panel.AddWindowText("", 310, 72),
            MessageText = panel.AddWindowText("", 176, 48),
            PasswordInputField = AddPassword(panel, "Password", 960 + 40, "Enter your password"),
            CloseButton = AddWindowButton(panel, "Back", ButtonColor.Sky, -1).PressedBy(Key.Escape),
            ConfirmButton = AddWindowButton(panel, "Delete", ButtonColor.Tomato, 1),
        });
    }

    private static AnimatableButton AddWindowButton(Node panel, string text, ButtonColor color, int side) =>
        panel.AddPlateButton(text, new(350, 150), color, new(side * 195, -290), text, 66, isPill: true);

    private static EmailInputField AddEmail(Node card, float y) => card.Add(new EmailInputField
    {
        InputField = card.AddField("Email", At(540, y), icon: Art.Parents.MarkMail),
        TextPlaceholder = AddCaption(card, "Email", y),
    });

    private static PasswordInputField AddPassword(Node card, string caption, float y, string placeholder)
    {
        var field = card.AddField(caption, At(540, y), placeholder, Art.Parents.MarkKey, isPassword: true);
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

    private static Label AddCaption(Node card, string text, float y) => card.AddLine(text, new(190, y - 76), 600, 34, ButtonColor.SoftInk);

    private static LyingLayout PutField(Node card, ParentalAreaInputFieldBase field, float left, float top, float width = 1104) => LyingLayout.Of(card)
        .Put(field.TextPlaceholder.Node, left + 12, top - 62, width - 24, 60, 42)
        .Put(field.InputField.Node, left, top, width, 120, lip: 0);

    private static UiImage AddRule(Node card, string text, float y, float lyingY)
    {
        var words = card.AddLine(text, new(236, y), 640, 38, ButtonColor.SoftInk);
        var mark = card.AddUi("Rule", new(40), At(196, y));
        LyingLayout.Of(card).Put(words.Node, 728, lyingY - 30, 480, 60, 41).Put(mark, 674, lyingY - 20, 40, 40);
        return mark.Add(new UiImage { Sprite = Art.Parents.MarkOpen, CatchesTouches = false });
    }

    private static SelectableButton AddCheckbox(Node card, string text, float y, float lyingTop)
    {
        var row = card.AddUi(text, new(774, 86), At(540, y));
        row.Add(new UiImage { Color = Color.Clear });
        var check = row.AddUi("Check", new(72), new(46, 0), new(0, 0.5f)).Add(new UiImage { Sprite = Art.Parents.CheckOff, CatchesTouches = false });
        var words = row.AddUi("Text", new(650, 60), new(104, 0), new(0, 0.5f), new(0, 0.5f));
        words.Add(new Label { Text = text, Size = 44, MinSize = 28, Weight = 105, Color = ButtonColor.Ink, Align = TextAlign.Left });
        var isAlone = AuthenticationConfig.IsLocal;
        LyingLayout.Of(card).Put(row, 1232, lyingTop, 536, isAlone ? 116 : 66).Set(words, new(104, 0), new(isAlone ? 320 : 430, isAlone ? 116 : 60), isAlone ? 46 : 42);
        return row.Add(new SelectableButton { ButtonFill = check, SelectedFillSprite = Art.Parents.CheckOn, CustomSelectableColors = false, ScaleDownMultiplier = 0.98f });
    }
}
