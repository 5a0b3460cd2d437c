using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell.Onboarding;

/// <summary>Builds the cards. Places are those of the drawing board: from the upper left corner of 1080 x 1920.</summary>
internal sealed class OnboardingCards(Node viewport, Node front)
{
    private const float PanelBottom = 1806;

    private static readonly Curve[] curves =
    [
        Curve.Through((0, 0), (0.35f, 0.2f), (0.5f, 0.7f), (1, 1)),
        Curve.Through((0, 0), (0.25f, 0.45f), (0.6f, 0.55f), (1, 1)),
        Curve.Through((0, 0), (0.5f, 0.5f), (1, 1)),
    ];

    public static Vector2 At(float x, float y) => new(x - 540, 960 - y);

    public ViewIntro AddIntro()
    {
        var card = AddCard("Intro");
        LivingPicture.Add(card, Art.Onboarding.Hello, At(540, 640), 1.04f);
        var panel = AddPanel(card, 1080);
        AddText(panel, "Welcome to Wumbles!", 1200, 92, 130, ButtonColor.Ink);
        AddText(panel, "Tell us a little about your child, and the Wumbles will get everything ready.", 1342, 50, 100, ButtonColor.PaleInk, 2, 780);
        var start = panel.AddPlateButton("Start", new(640, 176), ButtonColor.Leaf, At(540, 1512), "Let's start", 82, isPill: true);
        var account = panel.AddUi("Account", new(520, 84), At(540, 1642));
        account.Add(new UiImage { Color = Color.Clear });
        account.AddUiFill("Text").Add(new Label { Text = "I have an account", Size = 46, Weight = 110, Color = Color.Hex("#6C50B8") });
        var legal = AddText(panel, "<link=terms>Terms</>  ·  <link=privacy>Privacy</>", 1714, 38, 95, ButtonColor.PaleInk);
        legal.Node.Add(new TextURLLink
        {
            Links = [new("terms", TermsAndPrivacy.OpenTermsOfServiceLink), new("privacy", TermsAndPrivacy.OpenPrivacyPolicyLink)],
        });
        return card.Parent!.Add(new ViewIntro { BackButton = AddBackButton(card), ForwardButton = start, SignInButton = account.Add(new AnimatableButton()) });
    }

    public ViewAgeSelection AddAge()
    {
        var card = AddCard("Age");
        var panel = AddPanel(card, 640);
        AddText(panel, "How old is\nyour child?", 862, 100, 120, ButtonColor.Ink, 2);
        ButtonColor[] colors = [ButtonColor.Tomato, ButtonColor.Tangerine, ButtonColor.Leaf, ButtonColor.Lagoon, ButtonColor.Sky, ButtonColor.Plum];
        var ages = new List<SelectableButton>();
        for (var i = 0; i < colors.Length; i++)
        {
            var button = new SelectableButton { ScaleOnPointerDown = false, CustomSelectableColors = false };
            ages.Add(panel.AddPlateButton($"Age {i + 2}", new(244, 262), colors[i], button, At(266 + i % 3 * 274, 1181 + i / 3 * 288), $"{i + 2}", 158));
        }
        var skip = panel.AddUi("Skip", new(360, 110), At(540, 1692));
        skip.Add(new UiImage { Color = Color.Clear });
        skip.AddUiFill("Text").Add(new Label { Text = "Skip", Size = 50, Weight = 105, Color = ButtonColor.PaleInk });
        return card.Parent!.Add(new ViewAgeSelection
        {
            Chapter = 1,
            HasMascot = true,
            ShouldClearOnFocus = true,
            BackButton = AddBackButton(card),
            AgeButtons = ages,
            SkipButton = skip.Add(new AnimatableButton()),
        });
    }

