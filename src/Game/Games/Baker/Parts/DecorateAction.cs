using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>
/// The child puts sweets wherever it touches the cake. The button that ends it comes with the first few: friends want to see something.
/// </summary>
public sealed class DecorateAction : ChildsTurnAction
{
    private const int Enough = 3;
    private const float PipingStep = 0.6f;

    private static readonly Vector2[] goodSpots = [new(-2.2f, 2.2f), new(0, 4), new(2, 1.7f), new(-1.6f, 3.9f), new(0.1f, 1.6f), new(1.8f, 3.8f)];

    private Vector2 latest;
    private Tween wobble;

    /// <summary>Around the cake.</summary>
    public required InteractionDetector Surface { get; init; }

    /// <summary>All sweets belong to it. Its place is the middle of the cake's foot.</summary>
    public required Node Cake { get; init; }

    /// <summary>Makes the sweet that is chosen at the moment, below the node that it is given.</summary>
    public required Func<Node, Node> MakeSweet { get; init; }

    public required CustomButtonUI Done { get; init; }

    /// <summary>Seen at the finger while it draws with icing; off, each touch puts down one sweet.</summary>
    public required Node PipingBag { get; init; }

    public bool IsPiping { get; set; }

    public AudioPlayerFunctionality SweetSound { get; init; } = "Baker/Sweet";

    public event Action? CanBeDone;

    private bool HasEnough => Cake.Children.Count >= Enough;

    public override IEnumerable<Chance> Chances => HasEnough ? [] : [new(Surface.Node)];

    public override void StartAction()
    {
        base.StartAction();
        Surface.SetDetectionAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    /// <summary>Nobody gets a bare cake.</summary>
    public void PutOnEnough()
    {
        while (!HasEnough)
            PutDown(goodSpots[Cake.Children.Count]);
    }

    public void StartAfresh()
    {
        Cake.DestroyChildren();
        Done.Node.Active = false;
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        if (HasEnough)
            touches.Add(RobotTouch.Tap(Done.Node));
        else
            touches.Add(RobotTouch.Tap(OnScreen(Cake.ToWorld(goodSpots[Cake.Children.Count].WithZ(0))), "the cake"));
    }

    protected override void OnCreated()
    {
        Surface.SetDetectionAllowed(false);
        Done.Node.Active = PipingBag.Active = false;
        Surface.OnTouchDown += (_, finger) =>
        {
            PutDown(Cake.ToLocal(finger.WithZ(0)).XY());
            PipingBag.Active = IsPiping;
            Follow(finger);
        };
        Surface.OnTouchMove += (_, finger) => Follow(finger);
        Surface.OnTouchUp += (_, _) => PipingBag.Active = false;
        Done.OnButtonClick += _ => Finish();
    }

    private void Follow(Vector2 finger)
    {
        if (!IsPiping || !IsWorking)
            return;
        var place = Cake.ToLocal(finger.WithZ(0)).XY();
        PipingBag.WorldPosition = Cake.ToWorld(OnCake(place).WithZ(0));
        if (Vector2.Distance(OnCake(place), latest) >= PipingStep)
            PutDown(place);
    }

    private void PutDown(Vector2 place)
    {
        latest = OnCake(place);
        var sweet = MakeSweet(Cake);
        sweet.Position = latest.WithZ(0);
        sweet.Wake();
        var size = sweet.Scale;
        sweet.Y += 0.4f;
        Motion.Sequence(
            sweet.MoveYTo(latest.Y, 0.1f, Ease.InQuad),
            sweet.ScaleTo(size * new Vector3(1.2f, 0.8f, 1), 0.06f, Ease.OutSine),
            sweet.ScaleTo(size, 0.2f, Ease.OutBack)).Play();
        if (!IsWorking)
            return;
        SweetSound.Play();
        var whole = Cake.Parent!;
        Motion.Sequence(whole.ScaleTo(new Vector3(1.03f, 0.97f, 1), 0.08f, Ease.OutSine), whole.ScaleTo(1, 0.3f, Ease.OutBack)).Play(ref wobble);
        NoteProgress();
        if (!HasEnough || Done.Node.Active)
            return;
        Done.Node.Active = true;
        Done.Node.PunchScale(new(0.3f, 0.3f, 0), 0.5f, 4).Play();
        CanBeDone?.Invoke();
    }

    private void Finish()
    {
        if (!IsWorking)
            return;
        PutAway();
        ActionCompleted();
    }

    private void PutAway()
    {
        Surface.SetDetectionAllowed(false);
        Done.Node.Active = PipingBag.Active = false;
    }

    // What is put beside the cake sticks to its edge: above and below, that is round.
    private static Vector2 OnCake(Vector2 place)
    {
        const float Low = 1, High = 3.7f;
        var size = new Vector2(3.5f, 0.85f);
        var middle = new Vector2(0, Math.Clamp(place.Y, Low, High));
        var off = (place - middle) / size;
        return off.Length() <= 1 ? place : middle + Vector2.Normalize(off) * size;
    }
}
