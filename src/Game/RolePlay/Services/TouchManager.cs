namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a place asks about its fingers. The engine knows whom each of them has pressed, and tells it.</summary>
public sealed class TouchManager : Singleton<TouchManager>
{
    private readonly UITouchChecker uiTouchChecker = new();

    /// <summary>The fingers of this step, including those that just left.</summary>
    public IReadOnlyList<Touch> GetTouches() => Session.Input.Touches;

    /// <summary>A button, say, which has the finger for itself.</summary>
    public bool IsTouchOverUI(Vector2 screenPosition) => uiTouchChecker.IsUIClick(screenPosition);

    public bool IsTouchOverInteractiveObject(Vector2 screenPosition) =>
        InputRouter.HandlerOf<ICustomTouchHandler>(Session.Pick(screenPosition)) != null;

    public bool TryGetTouchWorldPosition(int touchId, out Vector2 worldPosition)
    {
        foreach (var touch in GetTouches())
        {
            if (touch.Id == touchId)
                return TryConvertToWorld(touch.Position, out worldPosition);
        }
        ConsoleLogger.LogWarning($"Touch with ID {touchId} not found.");
        worldPosition = default;
        return false;
    }

    /// <summary>Whoever has this finger loses it, as if it had left.</summary>
    public void ForceCancelTouch(int touchId)
    {
        if (Session.Input.TakeAway(touchId) is not { } node)
            return;
        foreach (var handler in node.Components.OfType<ICustomTouchHandler>().ToArray())
            handler.OnTouchUp(touchId, default);
    }

    internal bool TryConvertToWorld(Vector2 screenPosition, out Vector2 worldPosition)
    {
        worldPosition = default;
        if (Session.MainCamera is not { } camera)
        {
            ConsoleLogger.LogWarning("TouchManager could not convert screen position to world position because no camera was found.", this);
            return false;
        }
        worldPosition = camera.ScreenToWorld(screenPosition).XY();
        return true;
    }
}
