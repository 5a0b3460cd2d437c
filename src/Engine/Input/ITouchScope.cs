using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Decides whether fingers reach what lies below its object, as a scroll view's edge does.</summary>
public interface ITouchScope
{
    bool LetsTouchesIn(Vector2 screen);
}
