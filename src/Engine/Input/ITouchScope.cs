using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Decides whether fingers reach what lies below its object, as a scroll view's edge does.</summary>
public interface ITouchScope
{
    bool LetsTouchesIn(Vector2 screen);

    /// <summary>On: whatever is touched below counts as a touch of this object, as on a panel that is switched off.</summary>
    bool KeepsTouches => false;
}
