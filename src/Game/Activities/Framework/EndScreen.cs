using Wumbles.Shell;

namespace Activities;

/// <summary>The celebration after a success. Goes on by itself or with a tap.</summary>
public sealed class EndScreen : Component
{
    public const float UprightScale = 0.68f;

    private const float OverlayFadeDurationSeconds = 0.75f;
    private const float NextButtonDelaySeconds = 1.5f;
    private const float SunburstSeconds = 0.9f;
    private const float SunburstTurnSeconds = 24;
    private const float PraiseSeconds = 3; // the jingle is over by then
    private const float WorksDelaySeconds = 0.45f;
    private const float WorksFeetY = -225;
    private const float FirstGuestsRoom = 240; // to either side
    private const float WorksRoom = 460; // beside it
    private const float ThirdGuestsRoom = 400;

    private Action? onComplete;
    private Routine? showing;
    private IReadOnlyList<EndScreenGuest> guests = [];
    private bool awaitsTap;

    public bool ShowBackgroundOverlay { get; init; } = true;

    public bool ShowWinWumbles { get; private set; } = true;

    public bool PlayWinParticles { get; private set; } = true;

    public float EndDurationSeconds { get; init; } = 7;

    public bool HideWumbleOnFinish { get; init; }

    public bool CanSkip { get; init; } = true;

    public bool PlaySounds { get; init; } = true;

    public EndScreenScenery? Scenery { get; init; }

    public required BackgroundOverlay BackgroundOverlay { get; init; }

    public IReadOnlyList<EndScreenWumble> Wumbles { get; init; } = [];

    public required Node ParticlesParent { get; init; }

    /// <summary>Light behind the Wumbles.</summary>
    public Node? Sunburst { get; init; }

    /// <summary>What they stand on.</summary>
    public Node? Stage { get; init; }

    /// <summary>Holds what the child has made, before the guests.</summary>
    public required Node Works { get; init; }

    /// <summary>Says "go on" to those who can't read; the whole screen reacts.</summary>
    public Node? NextButton { get; init; }

    /// <summary>Builds the usual one: three Wumbles on a stage, the middle one in front.</summary>
    public static EndScreen Add(Node scene)
    {
        var canvas = scene.AddCanvas("EndScreen", order: 20, showsSurroundings: true);
        var scenery = EndScreenScenery.Add(canvas);
        var dimmer = FillsWindow.Add(canvas, "Overlay");
        var image = dimmer.Add(new UiImage { Color = Color.Hex("#3A2A7800"), CatchesTouches = false });
        var overlay = dimmer.Add(new BackgroundOverlay { TargetImage = image, ScaleOnPointerDown = false });
        var middle = canvas.AddUi("Celebration", Vector2.Zero);
        if (scene.Session.Screen.IsPortrait)
            middle.Scale = new(UprightScale);
        var sunburst = middle.AddUi("Sunburst", new(1900, 1900), at: new(0, 90));
        sunburst.Add(new UiImage { Sprite = Art.Particles.Sunburst, CatchesTouches = false });
        sunburst.Scale = Vector3.Zero;
        var stage = middle.AddUi("Stage", new(1500, 330), at: new(0, -262));
        stage.Add(new UiImage { Sprite = Art.Screens.Stage, CatchesTouches = false });
        stage.Scale = Vector3.Zero;
        var particles = middle.AddUi("Particles", Vector2.Zero, at: new(0, 120));
        EndScreenWumble[] wumbles =
        [
            EndScreenWumble.Add(middle, WumbleSkins.OrangeFluff, 0, -180, 600, delay: 0),
            EndScreenWumble.Add(middle, WumbleSkins.CloverFluff, -430, -205, 480, delay: 0.12f),
            EndScreenWumble.Add(middle, WumbleSkins.BatFluff, 430, -205, 480, delay: 0.2f),
        ];
        wumbles[0].Node.Index = middle.Children.Count - 1;
        var works = middle.AddUi("Works", Vector2.Zero, at: new(0, WorksFeetY));
        var next = middle.AddUi("Next", new(232, 232), at: new(0, -365));
        next.Add(new UiImage { Sprite = Art.Ui.ButtonNext, CatchesTouches = false });
        next.Scale = Vector3.Zero;
        return canvas.Add(new EndScreen { Scenery = scenery, BackgroundOverlay = overlay, ParticlesParent = particles, Sunburst = sunburst, Stage = stage, Works = works, Wumbles = wumbles, NextButton = next });
    }

    /// <summary>Those who were in the game come to celebrate, the most important one first, three at the most. Without guests, the usual ones do.</summary>
    public void Invite(params IReadOnlyList<EndScreenGuest> guests) => this.guests = guests;

