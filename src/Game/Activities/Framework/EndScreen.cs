using Wumbles.Shell;

namespace Activities;

/// <summary>The celebration after a success. Goes on by itself or with a tap.</summary>
public sealed class EndScreen : Component
{
    public const float UprightScale = 0.68f;
    public const int MostGuests = 3;

    private const float OverlayFadeDurationSeconds = 0.75f;
    private const float PraiseDelaySeconds = 0.75f; // the fanfare has begun, and the longest praise still fits in
    private const float BusySeconds = 1.5f;
    private const float SunburstSeconds = 0.9f;
    private const float SunburstTurnSeconds = 24;

    // Paper that all comes from one point is a lump at first.
    private static readonly Vector2 spread = new(3.2f, 1.6f);
    private static readonly Vector2 corner = new(130, 130); // outside the window

    private static readonly Color backgroundColor = Color.Hex("#4B3A97");

    private Routine? showing;
    private double shownAt;
    private IReadOnlyList<EndScreenGuest> guests = [];

    public bool ShowBackgroundOverlay { get; init; } = true;

    public bool ShowWinWumbles { get; private set; } = true;

    public bool PlayWinParticles { get; private set; } = true;

    public float EndDurationSeconds { get; init; } = 3.5f;

    public bool HideWumbleOnFinish { get; init; }

    public bool CanSkip { get; init; } = true;

    public bool PlaySounds { get; init; } = true;

    public required BackgroundOverlay BackgroundOverlay { get; init; }

    public IReadOnlyList<EndScreenWumble> Wumbles { get; init; } = [];

    public required Node ParticlesParent { get; init; }

    /// <summary>Light behind the Wumbles.</summary>
    public Node? Sunburst { get; init; }

    /// <summary>What they stand on.</summary>
    public Node? Stage { get; init; }

    /// <summary>Builds the usual one: three Wumbles on a stage, the middle one in front.</summary>
    public static EndScreen Add(Node scene)
    {
        var canvas = scene.AddCanvas("EndScreen", order: 20, showsSurroundings: true);
        var dimmer = FillsWindow.Add(canvas, "Overlay");
        var image = dimmer.Add(new UiImage { Color = backgroundColor.WithAlpha(0), CatchesTouches = false });
        var overlay = dimmer.Add(new BackgroundOverlay { TargetImage = image, TargetColor = backgroundColor, ScaleOnPointerDown = false });
        var middle = canvas.AddUi("Celebration", Vector2.Zero);
        if (scene.Session.Screen.IsPortrait)
            middle.Scale = new(UprightScale);
        var sunburst = middle.AddUi("Sunburst", new(1900, 1900), at: new(0, 90));
        sunburst.Add(new UiImage { Sprite = Art.Particles.Sunburst, CatchesTouches = false });
        sunburst.AddUi("Glow", new(900, 900)).Add(new UiImage { Sprite = Art.Particles.Glow, Color = Color.Hex("#FFE9D8"), CatchesTouches = false }); // where nobody stands before it, all rays would meet in one point
        sunburst.Scale = Vector3.Zero;
        var stage = middle.AddUi("Stage", new(1500, 330), at: new(0, -427), pivot: new(0.5f, 0)); // grows from below all feet
        stage.Add(new UiImage { Sprite = Art.Screens.Stage, CatchesTouches = false });
        stage.Scale = Vector3.Zero;
        var particles = middle.AddUi("Particles", Vector2.Zero, at: new(0, 120));
        EndScreenWumble[] wumbles = // they come when the stage is there, or they would hang in the air
        [
            EndScreenWumble.Add(middle, WumbleSkins.OrangeFluff, 0, -180, 600, delay: 0.3f),
            EndScreenWumble.Add(middle, WumbleSkins.CloverFluff, -430, -205, 480, delay: 0.42f),
            EndScreenWumble.Add(middle, WumbleSkins.BatFluff, 430, -205, 480, delay: 0.5f),
        ];
        wumbles[0].Node.Index = middle.Children.Count - 1;
        return canvas.Add(new EndScreen { BackgroundOverlay = overlay, ParticlesParent = particles, Sunburst = sunburst, Stage = stage, Wumbles = wumbles });
    }

    /// <summary>Those who were in the game come to celebrate, the most important one first. The usual ones fill the stage.</summary>
    public void Invite(params IReadOnlyList<EndScreenGuest> guests) => this.guests = guests;

