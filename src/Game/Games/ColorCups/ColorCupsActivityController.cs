using System.Diagnostics.CodeAnalysis;
using Wumbles.Engine.Testing;

namespace Activities.ColorCups;

/// <summary>Glasses full of mixed colours are poured about until each colour has a glass of its own.</summary>
public sealed class ColorCupsActivityController : BaseActivityController<BaseActivityData>, IOffersTouches
{
    private const string DropOffPointItemFilledLabelSuffix = " item filled";
    private const float LastPourSeconds = 0.7f; // until its glass is back
    private const float LastLidSeconds = 2.4f;
    private const int CleverTouches = 6; // for each one that isn't: sorting by chance alone would take a robot days
    private const int PoursForHelp = 5; // no puzzle needs more that put nothing onto its like

    private IdleHint hint = null!;
    private int fewestLeft = int.MaxValue;
    private int poursInVain;
    private int sortedColorsCount;
    private Pour? wantedPour;

    /// <summary>What the level brings.</summary>
    public CupsController CupsController { get; set; } = null!;

    public RainbowSlide Slide { get; set; } = null!;

    private WumbleNPCAnimator Friend => Slide.Friend;

    public required InteractiveBackground Background { get; init; }

    /// <summary>The first with room for all glasses of the level.</summary>
    public static bool TryChooseLayout(ColorCupsDifficultyData level, [NotNullWhen(true)] out LevelsLayout? chosenLayout)
    {
        chosenLayout = LevelsLayout.All.FirstOrDefault(layout => layout.SpawnPointsCount >= level.TotalGlassesCount);
        return chosenLayout != null;
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsInitialized || HasEnded || !CupsController.IsRevealed || CupsController.NextPour() is not { } next)
            return;
        for (var i = 0; i < CleverTouches; i++)
            touches.Add(RobotTouch.Drag(Middle(next.From), Middle(next.To), $"glass {next.From} into {next.To}"));
        touches.Add(RobotTouch.Tap(Middle(Session.Random.Next(CupsController.SpawnedCups.Count))));
    }

    protected override void Initialize()
    {
        base.Initialize();
        CupsController.OnCupFilled += HandleObjectCompleted;
        CupsController.OnPouring += cup =>
        {
            if (!Slide.IsRiding)
                Friend.BeginFollowingWithBone(cup.Node);
        };
        CupsController.OnPoured += _ =>
        {
            if (!Slide.IsRiding)
                Friend.StopFollowingWithBone();
            hint.NoteProgress();
            HelpAfterPoursInVain();
        };
        CupsController.OnPourWanted += pour =>
        {
            if (!Slide.IsRiding)
                Friend.PointAt(CupsController.SpawnedCups[pour.To].Node);
            Run(ShowWanted(pour));
        };
        Background.AddTriggerAction(CupsController.DeselectCup);
        hint = Node.Add(new IdleHint { Show = ShowPour, IsEnabled = false });
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        hint.IsEnabled = true;
        Run(Open());
        NarrationRequests.AnnounceActivity();
    }

    private IEnumerator<Wait?> Open()
    {
        yield return Wait.For(CupsController.RevealCups());
        if (CurrentLevel == 1)
            hint.ShowSoon(); // nothing about a glass says that it can be carried
    }

    private void HandleObjectCompleted(ColorSortingCup cup)
    {
        sortedColorsCount++;
        UpdateProgress((float)sortedColorsCount / CupsController.ColorsToSortCount);
        TrackDropOffPoint(sortedColorsCount + DropOffPointItemFilledLabelSuffix);
        Slide.Ride(cup.Liquid.Layers[0].Light);
        if (sortedColorsCount < CupsController.ColorsToSortCount)
        {
            NarrationRequests.GivePositiveFeedback(forcePlay: true);
            return;
        }
        hint.IsEnabled = false;
        Run(Celebrate());
    }

    private IEnumerator<Wait?> Celebrate()
    {
        yield return Wait.Seconds(LastPourSeconds);
        CupsController.LineUp();
        while (Slide.IsRiding)
            yield return null;
        Slide.Rainbow.Shine();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Sparkles01);
        foreach (var x in (float[])[-6.5f, 6.5f])
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(x, -1, 0));
        yield return Wait.Seconds(LastLidSeconds);
        EndActivitySuccess();
    }

    private void HelpAfterPoursInVain()
    {
        if (CupsController.Cups.FewestPours < fewestLeft)
            (fewestLeft, poursInVain) = (CupsController.Cups.FewestPours, 0);
        else if (++poursInVain > PoursForHelp)
            Run(LeadOn());
    }

    // Who only guesses pours again as soon as the glass is back: a moment later, no hand would ever be seen.
    private IEnumerator<Wait?> LeadOn()
    {
        while (CupsController.SpawnedCups.Any(static cup => cup.InPouringSequence))
            yield return null;
        hint.ShowNow();
    }

    private IEnumerator<Wait?> ShowWanted(Pour pour)
    {
        while (Session.Input.Touches.Count > 0)
            yield return null; // the hand would flee from the finger
        wantedPour = pour;
        hint.ShowNow();
    }

    private IHintHandController? ShowPour()
    {
        var pour = wantedPour ?? CupsController.NextPour();
        wantedPour = null;
        return pour is { } next ? HintHandManager.HintAlong([Place(next.From), Place(next.To)], CupsController.SpawnedCups[next.From].Node) : null;
    }

    private Vector3 Place(int cup) => CupsController.SpawnedCups[cup].Node.WorldPosition + new Vector3(0, 1.4f, 0);

    private Vector2 Middle(int cup) => Session.MainCamera!.WorldToScreen(Place(cup));
}
