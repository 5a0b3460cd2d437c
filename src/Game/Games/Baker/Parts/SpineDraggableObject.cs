namespace Zudadezadar.Gameplay.Baker;

/// <summary>
/// Something to pour from. It flows while it is held over its goal, or while a finger rests on it, pauses meanwhile, and knows what
/// runs out of it, what is heard and what the scale shows.
/// </summary>
public sealed class SpineDraggableObject : DraggableObject
{
    private const float TipSeconds = 0.4f;
    private const float NearlyAll = 0.85f; // nobody sees that something is left
    private const float Gulp = 0.25f; // comes in any case when it is touched
    private const float SlippedTap = 0.4f;
    private const float FlowsFrom = 0.9f; // of its way

    private readonly TweenHolder pourTween = new();
    private Vector3 home;
    private Vector2 start;
    private float gulpEnd;

    public Stream? Stream { get; init; }

    public AudioPlayerFunctionality? DuringInteractionAudioPlayer { get; init; }

    public AudioPlayerFunctionality PickupAudioPlayer { get; init; } = "role-play/PickUp";

    public ScalesSpringAnimation? ScalesSpringAnimation { get; init; }

    /// <summary>What the scale shows before and after.</summary>
    public (float Before, float After) Load { get; init; }

    /// <summary>It comes by itself when it is touched. Otherwise <see cref="PoursWhileHeld"/> lies beside it and tips it.</summary>
    public bool TouchToPour { get; init; }

    /// <summary>Where it comes then, seen from its parent.</summary>
    public Vector3 PourPosition { get; init; }

    /// <summary>Of flowing, in all, when it comes by itself.</summary>
    public float Seconds { get; init; } = 1;

    /// <summary>What a finger has to reach with it: the bowl, or only itself.</summary>
    public Node Goal => Get<PoursWhileHeld>()?.Goal.Node ?? Node;

    /// <summary>Poured so far, from 0 to 1.</summary>
    public float Progress { get; private set; }

    /// <summary>How far it has come by itself, from 0 to 1.</summary>
    public float Tipped { get; private set; }

    public event Action<float>? OnPoured;

    public event Action? OnContainerEmpty;

    public void PlayDragStartedSound() => PickupAudioPlayer.Play();

    /// <summary>Full, for one more pouring.</summary>
    public void Initialize()
    {
        (Progress, gulpEnd) = (0, 0);
        Get<PoursWhileHeld>()?.Refill();
    }

    /// <summary>At once, and it is back.</summary>
    public void Empty()
    {
        pourTween.StopTween();
        AnimateIdle();
        Progress = 1;
        TipTo(0);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        home = Node.Position;
        if (TouchToPour)
        {
            ReturnToStartPosition = false;
            return;
        }
        var pouring = Get<PoursWhileHeld>()!;
        pouring.Changed += isFlowing =>
        {
            if (isFlowing)
                AnimatePour();
            else
                AnimateIdle();
        };
        pouring.Poured += HandleAnimProgress;
    }

    protected override void OnStep()
    {
        if (!TouchToPour || !IsDragging && Progress >= gulpEnd)
            return;
        if (Tipped > FlowsFrom)
            Stream?.Run(true);
        HandleAnimProgress(MathF.Min(1, Progress + Time.Delta / Seconds));
        if (!IsDragging && Progress >= gulpEnd)
            GoBack();
    }

    protected override void TouchDownDetected(int touchId, Vector2 position)
    {
        if (!IsDragging)
            start = position;
        base.TouchDownDetected(touchId, position);
    }

    protected override void TouchDragDetected(int touchId, Vector2 position)
    {
        if (!TouchToPour)
            base.TouchDragDetected(touchId, position);
    }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        PlayDragStartedSound();
        if (!TouchToPour)
            return;
        gulpEnd = MathF.Min(1, Progress + Gulp);
        GlideTo(1);
        AnimatePour();
    }

    protected override void DraggingEnded()
    {
        base.DraggingEnded();
        if (TouchToPour && Progress >= gulpEnd)
            GoBack();
        else if (!TouchToPour && IsDraggingAllowed && Vector2.Distance(start, Aim.Finger) < SlippedTap)
            Get<PoursWhileHeld>()!.PourUnheld();
    }

    // What it still pours by itself ends with it.
    protected override void OnDisabled()
    {
        base.OnDisabled();
        AnimateIdle();
    }

    private void GoBack()
    {
        GlideTo(0);
        AnimateIdle();
        if (Progress is >= NearlyAll and < 1)
            HandleAnimProgress(1);
    }

    private void AnimatePour()
    {
        if (!TouchToPour)
            Stream?.Run(true);
        DuringInteractionAudioPlayer?.PlayLooped();
    }

    private void AnimateIdle()
    {
        Stream?.Run(false);
        DuringInteractionAudioPlayer?.Stop();
    }

    private void HandleAnimProgress(float progress)
    {
        Progress = progress;
        ScalesSpringAnimation?.Show(Maths.Lerp(Load.Before, Load.After, progress));
        OnPoured?.Invoke(progress);
        if (progress < 1)
            return;
        RemoveTouch();
        OnContainerEmpty?.Invoke();
    }

    private void GlideTo(float tipped)
    {
        pourTween.StopTween();
        pourTween.SetTweenToHold(Motion.Value(Tipped, tipped, TipSeconds, Ease.InOutQuad, TipTo, this).Play());
    }

    private void TipTo(float tipped)
    {
        Tipped = tipped;
        Node.Position = Vector3.Lerp(home, PourPosition, tipped);
    }
}
