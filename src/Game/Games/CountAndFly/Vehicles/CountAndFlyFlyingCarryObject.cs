/*
 * Joins hull, engine, board, number and passengers into one vehicle and judges the answers. The
 * factory builds it through Add; Init gives it look, answer and places for each use. A number
 * tapped on the board comes through OnClicked to CheckCountAndFlyEquationClickedValue, which
 * raises SuccessfulClickEvent or FailedClickEvent. Movement is left to AnimationController, which
 * watches the board and, where there is an engine, the type of vehicle. ReturnToFactory hands back
 * the numbers and then the vehicle.
 */
using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>A balloon, a plane or a rocket. It asks how many want to fly, takes them aboard and rises to the next sum.</summary>
public sealed class CountAndFlyFlyingCarryObject : CountAndFlyInteractiveNumberBase
{
    private const int BehindOrder = -4;
    private const float FailSeconds = 0.1f;

    private static readonly (string Name, int Order)[] hullParts = [("back", BackOrder), ("bench", BenchOrder), ("front", FrontOrder)];

    private readonly CountAndFlyExplosionParticleHandler explosion = new();
    /// <summary>
    /// Null until Init, so FlyingCarryObjectType and CurrentColorType cannot be read before it.
    /// </summary>
    private CountAndFlyFlyingCarryObjectData flyingCarryObjectData = null!;

    public required CountAndFlyFlyingCarryAnimationController AnimationController { get; init; }

    public required Node Hull { get; init; }

    public required ChoiceBoard Board { get; init; }

    public FlyingCarryObjectType FlyingCarryObjectType => flyingCarryObjectData.FlyingCarryObjectType;

    public SimpleColorType CurrentColorType => flyingCarryObjectData.SimpleColorType;

    /// <summary>The right answer.</summary>
    public int ResultValue { get; private set; }

    protected override bool TakesAboard => true;

    public event Action<CountAndFlyFlyingCarryObject>? SuccessfulClickEvent;

    public event Action<CountAndFlyFlyingCarryObject>? FailedClickEvent;

    /// <param name="data">Of any colour.</param>
    public static CountAndFlyFlyingCarryObject Add(Node parent, CountAndFlyFlyingCarryObjectData data, CountAndFlyObjectFactory factory)
    {
        // What depends on the kind of vehicle is settled here: engine, wheels and where everything
        // sits. Later data does not move or replace these, so it must be of the same kind.
        var node = parent.Add("Vehicle");
        var hasWheels = data.FlyingCarryObjectType == FlyingCarryObjectType.Plane;
        var sway = node.Add("Sway", data.FlyingObjectPivotOffset.WithZ(0));
        var hull = sway.Add("Hull", Way(data.Pivot, data.Size / 2));
        foreach (var (part, order) in hullParts)
            hull.AddParts(data.SkinName, order, part);
        var number = Way(data.Pivot, data.Number).XY();
        var place = sway.Add("Place", number.WithZ(0));
        place.Scale = new(CountAndFlyEquationObject.Scale);
        place.Add(new SpriteRenderer { Sprite = Pictures.NumberPlace, Order = NumberOrder });
        var vehicle = node.Add(new CountAndFlyFlyingCarryObject
        {
            AnimationController = node.Add(new CountAndFlyFlyingCarryAnimationController
            {
                Sway = sway,
                Shadow = TrySpawnShadow(node, hasWheels ? -1.42f : Way(data.Number, data.Size).Y + 0.1f),
                Engine = AddEngine(sway, data),
                Wheels = AddWheels(sway, data, hasWheels),
            }),
            Hull = hull,
            Board = ChoiceBoard.Add(sway, Way(data.Pivot, data.Board).XY(), factory),
            WumbleParent = sway.Add("Wumbles", Way(data.Pivot, data.Feet)),
            CountAndFlyEquationObject = CountAndFlyEquationObject.Add(sway, "Number", number, NumberOrder, place),
        });
        // Once for its life, not in Init: a vehicle is used again, and a second subscription would
        // check each tap twice.
        vehicle.Board.OnClicked += vehicle.CheckCountAndFlyEquationClickedValue;
        return vehicle;
    }

    /// <param name="result">As many will fly with it.</param>
    public void Init(CountAndFlyFlyingCarryObjectData data, int result, bool isGrounded)
    {
        ResultValue = result;
        ChangeFlyingCarryVisuals(data);
        CountAndFlyEquationObject.TryChangeCircleActivityState(false); // until it is known
        Board.Init(data.BoardScale, hangs: !isGrounded);
        TryConfigureWumblePositions(CountAndFlyWumbleSlotPositions.Aboard(result));
        if (!isGrounded)
            AnimationController.PlayAirIdleAnimation();
    }

    /// <summary>The first one starts from the ground.</summary>
    public void PlayLand()
    {
        CountAndFlyMapSoundType.FlyingObjectLand.Play(Node);
        AnimationController.PlaySmartIdleAnimation(FlyingCarryObjectSpineAnimationType.GroundIdle);
    }

    /// <summary>Wrong: it puffs smoke and is off.</summary>
    public void PlayFail(Vector3 awayTo, Action onGone)
    {
        // The numbers that are left stay on the folded board, ready for the next try.
        Board.SetEquationsActivity(false);
        HandleFailAnimationSounds();
        SpawnFailParticles();
        AnimationController.PlayFailAnimation();
        Node.MoveTo(awayTo, 1, Ease.InBack).Play(FailSeconds, onDone: onGone);
    }

