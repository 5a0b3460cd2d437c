/*
 * Builds a vehicle that asks for the result of a sum, and handles the answer. Add puts the number
 * at the node's origin and the moving parts under Sway, then hangs a ChoiceBoard there. A chosen
 * number ends in CheckCountAndFlyEquationClickedValue, which raises FailedClickEvent or
 * SuccessfulClickEvent and leaves the next step to the listener. After a wrong number PlayFail
 * sends the vehicle off, and ChangeFlyingCarryVisuals gives it another colour and a board without
 * that number. Board and CurrentColorType are replaced on the way, so read them afresh instead of
 * keeping them.
 */
using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>A balloon, a plane or a rocket. It asks how many want to fly, takes them aboard and rises to the next sum.</summary>
public sealed class CountAndFlyFlyingCarryObject : CountAndFlyInteractiveNumberBase
{
    /// <summary>
    /// Between the 14 of a front row and the 40 of a jumping Wumble.
    /// </summary>
    private const int BoardOrder = 26;
    /// <summary>
    /// The wheels take this plus one, -3, to come in front of the shadow at -4.
    /// </summary>
    private const int BehindOrder = -4;
    private const float BoardScaleOnGround = 0.95f;
    private const float AroundPlace = 105; // pixels; so near, a number is meant for it
    private const float FailSeconds = 0.5f;

    /// <summary>
    /// Add and ChangeSpineVisual both go by these names, so the drawing of a vehicle needs all
    /// three in each colour.
    /// </summary>
    private static readonly (string Name, int Order)[] hullParts = [("back", BackOrder), ("bench", BenchOrder), ("front", FrontOrder)];

    private readonly CountAndFlyExplosionParticleHandler explosion = new();

    public required CountAndFlyFlyingCarryObjectData Data { get; init; }

    public required CountAndFlyFlyingCarryAnimationController AnimationController { get; init; }

    public required Node Hull { get; init; }

    /// <summary>Where the answer goes.</summary>
    public required NumberPlace Place { get; init; }

    public SimpleColorType CurrentColorType { get; private set; }

    public ChoiceBoard? Board { get; private set; }

    /// <summary>The right answer.</summary>
    public int ResultValue { get; private set; }

    protected override bool TakesAboard => true;

    private Node Sway => AnimationController.Sway;

    public event Action<CountAndFlyFlyingCarryObject>? SuccessfulClickEvent;

    /// <summary>With the wrong number.</summary>
    public event Action<CountAndFlyFlyingCarryObject, int>? FailedClickEvent;

