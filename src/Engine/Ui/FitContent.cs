using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Makes a frame as large as the text or picture on the same object wants it.</summary>
public sealed class FitContent : Component
{
    public bool Width { get; init; }

    public bool Height { get; init; } = true;

    public Edges Padding { get; init; }

    public Vector2 MinSize { get; init; }

    public Vector2 MaxSize { get; init; } = new(float.PositiveInfinity);

    protected internal override void OnEnabled() => Session.AddLayout(this);

    protected internal override void OnDisabled() => Session.RemoveLayout(this);

    internal void Fit()
    {
        if (Node.Rect is not { } frame)
            return;
        var wanted = frame.Size;
        var components = Node.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Label label && !Width)
                wanted.Y = label.PreferredHeight; // its lines break at the width that it has
            else if (components[i] is IPreferredSize content)
                wanted = content.PreferredSize;
            else
                continue;
            wanted = Vector2.Clamp(wanted + Padding.Size, MinSize, MaxSize);
            frame.SetSize(Width ? wanted.X : frame.Size.X, Height ? wanted.Y : frame.Size.Y);
            return;
        }
    }
}
