/*
 * Runs one round of counting. A tap or a drop brings a number to HandleNumberObjectSubmit, which
 * refuses it or counts it and lets it fly in; HandleArrival then fills the large thing and, after
 * the last landing, completes the part. CurrentNumber moves on when a number is accepted, arrived
 * only when it lands, so several may be in flight at once. Initialize comes first, then the
 * scatter or the travel, then ExposeNumbersAnim and Begin.
 */
using Wumbles.Engine.Testing;

namespace Activities.CountingGalaxy;

/// <summary>One large thing and its numbered pieces, which the child puts back in order.</summary>
public sealed class CountingPart : ActivityPartBase<CountingGalaxyPartName>, IOffersTouches
{
    private const float COMPLETE_DELAY = 0.8f;
    private const float SCATTER_RANDOM = 0.05f;
    private const float SCATTER_DURATION = 0.3f;
    private const float REACH_CENTER_DURATION = 0.65f;
    private const float DROPPED_DURATION = 0.15f;
    private const float NUMBER_SCALE_DURATION = 0.3f;
    private const float NUMBER_SCALE_DELAY = 0.2f;
    private const float TEMP_HAPPY_FACE_DURATION = 0.5f;
    private const float HINT_HOLD_DURATION = 1;
    private const float SWIPE_COMPLETE_DELAY = 0.7f;
    private const float QuietVolume = 0.4f;

    /// <summary>
    /// Indexed by the number itself, so entry 0 is never played and 10 is the highest number it can
    /// serve.
    /// </summary>
    private static readonly int[] scale = [0, 0, 2, 4, 5, 7, 9, 11, 12, 14, 16]; // half-tones of a major scale, from number 1 on

    /// <summary>
    /// The time at which the current laugh ends; no other begins before it.
    /// </summary>
    private double laughsUntil;
    /// <summary>
    /// Kept so that a new arrival can stop the return to the sad face.
    /// </summary>
    private Routine? happyFace;
    private Routine? showingTrail;
    /// <summary>
    /// Pieces that have landed. It lags behind CurrentNumber - 1 by those still in flight.
    /// </summary>
    private int arrived;

    public required GalaxyCenterObject GalaxyCenterObject { get; init; }

    /// <summary>In order; the first holds 1.</summary>
    public required IReadOnlyList<NumberObject> NumberObjects { get; init; }

    public required ParticlesTrailController ParticlesTrailController { get; init; }

    public required NextNumberSign Sign { get; init; }

    /// <summary>
    /// In seconds; at zero the trail shows at once.
    /// </summary>
    public required float TrailDelay { get; init; }

    /// <summary>Fly off from around the large one when a piece is back.</summary>
    public required ParticleTemplate Sparks { get; init; }

    /// <summary>For each right number.</summary>
    public event Action<CountingGalaxyPartName, int>? OnNumberSubmitted;

    /// <summary>It is another number's turn.</summary>
    public event Action? OnNumberRefused;

    /// <summary>The number that is expected next.</summary>
    public int CurrentNumber { get; private set; } = 1;

    public int LevelObjectCount => NumberObjects.Count;

    public NumberObject GetLastCountingObject => NumberObjects[^1];

    /// <summary>
    /// Null once the last number is accepted, even while that one still flies.
    /// </summary>
    private NumberObject? Next => CurrentNumber <= LevelObjectCount ? NumberObjects[CurrentNumber - 1] : null;

    /// <summary>While the scene is built, so that all pictures are ready when it opens.</summary>
    public static CountingPart Add(Node parent, ObjectSkinName kind, int count, float trailDelay, Color shadowColor)
    {
        var (center, numbers) = ObjectVisuals.Of(kind);
        var node = parent.Add($"{center.PartName}");
        var large = GalaxyCenterObject.Add(node, kind);
        var trail = new ParticleEffect
        {
            Sprites = [center.TrailParticleSprite],
            Colors = [center.TrailColor],
            Loops = true,
            Rate = 2.4f,
            Size = (0.5f, 0.68f),
            Spin = (-40, 40),
            SizeOverLife = new(new(0, 0), new(0.5f, 1), new(1, 0.2f)),
            AlphaOverLife = new(new(0, 0), new(0.2f, 0.9f), new(0.8f, 0.9f), new(1, 0)),
            Most = 30,
        };
        // The same look as the guiding trail, but denser and shorter-lived; each number gets it
        // for its flight.
        var wake = trail with { Rate = 22, Life = (0.3f, 0.6f), Speed = (0.1f, 0.6f), Size = (0.2f, 0.5f) };
        var places = NumberPlaces.Arrange(count);
        // Shuffled once and dealt out by remainder, so a picture repeats only after the others had
        // their turn: with 4 sprites, number 5 looks like number 1.
        var sprites = numbers.PossibleSprites.Shuffled();
        var guide = node.Add("Trail").Add(new ParticleSystem { Effect = trail, PlaysOnStart = false });
        return parent.Add(new CountingPart
        {
            PartType = center.PartName,
            PartObject = node,
            DisablePartObjectOnComplete = false,
            GalaxyCenterObject = large,
            NumberObjects = [.. Enumerable.Range(1, count).Select(number => NumberObject.Add(node, number, count, places[number - 1], sprites[number % sprites.Count], numbers, wake, shadowColor))],
            ParticlesTrailController = node.Add(new ParticlesTrailController { Particles = guide }),
            Sign = NextNumberSign.Add(node, center.TrailColor),
            TrailDelay = trailDelay,
            Sparks = new(trail with
            {
                Loops = false,
                Rate = 0,
                Duration = 0.1f,
                Burst = 8,
                Shape = EmitterShape.Ring,
                EmitterSize = new(1.5f, 1.5f),
                FliesApart = true,
                Life = (0.6f, 0.9f),
                Speed = (3, 5),
                Drag = 1.5f,
            }),
        });
    }