    /// <summary>What the child has made is seen once more: half of it left of the first guest, half to the right; all of it where a third guest would stand, if none comes.</summary>
    /// <param name="width">The room for each, in virtual pixels. Where there are too many, all get smaller.</param>
    /// <param name="scale">Of things that are measured in world units.</param>
    /// <returns>Places on the stage to put it or a <see cref="TreeCopy"/> of it.</returns>
    public IReadOnlyList<Node> MakeRoom(int count, float width, float scale)
    {
        var left = guests.Count == 2 && count * width <= ThirdGuestsRoom ? 0 : count / 2;
        var share = MathF.Min(1, WorksRoom / (count - left) / width);
        (width, scale) = (width * share, scale * share);
        for (var i = 0; i < count; i++)
        {
            var side = i < left ? -1 : 1;
            var work = Works.AddUi("Work", Vector2.Zero, at: new((i - left + 0.5f) * width + side * FirstGuestsRoom, 0));
            work.AddUi("Shadow", new(width * 0.85f, width * 0.14f)).Add(new UiImage { Sprite = Art.Shadow, CatchesTouches = false });
            work.Add("Place").Scale = new(scale * Sprite.PixelsPerUnit);
            work.Scale = Vector3.Zero;
        }
        return [.. Works.Children.Select(work => work.Part("Place"))];
    }

    /// <param name="onComplete">Comes exactly once.</param>
    public void Show(Action? onComplete)
    {
        this.onComplete = onComplete;
        awaitsTap = false;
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
        onComplete = null;
    }

    private IEnumerator<Wait?> ShowRoutine()
    {
        if (ShowBackgroundOverlay)
            BackgroundOverlay.EnableOverlay(OverlayFadeDurationSeconds);
        else
            BackgroundOverlay.IsRaycastTarget = true;
        if (ShowWinWumbles)
        {
            Scenery?.Show();
            Sunburst?.ScaleTo(1, SunburstSeconds, Ease.OutBack).Play();
            Sunburst?.TurnTo(-360, SunburstTurnSeconds, Ease.Linear).Loop();
            Stage?.ScaleTo(1, SunburstSeconds, Ease.OutBack).Play();
            for (var i = 0; i < Wumbles.Count && (i < guests.Count || guests.Count == 0); i++)
                Wumbles[i].Show(guests.Count == 0 ? Wumbles[i].SkinName : guests[i]);
            foreach (var (i, work) in Works.Children.Index())
                work.ScaleTo(1, SunburstSeconds, Ease.OutBack).Play(WorksDelaySeconds + 0.1f * i);
        }
        if (PlayWinParticles)
            ThrowConfetti();
        if (PlaySounds)
        {
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
            AudioController.TryPlayGenericSoundByName(GenericSoundName.ClapJingle);
        }
        if (CanSkip && NextButton.Exists())
        {
            Motion.Sequence(Motion.Pause(NextButtonDelaySeconds), NextButton.ScaleTo(1, 0.4f, Ease.OutBack)).Play(() =>
                NextButton.ScaleTo(1.07f, 0.7f, Ease.InOutSine).Loop(Cycle.Yoyo));
        }
        yield return Wait.Seconds(NextButtonDelaySeconds);
        awaitsTap = true;
        yield return Wait.Seconds(PraiseSeconds - NextButtonDelaySeconds);
        if (PlaySounds && Wumbles is [var first, ..])
            NarrationRequests.GivePositiveFeedback(onComplete: first.Rejoice);
        yield return Wait.Seconds(EndDurationSeconds - PraiseSeconds);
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
        if (awaitsTap)
            Skip();
    }

    // From the middle, from both lower corners, and down from above the screen.
    private void ThrowConfetti()
    {
        Play(Effects.Confetti.OnCanvas(), ParticlesParent.WorldPosition);
        Play(Cannon(50, 78), Vector3.Zero);
        Play(Cannon(102, 130), new(ScreenExtensions.Width, 0, 0));
        Play(Effects.ConfettiRain.OnCanvas(), new(ScreenExtensions.Width / 2, ScreenExtensions.Height + 60, 0));

        void Play(ParticleTemplate particles, Vector3 place) => ParticlesPlayer.PlayParticlesSimple(particles, place, ParticlesParent);
    }

    /// <summary>Shoots paper up from a corner, and goes on for a while.</summary>
    private static ParticleTemplate Cannon(float fromAngle, float toAngle) => (Effects.Confetti with
    {
        Effect = Effects.Confetti.Effect with { Burst = 40, Duration = 2.5f, Rate = 22, Speed = (9, 24), Direction = (fromAngle, toAngle), Size = (0.35f, 0.7f) },
    }).OnCanvas();

    private void Finish()
    {
        var complete = onComplete;
        onComplete = null;
        showing?.Stop();
        complete?.Invoke();
    }
}
