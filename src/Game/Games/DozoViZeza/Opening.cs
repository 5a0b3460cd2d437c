/*
 * Plays the intro as one story of motions that all count from its start. OnStarted notes where the
 * guests and the camera belong and moves them to their starting points; Play leads them back
 * there, drops the plate and fills the bowls. OnStep watches for a touch that ends the story
 * early. At its end the hat flies to the counter and the caller is told.
 */
namespace Activities.DozoViZeza;

/// <summary>
/// The first guest comes in with the cook's hat on, greets the child and gets a plate; the others queue up behind it. A touch ends it early.
/// </summary>
public sealed class Opening : Component
{
    private const float WalkSeconds = 1.8f;
    private const float OthersFrom = 2;
    private const float OthersStep = 0.35f;
    private const float PlateFrom = 3;
    private const float BowlsFrom = 3.3f;
    private const float BowlStep = 0.15f;
    /// <summary>
    /// The least length of the story. Four guests behind the first still fit in, as the last sets
    /// out at 3.05 and walks 1.6 seconds; a fifth would make it longer.
    /// </summary>
    private const float Length = 4.7f;
    private const float NearSize = 4.4f;
    private const float OnThePath = 0.08f;
    private const float InTheDoor = 0.34f;

    private const float HatOnCounter = 0.8f;
    private const int HatOrder = 19; // before the plate, behind the bowls

    private static readonly Vector3 besideTheBowls = new(-7.6f, -2.35f, 0);
    private static readonly Vector3 door = new(-7.46f, -1.5f, 0);
    private static readonly Vector3 path = new(-7.65f, 0.35f, 0); // its far end in the garden
    private static readonly Vector3 threshold = new(-7.5f, -0.95f, 0);
    /// <summary>
    /// An offset from the camera's usual position, not a place.
    /// </summary>
    private static readonly Vector3 nearDoor = new(-1.7f, 0.3f, 0);

    /// <summary>
    /// In the order of Guests and read by the same index, so the queue must not change between
    /// OnStarted and Play.
    /// </summary>
    private (Vector3 At, Vector3 Scale)[] places = []; // in the queue
    private float usualSize;
    private Tween story;
    private bool isUntouched; // the finger that has opened the game doesn't count

    public required Kitchen Kitchen { get; init; }

    public required Node Hat { get; init; }

    public required Node Counter { get; init; }

    private IReadOnlyList<WumbleNPCAnimator> Guests => Kitchen.Queue.SpawnedWumbles;

