/*
 * Builds the nodes of each onboarding card and returns the view that runs it. The public methods
 * start from AddCard, which gives a body that can slide, put a frame from AddPanel or AddSign on
 * it and fill that with texts and buttons. Most places are given twice: At gives a point on the
 * upright page, mostly a middle, while LyingLayout's Put takes the upper left corner and the size
 * on a page of 1920 x 1080. View and back button go on the body's parent and so stay when the body
 * moves. Windows go to front, above the cards.
 */
using MVC_PortraitNavigation.Base;
using Subscription.ParentalGate;

namespace Wumbles.Shell.Onboarding;

/// <summary>Builds the cards. Places are those of the drawing board: from the upper left corner of 1080 x 1920.</summary>
internal sealed class OnboardingCards(Node viewport, Node front)
{
    /// <summary>Of the frame that the Wumble looks over, where the screen lies.</summary>
    public const float LyingEdge = 452;

    /// <summary>
    /// The frames' usual lower edge, here upright and below where the screen lies. AddPanel reckons
    /// the height from it: a frame that starts at 640 is 1806 - 640 = 1166 high.
    /// </summary>
    private const float PanelBottom = 1806;
    private const float LyingBottom = 1012;
    private const float HighestMargin = 180; // of a screen of 4:3

    /// <summary>
    /// They share the ends (0, 0) and (1, 1) and differ only between them: halfway through, the
    /// first has already reached 0.7, the second is on its flat stretch around 0.5, and the third
    /// runs evenly.
    /// </summary>
    private static readonly Curve[] curves =
    [
        Curve.Through((0, 0), (0.35f, 0.2f), (0.5f, 0.7f), (1, 1)),
        Curve.Through((0, 0), (0.25f, 0.45f), (0.6f, 0.55f), (1, 1)),
        Curve.Through((0, 0), (0.5f, 0.5f), (1, 1)),
    ];

    /// <summary>
    /// Moves the origin to the middle of the page and turns y upwards: At(540, 640) gives (0, 320),
    /// and At(266, 1181) gives (-274, -221).
    /// </summary>
    public static Vector2 At(float x, float y) => new(x - 540, 960 - y);

    public ViewIntro AddIntro()
    {
        var card = AddCard("Intro");
        AddPicture(card, Art.Onboarding.Hello);
        var panel = AddSign(card);
        // Left empty because the layout's Do below writes it, in one line upright and in two where
        // the screen lies.
        var title = AddText(panel, "", 1200, 92, 130, ButtonColor.Ink);
        var text = AddText(panel, "First, a few questions about your child.", 1342, 50, 100, ButtonColor.SoftInk, 2, 640);
        var start = panel.AddPlateButton("Start", new(640, 176), ButtonColor.Leaf, At(540, 1512), "Let's start", 82, isPill: true);
        var account = AddLink(panel, "Account", "I have an account", 540, 1640, 520, 46, Palette.PlumShade);
        // On the card and not on the panel, like the link after it: where the screen lies, both
        // move to the lower left, far from the sign, and the panel's clip area would cut them off.
        var terms = AddLink(card, "Terms", "Terms", 450, 1712, 160, 42, ButtonColor.SoftInk);
        var privacy = AddLink(card, "Privacy", "Privacy", 630, 1712, 160, 42, ButtonColor.SoftInk);
        // The address is asked for at the click and not while the card is built, so a value that
        // changes in between still counts.
        terms.OnClick += static () => OpenForParents(TermsController.GetTermsURL(), TermsAndPrivacy.OpenTermsOfServiceLink);
        privacy.OnClick += static () => OpenForParents(PrivacyPolicyController.GetPrivacyPolicyURL(), TermsAndPrivacy.OpenPrivacyPolicyLink);
        LyingLayout.Of(card)
            .Put(title.Node, 1270, 226, 500, 206, 76)
            .Put(text.Node, 1270, 436, 500, 116, 44)
            .PutPlate(start.Node, 1280, 562, 480, 120, 72)
            .Put(account.Node, 1290, 700, 460, 72, 44)
            .Put(terms.Node, 76, 964, 150, 72).AtBottom()
            .Put(privacy.Node, 254, 964, 170, 72).AtBottom()
            .Do(isLying => title.Text = isLying ? "Welcome to\n<size=94>Wumbles!</size>" : "Welcome to Wumbles!");
        return card.Parent!.Add(new ViewIntro { BackButton = AddSkipButton(card.Parent!), ForwardButton = start, SignInButton = account });
    }

