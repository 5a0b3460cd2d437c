using System.Net;
using System.Text.RegularExpressions;
using System.Web;

namespace Wumbles.Sdk;

/// <summary>A text that comes with the app.</summary>
/// <param name="Paragraphs">Those that begin with "# " are headings.</param>
/// <param name="RedirectUrl">What was wanted when this page took its place, to try again; or empty.</param>
public sealed partial record Page(string Title, IReadOnlyList<string> Paragraphs, string RedirectUrl = "")
{
    /// <summary>The file of the content's pages that it comes from, or empty.</summary>
    public string FileName { get; init; } = "";

    /// <param name="address">
    /// A file of the content's pages, with a query or without. What is a web page elsewhere is a plain text here.
    /// </param>
    public static Page Load(string address)
    {
        var (name, query) = address.Split('?', 2) is [var before, var after] ? (before, after) : (address, "");
        var folder = Path.Combine(Session.Current.Options.ContentFolder, "pages");
        // Lines only wrap the source; an empty one ends a paragraph.
        var blocks = File.ReadAllText(Path.Combine(folder, Path.ChangeExtension(Path.GetFileName(name), ".txt"))).ReplaceLineEndings("\n")
            .Split("\n\n", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(block => block.Replace('\n', ' ')).ToArray();
        return new(blocks[0], blocks[1..], HttpUtility.ParseQueryString(query)["redirectUrl"] ?? "") { FileName = name };
    }

    /// <summary>Takes the text of a web page, without its looks.</summary>
    public static Page FromHtml(string html)
    {
        var body = Heading().Replace(Unseen().Replace(html, ""), "<p># ");
        return new(Text(TitleTag().Match(html).Groups[1].Value), [.. Block().Split(body).Select(Text).Where(text => text is not ("" or "#"))]);
    }

    private static string Text(string html) => Space().Replace(WebUtility.HtmlDecode(Tag().Replace(html, "")), " ").Trim();

    [GeneratedRegex("<title[^>]*>(.*?)</title", RegexOptions.IgnoreCase | RegexOptions.Singleline)]
    private static partial Regex TitleTag();

    [GeneratedRegex(@"<!--.*?-->|<(head|script|style)\b.*?</\1\s*>", RegexOptions.IgnoreCase | RegexOptions.Singleline)]
    private static partial Regex Unseen();

    [GeneratedRegex(@"<h[1-6]\b[^>]*>", RegexOptions.IgnoreCase)]
    private static partial Regex Heading();

    [GeneratedRegex(@"</?(?:p|br|div|h[1-6]|li|ul|ol|tr|table|section|article)\b[^>]*>", RegexOptions.IgnoreCase)]
    private static partial Regex Block();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Space();
}
