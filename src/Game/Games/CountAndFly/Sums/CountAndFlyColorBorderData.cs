namespace Activities.CountAndFly;

/// <summary>The coloured rims of the numbers.</summary>
public static class CountAndFlyColorBorderData
{
    public static DrawingName GetSpriteByType(SimpleColorType color) => color.Drawing("number");
}