    public override void Initialize()
    {
        // A tapped number has its whole way to go and flies for 0.65 seconds; a dropped one is
        // already near and takes 0.15.
        foreach (var number in NumberObjects)
            number.OnNumberSubmit += tapped => HandleNumberObjectSubmit(tapped, REACH_CENTER_DURATION);
        // Refused leads to Take as well, so a wrong number that is dropped gets the same answer as
        // one that is tapped. Next is looked up at each question, so the target follows the count
        // by itself.
        GalaxyCenterObject.Node.Add(new DropTarget { Accepts = thing => thing == Next, Dropped = Take, Refused = Take });
        Hint = new() { Target = () => Next?.Node, Goal = () => GalaxyCenterObject.Node };
        // Hidden until the scatter or the travel brings it on.
        PartObjectEnabled = false;
    }

    /// <summary>The sneeze: all pieces shoot out, and the colour is gone.</summary>
    public void ScatterOnPathAnim(Action onComplete)
    {
        // The flights last between 0.25 and 0.35 seconds and end in any order, so the landings are
        // counted and the last one calls onComplete.
        var landed = 0;
        PartObjectEnabled = true;
        GalaxyCenterObject.Deflate(0.5f);
        AudioController.TryPlaySound(Sound("Scatter"));
        foreach (var number in NumberObjects)
        {
            number.FlyOut(SCATTER_DURATION + Session.Random.Range(-SCATTER_RANDOM, SCATTER_RANDOM), () =>
            {
                if (++landed == LevelObjectCount)
                    onComplete();
            });
        }
    }

    /// <summary>The numbers pop up one after another.</summary>
    public void ExposeNumbersAnim() => Run(ExposeNumbers());

    public override void Begin(Action<ActivityPartBase<CountingGalaxyPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        foreach (var number in NumberObjects)
        {
            number.CacheInitPosition(); // the travel has brought it here
            number.IsInteractive = true;
        }
    }

    /// <summary>Again and again, until the first number is in.</summary>
    public void HintFirstNumberDrag()
    {
        // Calls itself again when a swipe has ended. Accepting number 1 sets CurrentNumber to 2,
        // which breaks the chain.
        if (InProgress && CurrentNumber == 1)
        {
            HintHandManager.HintSwipe(NumberObjects[0].Node.WorldPosition, GalaxyCenterObject.Node.WorldPosition, HINT_HOLD_DURATION, 0, SWIPE_COMPLETE_DELAY, onComplete: () =>
            {
                HintHandManager.HideAllHints();
                HintFirstNumberDrag();
            });
        }
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        // Wrong numbers are offered too, so that refusals are also tried.
        foreach (var number in NumberObjects)
        {
            if (!number.IsInteractive || !number.IsIdle)
                continue;
            touches.Add(RobotTouch.Tap(number.Node));
            touches.Add(RobotTouch.Drag(number.Node, GalaxyCenterObject.Node));
        }
    }

    /// <summary>
    /// Whatever is dropped here has to be a NumberObject, or the cast throws.
    /// </summary>
    private void Take(DraggableWorldObject dropped) => HandleNumberObjectSubmit((NumberObject)dropped, DROPPED_DURATION);

