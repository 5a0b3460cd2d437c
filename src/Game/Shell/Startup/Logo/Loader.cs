namespace Wumbles.Shell.Logo;

/// <summary>
/// Plays the maker's logo while the first screen is made ready. The next scene opens when the bar is full and the logo
/// has come to its loop, and at the latest after <see cref="Patience"/>.
/// </summary>
public sealed class Loader : Component
{
    public const string IntroClip = "intro";

    private const string SoundEvent = "sound";
    private const string LoaderEvent = "loader";

    private SceneWarmup? warmup;
    private float timer;
    private float sinceStart;
    private bool isBarFull;
    private bool hasLeft;

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    /// <summary>All that is seen, to let it fade.</summary>
    public required UiGroup Picture { get; init; }

    public required Node ProgressBarHolder { get; init; }

    public required ProgressBar ProgressBar { get; init; }

    public required SceneEntry NextScene { get; init; }

    /// <summary>The screen whose drawings are made meanwhile: the next scene may only lead there.</summary>
    public SceneEntry? FirstScreen { get; init; }

    public SoundClip? Intro { get; init; } = SoundClip.Find("sounds/shared/logo");

    public string LoopAnimation { get; init; } = "introLoop";

    /// <summary>Seconds. Whatever is missing or broken, nobody is kept on the logo for longer.</summary>
    public float Patience { get; init; } = 8;

    protected override void OnCreated() => ProgressBarHolder.Active = false;

    protected override void OnStarted()
    {
        var tracks = SkeletonAnimation.Skeleton.Tracks;
        tracks.EventReached += HandleEvent;
        tracks.Set(0, IntroClip, loop: false).Completed += _ => tracks.Set(0, LoopAnimation, loop: true);
        Run(Prepare());
    }

    private IEnumerator<Wait?> Prepare()
    {
        yield return null; // the logo's first picture comes before any work
        warmup = new(Node, FirstScreen);
    }

    protected override void OnStep()
    {
        sinceStart += Time.Delta;
        var progress = warmup?.Progress ?? 0;
        timer = progress < 1 ? 0 : timer;
        timer += Time.Delta;
        ProgressBar.Value += (progress - ProgressBar.Value) * Math.Clamp(timer, 0, 1);
        var isLooping = SkeletonAnimation.Skeleton.Tracks[0]?.Clip?.Name == LoopAnimation;
        if (!hasLeft && (isLooping && isBarFull || sinceStart > Patience))
        {
            hasLeft = true;
            NodeMotions.Between(this, 0.3f, Ease.InOutSine, () => Picture.Alpha, 0, alpha => Picture.Alpha = alpha)
                .Play(() => Session.Open(NextScene.Name, NextScene.Build));
        }
    }

    private void HandleEvent(TrackEntry entry, string name)
    {
        if (name == SoundEvent)
            AudioController.TryPlaySound(Intro);
        else if (name == LoaderEvent)
            ShowBar();
    }

    private void ShowBar()
    {
        if (ProgressBarHolder.Active)
            return;
        ProgressBar.OnDoneEvent += () => isBarFull = true;
        (ProgressBar.Value, timer) = (0, 0); // it is a joy to watch it fill, though the work may be done already
        ProgressBarHolder.Active = true;
        ProgressBarHolder.Scale = Vector3.Zero;
        ProgressBarHolder.ScaleTo(1, 0.3f, Ease.OutBack).Play();
    }
}