    /// <param name="at">Where its number is.</param>
    public static CountAndFlyFlyingCarryObject Add(Node parent, Vector2 at, CountAndFlyFlyingCarryObjectData data, SimpleColorType color, int result, IReadOnlyList<int> choices, bool isGrounded)
    {
        var node = parent.Add("Vehicle", at.WithZ(0));
        var hasWheels = isGrounded && data.FlyingCarryObjectType == FlyingCarryObjectType.Plane;
        // Measured from the number: -1.42 with wheels, else 0.1 above the drawing's lower edge.
        // For the balloon that is (572 - 650) / 100 + 0.1 = -0.68.
        var shadow = node.Add("Shadow", new(0, hasWheels ? -1.42f : Way(data.Number, data.Size).Y + 0.1f, 0));
        // The node's origin is the number, so the balloon's pivot lies (572 - 20) / 100 = 5.52
        // above it. Whatever hangs on the sway is measured from the pivot instead.
        var sway = node.Add("Sway", Way(data.Number, data.Pivot));
        var hull = sway.Add("Hull", Way(data.Pivot, data.Size / 2));
        foreach (var (part, order) in hullParts)
            hull.AddParts(color.Drawing(data.Name), order, part);
        var vehicle = node.Add(new CountAndFlyFlyingCarryObject
        {
            Data = data,
            AnimationController = node.Add(new CountAndFlyFlyingCarryAnimationController
            {
                Sway = sway,
                Shadow = shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4.4f, 0.6f), Order = BehindOrder, Alpha = 0 }),
                Engine = AddEngine(sway, data),
                Wheels = AddWheels(sway, data, hasWheels),
                IsFlying = !isGrounded,
            }),
            Hull = hull,
            Place = NumberPlace.Add(sway, Way(data.Pivot, data.Number).XY(), NumberOrder),
            WumbleParent = sway.Add("Wumbles", Way(data.Pivot, data.Feet)),
            CountAndFlyEquationObject = CountAndFlyEquationObject.Add(sway, "Number", Way(data.Pivot, data.Number).XY(), color, NumberOrder),
            CurrentColorType = color,
            ResultValue = result,
        });
        vehicle.TryConfigureWumblePositions(CountAndFlyWumbleSlotPositions.Aboard(result));
        vehicle.CountAndFlyEquationObject.Node.Active = false; // until it is known
        // Comes after the initializer, because the board takes its colour, its place and whether
        // it flies from the finished vehicle.
        vehicle.AddBoard(choices);
        // Reaches from the drawing's top to its lower edge, or to 105 pixels below the number if
        // that is lower: 677 for the balloon (572 + 105, over 650), but 640 for the rocket, as 506
        // + 105 is only 611.
        var area = data.Size with { Y = MathF.Max(data.Size.Y, data.Number.Y + AroundPlace) };
        var goal = sway.Add("Goal", Way(data.Pivot, area / 2));
        goal.Add(new BoxCollider { Size = area / 100, CatchesTouches = false });
        // Board is looked up at the moment of the drop, so the goal also serves a board that has
        // replaced the first. The cast holds because IsOffered lets only an AnswerNumber through.
        goal.Add(new DropTarget { Accepts = vehicle.IsOffered, Dropped = number => vehicle.Board!.Choose((AnswerNumber)number, fromHand: true) });
        return vehicle;
    }

    /// <summary>The first one starts from the ground.</summary>
    public void PlayLand()
    {
        CountAndFlyMapSoundType.FlyingObjectLand.Play(Node);
        AnimationController.PlaySmartIdleAnimation(FlyingCarryObjectSpineAnimationType.GroundIdle);
    }

    /// <summary>Wrong: it shakes, puffs smoke and is off.</summary>
    public void PlayFail(Vector3 awayTo, Action onGone)
    {
        // Closed before anything else, so that no second number is taken while the vehicle leaves.
        Board!.SetEquationsActivity(false);
        CountAndFlyMapSoundType.FlyingObjectFail.Play(Node);
        SpawnFailParticles();
        AnimationController.PlayFailAnimation();
        // The shaking gets 0.5 seconds before the move of one second begins, so onGone comes after
        // about 1.5 seconds.
        Node.MoveTo(awayTo, 1, Ease.InBack).Play(FailSeconds, onDone: onGone);
    }

    /// <summary>Comes back as another one, without the number that was wrong.</summary>
    public void ChangeFlyingCarryVisuals(SimpleColorType color, int wrongNumber)
    {
        // Must come first: it sets CurrentColorType, in which the new board is made.
        ChangeSpineVisual(color);
        CountAndFlyEquationObject.TryChangeBorder(color);
        UpdateActiveEquationsAndBackgrounds(wrongNumber);
    }

    /// <summary>Everybody is in: it sinks a little and springs back.</summary>
    public void PlayCarryObjectFull()
    {
        CountAndFlyMapSoundType.FlyingObjectCarryFull.Play(Node);
        // Only the sway is punched, so the position of the vehicle's own node, which the flights
        // move, stays as it is.
        Sway.PunchPosition(new(0, -0.1f, 0), 0.4f, 5).Play();
    }

    /// <summary>
    /// Serves both for the rise to the reward and for the flight away after it; only a rocket
    /// raises dust.
    /// </summary>
    public void PlayGoingUp()
    {
        CountAndFlyMapSoundType.FlyingObjectGoingUp.Play(Node);
        AnimationController.PlaySmartIdleAnimation(FlyingCarryObjectSpineAnimationType.AirIdle);
        if (Data.FlyingCarryObjectType == FlyingCarryObjectType.Rocket)
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition + new Vector3(0, -1, -2), Color.White, 1.6f);
    }

    private void ChangeSpineVisual(SimpleColorType color)
    {
        CurrentColorType = color;
        var drawings = Session.Get<Drawings>();
        // Swaps the sprites and leaves order and position alone, so the drawings of all colours
        // have to be cut alike.
        foreach (var (part, _) in hullParts)
            Hull.Part(part).Get<SpriteRenderer>()!.Sprite = drawings.Part(color.Drawing(Data.Name), part);
    }

    private void UpdateActiveEquationsAndBackgrounds(int wrongNumber)
    {
        // ToArray reads the numbers while the old board still stands; a lazy query would run after
        // Destroy. From 4, 5 and 6 with 5 wrong, 4 and 6 are left.
        var left = Board!.Equations.Select(choice => choice.CurrentNumber).Where(number => number != wrongNumber).ToArray();
        Board.Node.Destroy();
        AddBoard(left);
        Board.Node.Wake();
    }

    private void SpawnFailParticles()
    {
        // The colour of this moment, so the smoke matches the failed vehicle only if it comes
        // before ChangeFlyingCarryVisuals.
        var tint = CurrentColorType.Tint();
        explosion.SetColors(tint, Color.Lerp(tint, Color.White, 0.5f));
        ParticlesPlayer.PlayParticlesSimple(explosion.MainParticleSystem, Node.WorldPosition with { Z = -2 });
    }

    /// <summary>
    /// Refuses everything while there is no board or it is closed, and also a number that belongs
    /// to another vehicle's board.
    /// </summary>
    private bool IsOffered(DraggableWorldObject thing) => Board is { CanClickEquations: true } board && thing is AnswerNumber number && board.Equations.Contains(number);

    private void AddBoard(IReadOnlyList<int> numbers)
    {
        var isFlying = AnimationController.IsFlying;
        // A rocket on the ground gets 0.92 * 0.95 = 0.874, in the air the full 0.92.
        var scale = Data.BoardScale * (isFlying ? 1 : BoardScaleOnGround);
        Board = ChoiceBoard.Add(Sway, Way(Data.Pivot, Data.Board).XY(), scale, numbers, CurrentColorType, Place, isFlying, BoardOrder);
        // The subscription belongs to this one board, so each new board needs its own.
        Board.OnClicked += CheckCountAndFlyEquationClickedValue;
    }

    /// <summary>
    /// Takes a tapped number as well as one dropped on the goal, since both go through the board.
    /// </summary>
    private void CheckCountAndFlyEquationClickedValue(AnswerNumber choice)
    {
        Place.Expect(false);
        if (choice.CurrentNumber != ResultValue)
        {
            // The right answer stays hidden here; the listener gets the wrong number, which
            // ChangeFlyingCarryVisuals later needs to leave it out.
            choice.Drop(Node);
            FailedClickEvent?.Invoke(this, choice.CurrentNumber);
            return;
        }
        // The choice and the empty place make room for the vehicle's own number, which sits at the
        // same spot.
        choice.Node.Active = false;
        Place.Node.Active = false;
        Board!.SetEquationsActivity(false);
        CountAndFlyEquationObject.Reveal(ResultValue);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, CountAndFlyEquationObject.Node.WorldPosition with { Z = -2 });
        // Raised last, so a listener finds the board closed and the number revealed.
        SuccessfulClickEvent?.Invoke(this);
    }

    /// <summary>
    /// A hundred pixels are one unit, and height is turned round, as pixels count downwards: from
    /// (0, 0) to (100, 50) is (1, -0.5).
    /// </summary>
    private static Vector3 Way(Vector2 from, Vector2 to) => CountAndFlyFlyingCarryObjectData.Way(from, to).WithZ(0);

    /// <summary>
    /// Returns the node that the animation controller gets as its engine: none for a balloon, the
    /// blades alone for a plane, and for a rocket the whole engine with its flame.
    /// </summary>
    private static Node? AddEngine(Node sway, CountAndFlyFlyingCarryObjectData data)
    {
        if (data.FlyingCarryObjectType == FlyingCarryObjectType.Balloon)
            return null;
        var isRocket = data.FlyingCarryObjectType == FlyingCarryObjectType.Rocket;
        var engine = sway.Add("Engine", Way(data.Pivot, isRocket ? new(260, 616) : new(568, 310)));
        var picture = engine.Add("Picture");
        // Shrinks the flame's offset as well: -0.79 becomes about -0.49 units.
        picture.Scale = new(0.62f);
        if (!isRocket)
            return picture.AddParts(Pictures.Propeller, FrontOrder + 1).Part("blades"); // seen from the side, the hub stays as it is
        picture.Add("Flame", new(0, -0.79f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.Shared.Flame, Order = BehindOrder });
        return engine;
    }

    /// <summary>
    /// Without visible wheels the node is still made, only empty, so the controller gets one for
    /// every kind. It lies 98 pixels below the number, for the plane at 314 + 98 = 412, just under
    /// its drawing of 410.
    /// </summary>
    private static Node AddWheels(Node sway, CountAndFlyFlyingCarryObjectData data, bool areSeen)
    {
        var wheels = sway.Add("Wheels", Way(data.Pivot, data.Number + new Vector2(0, 98)));
        if (areSeen)
            wheels.Add("Picture").Add(new SpriteRenderer { Sprite = Pictures.PlaneWheels, Order = BehindOrder + 1 });
        return wheels;
    }
}