    /// <summary>Nothing lies behind the first card. Its way out leads onwards, to the menu.</summary>
    private static BackButton AddSkipButton(Node card)
    {
        var node = card.AddUi("Back", new(132), At(964, 122));
        node.Add(new UiImage { Sprite = Art.Onboarding.ButtonOnward });
        node.Add(new PressedByKey { Key = Key.Escape });
        var skip = node.AddUi("Skip", new(150, 110), new(-8, 4), new(0, 0.5f), new(1, 0.5f));
        // Transparent, but it gives the word beside the round button an area that can be touched.
        skip.Add(new UiImage { Color = Color.Clear });
        skip.AddUiFill("Text").Add(new Label { Text = "Later", Size = 50, Weight = 115, Color = ButtonColor.Ink, Align = TextAlign.Right });
        LyingLayout.Of(card).Put(node, 1702, 934, 132, 132).AtBottom();
        return node.Add(new BackButton { ArrowTransform = node.AddUi("Arrow", Vector2.Zero), InitialDirection = Direction.Left }); // the drawing's own arrow never turns
    }

    /// <summary>A page of the web leads out of the app, and from there anywhere.</summary>
    private static void OpenForParents(string webPage, Action open)
    {
        // An empty address means that no web page will be opened, so there is nothing to ask a
        // grown-up for and open runs at once.
        if (webPage.Length == 0)
        {
            open();
            return;
        }
        ParentalGateManager.ShowPopup(passed =>
        {
            if (passed)
                open();
        });
    }

    public ViewAgeSelection AddAge()
    {
        var card = AddCard("Age");
        var panel = AddPanel(card, 640, LyingEdge);
        var title = AddText(panel, "", 862, 100, 120, ButtonColor.Ink, 2);
        var layout = LyingLayout.Of(card).Put(title.Node, 300, 512, 1320, 130, 96).Do(isLying => title.Text = isLying ? "How old is your child?" : "How old is\nyour child?");
        // Button i bears the age i + 2, so these six colours make the ages 2 to 7, and the length
        // of the list sets how many buttons there are.
        ButtonColor[] colors = [ButtonColor.Tomato, ButtonColor.Tangerine, ButtonColor.Leaf, ButtonColor.Lagoon, ButtonColor.Sky, ButtonColor.Plum];
        var ages = new List<SelectableButton>();
        for (var i = 0; i < colors.Length; i++)
        {
            var button = new AgeButton { ScaleOnPointerDown = false };
            // Upright, three stand in a row: i = 4, the age of 6, has column 1 and row 1 and so
            // its middle at (540, 1469). Where the screen lies, all six share one row, 256 apart.
            ages.Add(panel.AddPlateButton($"Age {i + 2}", new(244, 262), colors[i], button, At(266 + i % 3 * 274, 1181 + i / 3 * 288), $"{i + 2}", 158));
            // Has to bear this name and hang on the face, since AgeButton looks it up there when
            // the choice changes. FaceOf needs the plate, so this comes after AddPlateButton.
            var tick = PlateButtons.FaceOf(button).AddUi(AgeButton.TickName, new(76), new(-22, -22), Vector2.One);
            tick.Add(new UiImage { Sprite = Art.Ui.Tick, CatchesTouches = false });
            tick.Active = false;
            layout.PutPlate(ages[i].Node, 204 + i * 256, 658, 232, 214, 150);
        }
        var skip = AddLink(panel, "Skip", "Skip", 540, 1692, 360, 50, ButtonColor.SoftInk);
        layout.Put(skip.Node, 810, 898, 300, 70);
        // HasMascot calls the shared Wumble to the frame's upper edge, which is why the panel
        // above starts at 640 and at LyingEdge.
        return card.Parent!.Add(new ViewAgeSelection
        {
            Chapter = 1,
            HasMascot = true,
            BackButton = AddBackButton(card),
            AgeButtons = ages,
            SkipButton = skip,
        });
    }

