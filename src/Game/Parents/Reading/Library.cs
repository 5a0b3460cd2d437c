/*
 * Gathers what the reading cards show: articles, printable sheets, questions with answers, and the
 * games behind each menu row. The articles and sheets are fixed tables here, while titles and
 * texts come from pages loaded by file name. Articles and Questions are iterators, so they load
 * pages as the caller walks through them, and anew on each walk. Skills takes no page at all but
 * joins the menu's rows with the activity catalogue.
 */
using Wumbles.Shell;

namespace Wumbles.Parents;

/// <summary>What there is to read and to print. The texts lie in content/pages, the sheets in content/worksheets.</summary>
public static class Library
{
    /// <summary>
    /// The order here is the order in which Articles yields them. The file name is also the key by
    /// which PictureOf finds a page's picture, so it must equal Page.FileName exactly.
    /// </summary>
    private static readonly (string Page, DrawingName Picture)[] articles =
    [
        ("article-kitchen.txt", Art.Parents.ArticleKitchen),
        ("article-letters.txt", Art.Parents.ArticleLetters),
        ("article-feelings.txt", Art.Parents.ArticleFeelings),
        ("article-bedtime.txt", Art.Cards.TeethCleaning),
        ("article-screen-time.txt", Art.Parents.ArticleScreenTime),
        ("article-rainy-day.txt", Art.Cards.NumbersParty),
    ];

    /// <summary>
    /// Made once and shared by all callers, in the order in which it is listed.
    /// </summary>
    public static IReadOnlyList<PrintableData> Worksheets { get; } =
    [
        new("Letters A to F", "worksheets/letters-a-to-f.pdf", Art.Parents.WorksheetLettersAToF),
        new("Letters G to L", "worksheets/letters-g-to-l.pdf", Art.Parents.WorksheetLettersGToL),
        new("Letters M to R", "worksheets/letters-m-to-r.pdf", Art.Parents.WorksheetLettersMToR),
        new("Letters S to Z", "worksheets/letters-s-to-z.pdf", Art.Parents.WorksheetLettersSToZ),
        new("Join the dots", "worksheets/join-the-dots.pdf", Art.Parents.WorksheetJoinTheDots),
        new("Find the way", "worksheets/find-the-way.pdf", Art.Parents.WorksheetFindTheWay),
        new("Colour by number", "worksheets/colour-by-number.pdf", Art.Parents.WorksheetColourByNumber),
        new("Find the pairs", "worksheets/find-the-pairs.pdf", Art.Parents.WorksheetFindThePairs),
        new("Count and circle", "worksheets/count-and-circle.pdf", Art.Parents.WorksheetCountAndCircle),
        new("Shapes", "worksheets/shapes.pdf", Art.Parents.WorksheetShapes),
        new("A Wumble mask", "worksheets/wumble-mask.pdf", Art.Parents.WorksheetWumbleMask),
    ];

    public static IEnumerable<NewsArticleData> Articles()
    {
        foreach (var (page, picture) in articles)
        {
            var text = Page.Load(page);
            // The first paragraph serves as the description, so an article's page needs at least
            // one.
            yield return new(text.Title, "", "1 min", text.Paragraphs[0], page, picture);
        }
    }

    /// <returns>Nothing for a page that is no article.</returns>
    public static DrawingName? PictureOf(Page page) => articles.Where(article => article.Page == page.FileName).Select(static article => (DrawingName?)article.Picture).FirstOrDefault();

    /// <summary>Questions with their answers.</summary>
    public static IEnumerable<(string Question, string Answer)> Questions()
    {
        var question = "";
        var answer = new List<string>();
        // A paragraph that starts with "# " opens a question, and those after it are its answer. A
        // question is only returned when the next one opens, so the appended empty heading brings
        // out the last.
        foreach (var paragraph in Page.Load("questions.txt").Paragraphs.Append("# "))
        {
            if (!paragraph.StartsWith("# ", StringComparison.Ordinal))
            {
                answer.Add(paragraph);
                continue;
            }
            // Nothing is open at the first heading, so paragraphs before it are dropped by the
            // Clear below.
            if (question.Length > 0)
                yield return (question, string.Join("\n", answer));
            // Cuts off the two characters of the mark: "# Why?" becomes "Why?".
            question = paragraph[2..];
            answer.Clear();
        }
    }

    /// <summary>For each row of the menu the games that practise something there. Of several that practise the same, the first.</summary>
    internal static IEnumerable<(MenuRow Row, IReadOnlyList<MenuActivity> Games)> Skills()
    {
        // Made once per call, so all rows choose from the same activities. A row without a fitting
        // game still comes out, with an empty list.
        var games = ActivityCatalogue.Make();
        return MenuContents.Tabs.SelectMany(static tab => tab.Rows)
            .Select(row => (row, (IReadOnlyList<MenuActivity>)[.. games.Where(game => row.Holds(game.Data)).DistinctBy(static game => game.Data.Practises)]));
    }
}
