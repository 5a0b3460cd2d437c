/*
 * Builds and plays the intro as a set of timed elements on one node. Add makes an entry for each
 * guest, the camera elements and the falling plate, and hands them to an IntroSequence. OnStarted
 * initializes that sequence, which moves things to their starting points, so the guests must
 * already stand in their queue places by then. Play runs it afterwards; at its end the hat is
 * thrown and the caller is told.
 */
namespace Activities.DozoViZeza;

/// <summary>The first guest comes in with the cook's hat on, greets the child and gets a plate; the others queue up behind it.</summary>
public sealed class Opening : Component
{
    private const float WalkSeconds = 1.8f;
    /// <summary>
    /// Seconds from the start of the sequence, as is PlateFrom.
    /// </summary>
    private const float OthersFrom = 2;
    private const float OthersStep = 0.35f;
    private const float OthersWalkSeconds = 1.6f;
    private const float PlateFrom = 3;
    private const float NearSize = 4.4f;
    private const float HatFliesUp = 1.2f;
    private const float HatSeconds = 0.7f;

    private static readonly Vector3 door = new(-7.46f, -1.5f, 0);
    private static readonly Vector3 path = new(-7.65f, 0.35f, 0); // its far end in the garden
    private static readonly Vector3 threshold = new(-7.5f, -0.95f, 0);
    /// <summary>
    /// Added to the camera's usual position, not a place in the scene.
    /// </summary>
    private static readonly Vector3 nearDoor = new(-1.7f, 0.3f, 0);

    public required IntroSequence IntroSequence { get; init; }

    public required Node Hat { get; init; }

    public static Opening Add(Node scene, Camera camera, DozoViZezaPartsController parts)
    {
        var node = scene.Add("Opening");
        // There must be at least one guest, as the first one wears the hat and gets the plate.
        var guests = parts.QueueController.SpawnedWumbles;
        // Lazy: the elements are added to the node only when the list below spreads them, so going
        // through it a second time would add them twice. The guest with index 2 starts at 2 + 0.35
        // = 2.35 seconds and arrives at 3.95.
        var entries = guests.Select((guest, i) => node.Add(i == 0
            ? new SequenceElementNPCEntry { Npc = guest, StartPosition = door, StartScale = 0.5f, Duration = WalkSeconds }
            : new SequenceElementNPCEntry
            {
                Npc = guest,
                StartPosition = path,
                StartScale = 0.08f,
                Door = (threshold, 0.34f),
                MeetThePlayer = false,
                BeginTime = OthersFrom + (i - 1) * OthersStep,
                Duration = OthersWalkSeconds,
            }));
        return node.Add(new Opening
        {
            IntroSequence = node.Add(new IntroSequence
            {
                SequenceElements =
                [
                    node.Add(new SequenceElementCameraMovement { CameraTransform = camera.Node, StartOffset = nearDoor, Duration = WalkSeconds }),
                    node.Add(new IntroElementCameraZoom { Camera = camera, InitSize = NearSize, Duration = WalkSeconds }),
                    .. entries,
                    node.Add(new SequenceElementPlate { Plate = parts.Plate, Guest = guests[0], BeginTime = PlateFrom, Duration = Plate.DropDuration, Curve = Ease.InQuad }),
                ],
            }),
            Hat = PutHatOn(guests[0]),
        });
    }

    /// <summary>
    /// The caller hears of the end as the hat takes off, not 0.7 seconds later when it is gone.
    /// Since the hat is then destroyed, this can be played only once.
    /// </summary>
    public void Play(Action onDone) => IntroSequence.BeginSequence(() =>
    {
        ThrowHat();
        onDone();
    });

    protected override void OnStarted() => IntroSequence.Initialize();

    private static Node PutHatOn(WumbleNPCAnimator guest)
    {
        var figure = guest.SpineController.SkeletonAnimation;
        // A node of its own follows the bone, so the hat below it keeps its offset and tilt and
        // can still be moved by itself in ThrowHat.
        var head = guest.Node.Add("Head");
        head.Add(new BoneFollower { Figure = figure, Bone = "tuft", Turns = true });
        var hat = head.Add("Hat", new(0, 0.6f, 0));
        hat.Angle = 6;
        hat.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.ChefHat, Order = figure.Order + 1 });
        return hat;
    }

    /// <summary>It flies up, turns once and is gone: now the child is the cook.</summary>
    private void ThrowHat() => Motion.Together(
        Hat.MoveYTo(Hat.Y + HatFliesUp, HatSeconds, Ease.OutQuad),
        Hat.TurnTo(Hat.Angle + 360, HatSeconds, Ease.InOutSine),
        Hat.ScaleTo(0, HatSeconds, Ease.InBack)).Play(Hat.Destroy);
}
