using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// Stands at the kerb beside a fire and watches it. When it is out there are leaps of joy; one that the engine leaves behind gets
/// a bucket of water. Each time it is somebody else.
/// </summary>
public sealed class Neighbour : Component
{
    private const float BesideFire = 1.6f;
    private const float RearWheel = 1.6f; // of the car
    private const float SwingSeconds = 0.2f;
    private const float WaterSeconds = 0.25f;
    private const float Carrying = -24; // the arm
    private const float Pouring = -100;
    private const float Near = 4;
    private const float PennantUp = 118;
    private const float MostWaved = 15;
    private const float HopsFrom = 0.8f; // to the middle of the one who passes
    private const float HelmetTop = 1.9f; // from its feet
    private const float HopSeconds = 0.5f; // and so it is highest above the helmet

    private ObstacleOnFire? fire;
    private Tween moving;
    private Tween pouring;
    private float groundY;
    private Node shadow = null!;
    private bool hasWaved;

    public required BackgroundWumble Background { get; init; }

    public required HeldArm Arm { get; init; }

    public required Node Pail { get; init; }

    public required Node Water { get; init; }

    public required float Tall { get; init; }

    public required Engine Engine { get; init; }

    public event Action? Waved;

    /// <param name="hasPennant">To wave in the other paw.</param>
    public static Neighbour Add(Node road, Vector3 at, float height, Engine engine, int order, int waterOrder, bool hasPennant)
    {
        var background = BackgroundWumble.Add(road, at, height, order);
        var node = background.Node;
        var size = height / 6.4f;
        var pail = node.Put(Bucket, 960, 540, 0.95f * size, order + 1, new(70, 30));
        pail.Add(new BoneFollower { Figure = node.Get<SkeletonRenderer>()!, Bone = "hand-right" });
        if (hasPennant)
        {
            var pennant = node.Put(Pennant, 960, 540, 0.95f * size, order + 1, new(20, 140), MostWaved);
            pennant.Scale *= new Vector3(-1.4f, 1.4f, 1); // away from its face
            pennant.Add(new PawFollower { Figure = node.Get<SkeletonRenderer>()!, IsLeft = true });
            pennant.Add(new IdleRotateAnimation { RotationAngle = 2 * MostWaved, RotationDuration = 0.25f });
            node.Add(new HeldArm { IsLeft = true, Angle = PennantUp });
        }
        var water = road.Put(BucketWater, 960, 540, 1.5f * size, waterOrder, new(100, 75));
        water.Active = false;
        return node.Add(new Neighbour { Background = background, Arm = node.Add(new HeldArm { Angle = Carrying }), Pail = pail, Tall = height, Water = water, Engine = engine });
    }

    /// <summary>It has left the screen, and comes again where the next fire is.</summary>
    public void StandBy(ObstacleOnFire next)
    {
        moving.Stop();
        fire = next;
        hasWaved = false;
        Node.WorldPosition = new(next.Node.WorldPosition.X - BesideFire, groundY, 0);
        Background.ChangeSkin();
        Background.Wumble.BeginFollowingWithBone(next.Node);
    }

    protected override void OnCreated() => (groundY, shadow) = (Node.WorldPosition.Y, Node.Child("Shadow")!);

    protected override void OnStep()
    {
        LookOverHelmet();
        if (!hasWaved && fire == null && MathF.Abs(Node.WorldPosition.X - Engine.Node.WorldPosition.X - Near) < Near)
        {
            hasWaved = true;
            Waved?.Invoke();
        }
        Faces.Show(Background.Wumble, fire == null ? null : Faces.HoldsBreath);
        if (fire == null)
            return;
        if (fire.IsHelped)
            fire = null;
        else if (fire.Fire.IsCompleted)
            Cheer();
        else if (fire.Node.WorldPosition.X < Engine.Node.WorldPosition.X + RearWheel)
            Pour(fire);
    }

    // Its shadow doesn't hop.
    protected override void OnLateStep() => shadow.WorldPosition = shadow.WorldPosition with { Y = groundY };

    // It hops up, or its eyes would seem to grow out of the helmet that passes.
    private void LookOverHelmet()
    {
        var mate = Engine.Mate!.Node.WorldPosition;
        var hidden = mate.Y + HelmetTop - groundY;
        if (hidden < Tall && Node.WorldPosition.X - mate.X is > 0 and < HopsFrom && !moving.IsRunning)
            Node.HopTo(Node.Position, hidden, HopSeconds, Ease.Linear).Play(ref moving);
    }

    private void Cheer()
    {
        const float High = 0.3f, Seconds = 0.35f;
        fire = null;
        Background.Wumble.StopFollowingWithBone();
        Background.Wumble.PlayReaction(NPCResponseType.Success);
        Motion.Sequence(Node.HopTo(Node.Position, High, Seconds, Ease.Linear), Node.HopTo(Node.Position, High, Seconds, Ease.Linear)).Play(ref moving);
    }

    private void Pour(ObstacleOnFire left)
    {
        fire = null;
        Motion.Sequence(
            Swing(Carrying, Pouring, SwingSeconds),
            Motion.Call(() =>
            {
                Water.Active = true;
                Water.WorldPosition = Pail.WorldPosition;
            }),
            Water.HopTo(() => left.Fire.Heart.WorldPosition, 0.6f, WaterSeconds, Ease.Linear),
            Motion.Call(() =>
            {
                Water.Active = false;
                left.Help();
            }),
            Swing(Pouring, Carrying, 2 * SwingSeconds)).Play(ref pouring);
    }

    private Motion Swing(float from, float to, float seconds) => Motion.Value(from, to, seconds, Ease.InOutSine, angle =>
    {
        Arm.Angle = angle;
        Pail.Angle = angle - Carrying;
    }, Node);
}
