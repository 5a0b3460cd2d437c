namespace Activities.Tracing;

/// <summary>
/// Lays a letter or number out as empty shapes and lets its strokes be traced one after the other. Its object is the
/// middle of the letter, and swells when all is done.
/// </summary>
public sealed class TracingController : Component
{
    private const float PopSeconds = 0.35f;
    private const float LeaveSeconds = 0.2f;
    private const float SwellScale = 1.08f;
    private const float SwellSeconds = 0.2f;

    private const float ShadowBelow = 1.1f; // the middle of a stroke
    private const float ShadowHeight = 0.9f;
    private const float ShadowSeconds = 0.1f;
    private const float PenWidth = 1.9f;

    private static readonly PenLayer[] empty =
    [
        new(Palette.PlumShade, 1.7f, new(0, -0.2f)),
        new(Color.White, 1.7f),
        new(Color.Hex("#CFC0EC"), 1.24f),
        new(Color.Hex("#E4DAF6"), 1.12f, new(0.02f, -0.06f)),
    ];

    // The finished letter stands at the left, with the Wumble between it and its word.
    private const float AsideX = -4.9f;
    private const float AsideScale = 0.8f;
    private const float AsideWidth = 5.3f; // the widest letters shrink, or they would cover the arrow that leads back
    private const float AsideSeconds = 0.4f;
    private const float HolderScale = 0.6f / 0.34f;
    private const float HolderFeetBelow = 1.5f;
    private const float HolderLands = 0.3f;

    private static readonly Vector2 besideLetter = new(-0.96f, -2.96f);

    private readonly List<TracingStrokeController> strokeControllers = [];
    private readonly List<SpriteRenderer> shadows = [];
    private readonly List<ParticleSystem?> completionParticlesInstances = [];
    private Node? letter;
    private Node? lastLetter; // shrinks away
    private Action? onTracingCompleted;
    private int currentStrokeIndex;
    private Vector3 home;
    private Tween pulseTweenSequence;
    private Tween moving;

    public required SplineDraggingObject DraggingObj { get; init; }

    public required TracingCollectionDatasetBase SplineDataSet { get; init; }

    /// <summary>In the order of tracing.</summary>
    public IReadOnlyList<TracingStrokeController> StrokeControllers => strokeControllers;

    public bool CurrentStrokeIsFinal => currentStrokeIndex == strokeControllers.Count - 1;

    /// <summary>There are more to come.</summary>
    public event Action? OnStrokeCompleted;

    /// <summary>Presses that took hold of the Wumble, over all finished strokes.</summary>
    public int TapCountForCompletedTracing { get; private set; }

    /// <summary>A name that was saved long ago may be gone; then it is the first one.</summary>
    public TracingCollectionGenericData GetSplineCollection(string? name) =>
        SplineDataSet.BaseDataCollections.FirstOrDefault(collection => collection.CollectionName == name) ?? SplineDataSet.BaseDataCollections[0];

    /// <summary>Lays it out, unseen until it is to be traced.</summary>
    public void SetCollectionData(string name)
    {
        DraggingObj.Rest();
        if (letter is { } last)
            last.ScaleTo(0, LeaveSeconds, Ease.InSine).Play(last.Destroy);
        lastLetter = letter;
        strokeControllers.Clear();
        shadows.Clear();
        TapCountForCompletedTracing = 0;
        letter = Node.Add(name);
        letter.Active = false;
        foreach (var part in GetSplineCollection(name).TracingParts)
        {
            var foot = part.Foot;
            shadows.Add(letter.Add("Shadow", new(foot.Center.X, foot.Y - ShadowBelow, 0)).Add(new SpriteRenderer
            {
                Sprite = Art.Shadow,
                Size = new(foot.Width + PenWidth, ShadowHeight),
                Order = -1,
            }));
            letter.Add("Part").Add(new PenRenderer { Strokes = part.Strokes, Layers = empty });
            foreach (var stroke in part.Strokes)
                strokeControllers.Add(letter.Add("Stroke").Add(new TracingStrokeController { SplineData = stroke, Crayon = part.Color, HasGloss = stroke == part.Strokes[0] }));
        }
    }

    public void StartTracing(Action onTracingCompleted)
    {
        this.onTracingCompleted = onTracingCompleted;
        ClearCompletionParticles();
        lastLetter?.Destroy();
        letter!.Active = true;
        letter.Wake();
        CancelTracingCompletedVisuals();
        SetTracingVisualVisibility(true);
        StartStroke(0);
    }

    public void PauseTracing() => DraggingObj.PauseTracing(true);

    public void UnpauseTracing() => DraggingObj.PauseTracing(false);

