/*
 * Runs the game from the first pour to the last guest. A click on a machine locks the cup and
 * drops a Slushie; once that has landed, cup and wish are updated and the cup is unlocked. When
 * the cup reaches the guest, either the drink and a show follow or a refusal. The end of a show
 * brings the next guest through HardRestart or finishes the game, while a refusal or a throw into
 * the bin ends in SoftRestart with the same wish. isInWumbleAnimation blocks handovers in between,
 * and DrinksServed is compared with the number of Guests to find the end.
 */
namespace Activities.ShakeThePattern;

/// <summary>One drink after the other: it is poured, handed over, tasted, and celebrated or sent back.</summary>
public sealed partial class SlushInteractionManager : Component
{
    private const float PouredDelay = 0.1f;
    private const float NextLayerDelay = 0.8f;
    private const float TakeSeconds = 0.2f;
    private const float ThrowMoment = 0.6f; // of the Wumble's throw
    private const float SwingSeconds = 0.35f; // until its arm is down again
    private const int TouchOrder = 12;
    private const int SpilledOrder = 15; // before the cup
    private const float SipMoment = 0.6f;
    private const float SipSeconds = 1.4f;

    private readonly List<SlushieScenario> slushieAnimatedScenarioCopy = []; // those still to come
    /// <summary>
    /// True from a handover or a throw into the bin until guest and cup are ready again.
    /// WumbleComeInAnimation and PlayAppearCupOnly clear it.
    /// </summary>
    private bool isInWumbleAnimation = true; // nobody has come yet
    /// <summary>
    /// Index into Guests. It moves on in HardRestart, which is not reached after the last guest, so
    /// it stays in range.
    /// </summary>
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

    /// <summary>There was no cup below the machine, or no room in it.</summary>
    public event Action? OnSpilled;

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

    /// <summary>
    /// True while the cup holds a correct beginning of the wish: two layers are compared with the
    /// first two wished for. An empty cup is on the way, too, since two empty sequences are equal.
    /// </summary>
    private bool IsOnTheWay => CupSlushHolder.GetOrderedSlushies() is var poured && poured.SequenceEqual(Desired.Take(poured.Count));

    /// <summary>What leads on: a machine to tap, or the cup, to be carried to a goal.</summary>
    public (Node What, Node? Goal)? NextMove()
    {
        if (!IsOpen)
            return null;
        // No further layer can make a wrong beginning right, so the cup has to go to the bin.
        if (!IsOnTheWay)
            return (CupSlushHolder.Node, Bin.Node);
        // Has to precede the lookup below: at Top = 3 the index would ask for a fourth layer.
        if (CupSlushHolder.IsCupSlotFillTop)
            return (CupSlushHolder.Node, Wumble.Node);
        // The number of layers doubles as the index of the next one: None = 0 asks for Desired[0],
        // the lowest, and Bottom = 1 for Desired[1]. The table leads from machine to slush, so it
        // is searched backwards, and First throws if no machine has the wanted one.
        var slot = GameplayController.TypeSlushieData.First(pair => pair.Value == Desired[(int)CupSlushHolder.CurrentSlotFillAmount]).Key;
        return slot == CupSlushHolder.CurrentSlotType
            ? (Dispensers.First(dispenser => dispenser.SlotPositionType == slot).Knob.Node, null)
            : (CupSlushHolder.Node, CupSlushHolder.CupSnap.SlotOf(slot).Node);
    }

    protected override void OnCreated()
    {
        foreach (var dispenser in Dispensers)
            dispenser.OnDispenserClick += HandleDispenserClick;
        CupSlushHolder.OnWumbleSlushieCupInteraction += HandleWumbleAndCupInteraction;
        CupSlushHolder.OnThrownAway += () => Run(HandleThrownAway());
        foreach (var wumble in Guests)
            wumble.OnTouched += HandleGuestTouched;
        TryInit();
    }

    private void TryInit()
    {
        SetupDispensers();
        SetupNotificationSlushie();
        ResetAttachments();
    }

