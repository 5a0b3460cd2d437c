using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A spot of mud without all that would lie beside the car. Cut once, so that no frame has to do it.</summary>
/// <param name="spot">Drawn for any place.</param>
/// <param name="middle">The point of the spot, in its own pixels, that lies on its place.</param>
/// <param name="place">On the car's sheet.</param>
/// <param name="angle">Clockwise.</param>
public sealed class CutMud(Sprite spot, Vector2 middle, Vector2 place, float size, float angle, Lazy<PicturePixels> car) : IPictureSource
{
    private static readonly Vector2 sheet = new(1100, 720);

    /// <summary>The car as it is drawn, for all its spots.</summary>
    public static Lazy<PicturePixels> DrawCar()
    {
        Sprite body = CarBody;
        return new(() => body.Picture.Source!.Make(1));
    }

    public static Sprite Cut(Sprite spot, Vector2 middle, Vector2 place, float size, float angle, Lazy<PicturePixels> car) => spot with
    {
        Picture = new($"{spot.Picture.Name} at {place}", spot.Picture.Width, spot.Picture.Height) { Source = new CutMud(spot, middle, place, size, angle, car) },
    };

    public PicturePixels Make(float scale)
    {
        var mud = spot.Picture.Source!.Make(scale);
        var (body, bytes) = (car.Value, (byte[])mud.Bytes.Clone());
        var toSpot = spot.Size / new Vector2(mud.Width, mud.Height);
        var toBody = new Vector2(body.Width, body.Height) / sheet;
        var toSheet = Matrix3x2.CreateTranslation(-middle) * Matrix3x2.CreateScale(size) * Matrix3x2.CreateRotation(angle * Maths.DegreesToRadians) * Matrix3x2.CreateTranslation(place);
        for (var y = 0; y < mud.Height; y++)
        {
            for (var x = 0; x < mud.Width; x++)
            {
                var at = Vector2.Transform(new Vector2(x + 0.5f, y + 0.5f) * toSpot, toSheet) * toBody;
                var isBeside = at.X < 0 || at.Y < 0 || at.X >= body.Width || at.Y >= body.Height;
                var left = isBeside ? 0 : body.Bytes[4 * ((int)at.Y * body.Width + (int)at.X) + 3];
                for (var i = 4 * (y * mud.Width + x); left < 255 && i < 4 * (y * mud.Width + x + 1); i++)
                    bytes[i] = (byte)(bytes[i] * left / 255);
            }
        }
        return mud with { Bytes = bytes };
    }
}