    /// <summary>It pops up, or shrinks away with its Wumble.</summary>
    public void SetTracingVisualVisibility(bool visible)
    {
        if (visible)
        {
            Node.Scale = Vector3.Zero;
            Node.ScaleTo(1, PopSeconds, Ease.OutBack).Play(ref pulseTweenSequence);
            return;
        }
        DraggingObj.Rest();
        FadeShadows();
        Node.ScaleTo(0, PopSeconds, Ease.InBack).Play(ref pulseTweenSequence);
    }

    /// <summary>Back from where its reward took it.</summary>
    public void CancelTracingCompletedVisuals()
    {
        pulseTweenSequence.Stop();
        moving.Stop();
        Node.Position = home;
    }

    /// <summary>The finished letter makes room for what belongs to it, and the Wumble stands beside it and points there.</summary>
    public void MoveAside(Vector3 attraction)
    {
        var width = SplineData.BoundsOf(strokeControllers.Select(stroke => stroke.SplineData)).Width + PenWidth;
        var scale = MathF.Min(AsideScale, AsideWidth / width);
        Node.MoveXTo(AsideX, AsideSeconds, Ease.OutBack).Play(ref moving);
        Motion.Sequence(Node.ScaleTo(SwellScale, SwellSeconds, Ease.OutSine), Node.ScaleTo(scale, SwellSeconds, Ease.InOutSine)).Play(ref pulseTweenSequence);
        var seat = (besideLetter - new Vector2(AsideX, Node.Y)) / scale;
        DraggingObj.Watch(attraction, seat, HolderScale / scale);
        var feet = new Vector3(seat.X, seat.Y - HolderFeetBelow / scale, 0);
        var shadow = letter!.Add("HolderShadow", feet).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new Vector2(2.5f, 0.45f) / scale, Order = -1, Alpha = 0 });
        shadows.Add(shadow);
        Motion.Sequence(Motion.Pause(HolderLands), shadow.FadeTo(1, ShadowSeconds, Ease.OutSine)).Play();
    }

    /// <summary>The finished number slips into its figure, which wakes up by that.</summary>
    public void SlipInto(Vector3 place, float size, float seconds)
    {
        DraggingObj.Rest();
        FadeShadows();
        Node.MoveTo(place with { Z = Node.Z }, seconds, Ease.InSine).Play(ref moving);
        Node.ScaleTo(size, seconds, Ease.InSine).Play(ref pulseTweenSequence, () => Node.Scale = Vector3.Zero);
    }

    protected override void OnCreated() => home = Node.Position;

    /// <summary>They belong to the ground, and don't fly along.</summary>
    private void FadeShadows()
    {
        foreach (var shadow in shadows)
            shadow.FadeTo(0, ShadowSeconds, Ease.OutSine).Play();
    }

    /// <summary>Whoever leafs on quickly wants to see the next letter, not the confetti of the last one.</summary>
    private void ClearCompletionParticles()
    {
        foreach (var particles in completionParticlesInstances)
            particles?.Stop(clear: true);
        completionParticlesInstances.Clear();
    }

    private void StartStroke(int index)
    {
        currentStrokeIndex = index;
        strokeControllers[index].RevealHintLine();
        DraggingObj.StartTracingStroke(strokeControllers[index], isFirst: index == 0, CurrentStrokeIsFinal, SetTracingStrokeCompleted);
    }

    private void SetTracingStrokeCompleted()
    {
        var stroke = strokeControllers[currentStrokeIndex];
        stroke.ClearVisuals();
        ParticlesPlayer.PlayParticlesSimple(TracingEffects.StrokeStars, DraggingObj.EvalPosWorld(stroke.SplineData, 1));
        TapCountForCompletedTracing += DraggingObj.TapCount;
        if (CurrentStrokeIsFinal)
        {
            SetCollectionTracingCompleted();
            return;
        }
        AudioController.TryPlaySound(SoundClip.Find("sounds/Tracing/StrokeComplete"));
        OnStrokeCompleted?.Invoke();
        StartStroke(currentStrokeIndex + 1);
    }

    private void SetCollectionTracingCompleted()
    {
        Motion.Sequence(Node.ScaleTo(SwellScale, SwellSeconds, Ease.OutSine), Node.ScaleTo(1, SwellSeconds, Ease.InOutSine)).Play(ref pulseTweenSequence);
        completionParticlesInstances.Add(ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Node.WorldPosition));
        completionParticlesInstances.Add(ParticlesPlayer.PlayParticlesSimple(TracingEffects.LetterSparkles, Node.WorldPosition));
        AudioController.TryPlayGenericSoundByName(GenericSoundName.PopSparcles);
        onTracingCompleted?.Invoke();
    }
}
