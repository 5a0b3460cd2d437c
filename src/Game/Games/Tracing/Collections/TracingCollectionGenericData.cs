namespace Activities.Tracing;

/// <summary>What is traced in one go: a letter, or a number with all its digits.</summary>
/// <param name="CollectionName">Its key in saved progress and reports.</param>
/// <param name="Text">The characters, in the order of writing.</param>
public abstract record TracingCollectionGenericData(string CollectionName, string Text)
{
    /// <summary>The strokes of its characters, read when they are first wanted.</summary>
    public IReadOnlyList<TracingPartPresentationData> TracingParts => field ??= TracingPartPresentationData.Write(Text);

    /// <summary>Its card in the collection.</summary>
    public abstract TracingScrollMenuItemData ScrollMenuItemData { get; }

    public sealed override string ToString() => CollectionName; // its card knows it, too, and both would name each other for ever
}

/// <param name="Theme">The ground that suits its word.</param>
public sealed record TracingLetterCollectionData(LetterName LetterName, TracingWordData WordData, TracingLetterTheme Theme)
    : TracingCollectionGenericData(LetterName.ToString(), LetterName.ToString())
{
    public override TracingScrollMenuItemData ScrollMenuItemData => new(this, TracingScrollMenuItemStyleDataset.GetColor((int)LetterName));
}

/// <param name="Theme">Where it dances.</param>
public sealed record TracingNumberCollectionData(NumberName NumberName, TracingNumberTheme Theme)
    : TracingCollectionGenericData(NumberName.ToString(), $"{(int)NumberName}")
{
    /// <summary>Its own dance.</summary>
    public TracingNumberSpineAnimationName ActiveAnimation => (TracingNumberSpineAnimationName)NumberName;

    public override TracingScrollMenuItemData ScrollMenuItemData => new(this, TracingScrollMenuItemStyleDataset.GetColor((int)NumberName - 1));
}

/// <summary>The word that a finished letter belongs to.</summary>
public sealed record TracingWordData(string RelatedWord, AlphabetWordName WordSound, Color WordFontColor, DrawingName Picture, PictureAct Act)
{
    public Color WorldOutlineColor => Color.Lerp(WordFontColor, Color.Black, 0.16f);
}
