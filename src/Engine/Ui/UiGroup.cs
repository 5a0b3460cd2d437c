using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Fades and switches off all that lies below its object together.</summary>
public sealed class UiGroup : Component, IDrawScope, ITouchScope
{
    private bool layered;

    public float Alpha { get; set; } = 1;

    /// <summary>Fades the group as one picture, so that nothing shines through what lies on it. Costs a layer.</summary>
    public bool FadesAsOne { get; init; }

    /// <summary>Off: nothing inside answers, but nothing behind it is touched either.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Off: fingers reach what lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;

    public bool LetsTouchesIn(Vector2 screen) => BlocksTouches;

    public bool KeepsTouches => !IsInteractable;

    public void BeginDraw(DrawList list)
    {
        layered = FadesAsOne && Alpha is > 0 and < 1;
        if (layered)
            list.BeginLayer();
        else
            list.PushTint(Color.White.WithAlpha(Alpha));
    }

    public void EndDraw(DrawList list)
    {
        if (layered)
            list.EndLayer(Alpha);
        else
            list.PopTint();
    }
}