    /// <summary>
    /// This card has a Wumble of its own, so HasMascot stays unset. The order of adding is the
    /// order of drawing: head and bubble first, then the panel that hides what is below its edge,
    /// then the hands that lie over that edge.
    /// </summary>
    public ViewInterestSelection AddInterests()
    {
        var card = AddCard("Interests");
        const float size = 0.75f; // of the one on the other cards: this one leaves less room
        // A point on the frame's upper edge: 520 is the top given to AddPanel below, as 328 is
        // where the screen lies. Head and hands both hang from it, so they have to keep the same
        // place and scale.
        var edge = At(360, 520);
        var place = card.AddUi("Guest", Vector2.Zero, edge);
        var guest = place.AddUi("Head", Vector2.Zero).Add(new UiGroup { FadesAsOne = true, BlocksTouches = false });
        guest.Node.Scale = new(size);
        var wumble = PeekingWumble.AddHead(guest.Node);
        // A group apart from the head, because AppearingWumble fades the bubble in with the text,
        // after the picture. It lets touches through to what lies below.
        var bubble = place.AddUi("Bubble", new(390, 176), new(430, 200)).Add(new UiGroup { BlocksTouches = false });
        bubble.Node.AddUiFill("Back").Add(new UiImage { Sprite = Art.Ui.SpeechBubble });
        bubble.Node.AddUi("Tail", new(84, 90), new(-104, -90)).Add(new UiImage { Sprite = Art.Ui.SpeechTail });
        var praise = bubble.Node.AddUiFill("Text", 20).Add(new Label { Text = "Me too!", Size = 66, Weight = 125, Color = ButtonColor.Ink });
        var panel = AddPanel(card, 520, 328);
        var hands = card.AddUi("Hands", Vector2.Zero, edge);
        hands.Scale = new(size);
        var title = AddText(panel, "What does your child love?", 634, 80, 120, ButtonColor.Ink);
        var next = panel.AddPlateButton("Next", new(460, 144), ButtonColor.Leaf, At(540, 1620), "Next", 70, isPill: true);
        // Where the screen lies, the nine tiles fill a row of five and one of four; Next takes the
        // tenth place, at x = 176 + 4 * 318 = 1448.
        var layout = LyingLayout.Of(card)
            .Put(place, 800, 328, 0, 0).Scaled(0.7f)
            .Put(hands, 800, 328, 0, 0).Scaled(0.7f)
            .Put(title.Node, 260, 376, 1400, 100, 80)
            .PutPlate(next.Node, 1448, 782, 296, 126);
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
        {
            // Tile i = 5 comes to column 2 and row 1 upright, with its middle at (814, 1098). In
            // the line below, for a screen that lies, it opens the second row at (176, 728).
            buttons.Add(AddInterest(panel, interests[i].Text, interests[i].Picture, interests[i].Plate, At(266 + i % 3 * 274, 824 + i / 3 * 274)));
            layout.PutPlate(buttons[i].Node, 176 + i % 5 * 318, 484 + i / 5 * 244, 296, 212);
        }
        return card.Parent!.Add(new ViewInterestSelection
        {
            Chapter = 2,
            BackButton = AddBackButton(card),
            ForwardButton = next,
            InterestButtons = buttons,
            AppearingWumble = card.Add(new AppearingWumble
            {
                WumbleImage = guest,
                WumbleText = praise,
                Bubble = bubble,
                Wumble = wumble.Node,
                Paws = PeekingWumble.AddPaws(hands),
            }),
        });
    }

    /// <summary>
    /// An iterator: a card is built only when the caller takes it, and going through the result
    /// twice would build the cards twice. The order here becomes the order of the cards, while the
    /// progress bar follows the value of the enum, so the two have to agree.
    /// </summary>
    public IEnumerable<ViewSkillQuestion> AddQuestions()
    {
        yield return AddQuestion(SkillQuestions.SimpleMathProblems, Art.Onboarding.QuestionSimpleMathProblems, "Can your child do simple sums?");
        yield return AddQuestion(SkillQuestions.LettersAlphabet, Art.Onboarding.QuestionLettersAlphabet, "Does your child know the alphabet?");
        yield return AddQuestion(SkillQuestions.FullSentences, Art.Onboarding.QuestionFullSentences, "Does your child speak in full sentences?");
        yield return AddQuestion(SkillQuestions.MatchThingsTogether, Art.Onboarding.QuestionMatchThingsTogether, "Can your child find things that match?");
        yield return AddQuestion(SkillQuestions.BasicColors, Art.Onboarding.QuestionBasicColors, "Does your child know the basic colours?");
    }

