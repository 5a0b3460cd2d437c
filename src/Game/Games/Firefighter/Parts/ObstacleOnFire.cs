using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// Burns in the engine's way. Once it is out it has a cap of foam and makes way for the engine; met while it burns, it stops the
/// engine first. Passed by, it goes out by itself.
/// </summary>
public sealed class ObstacleOnFire : ObstacleObject
{
    private const float MakesWayAhead = 2.4f;
    private const float SameLane = 0.9f;
    private const float BehindCab = 4; // of the car
    private const float SlideSeconds = 0.5f;
    private const float BelowRoad = 9;

    private Tween foaming;
    private Tween sliding;
    private Node foam = null!;
    private bool isSliding;

    public required FireToolTarget Fire { get; init; }

    public required Node Shadow { get; init; }

    public required Node Car { get; init; }

    public required float CarLength { get; init; }

    /// <summary>For its foam, which lies before the flames' place.</summary>
    public required int Order { get; init; }

    /// <summary>It was hit or passed by, without the child's water.</summary>
    public bool IsOutByItself { get; private set; }

    /// <summary>The child's water has put it out.</summary>
    public event Action? Sprayed;

    public override void ObstacleSpawned()
    {
        base.ObstacleSpawned();
        sliding.Stop();
        foaming.Stop();
        (isSliding, IsOutByItself, foam.Active, Shadow.Active) = (false, false, false, true);
        Fire.ResetToolTarget();
    }

    public override void ObstacleHit(Vector3 hitPoint)
    {
        base.ObstacleHit(hitPoint);
        GoOut();
        Slide();
    }

    protected override void OnCreated()
    {
        foam = Node.Put(Foam, 960, 405, 1, Order, new(104, 96));
        foam.Active = false;
        Fire.OnTargetCompleted += _ => BeOut();
    }

    protected override void OnStep()
    {
        var way = Node.WorldPosition - Car.WorldPosition;
        if (!Fire.IsCompleted && way.X < BehindCab)
            GoOut();
        if (!Fire.IsCompleted || isSliding)
            return;
        if (way.X > 0 && way.X < CarLength + MakesWayAhead && MathF.Abs(way.Y) < SameLane)
            Slide();
    }

    private void GoOut()
    {
        IsOutByItself = true;
        Fire.GoOut();
    }

    private void BeOut()
    {
        Get<Collider>()!.IsEnabled = false; // the road is free
        foam.Active = true;
        foam.Scale = Vector3.Zero;
        foam.ScaleTo(1, 0.25f, Ease.OutBack).Play(ref foaming);
        if (!IsOutByItself)
            Sprayed?.Invoke();
    }

    private void Slide()
    {
        isSliding = true;
        Shadow.Active = false;
        Node.MoveYTo(Node.Y - BelowRoad, SlideSeconds, Ease.InQuad).Play(ref sliding);
    }
}
