/*
 * Builds the node trees of three cards and hands their parts to the views that run them. AddNews
 * and AddPrintables pass a method that makes one empty button, to be filled with data later, while
 * AddQuestions makes all its rows at once. The folding rows come from AddFolding, which joins a
 * title, a cover and an answer into a ViewFAQChild. Sizes are given for the upright screen first,
 * and LyingLayout holds those for the lying one.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Views;
using Wumbles.Shell;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the cards with lists: articles, sheets to print, questions.</summary>
internal static class ReadingCards
{
    public static ViewNews AddNews(Node viewport)
    {
        // Library.Articles is walked to its end below, so the article pages are loaded while this
        // card is built.
        var card = viewport.AddCard("News", 300, lyingTop: 48, guest: new(WumbleSkins.CookieFluff, 850, 376, 560), grows: true);
        card.AddTitle("Tips", 412, x: 132, align: TextAlign.Left);
        return card.Add(new ViewNews
        {
            BackButton = card.AddBack(),
            NewsArticles = [.. Library.Articles()],
            NewsButtonTemplate = AddArticle,
            Content = card.AddList(486, spacing: 4).Content!,
        });
    }

    public static ViewPrintableWorksheets AddPrintables(Node viewport, MessageWindow messages)
    {
        var card = viewport.AddCard("Printables", 300, lyingTop: 48, guest: new(WumbleSkins.PinkyHeart, 850, 376), grows: true);
        card.AddTitle("Printables", 400, x: 132, align: TextAlign.Left);
        card.AddLead("Tap a sheet to save it, then print.", new(132, 478), lyingTop: 312, align: TextAlign.Left);
        var list = card.AddView(530);
        var grid = list.Content!.Add(new GridLayout { FitsHeight = true, Padding = ListPadding, Align = new(0.5f, 1) });
        LyingLayout.Of(card).Do(isLying =>
        {
            // Both settings fill about the width of the list: 2 * 404 + 32 = 840 upright, 3 * 363
            // + 2 * 16 = 1121 lying.
            grid.Columns = isLying ? 3 : 2;
            grid.CellSize = new(isLying ? 363 : 404, 448);
            grid.Spacing = new(isLying ? 16 : 32, 26);
        });
        return card.Add(new ViewPrintableWorksheets
        {
            BackButton = card.AddBack(),
            PrintableWorksheets = Library.Worksheets,
            PrintableSelectionButtonTemplate = AddWorksheet,
            SpawnTransform = list.Content,
            MessageWindow = messages,
        });
    }

    public static ViewFAQ AddQuestions(Node viewport)
    {
        var card = viewport.AddCard("Questions", 430, lyingTop: 48, guest: new(WumbleSkins.CloverFluff, LyingHeight: 560), grows: true);
        card.AddTitle("Questions", 568);
        AddMark(card, new(158, 476), 93, Palette.Sunny, 12);
        AddMark(card, new(491, 424), 117, Palette.Plum, -12);
        var list = card.AddList(652, spacing: 18);
        AddHeading(list.Content!, "What does my child learn here?");
        // Collecting into a list runs the query here, so these rows are added before the next
        // heading. Left lazy, they would land below it.
        List<ViewFAQChild> questions = [.. Library.Skills().Select(skill => AddSkill(list.Content!, skill.Row, skill.Games))];
        AddHeading(list.Content!, "Good to know");
        // Joins the same list as the skills, so that ViewFAQ listens to both kinds of row and
        // keeps the titles of both in sight.
        questions.AddRange(Library.Questions().Select(entry => AddQuestion(list.Content!, entry.Question, entry.Answer)));
        return card.Add(new ViewFAQ
        {
            BackButton = card.AddBack(),
            ShouldClearOnFocus = true,
            ScrollRect = list,
            ChildViews = questions,
            UpperFade = card.Child("UpperFade")!.Get<EndFade>()!,
        });
    }

    /// <summary>Beside the Wumble, who has a question too.</summary>
    private static void AddMark(Node card, Vector2 at, float size, Color color, float angle)
    {
        var mark = card.AddUi("Mark", new(size));
        mark.Angle = angle;
        mark.Add(new Label { Text = "?", Size = size, Weight = 150, Color = color });
        // The point given is the mark's middle, but Put takes a corner: 158 - 93 / 2 = 111.5 from
        // the left.
        LyingLayout.Of(card).Put(mark, at.X - size / 2, at.Y - size / 2, size, size).AtBottom().Show(mark, whenLying: true);
    }

    private static NewsArticleButton AddArticle(Node list)
    {
        var row = list.AddRow("Article", new(868, 276));
        var text = row.AddUi("Words", new(500, 240), new(342, 4), new(0, 0.5f), new(0, 0.5f));
        var clock = text.AddUi("Clock", new(36), new(18, -30), new(0, 1));
        clock.Add(new UiImage { Sprite = Art.Parents.MarkClock, CatchesTouches = false });
        var time = AddWords(text, new(46, -30), 140, 34, ButtonColor.SoftInk);
        var title = AddWords(text, new(0, -84), 500, 48, ButtonColor.Ink);
        // AddWords makes the box 38 * (1.2 * 2 + 0.2) = 98.8 high, enough for two lines.
        var description = AddWords(text, new(0, -168), 500, 38, ButtonColor.SoftInk, lines: 2);
        LyingLayout.Of(list)
            .Resize(row, new(1120, 270))
            .Set(time.Node, new(46, -30), text: 40)
            .Set(title.Node, new(0, -84), new(738, 66), 50)
            .Set(description.Node, new(0, -168), new(738, 106), 42);
        // The labels and the picture are still empty; setting CachedData fills them.
        return row.Add(new NewsArticleButton
        {
            ScaleDownMultiplier = 0.97f,
            Thumbnail = row.AddUi("Picture", new(298, 223), new(168, 6), new(0, 0.5f)).Add(new UiImage { CatchesTouches = false }),
            ReadTimeText = time,
            DateText = AddWords(text, new(200, -30), 300, 34, ButtonColor.SoftInk),
            TitleText = title,
            DescriptionText = description,
        });
    }

    /// <param name="at">Its left end, from the upper left.</param>
    private static Label AddWords(Node parent, Vector2 at, float width, float size, Color color, int lines = 1) =>
        parent.AddUi("Text", new(width, size * (1.2f * lines + 0.2f)), at, new(0, 1), new(0, 0.5f))
            .Add(new Label { Size = size, MinSize = size / 2, Weight = color == ButtonColor.Ink ? 115 : 100, Color = color, Align = TextAlign.Left });

    private static PrintableSelectionButton AddWorksheet(Node list)
    {
        var row = list.AddRow("Worksheet", new(404, 448));
        var picture = row.AddUi("Picture", new(283, 336), new(0, 38)).Add(new UiImage { CatchesTouches = false });
        var mark = row.AddUi("Mark", new(76), new(136, -94)).Add(new UiImage { Sprite = Art.Ui.RoundLeaf, CatchesTouches = false });
        // Must stay the mark's first child, because ShowSaved hides Children[0] when it puts the
        // tick in.
        mark.Node.AddUi("Arrow", new(48), new(0, 2)).Add(new UiImage { Sprite = Art.Parents.MarkDownload, CatchesTouches = false });
        row.AddUi("Text", new(320, 60), new(0, -162)).Add(new Label { Size = 44, MinSize = 26, Weight = 112, Color = ButtonColor.Ink, Wraps = false });
        return row.Add(new PrintableSelectionButton { ScaleDownMultiplier = 0.96f, IconRenderer = picture, SavedMark = mark });
    }

    /// <summary>
    /// Only a label in the list, without a ViewFAQChild, so it neither folds nor stays in sight
    /// while scrolling.
    /// </summary>
    private static void AddHeading(Node list, string text)
    {
        var heading = list.AddUi("Heading", new(820, 84));
        heading.Add(new Label { Text = text, Size = 50, MinSize = 30, Weight = 120, Color = ButtonColor.Ink, Align = TextAlign.Left });
        LyingLayout.Of(list).Resize(heading, new(1072, 84));
    }

    private static ViewFAQChild AddSkill(Node list, MenuRow row, IReadOnlyList<MenuActivity> games)
    {
        // The title starts at 152 instead of 44, which leaves room for the disc on its left.
        var question = AddFolding(list, row.Title, body => GamesAnswer.Add(body, games), titleLeft: 152);
        // Hangs in the title, not in the row, so it moves down with the title while a long answer
        // scrolls.
        var disc = question.Title.Node.AddUi("Disc", new(80), new(92, -57), new(0, 1));
        disc.Add(new UiImage { Sprite = row.Disc, CatchesTouches = false });
        disc.AddUi("Icon", new(46), new(0, 3)).Add(new UiImage { Sprite = row.Icon, KeepsProportions = true, CatchesTouches = false });
        return question;
    }

    private static ViewFAQChild AddQuestion(Node list, string question, string answer) => AddFolding(list, question, body =>
    {
        var text = body.Add(new Label { Text = answer, Size = 40, Weight = 98, LineSpacing = 1.36f, Color = ButtonColor.SoftInk, Align = TextAlign.Left, Anchor = TextAnchor.Top });
        return width =>
        {
            // Size and width are set before measuring, as both change where the lines break.
            text.Size = list.Session.Screen.IsPortrait ? 40 : 44;
            // The height of 1 is only for the moment: ViewFAQChild.Fit sets the real one from what
            // is returned here.
            body.Rect!.SetSize(width, 1);
            return text.PreferredHeight;
        };
    });

    /// <param name="addAnswer">Fills a frame, and returns what fits that into a width and tells its height.</param>
    private static ViewFAQChild AddFolding(Node list, string question, Func<Node, Func<float, float>> addAnswer, float titleLeft = 44)
    {
        var row = list.AddRow("Question", new(868, 126));
        // The body has its full height even while the row is shut or still unfolding, so what
        // reaches below the row must be cut off.
        row.Add(new ClipArea());
        // Added before the title, so that the title's cover can lie over it. Fit reads the 44 as
        // the margin on both sides: 868 - 2 * 44 = 780.
        var body = row.AddUi("Body", new(780, 100), new(44, -116), new(0, 1), new(0, 1));
        var title = row.AddUiFill("Title");
        // Comes before the header and the arrow's disc, which would otherwise lie beneath it.
        var cover = AddTitleCover(title);
        // Ends at 734 whatever the left edge, short of the arrow: 690 wide from 44, 582 wide from
        // 152.
        var header = title.AddUi("Header", new(734 - titleLeft, 110), new(titleLeft, -58), new(0, 1), new(0, 0.5f));
        header.Add(new Label { Text = question, Size = 46, MinSize = 30, Weight = 112, Color = ButtonColor.Ink, Align = TextAlign.Left });
        var disc = title.AddUi("Fold", new(72), new(-66, -58), Vector2.One);
        disc.Add(new UiImage { Color = Color.Hex("#EFE6FB"), Radius = 36, CatchesTouches = false });
        var arrow = disc.AddUi("Arrow", new(40));
        arrow.Add(new UiImage { Sprite = Art.Parents.MarkFold, CatchesTouches = false });
        // Stretches 60 below the row and 48 above it. ViewFAQ scrolls to this frame instead of the
        // row.
        var reach = row.AddUiFill("Reach").Rect!;
        (reach.OffsetMin, reach.OffsetMax) = (new(0, -60), new(0, 48));
        // addAnswer fills the body right here, once. Only the function it returns is kept, and Fit
        // runs that for each width.
        var child = row.Add(new ViewFAQChild
        {
            Title = title.Rect!,
            TitleCover = cover,
            Arrow = arrow,
            Disc = disc.Get<UiImage>()!,
            Body = body,
            FitBody = addAnswer(body),
            Reach = reach,
        });
        // Comes after the child is made, since the last step calls Fit on it. Fit measures the
        // answer anew and keeps an open row open. Lying, the header still ends at one place:
        // titleLeft + 8 + 982 - titleLeft = 990.
        LyingLayout.Of(list)
            .Set(header, new(titleLeft + 8, -56), new(982 - titleLeft, 96), 52)
            .Set(disc, new(-72, -56), new(72))
            .Do(isLying => child.Fit(isLying ? 1120 : 868, isLying ? 122 : 126)); // so low that the last row in sight is cut, which shows that there are more
        return child;
    }

    /// <summary>A row like the shut ones. Above it there is only paper.</summary>
    private static UiGroup AddTitleCover(Node title)
    {
        const float height = 124;
        var cover = title.AddUiFill("Cover");
        // Runs from 60 above the title's upper edge to 62 below it. The row drawn next covers its
        // lower part, so paper shows only above the row and at its corners.
        AddStrip("Paper", -height / 2, 60).Add(new UiImage { Color = Color.Hex("#FFF6E6"), CatchesTouches = false });
        AddStrip("Row", -height, 0).Add(new UiImage { Sprite = Art.Parents.Row, CatchesTouches = false });
        // Unseen until the title leaves its place. KeepTitleBelow then raises Alpha with the
        // shift, up to 1 at 16.
        return cover.Add(new UiGroup { Alpha = 0, BlocksTouches = false });

        Node AddStrip(string name, float bottom, float top)
        {
            var strip = cover.AddUiFill(name);
            // Ties the strip's lower edge to the top of the title as well, so both offsets count
            // from there and its height stays the same while the row unfolds.
            strip.Rect!.AnchorMin = new(0, 1);
            (strip.Rect.OffsetMin, strip.Rect.OffsetMax) = (new(0, bottom), new(0, top));
            return strip;
        }
    }
}