    public ViewPersonalizationLoading AddPersonalization()
    {
        var card = AddCard("Personalization");
        var panel = AddPanel(card, 640, LyingEdge);
        var title = AddText(panel, "Getting everything ready", 765, 70, 120, ButtonColor.Ink);
        // Its layers fill it and so follow when the layout shrinks it from 460 to 400. They are
        // added from the bottom up: track, fill, cap, number.
        var ring = panel.AddUi("Ring", new(460), At(540, 1070));
        ring.AddUiFill("Track").Add(new UiImage { Sprite = Art.Onboarding.RingTrack });
        var fill = ring.AddUiFill("Fill").Add(new UiImage { Sprite = Art.Onboarding.RingFill, FillKind = FillKind.Clockwise });
        // A layer as large as the ring and not just a dot, so that a turn about its middle carries
        // the drawn cap along the ring.
        var cap = ring.AddUiFill("Cap");
        cap.Add(new UiImage { Sprite = Art.Onboarding.RingCap });
        var percent = ring.AddUiFill("Percent").Add(new Label { Size = 104, Weight = 130, Color = ButtonColor.Ink });
        LyingLayout.Of(card).Put(title.Node, 760, 530, 980, 100).Put(ring, 270, 532, 400, 400);
        (string Text, float Share)[] steps = [("Hanging up the pictures", 0.3f), ("Laying out the games", 0.6f), ("Waking the Wumbles", 1)];
        // The shares of the steps rise to 1, the end of the progress. The window hangs on front
        // and not on the card, so it lies over the cards and does not slide with them.
        return card.Parent!.Add(new ViewPersonalizationLoading
        {
            Chapter = 4,
            HasMascot = true,
            BackButton = AddBackButton(card),
            ProgressBar = ring.Add(new PersonalizationProgress { ProgressBarFill = fill, ProgressText = percent, RotationCapTransform = cap, AnimationCurves = curves }),
            Steps = [.. steps.Select((step, i) => AddStep(panel, step.Text, step.Share, 1410 + i * 112, 640 + i * 100))],
            ConfirmationWindow = front.AddConfirmationWindow("One last question", "Is this a child's device?\nThe games are the same either way.", "Yes", "No"),
        });
    }

    public ViewBenefits AddBenefits()
    {
        var card = AddCard("Benefits");
        var panel = AddPanel(card, 640, LyingEdge);
        var title = AddText(panel, "Made for curious children", 760, 70, 120, ButtonColor.Ink);
        var next = panel.AddPlateButton("Next", new(460, 144), ButtonColor.Leaf, At(540, 1660), "Next", 70, isPill: true);
        var layout = LyingLayout.Of(card).Put(title.Node, 260, 494, 1400, 100).PutPlate(next.Node, 1132, 822, 460, 128);
        (string Text, DrawingName Picture)[] benefits =
        [
            ("Learning through play", Art.Onboarding.BenefitPlaying),
            ("No reading needed", Art.Onboarding.BenefitSpoken),
            ("Grows with your child", Art.Onboarding.BenefitGrowing),
            ("A safe place to explore", Art.Onboarding.BenefitSafe),
            ("Even better together", Art.Onboarding.BenefitTogether),
        ];
        var items = new List<Node>();
        foreach (var (text, picture) in benefits)
        {
            // The count is the index of this item, as it joins the list only at the end of the
            // loop. The pivot lies 290 from the left and is placed at 430, so the item spans 140
            // to 940, evenly about 540.
            var item = panel.AddUi(text, new(800, 134), At(430, 898 + items.Count * 140), pivot: new(290 / 800f, 0.5f)); // about the middle of what is seen, or it would nod aside
            item.AddUi("Picture", new(118), new(66, 0), new(0, 0.5f)).Add(new UiImage { Sprite = picture, CatchesTouches = false });
            item.AddUi("Text", new(640, 100), new(156, 0), new(0, 0.5f), new(0, 0.5f)).Add(new Label { Text = text, Size = 56, Weight = 110, Color = ButtonColor.Ink, Align = TextAlign.Left });
            // Three rows on the left, two on the right above the button: index 4 gives 172 + 780 =
            // 952 and 592 + 116 = 708.
            layout.Put(item, 172 + items.Count / 3 * 780, 592 + items.Count % 3 * 116, 800, 118);
            items.Add(item);
        }
        // Shares its chapter with the loading card and the final card, so the dots do not move on
        // between them.
        return card.Parent!.Add(new ViewBenefits
        {
            Chapter = 4,
            HasMascot = true,
            BackButton = AddBackButton(card),
            ForwardButton = next,
            BenefitItems = items,
        });
    }

