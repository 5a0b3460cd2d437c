namespace Activities.ShakeThePattern;

/// <summary>One drink after the other: it is poured, handed over, tasted, and celebrated or sent back.</summary>
public sealed partial class SlushInteractionManager : Component
{
    private const float PouredDelay = 0.1f;
    private const float NextLayerDelay = 0.8f;
    private const float ThrowMoment = 0.6f; // of the Wumble's throw
    private const float ThrowSeconds = 0.7f;
    private const int TouchOrder = 12;
    private const float SipMoment = 0.8f;
    private const float SipSeconds = 1.5f;

    private static readonly Vector3 thrownTo = new(14, 1, 0);

    private readonly Queue<SlushieScenario> scenarios = new();
    private bool isInWumbleAnimation = true; // nobody has come yet
    private int guest;
    private SlushieScenario? show;
    private AudioObject? sparkleParticlesSoundObject;

    /// <summary>In the order in which they come; one drink for each.</summary>
    public required IReadOnlyList<SlushieWumbleNpcAnimator> Guests { get; init; }

    public required IReadOnlyList<Dispenser> Dispensers { get; init; }

    public required CupSlushHolder CupSlushHolder { get; init; }

    public required WumbleCloudNotification NotificationCupSlushHolder { get; init; }

    public required IReadOnlyList<SlushieScenario> SlushieAnimatedScenarios { get; init; }

    public required GameplayController GameplayController { get; init; }

    /// <summary>A layer has arrived in the cup: was it the right one?</summary>
    public event Action<bool>? OnPoured;

    /// <summary>The Wumble has got the cup: is it what it wished for?</summary>
    public event Action<bool>? OnServed;

    /// <summary>All have drunk.</summary>
    public event Action? OnSuccess;

    public SlushieWumbleNpcAnimator Wumble => Guests[guest];

    public int DrinksServed { get; private set; }

    /// <summary>Somebody has come and has not got a drink yet.</summary>
    public bool IsWumbleWaiting => !isInWumbleAnimation;

    /// <summary>The child can pour and serve.</summary>
    public bool IsOpen => IsWumbleWaiting && CupSlushHolder is { IsInteractive: true, IsIdle: true } && Dispensers.All(dispenser => dispenser.IsReady);

    private IReadOnlyList<SlushieSpriteParticlePair> Desired => GameplayController.DesiredSlushiePairs;

    private List<SlushieSpriteParticlePair> Poured => CupSlushHolder.Slushies;

    private bool IsOnTheWay => Poured.SequenceEqual(Desired.Take(Poured.Count));

    /// <summary>What leads on: a machine to tap, or the cup, to be carried to a goal.</summary>
    public (Node What, Node? Goal)? NextMove()
    {
        if (!IsOpen)
            return null;
        if (CupSlushHolder.IsCupSlotFillTop || !IsOnTheWay)
            return (CupSlushHolder.Node, Wumble.Node);
        var slot = GameplayController.TypeSlushieData.First(pair => pair.Value == Desired[Poured.Count]).Key;
        return slot == CupSlushHolder.CurrentSlotType
            ? (Dispensers.First(dispenser => dispenser.SlotPositionType == slot).Knob.Node, null)
            : (CupSlushHolder.Node, CupSlushHolder.CupSlots.First(place => place.CupSlotType == slot).Node);
    }

    protected override void OnCreated()
    {
        foreach (var dispenser in Dispensers)
            dispenser.OnDispenserClick += HandleDispenserClick;
        CupSlushHolder.OnWumbleSlushieCupInteraction += HandleWumbleAndCupInteraction;
        foreach (var wumble in Guests)
            wumble.OnTouched += HandleGuestTouched;
        foreach (var scenario in SlushieAnimatedScenarios.Shuffled())
            scenarios.Enqueue(scenario);
        TryInit();
    }