    /// <summary>
    /// The queue must already have its first guest. The hat hangs on a node that follows the bone,
    /// and so goes along with the head until ThrowHat takes it off.
    /// </summary>
    public static Opening Add(Kitchen kitchen, Node counter)
    {
        var first = kitchen.Queue.SpawnedWumbles[0];
        var head = first.Node.Add("Head");
        head.Add(new BoneFollower { Figure = first.SpineController.SkeletonAnimation, Bone = "tuft", Turns = true });
        var hat = head.Add("Hat", new(0, 0.6f, 0));
        hat.Angle = 6;
        hat.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.ChefHat, Order = first.SpineController.SkeletonAnimation.Order + 1 });
        return kitchen.Node.Add(new Opening { Kitchen = kitchen, Hat = hat, Counter = counter });
    }

    /// <summary>
    /// Needs OnStarted to have run, for the places and the usual camera size.
    /// </summary>
    public void Play(Action onDone)
    {
        var (first, camera) = (Guests[0], Session.MainCamera!);
        first.PlayWalkRightAnimation();
        List<Motion> parts =
        [
            Motion.Pause(Length),
            camera.Node.MoveTo(camera.Node.Position - nearDoor, WalkSeconds, Ease.InOutSine),
            NodeMotions.Between(camera, WalkSeconds, Ease.InOutSine, () => camera.Size, usualSize, size => camera.Size = size),
            first.Node.MoveTo(places[0].At, WalkSeconds, Ease.InOutSine),
            first.Node.ScaleTo(places[0].Scale, WalkSeconds, Ease.InOutSine),
            At(WalkSeconds, Motion.Call(() => first.MeetThePlayer())),
            At(PlateFrom, Motion.Call(Kitchen.Plate.DropDownToInitPos)),
            At(PlateFrom + 0.5f, Motion.Call(() => first.SpineController.PlayAnimation(WumbleSpineAnimationName.Surprised, loop: false, first.PlayRandomIdleAnimation))),
        ];
        // The first guest has its own motions above. The one with index 3 sets out at 2 + 2 * 0.35
        // = 2.7 seconds.
        for (var i = 1; i < Guests.Count; i++)
            parts.Add(At(OthersFrom + (i - 1) * OthersStep, ComeIn(Guests[i], places[i])));
        for (var i = 0; i < Kitchen.Containers.Count; i++)
        {
            // A variable of its own for each round: the call runs seconds later, when i has long
            // reached the count and would point past the last bowl.
            var bowl = Kitchen.Containers[i];
            parts.Add(At(BowlsFrom + i * BowlStep, Motion.Call(() => Kitchen.SpawnNewIngredients(bowl))));
        }
        story = Motion.Together([.. parts]).Play(() =>
        {
            ThrowHat();
            onDone();
        });
    }

    protected override void OnStarted()
    {
        // Before the guests are moved, or the starting points would be taken for their places.
        places = [.. Guests.Select(guest => (guest.Node.Position, guest.Node.Scale))];
        (Guests[0].Node.Position, Guests[0].Node.Scale) = (door, new(0.5f));
        foreach (var guest in Guests.Skip(1))
            guest.Node.Active = false;
        var camera = Session.MainCamera!;
        // Read before the near size replaces it.
        usualSize = camera.Size;
        camera.Size = NearSize;
        // Play subtracts the same offset to bring the camera home.
        camera.Node.Position += nearDoor;
    }

    protected override void OnStep()
    {
        if (!story.IsRunning)
            return;
        // A touch counts only after a step without one while the story runs, so a finger that has
        // been down since before must first be lifted.
        if (Session.Input.Touches.Count == 0)
            isUntouched = true;
        else if (isUntouched)
            story.Complete();
    }

    /// <summary>
    /// Puts a pause in front, so each part keeps its own time, whatever the others last.
    /// </summary>
    private static Motion At(float seconds, Motion motion) => Motion.Sequence(Motion.Pause(seconds), motion);

    /// <summary>Up the garden path and through the door.</summary>
    private static Motion ComeIn(WumbleNPCAnimator guest, (Vector3 At, Vector3 Scale) place) => Motion.Sequence(
        Motion.Call(() =>
        {
            (guest.Node.Position, guest.Node.Scale) = (path, new(OnThePath));
            // Shown only after it has been put on the path, or it would flash up in its queue
            // place.
            guest.Node.Active = true;
            guest.PlayWalkRightAnimation();
        }),
        Motion.Together(guest.Node.MoveTo(threshold, 0.7f, Ease.InSine), guest.Node.ScaleTo(InTheDoor, 0.7f, Ease.InSine)),
        Motion.Together(guest.Node.MoveTo(place.At, 0.9f, Ease.OutSine), guest.Node.ScaleTo(place.Scale, 0.9f, Ease.OutSine)),
        Motion.Call(guest.PlayRandomIdleAnimation));

    /// <summary>It lands beside the bowls: now the child is the cook.</summary>
    private void ThrowHat()
    {
        // Off the head first, so that it no longer follows the guest and belongs to the counter.
        Hat.SetParent(Counter);
        Hat.Get<SpriteRenderer>()!.Order = HatOrder;
        // The turn to 366 is one full round from the tilt of 6 set in Add, so it lands tilted as
        // before. The shadow is added only after the 0.9 seconds of flight, one order below the
        // hat.
        Motion.Sequence(
            Motion.Together(Hat.HopTo(besideTheBowls, 2.4f, 0.9f, Ease.Linear), Hat.TurnTo(366, 0.9f, Ease.OutSine), Hat.ScaleTo(HatOnCounter, 0.9f, Ease.InOutSine)),
            Motion.Call(() => Hat.Add("Shadow", new(0, -1.1f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.9f, 0.6f), Order = HatOrder - 1 })),
            Hat.PunchScale(new(0.1f, -0.12f, 0), 0.35f, 4)).Play();
    }
}