    public ViewFinalStep AddFinalStep()
    {
        var card = AddCard("AllSet");
        // Comes before the sign, so that the frame is drawn over the hill and the Wumbles.
        AddPicture(card, Art.Onboarding.AllSet);
        var panel = AddSign(card);
        var title = AddText(panel, "All set!", 1220, 120, 135, ButtonColor.Ink);
        var text = AddText(panel, "The Wumbles can't wait to play.", 1360, 50, 100, ButtonColor.SoftInk, 2, 780);
        var play = panel.AddPlateButton("Play", new(640, 176), ButtonColor.Leaf, At(540, 1580), "Let's play", 82, isPill: true);
        LyingLayout.Of(card)
            .Put(title.Node, 1270, 246, 500, 140, 104)
            .Put(text.Node, 1270, 396, 500, 130, 48)
            .PutPlate(play.Node, 1280, 594, 480, 120, 72);
        return card.Parent!.Add(new ViewFinalStep
        {
            Chapter = 4,
            BackButton = AddBackButton(card),
            ForwardButton = play,
        });
    }

    private ViewSkillQuestion AddQuestion(SkillQuestions question, DrawingName picture, string text)
    {
        var card = AddCard(question.ToString());
        var panel = AddPanel(card, 230, 180);
        // Counts on enum values from 0 to 4: the question with value 2 is number 3 and fills 3 *
        // 0.2 = 0.6 of the bar, and the one with value 4 fills all of it.
        var number = (int)question + 1;
        var bar = panel.AddUi("Progress", new(760, 30), At(540, 330));
        bar.Add(new UiImage { Color = Color.Hex("#F1DDC0"), Radius = 15 });
        var fill = bar.AddUiFill("Fill").Add(new UiImage { Color = Palette.Leaf, Radius = 15 });
        var scene = panel.AddUi("Picture", new(860, 525), At(540, 620));
        scene.Add(new UiImage { Sprite = picture, CatchesTouches = false });
        var title = AddText(panel, text, 984, 84, 120, ButtonColor.Ink, 2, 800);
        var promise = AddText(panel, "The games start easy and grow with your child.", 1706, 42, 100, ButtonColor.SoftInk);
        var layout = LyingLayout.Of(card)
            .Put(bar, 176, 246, 1568, 30)
            .Put(scene, 156, 340, 860, 525)
            .Put(title.Node, 1056, 292, 700, 180, 76)
            .Put(promise.Node, 176, 894, 1568, 70, 44);
        // The index only sets the row: middles at 1206, 1384 and 1562 upright, upper edges at 486,
        // 622 and 758 where the screen lies.
        AnimatableButton AddAnswer(string answer, ButtonColor color, int index)
        {
            var button = panel.AddPlateButton(answer, new(720, 156), color, At(540, 1206 + index * 178), answer, 70, isPill: true);
            layout.PutPlate(button.Node, 1066, 486 + index * 136, 680, 112);
            return button;
        }
        return card.Parent!.Add(new ViewSkillQuestion
        {
            Chapter = 3,
            BackButton = AddBackButton(card),
            QuestionType = question,
            FirstOption = AddAnswer("Yes", ButtonColor.Leaf, 0),
            SecondOption = AddAnswer("A little", ButtonColor.Sunny, 1),
            ThirdOption = AddAnswer("Not yet", ButtonColor.Sky, 2),
            ProgressBarFill = fill,
            FillAmount = number * 0.2f,
        });
    }

