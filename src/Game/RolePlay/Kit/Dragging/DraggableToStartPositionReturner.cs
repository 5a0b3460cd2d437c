namespace Zudadezadar.Gameplay.Shared;

/// <summary>Brings a thing home. While it still flies there, fingers find it where it belongs.</summary>
public sealed class DraggableToStartPositionReturner
{
    private const float ReturnDuration = 0.5f;

    private readonly Node draggableTransform;
    private readonly ObjectMovementFunctionality movement = new();
    private BoxCollider? emptyPlace;
    private Tween keepingPlace;

    public DraggableToStartPositionReturner(Node draggableTransform)
    {
        this.draggableTransform = draggableTransform;
        movement.OnCompleted += () =>
        {
            ForgetPlace();
            OnCompleted?.Invoke();
        };
    }

    public Vector3 OriginalPosition { get; set; }

    public bool IsReturning => movement.IsPlaying;

    public event Action? OnCompleted;

    /// <param name="canBeTaken">On its way, too.</param>
    public void ReturnToOrigin(bool canBeTaken)
    {
        emptyPlace ??= draggableTransform.Add(new BoxCollider { IsTrigger = true });
        emptyPlace.IsEnabled = canBeTaken;
        movement.MoveToPosition(draggableTransform, OriginalPosition, ReturnDuration, Ease.Linear);
        Motion.Of(ReturnDuration, Ease.Linear, _ => KeepPlace(), draggableTransform).Play(ref keepingPlace);
    }

    /// <summary>On its way, as the next step may begin meanwhile.</summary>
    public void SetCanBeTaken(bool canBeTaken)
    {
        if (IsReturning)
            emptyPlace!.IsEnabled = canBeTaken;
    }

    /// <summary>Taken by the thing itself it goes on from there, and by its place from where it will be in a moment.</summary>
    public void StopFor(Vector2 finger)
    {
        if (!draggableTransform.Get<Collider>()!.IsUnder(finger))
            draggableTransform.WorldPosition = OriginalPosition;
        movement.StopMovement();
        keepingPlace.Stop();
        ForgetPlace();
    }

    private void KeepPlace()
    {
        var area = draggableTransform.Get<Collider>()!.WorldBounds;
        emptyPlace!.Size = area.Size / Vector2.Abs(draggableTransform.WorldScale.XY());
        emptyPlace.Offset = draggableTransform.ToLocal(OriginalPosition + area.Center.WithZ(0) - draggableTransform.WorldPosition.XY().WithZ(0)).XY();
    }

    private void ForgetPlace() => (emptyPlace!.IsEnabled, emptyPlace.Size) = (false, default);
}
