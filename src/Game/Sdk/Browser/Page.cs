using System.Web;

namespace Wumbles.Sdk;

/// <summary>A text that comes with the app.</summary>
/// <param name="Paragraphs">Those that begin with "# " are headings.</param>
/// <param name="RedirectUrl">What was wanted when this page took its place, to try again; or empty.</param>
public sealed record Page(string Title, IReadOnlyList<string> Paragraphs, string RedirectUrl = "")
{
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
        return new(blocks[0], blocks[1..], HttpUtility.ParseQueryString(query)["redirectUrl"] ?? "");
    }
}