    private void HandleNumberObjectSubmit(NumberObject number, float flightSeconds)
    {
        if (!InProgress || !number.IsInteractive)
            return;
        // A refusal leaves CurrentNumber and Progress as they are; the number can be tried again
        // later.
        if (number.AssignedNumber != CurrentNumber)
        {
            AudioController.TryPlaySound(Sound("IncorrectClick"));
            number.Refuse();
            GalaxyCenterObject.BeginBlinking();
            Hint.NoteMistake();
            // The trail is shown right now, so a delayed one must not follow.
            showingTrail?.Stop();
            PointToNext(); // that one would have been it
            OnNumberRefused?.Invoke();
            return;
        }
        // Before the flight, not after it, so that the next number can be taken while this one is
        // still on its way.
        CurrentNumber++;
        HideTrail();
        Hint.NoteProgress();
        HintHandManager.HideAllHints();
        // Twelve half-tones double the pitch: number 1 plays at 1, number 5 at 2^(7/12), about
        // 1.5, and number 8 at 2.
        AudioController.TryPlaySound(Sound("CorrectClick"), pitch: MathF.Pow(2, scale[number.AssignedNumber] / 12f));
        // The cast keeps the fraction: 3 of 5 gives 0.6, where whole numbers would give 0.
        Progress = number.AssignedNumber / (float)LevelObjectCount;
        OnNumberSubmitted?.Invoke(PartType, number.AssignedNumber);
        NarrationRequests.AnnounceNumberSingle((NumberName)number.AssignedNumber, withDelay: false, 0.25f);
        number.FlyIn(flightSeconds, () => HandleArrival(number));
    }

    // The next one may have been taken meanwhile, so only the last arrival ends the part.
    private void HandleArrival(NumberObject number)
    {
        arrived++;
        AnimateCenterObject();
        number.Vanish();
        // Otherwise the timer of the piece before would end this smile too early.
        happyFace?.Stop();
        GalaxyCenterObject.SetFaceHappy();
        // No return to the sad face is started here, so it keeps smiling to the end.
        if (arrived == LevelObjectCount)
        {
            GalaxyCenterObject.ShineForever();
            Run(CompleteAfterDelay());
            return;
        }
        GalaxyCenterObject.PulsateShine();
        happyFace = Run(BeSadAgain());
        // Points to whatever is next by now, which may be beyond the number after this one.
        ShowTrailToCurrentNumber();
    }

    private void AnimateCenterObject()
    {
        var share = (float)arrived / LevelObjectCount;
        GalaxyCenterObject.UpdateFill(share);
        GalaxyCenterObject.Pulsate(share);
        ParticlesPlayer.PlayParticlesSimple(Sparks, GalaxyCenterObject.Node.WorldPosition with { Z = -4 });
        AudioController.TryPlaySound(Sound("Pop"), volume: QuietVolume);
        // Pieces can arrive faster than a laugh lasts. The pop sounds for each, but laughs do not
        // overlap.
        if (Time.Now < laughsUntil)
            return;
        var laugh = Session.Random.Pick(SoundClip.Recordings("sounds/CountingGalaxy/Laugh"));
        laughsUntil = Time.Now + laugh.Length;
        AudioController.TryPlaySound(laugh, volume: QuietVolume);
    }

    private IEnumerator<Wait?> ExposeNumbers()
    {
        // A number starts every 0.2 seconds and grows for 0.3, so neighbours overlap. With 5
        // numbers the loop takes about a second.
        foreach (var number in NumberObjects)
        {
            number.UpscaleNumber(NUMBER_SCALE_DURATION);
            yield return Yielder.WaitForSeconds(NUMBER_SCALE_DELAY);
        }
        // If a piece is already back, its arrival has started the trail, and starting again would
        // only restart the delay.
        if (arrived == 0)
            ShowTrailToCurrentNumber();
    }

    private void ShowTrailToCurrentNumber()
    {
        // At most one trail is waiting at a time.
        showingTrail?.Stop();
        showingTrail = Run(ShowTrail());
    }

    private IEnumerator<Wait?> ShowTrail()
    {
        if (TrailDelay > 0)
            yield return Yielder.WaitForSeconds(TrailDelay);
        PointToNext();
    }

    private void PointToNext()
    {
        // The last number can be accepted while the one before it still flies; that arrival then
        // finds nothing left to point to.
        if (Next is not { } next)
            return;
        ParticlesTrailController.SetTarget(next.Node, GalaxyCenterObject.Node);
        Sign.ShowAt(next);
    }

    private void HideTrail()
    {
        // Stops a trail that is still waiting too, or it would appear after the hiding.
        showingTrail?.Stop();
        ParticlesTrailController.StopTrail();
        Sign.Hide();
    }

    private IEnumerator<Wait?> BeSadAgain()
    {
        yield return Yielder.WaitForSeconds(TEMP_HAPPY_FACE_DURATION);
        GalaxyCenterObject.SetFaceSad();
    }

    private IEnumerator<Wait?> CompleteAfterDelay()
    {
        // As long as the last swing of the large thing takes, so that it comes to rest first.
        yield return Yielder.WaitForSeconds(COMPLETE_DELAY);
        Complete();
    }

    private static SoundClip? Sound(string name) => SoundClip.Find($"sounds/CountingGalaxy/{name}");
}
