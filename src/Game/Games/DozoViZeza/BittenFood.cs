namespace Activities.DozoViZeza;

/// <summary>What is left of a food when this much of it has been eaten.</summary>
internal sealed class BittenFood(Sprite food, Sprite bite) : IPictureSource
{
    private static readonly DrawingName[] bites = [Art.Games.DozoViZeza.Bite1, Art.Games.DozoViZeza.Bite2, Art.Games.DozoViZeza.Bite3];

    /// <summary>First whole, then after each bite.</summary>
    public static Sprite[] StagesOf(Sprite food) => [food, .. bites.Select(bite => food with
    {
        Picture = new($"{food.Picture.Name} without {bite}", food.Picture.Width, food.Picture.Height) { Source = new BittenFood(food, bite) },
    })];

    public PicturePixels Make(float scale)
    {
        var (left, gone) = (food.Picture.Source!.Make(scale), bite.Picture.Source!.Make(scale).Bytes);
        for (var i = 0; i < left.Bytes.Length; i++)
            left.Bytes[i] = (byte)(left.Bytes[i] * (255 - gone[i | 3]) / 255);
        return left;
    }
}