    public ViewInterestSelection AddInterests()
    {
        var card = AddCard("Interests");
        var wumble = card.AddUi("Wumble", new(400, 500), At(360, 420)).Add(new UiImage { Sprite = Art.Wumble, KeepsProportions = true, CatchesTouches = false });
        var bubble = card.AddUi("Bubble", new(390, 176), At(790, 320)).Add(new UiGroup { BlocksTouches = false });
        bubble.Node.AddUiFill("Back").Add(new UiImage { Sprite = Art.Ui.SpeechBubble });
        bubble.Node.AddUi("Tail", new(84, 90), new(-104, -90)).Add(new UiImage { Sprite = Art.Ui.SpeechTail });
        var praise = bubble.Node.AddUiFill("Text", 20).Add(new Label { Text = "Me too!", Size = 66, Weight = 125, Color = ButtonColor.Ink });
        var panel = AddPanel(card, 520);
        AddText(panel, "What does your child love?", 634, 80, 120, ButtonColor.Ink);
        (string Text, DrawingName Picture, DrawingName Plate)[] interests =
        [
            ("Animals", Art.Onboarding.InterestAnimals, Art.Ui.PlateSunnyLight),
            ("Dinosaurs", Art.Onboarding.InterestDinosaurs, Art.Ui.PlateLagoonLight),
            ("Vehicles", Art.Onboarding.InterestVehicles, Art.Ui.PlateSkyLight),
            ("Space", Art.Onboarding.InterestSpace, Art.Ui.PlatePlumLight),
            ("Music", Art.Onboarding.InterestMusic, Art.Ui.PlateSunnyLight),
            ("Stories", Art.Onboarding.InterestStories, Art.Ui.PlateSkyLight),
            ("Drawing", Art.Onboarding.InterestDrawing, Art.Ui.PlateRoseLight),
            ("Sports", Art.Onboarding.InterestSports, Art.Ui.PlateLeafLight),
            ("Cooking", Art.Onboarding.InterestCooking, Art.Ui.PlateTangerineLight),
        ];
        var buttons = new List<SelectableButton>();
        for (var i = 0; i < interests.Length; i++)
            buttons.Add(AddInterest(panel, interests[i].Text, interests[i].Picture, interests[i].Plate, At(266 + i % 3 * 274, 824 + i / 3 * 274)));
        return card.Parent!.Add(new ViewInterestSelection
        {
            Chapter = 2,
            BackButton = AddBackButton(card),
            ForwardButton = panel.AddPlateButton("Next", new(460, 144), ButtonColor.Leaf, At(540, 1620), "Next", 70, isPill: true),
            InterestButtons = buttons,
            AppearingWumble = card.Add(new AppearingWumble { WumbleImage = wumble, WumbleText = praise, Bubble = bubble }),
        });
    }

    public IEnumerable<ViewSkillQuestion> AddQuestions()
    {
        yield return AddQuestion(SkillQuestions.SimpleMathProblems, Art.Onboarding.QuestionSimpleMathProblems, "Can your child solve simple sums?");
        yield return AddQuestion(SkillQuestions.LettersAlphabet, Art.Onboarding.QuestionLettersAlphabet, "Does your child know the alphabet?");
        yield return AddQuestion(SkillQuestions.FullSentences, Art.Onboarding.QuestionFullSentences, "Does your child speak in full sentences?");
        yield return AddQuestion(SkillQuestions.MatchThingsTogether, Art.Onboarding.QuestionMatchThingsTogether, "Can your child find things that match?");
        yield return AddQuestion(SkillQuestions.BasicColors, Art.Onboarding.QuestionBasicColors, "Does your child know the basic colours?");
    }

