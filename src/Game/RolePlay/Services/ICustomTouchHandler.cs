namespace Zudadezadar.Gameplay.Shared;

/// <summary>Has each finger that comes down on its object until that finger leaves, wherever it goes. Places are in the world.</summary>
public interface ICustomTouchHandler : IPressHandler, IHoldHandler, IReleaseHandler
{
    void OnTouchDown(int touchId, Vector2 position);

    /// <summary>In each step, also while the finger stands still.</summary>
    void OnTouchMove(int touchId, Vector2 position);

    void OnTouchUp(int touchId, Vector2 position);

    void IPressHandler.OnPressed(PointerEvent pointer)
    {
        if (TouchManager.Instance.TryConvertToWorld(pointer.Position, out var place))
            OnTouchDown(pointer.Id, place);
    }

    void IHoldHandler.OnHeld(PointerEvent pointer)
    {
        if (TouchManager.Instance.TryConvertToWorld(pointer.Position, out var place))
            OnTouchMove(pointer.Id, place);
    }

    void IReleaseHandler.OnReleased(PointerEvent pointer)
    {
        TouchManager.Instance.TryConvertToWorld(pointer.Position, out var place);
        OnTouchUp(pointer.Id, place); // in any case, or it would hold on for ever
    }
}