    /// <summary>Looks like another one, and so do its numbers.</summary>
    public void ChangeFlyingCarryVisuals(CountAndFlyFlyingCarryObjectData data)
    {
        // The data goes first, as the two calls below read skin and colour from it. ResultValue
        // stays, so after a wrong answer the changed vehicle still asks for the same number.
        SetupDataFromFlyingCarryData(data);
        ChangeSpineVisual();
        Board.SetCurrentBorderSprite(CurrentColorType);
    }

    /// <summary>Everybody is in: it gives way a little and springs back.</summary>
    public void Sink() => AnimationController.Sway.PunchPosition(new(0, -0.1f, 0), 0.4f, 5).Play();

    public void Rise()
    {
        AnimationController.PlaySmartIdleAnimation(FlyingCarryObjectSpineAnimationType.AirIdle);
        // Only a rocket kicks up dust here; its flame is the animation controller's business.
        if (FlyingCarryObjectType == FlyingCarryObjectType.Rocket)
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition + new Vector3(0, -1, -2), Color.White, 1.6f);
    }

    public void PlayIdleSound() => CountAndFlyMapSoundType.FlyingObjectIdle.Play(Node, loop: true);

    public void PlayFlyingCarryNewAppearSound() => CountAndFlyMapSoundType.FlyingObjectNewAppear.Play(Node);

    public void PlayGoingUpSound() => CountAndFlyMapSoundType.FlyingObjectGoingUp.Play(Node);

    /// <summary>Its passengers change over.</summary>
    public void PlayCarryObjectFullSound() => CountAndFlyMapSoundType.FlyingObjectCarryFull.Play(Node);

    public override void ReturnToFactory()
    {
        // First, while the board still knows them: left in the list they would go into the pool
        // with the vehicle, and the next EnableChoices would add its own behind them. An empty
        // list does no harm.
        Board.TryReturnEquationsToFactory();
        base.ReturnToFactory();
    }

    private void HandleFailAnimationSounds() => CountAndFlyMapSoundType.FlyingObjectFail.Play(Node);

    private void SetupDataFromFlyingCarryData(CountAndFlyFlyingCarryObjectData data)
    {
        flyingCarryObjectData = data;
        // The smoke takes these colours, so PlayFail has to come before the vehicle changes its
        // look.
        explosion.SetColors(data.PrimaryColor, data.SecondaryColor);
    }

    private void ChangeSpineVisual()
    {
        Hull.Redraw(flyingCarryObjectData.SkinName);
        CountAndFlyEquationObject.TryChangeBorder(CurrentColorType);
    }

    private void SpawnFailParticles() => ParticlesPlayer.PlayParticlesSimple(explosion.MainParticleSystem, Node.WorldPosition with { Z = -2 });

    private void CheckCountAndFlyEquationClickedValue(AnswerNumber choice)
    {
        // With ResultValue 7, a 5 is taken off the board and FailedClickEvent follows; a 7 folds
        // the board, is revealed on the vehicle, and SuccessfulClickEvent follows.
        if (choice.CurrentNumber != ResultValue)
        {
            // Before the event, so that a listener who lays out the board anew counts only the
            // numbers that are left.
            Board.Remove(choice);
            FailedClickEvent?.Invoke(this);
            return;
        }
        // Given back only when the fold has ended, so the other numbers stay in sight as the board
        // shrinks. The chosen one is still in the list and goes with them.
        Board.SetEquationsActivity(false, onDone: Board.TryReturnEquationsToFactory);
        CountAndFlyEquationObject.Reveal(ResultValue);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, CountAndFlyEquationObject.Node.WorldPosition with { Z = -2 });
        SuccessfulClickEvent?.Invoke(this);
    }

    private static Vector3 Way(Vector2 from, Vector2 to) => CountAndFlyFlyingCarryObjectData.Way(from, to).WithZ(0);

    /// <summary>
    /// A child of the vehicle, not of Sway, so the bobbing does not move it. It begins unseen, and
    /// landing fades it in.
    /// </summary>
    private static SpriteRenderer TrySpawnShadow(Node vehicle, float y) =>
        vehicle.Add("Shadow", new(0, y, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4.4f, 0.6f), Order = BehindOrder, Alpha = 0 });

    private static Node? AddEngine(Node sway, CountAndFlyFlyingCarryObjectData data)
    {
        if (data.FlyingCarryObjectType == FlyingCarryObjectType.Balloon)
            return null;
        var isRocket = data.FlyingCarryObjectType == FlyingCarryObjectType.Rocket;
        var engine = sway.Add("Engine", Way(data.Pivot, isRocket ? new(260, 616) : new(568, 310)));
        var picture = engine.Add("Picture");
        // On the picture, since the controller overwrites the scale of the node it is given: the
        // whole engine of a rocket, only the blades of a plane.
        picture.Scale = new(0.62f);
        if (!isRocket)
            return picture.AddParts(Pictures.Propeller, FrontOrder + 1).Part("blades"); // seen from the side, the hub stays as it is
        // Hangs below the engine's origin, so it grows out of that point as the controller scales
        // the engine up from 0.
        picture.Add("Flame", new(0, -0.79f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.Shared.Flame, Order = BehindOrder });
        return engine;
    }

    private static Node AddWheels(Node sway, CountAndFlyFlyingCarryObjectData data, bool areSeen)
    {
        // Made for a balloon and a rocket as well, though empty: the controller switches and
        // scales Wheels without asking what flies.
        var wheels = sway.Add("Wheels", Way(data.Pivot, data.Number + new Vector2(0, 98)));
        if (areSeen)
            wheels.Add("Picture").Add(new SpriteRenderer { Sprite = Pictures.PlaneWheels, Order = BehindOrder + 1 });
        return wheels;
    }
}
