using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Views;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the cards with lists: articles, sheets to print, questions.</summary>
internal static class ReadingCards
{
    public static ViewNews AddNews(Node viewport)
    {
        var card = viewport.AddCard("News", 300, guest: new(WumbleSkins.CookieFluff, 850, 376));
        card.AddLine("News", new(132, 412), 600, 92, ButtonColor.Ink, weight: 125);
        return card.Add(new ViewNews
        {
            BackButton = card.AddBack(),
            NewsArticles = [.. Library.Articles()],
            NewsButtonTemplate = AddArticle,
            Content = card.AddList(486).Content!,
        });
    }

    public static ViewPrintableWorksheets AddPrintables(Node viewport, MessageWindow messages)
    {
        var card = viewport.AddCard("Printables", 300, guest: new(WumbleSkins.PinkyHeart, 850, 376));
        card.AddLine("Printables", new(132, 400), 640, 92, ButtonColor.Ink, weight: 125);
        card.AddLine("Tap a sheet to save it, then print.", new(132, 478), 800, 40, ButtonColor.PaleInk);
        var list = card.AddView(530);
        list.Content!.Add(new GridLayout { FitsHeight = true, Columns = 2, CellSize = new(404, 448), Spacing = new(32, 26), Padding = ListPadding, Align = new(0.5f, 1) });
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
        var card = viewport.AddCard("Questions", 430, guest: new(WumbleSkins.CloverFluff));
        card.AddTitle("Questions", 568);
        var list = card.AddList(652, spacing: 22);
        return card.Add(new ViewFAQ
        {
            BackButton = card.AddBack(),
            ShouldClearOnFocus = true,
            ScrollRect = list,
            ChildViews = [.. Library.Questions().Select(entry => AddQuestion(list.Content!, entry.Question, entry.Answer))],
        });
    }

    private static NewsArticleButton AddArticle(Node list)
    {
        var row = list.AddRow("Article", new(868, 276));
        var text = row.AddUi("Words", new(500, 240), new(158, 4));
        var clock = text.AddUi("Clock", new(36), new(18, -30), new(0, 1));
        clock.Add(new UiImage { Sprite = Art.Parents.MarkClock, CatchesTouches = false });
        return row.Add(new NewsArticleButton
        {
            ScaleDownMultiplier = 0.97f,
            Thumbnail = row.AddUi("Picture", new(298, 223), new(-266, 6)).Add(new UiImage { CatchesTouches = false }),
            ReadTimeText = AddWords(text, new(46, -30), 140, 34, ButtonColor.PaleInk),
            DateText = AddWords(text, new(200, -30), 300, 34, ButtonColor.PaleInk),
            TitleText = AddWords(text, new(0, -84), 500, 48, ButtonColor.Ink),
            DescriptionText = AddWords(text, new(0, -168), 500, 38, ButtonColor.PaleInk, lines: 2),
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
        mark.Node.AddUi("Arrow", new(48), new(0, 2)).Add(new UiImage { Sprite = Art.Parents.MarkDownload, CatchesTouches = false });
        row.AddUi("Text", new(370, 60), new(0, -162)).Add(new Label { Size = 44, MinSize = 26, Weight = 112, Color = ButtonColor.Ink, Wraps = false });
        return row.Add(new PrintableSelectionButton { ScaleDownMultiplier = 0.96f, IconRenderer = picture, SavedMark = mark });
    }

    private static ViewFAQChild AddQuestion(Node list, string question, string answer)
    {
        var row = list.AddRow("Question", new(868, 126));
        row.Add(new ClipArea());
        row.AddUi("Header", new(690, 110), new(44, -58), new(0, 1), new(0, 0.5f))
            .Add(new Label { Text = question, Size = 46, MinSize = 30, Weight = 112, Color = ButtonColor.Ink, Align = TextAlign.Left });
        var disc = row.AddUi("Fold", new(72), new(-66, -58), Vector2.One);
        disc.Add(new UiImage { Color = Color.Hex("#EFE6FB"), Radius = 36, CatchesTouches = false });
        var arrow = disc.AddUi("Arrow", new(40));
        arrow.Add(new UiImage { Sprite = Art.Parents.MarkFold, CatchesTouches = false });
        var body = row.AddUi("Body", new(780, 100), new(44, -112), new(0, 1), new(0, 1))
            .Add(new Label { Text = answer, Size = 40, Weight = 98, Color = ButtonColor.PaleInk, Align = TextAlign.Left, Anchor = TextAnchor.Top });
        return row.Add(new ViewFAQChild { Arrow = arrow, Body = body });
    }
}
