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