    public ViewPersonalizationLoading AddPersonalization()
    {
        var card = AddCard("Personalization");
        var panel = AddPanel(card, 640);
        AddText(panel, "Getting everything ready", 765, 70, 120, ButtonColor.Ink);
        var ring = panel.AddUi("Ring", new(460), At(540, 1070));
        ring.AddUiFill("Track").Add(new UiImage { Sprite = Art.Onboarding.RingTrack });
        var fill = ring.AddUiFill("Fill").Add(new UiImage { Sprite = Art.Onboarding.RingFill, FillKind = FillKind.Clockwise });
        var cap = ring.AddUiFill("Cap");
        cap.Add(new UiImage { Sprite = Art.Onboarding.RingCap });
        var percent = ring.AddUiFill("Percent").Add(new Label { Size = 104, Weight = 130, Color = ButtonColor.Ink });
        (string Text, float Share)[] steps = [("Reading your answers", 0.3f), ("Choosing the games", 0.6f), ("Waking the Wumbles", 1)];
        return card.Parent!.Add(new ViewPersonalizationLoading
        {
            Chapter = 4,
            HasMascot = true,
            BackButton = AddBackButton(card),
            OnLoadingStarted = () => _ = new SceneWarmup(card, SceneList.Find(nameof(Activities.Scenes.MainMenu))),
            ProgressBar = ring.Add(new PersonalizationProgress { ProgressBarFill = fill, ProgressText = percent, RotationCapTransform = cap, AnimationCurves = curves }),
            Steps = [.. steps.Select((step, i) => AddStep(panel, step.Text, step.Share, 1410 + i * 112))],
            ConfirmationWindow = front.AddConfirmationWindow("One last question", "Is this a child's device?", "Yes", "No"),
        });
    }

    public ViewBenefits AddBenefits()
    {
        var card = AddCard("Benefits");
        var panel = AddPanel(card, 640);
        AddText(panel, "Made for curious children", 760, 70, 120, ButtonColor.Ink);
        (string Text, DrawingName Picture)[] benefits =
        [
            ("Learning by playing", Art.Onboarding.BenefitPlaying),
            ("Every word is spoken", Art.Onboarding.BenefitSpoken),
            ("Grows with your child", Art.Onboarding.BenefitGrowing),
            ("A safe place to explore", Art.Onboarding.BenefitSafe),
            ("Even better together", Art.Onboarding.BenefitTogether),
        ];
        var items = new List<Node>();
        foreach (var (text, picture) in benefits)
        {
            var item = panel.AddUi(text, new(800, 134), At(540, 898 + items.Count * 140));
            item.AddUi("Picture", new(118), new(66, 0), new(0, 0.5f)).Add(new UiImage { Sprite = picture, CatchesTouches = false });
            item.AddUi("Text", new(640, 100), new(156, 0), new(0, 0.5f), new(0, 0.5f)).Add(new Label { Text = text, Size = 56, Weight = 110, Color = ButtonColor.Ink, Align = TextAlign.Left });
            items.Add(item);
        }
        return card.Parent!.Add(new ViewBenefits
        {
            Chapter = 4,
            HasMascot = true,
            BackButton = AddBackButton(card),
            ForwardButton = panel.AddPlateButton("Next", new(460, 144), ButtonColor.Leaf, At(540, 1660), "Next", 70, isPill: true),
            BenefitItems = items,
        });
    }

    public ViewFinalStep AddFinalStep()
    {
        var card = AddCard("AllSet");
        LivingPicture.Add(card, Art.Onboarding.AllSet, At(540, 640), 1.04f);
        var panel = AddPanel(card, 1080);
        AddText(panel, "All set!", 1220, 120, 135, ButtonColor.Ink);
        AddText(panel, "The Wumbles can't wait to play.", 1360, 50, 100, ButtonColor.PaleInk, 2, 780);
        return card.Parent!.Add(new ViewFinalStep
        {
            Chapter = 4,
            BackButton = AddBackButton(card),
            ForwardButton = panel.AddPlateButton("Play", new(640, 176), ButtonColor.Leaf, At(540, 1580), "Let's play", 82, isPill: true),
        });
    }