    private void TryInit()
    {
        foreach (var dispenser in Dispensers)
            dispenser.TryInit(GameplayController.TypeSlushieData[dispenser.SlotPositionType]);
        NotificationCupSlushHolder.Cup.ShowDrink(Desired);
        CupSlushHolder.WumbleCollider = Wumble.Body;
        CupSlushHolder.Reset(Node, CupAppearsFrom);
    }

    private void HandleGuestTouched()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle with { Order = TouchOrder }, Wumble.Body.WorldBounds.Center.WithZ(0));
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), pitch: Session.Random.Range(0.95f, 1.2f));
        show?.TouchGuest();
        if (!IsWumbleWaiting)
            return;
        Wumble.Answer(WumbleSpineAnimationName.HappyMix02, then: CupSlushHolder.IsCupSlotFillTop ? WumbleSpineAnimationName.MessAround : WumbleSpineAnimationName.IdleStandingMix12);
        NotificationCupSlushHolder.Recall();
    }

    private void HandleDispenserClick(Dispenser dispenser)
    {
        CupSlushHolder.IsInteractive = false;
        SoundType.SlushieSquishing.Play(Node);
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.ShakeThePattern, dispenser.SlushieSprite.Name));
        var isUnder = CupSlushHolder.IsIdle && CupSlushHolder.CurrentSlotType == dispenser.SlotPositionType;
        Run(isUnder && !CupSlushHolder.IsCupSlotFillTop ? HandleSlushieWithCupInteraction(dispenser) : HandleSlushieWithTableInteraction(dispenser));
    }

    private IEnumerator<Wait?> HandleSlushieWithCupInteraction(Dispenser dispenser)
    {
        var (cup, slushie, layer) = (CupSlushHolder.Cup, dispenser.SlushieSprite, Poured.Count);
        Poured.Add(slushie);
        Slushie.Fall(cup.Inside, slushie, dispenser.SpawnFromPosition, cup.PlaceOf(layer));
        yield return Wait.Seconds(Slushie.FallSeconds);
        cup.Rise(layer, slushie);
        Slushie.ThrowBits(slushie, cup.PlaceOf(SlushieCup.LayersCount), count: 6);
        dispenser.AnimateBackToActive();
        yield return Wait.Seconds(PouredDelay);
        SoundType.SlushiePouredIntoCup.Play(Node);
        CupSlushHolder.IsInteractive = true;
        NotificationCupSlushHolder.Cup.Hop(layer); // what was wished for here: a nod, or a reminder
        if (CupSlushHolder.IsCupSlotFillTop)
        {
            cup.PutInStraw();
            Wumble.Play(WumbleSpineAnimationName.MessAround, loop: true); // it can't wait
        }
        else if (!IsOnTheWay)
        {
            Wumble.PlayReaction(NPCResponseType.BadChoice);
            NotificationCupSlushHolder.Recall();
        }
        else
        {
            NotificationCupSlushHolder.Cup.Hop(Poured.Count, NextLayerDelay);
        }
        OnPoured?.Invoke(IsOnTheWay);
    }

    private IEnumerator<Wait?> HandleSlushieWithTableInteraction(Dispenser dispenser)
    {
        var tray = CupSlushHolder.CupSlots.First(slot => slot.CupSlotType == dispenser.SlotPositionType).Node.WorldPosition;
        Slushie.Fall(Node, dispenser.SlushieSprite, dispenser.SpawnFromPosition, tray, order: 15);
        yield return Wait.Seconds(Slushie.FallSeconds);
        SoundType.SlushieSplattingOnTable.Play(Node);
        Slushie.StartMelting(Node, dispenser.SlushieSprite, tray);
        yield return Wait.Seconds(PouredDelay);
        dispenser.AnimateBackToActive();
        CupSlushHolder.IsInteractive = true;
    }

    private void HandleWumbleAndCupInteraction()
    {
        if (isInWumbleAnimation)
            return;
        isInWumbleAnimation = true;
        CupSlushHolder.IsInteractive = false;
        foreach (var dispenser in Dispensers)
            dispenser.AnimateInactive();
        Wumble.StopFollowingWithBone();
        Wumble.Take(CupSlushHolder);
        var isRight = Poured.SequenceEqual(Desired);
        if (isRight)
            DrinksServed++;
        (isRight ? SoundType.CupWumbleReceivesGoodMix : SoundType.CupGivingToWumble).Play(Node);
        OnServed?.Invoke(isRight);
        Run(isRight ? HandleCorrectWumbleSlushieInteraction() : HandleFailedWumbleSlushieInteraction());
    }

    private IEnumerator<Wait?> HandleCorrectWumbleSlushieInteraction()
    {
        var scenario = show = scenarios.Dequeue();
        scenario.SlushieWumbleAnimator = Wumble;
        scenario.Drink = [.. Poured];
        scenario.IsFinale = DrinksServed == Guests.Count;
        scenario.TryInitialize(RestartAfterSuccessfulScenarioFinish, RestartAfterSuccessfulScenarioFinish);
        scenario.StartPreparationAnimations();
        sparkleParticlesSoundObject = SoundType.SparkleParticles.Play(Node, loop: true, volume: 0.4f);
        Wumble.PlayHoldSlushieDrinkAnimation();
        Run(PlayHideAllInteractions(0.3f));
        PlayCameraZoomIn(0.8f);
        Wumble.Settle(WumbleInitialLocation.Y, BarSinksSeconds);
        yield return Wait.Seconds(1);
        Wumble.Order = AnimationWumbleOrder;
        var bits = FruitRing.Add(Node, Poured, Wumble.WorldPosition + new Vector3(0, 2.9f, 0));
        var seconds = Wumble.PlayDrinkSlushieRightAnimation();
        yield return Wait.Seconds(SipMoment);
        CupSlushHolder.Cup.Drain(SipSeconds);
        yield return Wait.Seconds(seconds - SipMoment);
        bits.Leave();
        yield return Wait.For(ThrowCup(SoundType.CupGoodMixThrowAway));
        scenario.StartAnimatingScenario(StartRunParticles);
    }

    private IEnumerator<Wait?> HandleFailedWumbleSlushieInteraction()
    {
        var isFull = CupSlushHolder.IsCupSlotFillTop;
        Wumble.PlayHoldSlushieDrinkAnimation();
        PlayHideCupOnly();
        yield return Wait.Seconds(1);
        yield return Wait.Seconds(isFull ? Wumble.PlayDrinkSlushieWrongAnimation() : Wumble.PlayIncompleteSlushieDrinkAnimation());
        yield return Wait.For(ThrowCup(SoundType.CupBadMixThrowAway));
        CupSlushHolder.Reset(Node, CupAppearsFrom);
        Wumble.Settle(WumbleInitialLocation.Y, 0.3f);
        Wumble.BeginFollowingWithBone(CupSlushHolder.Node);
        yield return Wait.For(PlayAppearCupOnly());
    }

    private IEnumerator<Wait?> ThrowCup(SoundType sound)
    {
        var seconds = Wumble.PlaySlushieThrowAnimation();
        Wumble.TakeInHand(CupSlushHolder);
        yield return Wait.Seconds(ThrowMoment);
        sound.Play(Node);
        CupSlushHolder.FlyAway(Node, thrownTo, ThrowSeconds);
        yield return Wait.Seconds(seconds - ThrowMoment);
    }

    private void RestartAfterSuccessfulScenarioFinish()
    {
        show = null;
        sparkleParticlesSoundObject?.StopSound();
        sparkleParticlesSoundObject = null;
        SoundType.ScenarioFinished.Play(Node);
        if (DrinksServed == Guests.Count)
        {
            Run(EndWhenTheShowHasGone());
            return;
        }
        Run(WumbleRunAndAppearAnimation());
        PlayCameraZoomOut(1);
        Run(PlayAppearFromInteractions(0.51f, 1.01f));
    }

    private IEnumerator<Wait?> EndWhenTheShowHasGone()
    {
        yield return Wait.Seconds(SlushieScenario.CloseSeconds);
        OnSuccess?.Invoke();
    }
}
