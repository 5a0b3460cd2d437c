using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Shows and lets touch only what lies inside its object's frame.</summary>
public sealed class ClipArea : Component, IDrawScope, ITouchScope
{
    public bool LetsTouchesIn(Vector2 screen) => Node.Rect is not { } frame || frame.Contains(screen);

    public void BeginDraw(DrawList list) =>
        list.PushClip(Node.Rect is { } frame ? frame.Local.Transform(Node.WorldMatrix * list.View) : list.Clip);

    public void EndDraw(DrawList list) => list.PopClip();
}