    private ViewSkillQuestion AddQuestion(SkillQuestions question, DrawingName picture, string text)
    {
        var card = AddCard(question.ToString());
        var panel = AddPanel(card, 230);
        var number = (int)question + 1;
        var bar = panel.AddUi("Progress", new(760, 30), At(540, 330));
        bar.Add(new UiImage { Color = Color.Hex("#F1DDC0"), Radius = 15 });
        var fill = bar.AddUiFill("Fill").Add(new UiImage { Color = Color.Hex("#6FC05B"), Radius = 15 });
        panel.AddUi("Picture", new(860, 525), At(540, 640)).Add(new UiImage { Sprite = picture, CatchesTouches = false });
        AddText(panel, text, 1010, 84, 120, ButtonColor.Ink, 2, 800);
        return card.Parent!.Add(new ViewSkillQuestion
        {
            Chapter = 3,
            BackButton = AddBackButton(card),
            QuestionType = question,
            FirstOption = panel.AddPlateButton("Yes", new(720, 156), ButtonColor.Leaf, At(540, 1244), "Yes", 70, isPill: true),
            SecondOption = panel.AddPlateButton("A little", new(720, 156), ButtonColor.Sunny, At(540, 1430), "A little", 70, isPill: true),
            ThirdOption = panel.AddPlateButton("Not yet", new(720, 156), ButtonColor.Sky, At(540, 1616), "Not yet", 70, isPill: true),
            ProgressBarFill = fill,
            FillAmount = number * 0.2f,
        });
    }

    private static InterestButton AddInterest(Node panel, string text, DrawingName picture, DrawingName chosen, Vector2 at)
    {
        var tile = panel.AddUi(text, new(252, 256), at);
        var (_, face) = PlateButtons.AddLayers(tile, Art.Ui.PlateCream);
        face.Node.AddUi("Picture", new(146), new(0, 24)).Add(new UiImage { Sprite = picture });
        face.Node.AddUi("Text", new(236, 60), new(0, 42), new(0.5f, 0)).Add(new Label { Text = text, Size = 42, Weight = 110, Color = ButtonColor.Ink });
        var tick = face.Node.AddUi("Tick", new(76), new(-22, -22), Vector2.One);
        tick.Add(new UiImage { Sprite = Art.Ui.Tick });
        var button = tile.Add(new InterestButton { ScaleOnPointerDown = false, Plate = Art.Ui.PlateCream, ChosenPlate = chosen, Tick = tick });
        tile.Add(new SinkingFace { Button = button, Face = face.Node });
        return button;
    }

    private static PersonalizationStep AddStep(Node panel, string text, float share, float y)
    {
        var line = panel.AddUi("Step", new(760, 100), At(540, y));
        var check = line.AddUi("Check", new(76), new(60, 0), new(0, 0.5f));
        check.Add(new UiImage { Sprite = Art.Ui.Tick });
        var label = line.AddUi("Text", new(600, 100), new(130, 0), new(0, 0.5f), new(0, 0.5f)).Add(new Label { Text = text, Size = 54, Weight = 105, Color = ButtonColor.Ink, Align = TextAlign.Left });
        return line.Add(new PersonalizationStep { CheckmarkImage = check, StepText = label, StepValuePercentage = share });
    }

    /// <returns>The part that moves when pages are turned: all but the way back.</returns>
    private Node AddCard(string name)
    {
        var body = viewport.AddUiFill(name).AddUiFill(OnboardingView.BodyName);
        body.Add(new UiGroup { FadesAsOne = true });
        return body;
    }

    /// <summary>A frame from a height down to the usual lower edge. What is placed on it still counts from the page.</summary>
    private static Node AddPanel(Node card, float top)
    {
        var middle = At(540, (top + PanelBottom) / 2);
        card.AddUi("Panel", new(976, PanelBottom - top + 16), middle).Add(new UiImage { Sprite = Art.Ui.PanelRound });
        // What slides in must not be seen over the frame.
        var inside = card.AddUi("Inside", new(896, PanelBottom - top - 76), middle);
        inside.Add(new ClipArea());
        return inside.AddUi("Content", new(1080, 1920), -middle);
    }

    /// <summary>Shrinks until it fits into its lines.</summary>
    private static Label AddText(Node panel, string text, float y, float size, float weight, Color color, int lines = 1, float width = 790) =>
        panel.AddUi("Text", new(width, size * (1.2f * lines + 0.2f)), At(540, y)).Add(new Label { Text = text, Size = size, MinSize = size / 2, Weight = weight, Color = color });

    private static BackButton AddBackButton(Node card) => card.Parent!.AddBackButton(At(116, 122));
}
