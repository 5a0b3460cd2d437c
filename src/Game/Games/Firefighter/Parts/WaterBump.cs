namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A bump that runs along the hose with the water.</summary>
public sealed class WaterBump : Component
{
    private const float Size = 0.5f;
    private const float EndShare = 0.125f; // of the way, in which it grows, and shrinks
    private const float DisappearSeconds = 0.2f;

    private Cable? movementPath;
    private float way;
    private float left;
    private bool isMoving;

    /// <summary>In hoses a second.</summary>
    public float MovementSpeed { get; init; } = 0.83f;

    /// <summary>It is at the end, or has gone on the way.</summary>
    public event Action<WaterBump>? OnMovementCompleted;

    public static WaterBump Add(Node parent) => parent.Put(Wumbles.Art.Games.Firefighter.WaterBump, 960, 540).Add(new WaterBump());

    public void StartMovement(Cable path)
    {
        (movementPath, way, left, isMoving) = (path, 0, 1, true);
        Move();
    }

    /// <summary>There is no more water: it shrinks where it is.</summary>
    public void StopMovement() => isMoving = false;

    /// <summary>It goes at once.</summary>
    public void MovementCompleted()
    {
        isMoving = false;
        OnMovementCompleted?.Invoke(this);
    }

    protected override void OnStep()
    {
        if (isMoving)
            way += MovementSpeed * Time.Delta;
        else
            left -= Time.Delta / DisappearSeconds;
        if (way >= 1 || left <= 0)
            MovementCompleted();
        else
            Move();
    }

    private void Move()
    {
        Node.WorldPosition = movementPath!.At(way);
        Node.Scale = new(Size * left * MathF.Min(1, MathF.Min(way, 1 - way) / EndShare));
    }
}
