namespace Activities.RozivedArad;

public enum RozivedAradColorName
{
    Yellow = 0,
    Pink = 1,
    CoralOrange = 2,
    Purple = 3,
    Blue = 4,
    Green = 5,
    Orange = 6,
    Brown = 7,
}

/// <summary>The colours of letters and big eggs.</summary>
public static class RozivedAradColorDataset
{
    public static Color GetColor(RozivedAradColorName name) => name switch
    {
        RozivedAradColorName.Yellow => Palette.Sunny,
        RozivedAradColorName.Pink => Palette.Rose,
        RozivedAradColorName.CoralOrange => Color.Hex("#FF7A62"),
        RozivedAradColorName.Purple => Palette.Plum,
        RozivedAradColorName.Blue => Palette.Sky,
        RozivedAradColorName.Green => Palette.Leaf,
        RozivedAradColorName.Orange => Palette.Tangerine,
        _ => Palette.Cocoa,
    };

    /// <summary>Any but yellow, which nobody could read on a cream egg.</summary>
    public static Color GetRandomColorForEggs() =>
        GetColor((RozivedAradColorName)Session.Current.Random.Next((int)RozivedAradColorName.Pink, (int)RozivedAradColorName.Brown + 1));
}
