using Wumbles.Engine.Testing;

namespace Activities.CountingGalaxy;

/// <summary>One large thing and its numbered pieces, which the child puts back in order.</summary>
public sealed class CountingPart : GalaxyPart, IOffersTouches
{
    private const float CompleteDelay = 0.8f;
    private const float ScatterRandom = 0.05f;
    private const float ScatterDuration = 0.3f;
    private const float ReachCenterDuration = 0.65f;
    private const float DroppedDuration = 0.15f;
    private const float NumberScaleDuration = 0.3f;
    private const float NumberScaleDelay = 0.2f;
    private const float TempHappyFaceDuration = 0.5f;
    private const float SwipeCompleteDelay = 0.7f;
    private const float QuietVolume = 0.4f;
    private const float CandleHeight = 0.85f;
    private const float LittleFlame = 1.6f; // above the middle of a little cake
    private const int HandsForReminder = 4;
    private const int HandsForNextReminder = 12;

    private static readonly int[] scale = [0, 0, 2, 4, 5, 7, 9, 11, 12, 14, 16]; // half-tones of a major scale, from number 1 on

    private double laughsUntil;
    private Routine? happyFace;
    private int arrived;

    public required GalaxyCenterObject GalaxyCenterObject { get; init; }

    /// <summary>In order; the first holds 1.</summary>
    public required IReadOnlyList<NumberObject> NumberObjects { get; init; }

    public required NextNumberSign Sign { get; init; }

    /// <summary>Fly off from around the large one when a piece is back.</summary>
    public required ParticleTemplate Sparks { get; init; }

    /// <summary>When it is whole.</summary>
    public required ParticleTemplate Hearts { get; init; }

    /// <summary>For each right number.</summary>
    public event Action<CountingGalaxyPartName, int>? OnNumberSubmitted;

    /// <summary>It is another number's turn.</summary>
    public event Action? OnNumberRefused;

    /// <summary>The last piece is in.</summary>
    public event Action? OnWhole;

    /// <summary>The number that is expected next.</summary>
    public int CurrentNumber { get; private set; } = 1;

    public int LevelObjectCount => NumberObjects.Count;

    private NumberObject? Next => CurrentNumber <= LevelObjectCount ? NumberObjects[CurrentNumber - 1] : null;

    /// <param name="hasDots">Whether this number is shown by dots.</param>
    public static CountingPart Add(Node parent, ObjectSkinName kind, CenterObjectVisuals center, NumberObjectVisuals numbers, int count, Func<int, bool> hasDots, Color shadowColor)
    {
        var node = parent.Add($"{center.PartName}");
        var large = GalaxyCenterObject.Add(node, kind, center);
        var trail = new ParticleEffect
        {
            Sprites = [center.TrailParticleSprite],
            Colors = [center.TrailColor],
            Loops = true,
            Spin = (-40, 40),
            SizeOverLife = new(new(0, 0), new(0.5f, 1), new(1, 0.2f)),
            AlphaOverLife = new(new(0, 0), new(0.2f, 0.9f), new(0.8f, 0.9f), new(1, 0)),
            Most = 30,
        };
        var wake = trail with { Rate = 22, Life = (0.3f, 0.6f), Speed = (0.1f, 0.6f), Size = (0.2f, 0.5f) };
        var places = numbers.EnableCandle
            ? NumberPlaces.Arrange(count, center.Outline with { Up = center.Outline.Up + CandleHeight }, LittleFlame)
            : NumberPlaces.Arrange(count, center.Outline);
        var sprites = numbers.PossibleSprites.Shuffled();
        return parent.Add(new CountingPart
        {
            PartType = center.PartName,
            PartObject = node,
            DisablePartObjectOnComplete = false, // it travels on, or dances at last
            GalaxyCenterObject = large,
            NumberObjects = [.. Enumerable.Range(1, count).Select(number => NumberObject.Add(node, number, count, hasDots(number), places[number - 1], sprites[number % sprites.Count], numbers, wake, shadowColor))],
            Sign = NextNumberSign.Add(node, large, trail, center.TrailColor),
            Sparks = Around(trail, 8, Wumbles.Art.Particles.Star, Color.Hex("#FFF3B8")),
            Hearts = Around(trail, 6, Wumbles.Art.Particles.Heart, Color.Hex("#F0527F")),
        });
    }

