namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells buttons and panels from the place behind them.</summary>
public sealed class UITouchChecker
{
    public bool IsUIClick(Vector2 screenPosition) => Session.Current.Pick(screenPosition)?.GetAbove<Canvas>() is { IsOnScreen: true };
}