    /// <summary>The stage is left, after its time or by a touch. Told exactly once.</summary>
    public event Action? OnComplete;

    /// <param name="onComplete">Takes the place of all who listened to <see cref="OnComplete"/>.</param>
    public void Show(Action? onComplete)
    {
        OnComplete = onComplete;
        shownAt = Time.Now;
        showing?.Stop();
        showing = Run(ShowRoutine());
    }

    public void Skip()
    {
        if (CanSkip)
            Finish();
    }

    public void ChangeWumbleParticleSettings(bool showWumble, bool showParticles)
    {
        ShowWinWumbles = showWumble;
        PlayWinParticles = showParticles;
    }

    protected override void OnEnabled() => BackgroundOverlay.AddTriggerAction(HandleTap);

    protected override void OnDisabled()
    {
        BackgroundOverlay.RemoveTriggerAction(HandleTap);
        OnComplete = null;
    }

    private IEnumerator<Wait?> ShowRoutine()
    {
        if (ShowBackgroundOverlay)
            BackgroundOverlay.EnableOverlay(OverlayFadeDurationSeconds);
        else
            BackgroundOverlay.IsRaycastTarget = true;
        if (ShowWinWumbles)
        {
            Sunburst?.ScaleTo(1, SunburstSeconds, Ease.OutBack).Play();
            Sunburst?.TurnTo(-360, SunburstTurnSeconds, Ease.Linear).Loop();
            Stage?.ScaleTo(1, SunburstSeconds, Ease.OutBack).Play();
            FillStage();
        }
        if (PlayWinParticles)
            ThrowConfetti();
        if (PlaySounds)
        {
            AudioController.TryFadeBackgroundMusic(0); // it has a key and a beat of its own; the next scene brings it back
            // As music: behind the praise, effects step so far back that nobody would hear the fanfare.
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete, AudioMixerGroupName.Background);
            AudioController.TryPlayGenericSoundByName(GenericSoundName.ClapJingle, AudioMixerGroupName.Background);
        }
        yield return Wait.Seconds(PraiseDelaySeconds);
        NarrationRequests.GivePositiveFeedback(forcePlay: true);
        yield return Wait.Seconds(EndDurationSeconds - PraiseDelaySeconds);
        if (HideWumbleOnFinish)
        {
            BackgroundOverlay.IsRaycastTarget = false;
            foreach (var wumble in Wumbles)
                wumble.Hide();
        }
        Finish();
    }

    // The last taps of the game go on for a moment, and would take the celebration away from a busy child.
    private void HandleTap()
    {
        if (Time.Now > shownAt + BusySeconds)
            Skip();
    }

    private void FillStage()
    {
        var others = Wumbles.Select(static wumble => wumble.SkinName).Except(guests.Select(static guest => guest.Skin));
        foreach (var (wumble, guest) in Wumbles.Zip(guests.Concat(others.Select(static skin => new EndScreenGuest(skin)))))
            wumble.Show(guest);
    }

    // From the middle, from both lower corners of the window, and down from above it.
    private void ThrowConfetti()
    {
        var (screen, margin) = (Session.Screen.Size, Session.Screen.Margin);
        Play((Effects.Confetti with { Effect = Effects.Confetti.Effect with { Shape = EmitterShape.Circle, EmitterSize = spread } }).OnCanvas(), ParticlesParent.WorldPosition);
        Play(Cannon(50, 78), new(-margin - corner, 0));
        Play(Cannon(102, 130), new(screen.X + margin.X + corner.X, -margin.Y - corner.Y, 0));
        Play(Effects.ConfettiRain.OnCanvas(), new(screen.X / 2, screen.Y + margin.Y + 60, 0));

        void Play(ParticleTemplate particles, Vector3 place) => ParticlesPlayer.PlayParticlesSimple(particles, place, ParticlesParent);
    }

    /// <summary>Shoots paper up from a corner, and goes on for a while.</summary>
    private static ParticleTemplate Cannon(float fromAngle, float toAngle) => (Effects.Confetti with
    {
        Effect = Effects.Confetti.Effect with { Burst = 40, Duration = 2.5f, Rate = 22, Speed = (9, 24), Direction = (fromAngle, toAngle), Size = (0.35f, 0.7f) },
    }).OnCanvas();

    private void Finish()
    {
        var complete = OnComplete;
        OnComplete = null;
        showing?.Stop();
        complete?.Invoke();
    }
}