    private void SetupDispensers()
    {
        foreach (var dispenser in Dispensers)
            dispenser.TryInit(GameplayController.TypeSlushieData[dispenser.SlotPositionType]);
    }

    private void SetupNotificationSlushie() => NotificationCupSlushHolder.Cup.ShowDrink(Desired);

    private void HandleGuestTouched()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle with { Order = TouchOrder }, Wumble.Body.WorldBounds.Center.WithZ(0));
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), pitch: Session.Random.Range(0.95f, 1.2f));
        show?.TouchGuest();
        if (!IsWumbleWaiting)
            return;
        // Afterwards it returns to the loop that suits the cup: with a full one, the fidgeting
        // that FinishFilledSlushie started.
        Wumble.Answer(WumbleSpineAnimationName.HappyMix02, then: CupSlushHolder.IsCupSlotFillTop ? WumbleSpineAnimationName.MessAround : WumbleSpineAnimationName.IdleStandingMix12);
        NotificationCupSlushHolder.Recall();
    }

    private void HandleDispenserClick(Dispenser dispenser)
    {
        // Locked while the slush falls, so that the cup can't be carried off from under it.
        // GiveBackCup unlocks it after a hit as well as after a miss.
        CupSlushHolder.IsInteractive = false;
        SoundType.SlushieSquishing.Play(Node);
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.ShakeThePattern, dispenser.SlushieSprite.Name));
        Run(HandleSlushieInteraction(dispenser));
    }

    /// <summary>It falls into the cup, or onto the table where there is none or no room in it.</summary>
    private IEnumerator<Wait?> HandleSlushieInteraction(Dispenser dispenser)
    {
        // Comes first, since its answer decides the blob's parent, goal and order. A miss hangs on
        // the manager's own node and falls to the snap point below the machine, at order 15.
        var isCaught = CupSlushHolder.TryFillSlushie(dispenser);
        var slushie = Slushie.Add(isCaught ? CupSlushHolder.Cup.Inside : Node, dispenser, GetSlushieMoveToPos(dispenser.SlotPositionType, isCaught), isCaught ? 0 : SpilledOrder);
        if (!isCaught)
            OnSpilled?.Invoke();
        yield return slushie.SlushieSpineAnimationsPlayer.PlayActiveAnimation(SlushieSpineAnimationType.Start);
        yield return Wait.For(isCaught ? HandleSlushieWithCupInteraction(slushie, dispenser) : HandleSlushieWithTableInteraction(slushie, dispenser));
    }

    private Vector3 GetSlushieMoveToPos(SlotPositionType slot, bool isCaught) =>
        isCaught ? CupSlushHolder.GetCurrentSlushiePosition() : CupSlushHolder.CupSnap.SlotOf(slot).SnapPoint;

    private IEnumerator<Wait?> HandleSlushieWithCupInteraction(Slushie slushie, Dispenser dispenser)
    {
        // The blob of the topmost layer lives on unseen as the source of the hopping fruit. Those
        // of the lower layers are destroyed, and SetSlushieSprite shows the layer instead.
        if (CupSlushHolder.IsCupSlotFillTop)
        {
            CupSlushHolder.AttachSlushieParticles(slushie);
            slushie.OnlyHideItself();
        }
        else
        {
            slushie.Node.Destroy();
        }
        CupSlushHolder.SetSlushieSprite(dispenser.SlushieSprite);
        Slushie.ThrowBits(dispenser.SlushieSprite, CupSlushHolder.Cup.Rim, count: 6);
        dispenser.AnimateBackToActive();
        yield return Wait.Seconds(PouredDelay);
        FinishFilledSlushie();
    }

    private void FinishFilledSlushie()
    {
        SoundType.SlushiePouredIntoCup.Play(Node);
        GiveBackCup();
        // The fill amount is cast to the layer just poured, so layer + 1 is the next one up. That
        // is used only while the cup isn't full.
        var (wish, layer) = (NotificationCupSlushHolder.Cup.SpineAnimationPlayer, (SlushieLocationType)CupSlushHolder.CurrentSlotFillAmount);
        wish.PlayIdleAnimation(layer); // what was wished for here: a nod, or a reminder
        // Checked before IsOnTheWay, so a full but wrong cup gets no bad reaction here, though
        // OnPoured reports false. The refusal comes at the handover.
        if (CupSlushHolder.IsCupSlotFillTop)
        {
            CupSlushHolder.EnableStraw();
            Wumble.Play(WumbleSpineAnimationName.MessAround, loop: true); // it can't wait
        }
        else if (!IsOnTheWay)
        {
            Wumble.PlayReaction(NPCResponseType.BadChoice);
            wish.PlayDefaultIdle();
        }
        else
        {
            wish.PlayIdleAnimation(layer + 1, NextLayerDelay);
        }
        OnPoured?.Invoke(IsOnTheWay);
    }

    private IEnumerator<Wait?> HandleSlushieWithTableInteraction(Slushie slushie, Dispenser dispenser)
    {
        SoundType.SlushieSplattingOnTable.Play(Node);
        slushie.StartMelting();
        yield return Wait.Seconds(PouredDelay);
        dispenser.AnimateBackToActive();
        GiveBackCup();
    }

    /// <summary>The child can take it, unless the Wumble has got it meanwhile.</summary>
    private void GiveBackCup() => CupSlushHolder.IsInteractive = CupSlushHolder.CurrentInteractionState == InteractionState.Idle;

    private void HandleWumbleAndCupInteraction()
    {
        // A second report while the guest is busy must not count or start another drink.
        if (isInWumbleAnimation)
            return;
        isInWumbleAnimation = true;
        CupSlushHolder.IsInteractive = false;
        foreach (var dispenser in Dispensers)
            dispenser.AnimateInactive();
        Wumble.StopFollowingWithBone();
        Wumble.Take(CupSlushHolder);
        // The lengths have to match, too, so a correct but unfinished cup is refused.
        var isRight = CupSlushHolder.GetOrderedSlushies().SequenceEqual(Desired);
        if (isRight)
        {
            DrinksServed++;
            SoundType.CupWumbleReceivesGoodMix.Play(Node);
        }
        OnServed?.Invoke(isRight);
        Run(isRight ? HandleCorrectWumbleSlushieInteraction() : HandleFailedWumbleSlushieInteraction());
    }

    /// <summary>
    /// From here to the performance it takes 0.2 + 0.6 + 1.4 + 0.6 + 0.35 = 3.15 seconds. The
    /// show's preparation, the leaving bar and the zoom run beside it, so other waits here change
    /// how much of the scene stands when the performance starts.
    /// </summary>
    private IEnumerator<Wait?> HandleCorrectWumbleSlushieInteraction()
    {
        CupSlushHolder.SpawnCupParticles();
        var drink = CupSlushHolder.GetOrderedSlushies();
        var scenario = show = GetRandomAnimatedScenario();
        scenario.SlushieWumbleAnimator = Wumble;
        scenario.Drink = drink;
        // This drink is already counted in HandleWumbleAndCupInteraction: with three guests, the
        // last one makes it 3 == 3.
        scenario.IsFinale = DrinksServed == Guests.Count;
        scenario.TryInitialize(RestartAfterSuccessfulScenarioFinish, RestartAfterSuccessfulScenarioFinish);
        scenario.StartPreparationAnimations();
        sparkleParticlesSoundObject = SoundType.SparkleParticles.Play(Node, loop: true, volume: 0.4f);
        Wumble.PlayHoldSlushieDrinkAnimation();
        Run(PlayHideAllInteractions());
        PlayCameraZoomIn(0.8f);
        yield return Wait.Seconds(TakeSeconds);
        Wumble.Settle(WumbleInitialLocation.Y, BarLeavesSeconds);
        var bits = FruitRing.Add(Node, drink, WumbleInitialLocation + new Vector3(0, 2.9f, 0));
        Wumble.PlayDrinkSlushieRightAnimation(); // its joy afterwards is the show
        yield return Wait.Seconds(SipMoment);
        CupSlushHolder.Cup.Drain(SipSeconds);
        yield return Wait.Seconds(SipSeconds);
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
        Wumble.KeepFace(isFull);
        yield return Wait.For(ThrowCup(SoundType.CupBadMixThrowAway));
        // ThrowCup has already waited 0.35 seconds since the release, so the cup gets 0.7 in all
        // before SoftRestart resets it.
        yield return Wait.Seconds(SwingSeconds); // until the cup lies in the bin
        Wumble.LoseFace();
        SoftRestart();
    }

    /// <summary>The child has thought better of it, and gets an empty cup.</summary>
    private IEnumerator<Wait?> HandleThrownAway()
    {
        // Blocks a handover until PlayAppearCupOnly clears it. OnServed is not raised here and no
        // drink is counted.
        isInWumbleAnimation = true;
        CupSlushHolder.IsInteractive = false;
        PlayHideCupOnly();
        SoundType.CupBadMixThrowAway.Play(Node);
        CupSlushHolder.FlyInto(Bin, Node);
        yield return Wait.Seconds(CupSlushHolder.ThrowSeconds);
        SoftRestart();
    }

    private IEnumerator<Wait?> ThrowCup(SoundType sound)
    {
        Wumble.PlaySlushieThrowAnimation();
        Wumble.TakeInHand(CupSlushHolder);
        yield return Wait.Seconds(ThrowMoment);
        // The figure's own cup goes in the same step in which the real one takes off.
        DisableAllWumbleCupSkins();
        sound.Play(Node);
        CupSlushHolder.FlyInto(Bin, Node);
        yield return Wait.Seconds(SwingSeconds);
    }

    /// <summary>Its arms are free for something else.</summary>
    private void DisableAllWumbleCupSkins() => Wumble.WumbleSpineController.SetSlushieCupActivity(false);

    /// <summary>Each comes once before any comes again.</summary>
    private SlushieScenario GetRandomAnimatedScenario()
    {
        // Shows are drawn without being put back: with three of them, the first three drinks get
        // different ones and the fourth refills the list. The first of a new round may repeat the
        // last of the old one.
        if (slushieAnimatedScenarioCopy.Count == 0)
            slushieAnimatedScenarioCopy.AddRange(SlushieAnimatedScenarios);
        var scenario = Session.Random.Pick(slushieAnimatedScenarioCopy);
        slushieAnimatedScenarioCopy.Remove(scenario);
        return scenario;
    }

    /// <summary>The next guest, with another wish.</summary>
    private void HardRestart()
    {
        // The controller has to restart before TryInit, which reads the new wish and the machines'
        // slush from it.
        guest++;
        GameplayController.HardRestart();
        TryInit();
    }

    /// <summary>The same wish once more.</summary>
    private void SoftRestart()
    {
        ResetAttachments();
        Wumble.Settle(WumbleInitialLocation.Y, 0.3f);
        Wumble.BeginFollowingWithBone(CupSlushHolder.Node);
        Run(PlayAppearCupOnly());
    }

    private void ResetAttachments() => CupSlushHolder.Reset(Node, CupAppearsFrom);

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
        // The guest dashes off at 0.5 seconds and the bar comes back from 0.51. The next guest
        // sets out at about 1.5, and its wish is due at about 0.51 + 0.5 + 0.3 + 1.01 = 2.32, when
        // it has nearly arrived.
        Run(WumbleRunAndAppearAnimation());
        PlayCameraZoomOut(1);
        Run(PlayAppearFromInteractions(0.51f, 1.01f));
    }

    private IEnumerator<Wait?> EndWhenTheShowHasGone()
    {
        // The show has only just begun to close when it reports its finish, so OnSuccess waits
        // until its things have had time to go.
        yield return Wait.Seconds(SlushieScenario.CloseSeconds);
        OnSuccess?.Invoke();
    }
}
