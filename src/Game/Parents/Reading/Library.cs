using Wumbles.Shell;

namespace Wumbles.Parents;

/// <summary>What there is to read and to print. The texts lie in content/pages, the sheets in content/worksheets.</summary>
public static class Library
{
    private static readonly (string Page, DrawingName Picture)[] articles =
    [
        ("article-kitchen.txt", Art.Parents.ArticleKitchen),
        ("article-letters.txt", Art.Parents.ArticleLetters),
        ("article-feelings.txt", Art.Parents.ArticleFeelings),
        ("article-bedtime.txt", Art.Parents.ArticleBedtime),
        ("article-screen-time.txt", Art.Parents.ArticleScreenTime),
        ("article-rainy-day.txt", Art.Parents.ArticleRainyDay),
    ];

    public static IReadOnlyList<PrintableData> Worksheets { get; } =
    [
        new("Trace letters", "worksheets/trace-letters.pdf", Art.Parents.WorksheetTraceLetters),
        new("Connect the dots", "worksheets/connect-the-dots.pdf", Art.Parents.WorksheetConnectTheDots),
        new("Find the way", "worksheets/maze.pdf", Art.Parents.WorksheetMaze),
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
            yield return new(text.Title, "", "1 min", text.Paragraphs[0], page, picture);
        }
    }

    /// <summary>Questions with their answers.</summary>
    public static IEnumerable<(string Question, string Answer)> Questions()
    {
        yield return ("What does my child learn here?", Skills());
        var question = "";
        var answer = new List<string>();
        foreach (var paragraph in Page.Load("questions.txt").Paragraphs.Append("# "))
        {
            if (!paragraph.StartsWith("# ", StringComparison.Ordinal))
            {
                answer.Add(paragraph);
                continue;
            }
            if (question.Length > 0)
                yield return (question, string.Join("\n", answer));
            question = paragraph[2..];
            answer.Clear();
        }
    }

    /// <summary>What each game practises, in the order of the menu.</summary>
    private static string Skills()
    {
        var games = ActivityCatalogue.Make().ToDictionary(static activity => activity.Name, static activity => activity.Data);
        var lines = new List<string>();
        var skills = Page.Load("skills.txt").Paragraphs.Select(static line => line.Split(": ", 2)).ToList();
        foreach (var row in MenuContents.Tabs.SelectMany(static tab => tab.Rows))
        {
            var practised = skills
                .Select(skill => (Text: skill[1], Game: skill[0].Split(' ').Select(key => games.GetValueOrDefault(Enum.Parse<ActivityName>(key))).FirstOrDefault(game => game != null && row.Holds(game))))
                .Where(static skill => skill.Game != null).ToList();
            if (practised.Count > 0)
                lines.Add($"<b>{row.Title}</b>");
            lines.AddRange(practised.Select(static skill => $"{skill.Game!.DisplayName}: {skill.Text}."));
        }
        return string.Join("\n", lines);
    }
}