    /// <summary>
    /// Cream is the resting plate of these tiles; chosen is the one that InterestButton swaps in.
    /// </summary>
    private static InterestButton AddInterest(Node panel, string text, DrawingName picture, DrawingName chosen, Vector2 at)
    {
        var tile = panel.AddUi(text, new(252, 256), at);
        // The layers have to be there before the button, whose OnCreated tints the face and whose
        // later changes look up the lip by name.
        var (_, face) = PlateButtons.AddLayers(tile, Art.Ui.PlateCream);
        face.Node.AddUi("Picture", new(146), new(0, 24)).Add(new UiImage { Sprite = picture });
        face.Node.AddUi("Text", new(236, 60), new(0, 42), new(0.5f, 0)).Add(new Label { Text = text, Size = 42, Weight = 110, Color = ButtonColor.Ink });
        // Hangs on the face and not on the tile, so that it sinks along when the face is pressed.
        var tick = face.Node.AddUi("Tick", new(76), new(-22, -22), Vector2.One);
        tick.Add(new UiImage { Sprite = Art.Ui.Tick });
        // SinkingFace shows the press here, so the button's own scaling is switched off.
        var button = tile.Add(new InterestButton { ScaleOnPointerDown = false, Plate = Art.Ui.PlateCream, ChosenPlate = chosen, Tick = tick });
        tile.Add(new SinkingFace { Button = button, Face = face.Node });
        return button;
    }

    /// <summary>
    /// Here y is the middle on the upright page, but lyingTop is the upper edge where the screen
    /// lies. The caller steps them by 112 and 100, so lines of height 100 never overlap.
    /// </summary>
    private static PersonalizationStep AddStep(Node panel, string text, float share, float y, float lyingTop)
    {
        var line = panel.AddUi("Step", new(760, 100), At(540, y));
        LyingLayout.Of(panel).Put(line, 890, lyingTop, 760, 100);
        var check = line.AddUi("Check", new(76), new(60, 0), new(0, 0.5f));
        check.Add(new UiImage { Sprite = Art.Ui.Tick });
        var label = line.AddUi("Text", new(600, 100), new(130, 0), new(0, 0.5f), new(0, 0.5f)).Add(new Label { Text = text, Size = 54, Weight = 105, Color = ButtonColor.Ink, Align = TextAlign.Left, Wraps = false });
        return line.Add(new PersonalizationStep { CheckmarkImage = check, StepText = label, StepValuePercentage = share });
    }

    /// <returns>The part that moves when pages are turned: all but the way back.</returns>
    private Node AddCard(string name)
    {
        var card = viewport.AddUiFill(name);
        LyingLayout.Of(card).GrowsWithWindow = true;
        // The name comes from OnboardingView, so that both sides agree on which child is the body.
        // Callers get this body and reach the card itself through Parent.
        var body = card.AddUiFill(OnboardingView.BodyName);
        body.Add(new UiGroup { FadesAsOne = true });
        return body;
    }

    /// <summary>A frame from a height down to the usual lower edge. What is placed on it still counts from the page.</summary>
    private static Node AddPanel(Node card, float top, float lyingTop) => AddPanel(card, top, new Rect(96, lyingTop, 1728, LyingBottom - lyingTop));

    /// <param name="lying">Its place on a screen that lies, from the upper left.</param>
    private static Node AddPanel(Node card, float top, Rect lying)
    {
        // For a top of 640 this is At(540, 1223), that is (0, -263).
        var middle = At(540, (top + PanelBottom) / 2);
        // The extra 16 is the lip of the frame, the same as is given to Put below.
        var panel = card.AddUi("Panel", new(976, PanelBottom - top + 16), middle);
        panel.Add(new UiImage { Sprite = Art.Ui.PanelRound });
        // What slides in must not be seen over the frame.
        var inside = card.AddUi("Inside", new(896, PanelBottom - top - 76), middle);
        inside.Add(new ClipArea());
        // As large as the page and shifted back by the middle, from (0, -263) to (0, 263) in the
        // case above, so that children placed with At land where they would on the page itself.
        var content = inside.AddUi("Content", new(1080, 1920), -middle);
        // The content gets the same correction for a page of 1920 x 1080. A frame at (1216, 172)
        // of 608 x 640 has its centre at (1520, 492), which is (560, 48) from the page's middle,
        // so the content moves by (-560, -48).
        LyingLayout.Of(card)
            .Put(panel, lying.X, lying.Y, lying.Width, lying.Height, lip: 16)
            .Put(inside, lying.X + 40, lying.Y + 40, lying.Width - 80, lying.Height - 80)
            .Set(content, new(960 - lying.Center.X, lying.Center.Y - 540));
        return content;
    }

