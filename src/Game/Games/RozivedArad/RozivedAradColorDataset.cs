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
    public static Color GetColor(RozivedAradColorName name) => Color.Hex(name switch
    {
        RozivedAradColorName.Yellow => "#FFCB3D",
        RozivedAradColorName.Pink => "#FF8FB0",
        RozivedAradColorName.CoralOrange => "#FF7A62",
        RozivedAradColorName.Purple => "#8F70D9",
        RozivedAradColorName.Blue => "#58B5F0",
        RozivedAradColorName.Green => "#6FC05B",
        RozivedAradColorName.Orange => "#FF9A3C",
        _ => "#A5694A",
    });

    /// <summary>Any but yellow, which nobody could read on a cream egg.</summary>
    public static Color GetRandomColorForEggs() =>
        GetColor((RozivedAradColorName)Session.Current.Random.Next((int)RozivedAradColorName.Pink, (int)RozivedAradColorName.Brown + 1));
}
