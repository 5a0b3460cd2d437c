/*
 * Joins a letter to its word and ground; the enum member's name serves both as saved key and as
 * text to trace, so renaming one changes both.
 */
namespace Activities.Tracing;

/// <param name="Theme">The ground that suits its word.</param>
public sealed record TracingLetterCollectionData(LetterName LetterName, TracingWordData WordData, TracingLetterTheme Theme)
    : TracingCollectionGenericData(LetterName.ToString(), LetterName.ToString())
{
    /// <summary>
    /// Made anew at each read; the letter's number picks the colour.
    /// </summary>
    public override TracingScrollMenuItemData ScrollMenuItemData => new(this, TracingScrollMenuItemStyleDataset.GetColor((int)LetterName));
}
