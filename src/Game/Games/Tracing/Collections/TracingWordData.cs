namespace Activities.Tracing;

/// <summary>The word that a finished letter belongs to.</summary>
public sealed record TracingWordData(string RelatedWord, AlphabetWordName WordSound, Color WordFontColor, DrawingName Picture, PictureAct Act)
{
    public Color WorldOutlineColor => Color.Lerp(WordFontColor, Color.Black, 0.16f);
}
