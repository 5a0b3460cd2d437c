namespace Activities.ZoreVazAzo;

/// <summary>How a key looks: the same on the terminal, on its display and in the Wumble's thoughts.</summary>
public sealed record CardReaderHintData(CardReaderButtonType ButtonType, DrawingName ColorSprite, DrawingName ShapeSprite)
{
    /// <summary>Where the shape lies on the key, in pixels of the drawing.</summary>
    public const float ShapeY = 18;
}