    public override void Initialize()
    {
        foreach (var number in NumberObjects)
        {
            number.OnNumberSubmit += tapped => HandleNumberObjectSubmit(tapped, isDropped: false);
            number.OnDragStart += GalaxyCenterObject.Expect;
            number.OnDragEnd += _ => GalaxyCenterObject.Expect(null);
        }
        GalaxyCenterObject.OnClick += GlanceAtNext;
        GalaxyCenterObject.Reach.Add(new DropTarget { Accepts = thing => thing == Next, Dropped = Take, Refused = Take });
        Hint = new() { Show = ShowWay, Remind = Remind };
        PartObjectEnabled = false;
    }

    public NumberObject GetLastCountingObject() => NumberObjects[^1];

    /// <summary>Until a travel has ended, what comes from the part before stands for it.</summary>
    public void EnableLastCountingObject()
    {
        var last = GetLastCountingObject();
        last.Node.Active = true;
        last.Node.Scale = Vector3.Zero;
        last.Show(0.25f);
    }

    /// <summary>The sneeze: all pieces shoot out, and the colour is gone.</summary>
    public void ScatterOnPathAnim(Action onComplete)
    {
        var landed = 0;
        PartObjectEnabled = true;
        GalaxyCenterObject.Deflate(0.5f);
        AudioController.TryPlaySound(Sound("Scatter"));
        foreach (var number in NumberObjects)
        {
            number.FlyOut(ScatterDuration + Session.Random.Range(-ScatterRandom, ScatterRandom), () =>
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
            number.EnableFloating();
            number.IsInteractive = true;
        }
    }

    /// <summary>Again and again, until the first number is in.</summary>
    public void HintFirstNumberDrag() => Run(HintFirstNumber());

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        foreach (var number in NumberObjects)
        {
            if (!number.IsInteractive || !number.IsIdle)
                continue;
            touches.Add(RobotTouch.Tap(number.Node));
            touches.Add(RobotTouch.Drag(number.Node, GalaxyCenterObject.Body));
        }
    }

    private void Take(DraggableWorldObject dropped) => HandleNumberObjectSubmit((NumberObject)dropped, isDropped: true);

    private void HandleNumberObjectSubmit(NumberObject number, bool isDropped)
    {
        if (!InProgress || !number.IsInteractive)
            return;
        if (number.AssignedNumber != CurrentNumber)
        {
            AudioController.TryPlaySound(Sound("IncorrectClick"));
            number.Refuse();
            GalaxyCenterObject.GlanceAt(number.Node);
            GalaxyCenterObject.BeginBlinking();
            Hint.NoteMistake();
            OnNumberRefused?.Invoke();
            return;
        }
        OnNumberSubmitted?.Invoke(PartType, number.AssignedNumber);
        CurrentNumber++;
        Sign.Hide();
        HintHandManager.HideAllHints();
        AudioController.TryPlaySound(Sound("CorrectClick"), pitch: MathF.Pow(2, scale[number.AssignedNumber] / 12f));
        Progress = number.AssignedNumber / (float)LevelObjectCount;
        NarrationRequests.AnnounceNumberSingle((NumberName)number.AssignedNumber, withDelay: false, 0.25f);
        MoveObjectToCenter(number, isDropped ? DroppedDuration : ReachCenterDuration);
    }

    private void MoveObjectToCenter(NumberObject number, float duration)
    {
        GalaxyCenterObject.Expect(number.Node);
        number.FlyIn(GalaxyCenterObject.Node, duration, () => HandleArrival(number));
    }

