/*
 * Draws a label as one quad per visible letter, with ink taken from the atlas. Draw arranges the
 * text, picks the raster size from the zoom on screen, and then runs DrawLetters for the shadow,
 * the outline and the letters themselves. The raster size, the last zoom and the last matrix are
 * kept from one draw to the next, which is how it tells resting text from moving text.
 */
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Letters come from the shared atlas, in the size at which they are seen.</summary>
public partial class Label
{
    private const float BiggestRaster = 400; // pixels to the em; larger letters are stretched

    private float sharpSize;
    private float lastSize;
    private Matrix3x2 lastPlace;
    private bool isResting;

    protected internal override void Draw(DrawList list)
    {
        if (text.Length == 0 || Color.A <= 0)
            return;
        Arrange();
        var matrix = Matrix3x2.CreateScale(Unit) * Node.WorldMatrix;
        var toScreen = matrix * list.View;
        var zoom = MathF.Sqrt(MathF.Abs(toScreen.GetDeterminant())) * Session.Screen.PixelScale;
        // A flattened label has no area; going on would divide by a raster size of 0.
        if (zoom <= 0)
            return;
        // While it grows or shrinks, letters of its likely resting size are stretched; they are written anew when it rests.
        if (zoom == lastSize)
            sharpSize = zoom;
        else if (sharpSize == 0 || zoom > sharpSize * 1.6f)
            sharpSize = MathF.Max(zoom, Session.Screen.PixelScale);
        lastSize = zoom;
        // Compare before lastPlace is overwritten; OnWholePixel then reads the new matrix from it.
        isResting = toScreen == lastPlace;
        lastPlace = toScreen;

        var atlas = Session.Get<InkAtlas>();
        if (ShadowColor is { } shadow)
        {
            var moved = Matrix3x2.CreateTranslation(ShadowOffset) * matrix;
            DrawLetters(list, atlas, moved, shadow, OutlineColor == null ? 0 : OutlineWidth, false);
        }
        if (OutlineColor is { } outline)
            DrawLetters(list, atlas, matrix, outline, OutlineWidth, false);
        DrawLetters(list, atlas, matrix, Color, 0, true);
    }

    /// <summary>Lines of resting text begin on a whole pixel: that is sharper. Moving text would tremble.</summary>
    private float OnWholePixel(float y)
    {
        // Only upright text without turn or skew has lines that can match rows of pixels.
        if (lastPlace is not { M12: 0, M21: 0, M22: > 0 })
            return y;
        var scale = Session.Screen.PixelScale;
        // To the screen, rounded there, and back: y 10 with M22 1, M32 0.3 and scale 2 gives 20.6,
        // then 21, so 10.2.
        return (MathF.Round((y * lastPlace.M22 + lastPlace.M32) * scale) / scale - lastPlace.M32) / lastPlace.M22;
    }

    private void DrawLetters(DrawList list, InkAtlas atlas, in Matrix3x2 matrix, Color color, float outline, bool withColors)
    {
        // Shadow and outline fade with the label: 0.5 of 0.5 leaves 0.25.
        if (!withColors)
            color = color.WithAlpha(color.A * Color.A);
        var placed = layout.Placed;
        for (var i = 0; i < placed.Length; i++)
        {
            ref readonly var letter = ref placed[i];
            if (letter.Sign is ' ' or '\n')
                continue;
            var pixels = MathF.Min(BiggestRaster, letter.Size * sharpSize);
            // The outline widens the pen on both sides: 120 with an outline of 60 asks for 240.
            var ink = atlas.Letter(letter.Sign, pixels, letter.Weight + 2 * outline);
            if (ink.Picture == null)
                continue;
            // From raster pixels back to the label's: size 300 at sharpSize 2 is capped from 600
            // to 400, so scale is 0.75.
            var scale = letter.Size / pixels;
            // Half of what weight and spacing add to the advance goes before the letter: at 120,
            // -45 and size 48 that is -0.36.
            var penShift = !Letters.IsCharacter(letter.Sign) ? 0 : (letter.Weight - Letters.PenWidth + spacing) / 2 * letter.Size / Letters.UnitsPerEm;
            var own = letter.Letter.Style.Color is { } tagged && withColors ? tagged with { A = tagged.A * color.A } : color;
            var at = letter.Position + new Vector2(penShift, 0);
            var effects = letter.Letter.Style.Effects;
            if (effects.Count == 0)
            {
                if (isResting)
                    at.Y = OnWholePixel(at.Y);
                var area = new Rect(at.X + ink.Area.X * scale, at.Y + ink.Area.Y * scale, ink.Area.Width * scale, ink.Area.Height * scale);
                list.Quad(ink.Picture, ink.Uv, area, matrix, own, Blend.Normal, Material);
                continue;
            }
            var move = LetterMove.None;
            for (var e = 0; e < effects.Count; e++)
                move += effects[e](i, Session.Clock.UnscaledNow);
            var middle = new Vector2(letter.Advance / 2, letter.Size * 0.35f);
            // The order matters: the letter's middle must lie on the origin while it is scaled and
            // turned, and only then goes to its place. Offsets count in letter sizes.
            var turned = Matrix3x2.CreateScale(scale)
                * Matrix3x2.CreateTranslation(new Vector2(penShift, 0) - middle)
                * Matrix3x2.CreateScale(move.Scale)
                * Matrix3x2.CreateRotation(move.Angle * Maths.DegreesToRadians)
                * Matrix3x2.CreateTranslation(letter.Position + middle + move.Offset * letter.Size)
                * matrix;
            list.Quad(ink.Picture, ink.Uv, ink.Area, turned, own, Blend.Normal, Material);
        }
    }
}
