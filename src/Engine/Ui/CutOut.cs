using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// Draws all below its object onto a layer of its own. There, a picture that is drawn with <see cref="Blend.Erase"/>
/// cuts a hole through which the rest of the game shows, and with <see cref="Blend.Keep"/> leaves only its own shape.
/// </summary>
public sealed class CutOut : Component, IDrawScope
{
    public void BeginDraw(DrawList list) => list.BeginLayer();

    public void EndDraw(DrawList list) => list.EndLayer();
}

internal static class CutOutDrawing
{
    private const float Far = 20000;

    /// <summary>A kept shape only reaches as far as its picture: this takes away what lies around.</summary>
    public static void EraseAround(this DrawList list, Rect area, in Matrix3x2 matrix)
    {
        var all = area.Grow(Far);
        Erase(all with { Width = Far }, matrix);
        Erase(all with { X = area.Right, Width = Far }, matrix);
        Erase(new(area.X, all.Y, area.Width, Far), matrix);
        Erase(new(area.X, area.Top, area.Width, Far), matrix);

        void Erase(Rect part, in Matrix3x2 matrix) => list.Quad(null, new(0, 0, 1, 1), part, matrix, Color.White, Blend.Erase);
    }
}