    // The next one may have been taken meanwhile, so only the last arrival ends the part.
    private void HandleArrival(NumberObject number)
    {
        arrived++;
        AnimateCenterObject();
        GalaxyCenterObject.Expect(null);
        number.Vanish();
        happyFace?.Stop();
        GalaxyCenterObject.SetFaceHappy();
        if (arrived == LevelObjectCount)
        {
            GalaxyCenterObject.ShineForever();
            ParticlesPlayer.PlayParticlesSimple(Hearts, GalaxyCenterObject.Node.WorldPosition with { Z = -4 });
            OnWhole?.Invoke();
            Run(CompleteAfterDelay());
            return;
        }
        GalaxyCenterObject.PulsateShine();
        GalaxyCenterObject.Squash(0.07f);
        happyFace = Run(BeSadAgain());
        ShowTrailToCurrentNumber();
    }

    private void AnimateCenterObject()
    {
        var share = (float)arrived / LevelObjectCount;
        GalaxyCenterObject.UpdateFill(share);
        GalaxyCenterObject.Pulsate(share);
        ParticlesPlayer.PlayParticlesSimple(Sparks, GalaxyCenterObject.Node.WorldPosition with { Z = -4 });
        AudioController.TryPlaySound(Sound("Pop"), volume: QuietVolume);
        if (Time.Now < laughsUntil || SoundClip.Recordings("sounds/CountingGalaxy/Laugh").GetRandomItemFromList() is not { } laugh)
            return;
        laughsUntil = Time.Now + laugh.Length;
        AudioController.TryPlaySound(laugh, volume: QuietVolume);
    }

    private IEnumerator<Wait?> ExposeNumbers()
    {
        foreach (var number in NumberObjects)
        {
            number.UpscaleNumber(NumberScaleDuration, isHeard: CurrentNumber == 1); // later it would drown what is said
            yield return Wait.Seconds(NumberScaleDelay);
        }
        if (arrived == 0)
            ShowTrailToCurrentNumber();
    }

    private void ShowTrailToCurrentNumber()
    {
        if (Next is { } next)
            Sign.LeadFrom(next);
    }

    /// <summary>Who touches the large one asks what it wants.</summary>
    private void GlanceAtNext()
    {
        if (!InProgress || Next is not { } next)
            return;
        GalaxyCenterObject.GlanceAt(next.Node);
        Sign.FlashAt(next);
    }

    /// <summary>Carries the next number to the rim, where letting go counts, and never onto the face.</summary>
    private IHintHandController? ShowWay()
    {
        if (Next is not { IsIdle: true } next)
            return null;
        next.CountDots();
        var number = next.Node.WorldPosition;
        return HintHandManager.HintAlong([number, GalaxyCenterObject.RimTowards(number)], next.Node);
    }

    private static void Remind() => NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.CountingGalaxy_Universe, "Reminder"));

    private IEnumerator<Wait?> HintFirstNumber()
    {
        for (var hands = 0; InProgress && CurrentNumber == 1;)
        {
            if (!HintHandManager.IsHinting && Session.Input.Touches.Count == 0)
            {
                Hint.ShowNow();
                if (++hands % HandsForNextReminder == HandsForReminder && !NarratorPlayer.IsAnyoneSpeaking)
                    Remind();
            }
            yield return Wait.Seconds(SwipeCompleteDelay);
        }
    }

    private IEnumerator<Wait?> BeSadAgain()
    {
        yield return Wait.Seconds(TempHappyFaceDuration);
        GalaxyCenterObject.SetFaceSad();
    }

    private IEnumerator<Wait?> CompleteAfterDelay()
    {
        yield return Wait.Seconds(CompleteDelay);
        Complete();
    }

    private static ParticleTemplate Around(ParticleEffect trail, int burst, DrawingName picture, Color color) => new(trail with
    {
        Sprites = [picture],
        Colors = [color],
        Loops = false,
        Rate = 0,
        Duration = 0.1f,
        Burst = burst,
        Shape = EmitterShape.Ring,
        EmitterSize = new(1.9f, 1.9f),
        FliesApart = true,
        Life = (0.6f, 0.9f),
        Speed = (3, 5),
        Drag = 1.5f,
    });

    private static SoundClip? Sound(string name) => SoundClip.Find($"sounds/CountingGalaxy/{name}");
}
