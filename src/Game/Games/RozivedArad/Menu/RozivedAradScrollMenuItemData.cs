namespace Activities.RozivedArad;

/// <summary>An egg of the menu, and what hatches from it.</summary>
public sealed record RozivedAradScrollMenuItemData(LetterName Letter, DrawingName Prize, RozivedAradColorName EggColor) : CircularScrollMenuItemDataBase(Letter.ToString())
{
    private const float PrizeSize = 256;

    /// <summary>All are as large as a food.</summary>
    public Sprite PrizePicture
    {
        get
        {
            Sprite sprite = Prize;
            return sprite with { Size = sprite.Size * (PrizeSize / MathF.Max(sprite.Size.X, sprite.Size.Y)) };
        }
    }
}