    /// <summary>A frame as the other cards have it; where the screen lies, it stands on posts beside the Wumbles.</summary>
    private static Node AddSign(Node card)
    {
        // Added before the panel, so that the posts stand behind the frame.
        var posts = card.AddUi("Posts", new(520, 272));
        posts.Add(new UiImage { Sprite = Art.Onboarding.SignPosts, CatchesTouches = false });
        // The 560 is the sign's centre, 1520 - 960. Its lower edge lies at -272; the top of the
        // posts lies at -146 and sinks to -236 in the highest window, so it stays hidden behind
        // the frame.
        LyingLayout.Of(card).Show(posts, whenLying: true).Do(_ => posts.Rect!.Offset = new(560, -282 - 90 * HeightShare(card)));
        return AddPanel(card, 1080, new Rect(1216, 172, 608, 640));
    }

    /// <summary>Wumbles on a hill. In a higher window they stand lower and are larger.</summary>
    private static void AddPicture(Node card, DrawingName drawing)
    {
        const float uprightScale = 1.04f;
        const float feet = 360; // below the drawing's middle
        var hill = card.AddUi("Hill", new(2800, 840));
        hill.Add(new UiImage { Sprite = Art.Onboarding.HillWelcome, CatchesTouches = false });
        // Its top, at -1018 + 600 = -418, reaches 2 units over the hill's lower edge at -420, so
        // no gap shows between them.
        hill.AddUi("Foot", new(2800, 1200), new(0, -1018)).Add(new UiImage { Color = Color.Hex("#69BA58"), CatchesTouches = false }); // an upright window looks further down
        var picture = LivingPicture.Add(card, drawing, At(540, 640), uprightScale).Node;
        // Places and scales are worked out from constants and the screen, never from where the
        // nodes are now, so the callback can run again at each turn without adding up.
        LyingLayout.Of(card).Do(isLying =>
        {
            var share = HeightShare(card);
            var scale = isLying ? 1.14f + 0.05f * share : uprightScale;
            var ground = isLying ? new Vector2(-350, -414 - 112 * share) : At(540, 640 + feet * uprightScale);
            // The ground is where the feet stand, and the picture's middle lies feet * scale above
            // it. Upright that is -54.4 + 374.4 = 320, the very height at which the picture was
            // built.
            picture.Rect!.Offset = ground + new Vector2(0, feet * scale);
            // The parts carry 1.04 since they were built, so only the ratio is set here: 1.14 /
            // 1.04, about 1.1, in the lowest window that lies.
            picture.Scale = new(scale / uprightScale);
            // The last 42 * share makes up for the scaling in the next line: the hill is 840 high,
            // so growing by a tenth about its middle would lift its top by 42.
            hill.Rect!.Offset = isLying ? new(-260, -640 - 99 * share - 42 * share) : ground + new Vector2(90, -226);
            hill.Scale = new(isLying ? 1 + 0.1f * share : 1);
        });
    }

    /// <summary>
    /// Upright counts as 0. A lying page 1920 wide is 1440 high at 4:3, which is 360 more than 1080
    /// and so 180 above and below: that gives 1, and a margin of 90 gives 0.5. Still higher windows
    /// stay at 1.
    /// </summary>
    private static float HeightShare(Node card) => card.Session.Screen.IsPortrait ? 0 : Math.Clamp(card.Session.Screen.Margin.Y / HighestMargin, 0, 1);

    private static AnimatableButton AddLink(Node panel, string name, string text, float x, float y, float width, float size, Color color)
    {
        var link = panel.AddUi(name, new(width, size * 1.7f), At(x, y));
        // Invisible, but it makes the whole box a target for touches and not just the letters. The
        // box is 1.7 times as high as the text size: 78.2 for 46.
        link.Add(new UiImage { Color = Color.Clear });
        link.AddUiFill("Text").Add(new Label { Text = text, Size = size, Weight = 110, Color = color });
        return link.Add(new AnimatableButton());
    }

    /// <summary>Shrinks until it fits into its lines.</summary>
    private static Label AddText(Node panel, string text, float y, float size, float weight, Color color, int lines = 1, float width = 790) =>
        panel.AddUi("Text", new(width, size * (1.2f * lines + 0.2f)), At(540, y)).Add(new Label { Text = text, Size = size, MinSize = size / 2, Weight = weight, Color = color });

    /// <summary>
    /// Takes the body but hangs the button on its parent, so that the way back stays in place while
    /// the body slides.
    /// </summary>
    private static BackButton AddBackButton(Node card) => card.Parent!.AddBackButton(At(116, 122));
}
