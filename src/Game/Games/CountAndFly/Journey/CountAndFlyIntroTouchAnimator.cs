/*
 * Shows a closed envelope and opens it once, by a tap or by a timer that WaitForClick starts. Both
 * ways meet in TryHandleClick, where hasRegisteredClick lets only the first through. It then plays
 * seal, flap and letter in sequence, and calls OnAnimationComplete when the flap is open, just
 * before the letter rises. The envelope destroys itself later, so whoever uses it or its Friends
 * afterwards must be done by then.
 */
using Wumbles.Analytics;
using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>A letter that invites to the flight. It opens by a tap, or by itself after a while.</summary>
public sealed class CountAndFlyIntroTouchAnimator : AnimatableButton
{
    private const float TimeTillForcedClick = 3;
    private const float TimeTillHand = 0.2f;
    private const float DestroyItselfTimer = 10;
    private const float Scale = 1.16f;
    private const float LetterRise = 1.15f; // its lower edge stays in the envelope

    /// <summary>
    /// Null until WaitForClick. Adding to null stays null and comparing it gives false, so until
    /// then neither the hand nor the forced opening can come. A second WaitForClick doesn't restart
    /// the time.
    /// </summary>
    private float? timePassed;
    private IHintHandController? hand;
    private bool hasRegisteredClick;
    private Tween breathing;

    public required ActivityName ActivityName { get; init; }

    public required Node Flap { get; init; }

    public required Node Letter { get; init; }

    public required Node Seal { get; init; }

    /// <summary>Beside it.</summary>
    public required IReadOnlyList<Passenger> Friends { get; init; }

    /// <summary>The letter shows where the flight goes.</summary>
    public Action? OnAnimationComplete { get; set; }

    /// <param name="at">The middle of the envelope.</param>
    public static CountAndFlyIntroTouchAnimator Add(Node parent, Vector2 at, CountAndFlyMapData map, ActivityName activity, IReadOnlyList<Passenger> friends)
    {
        var node = parent.Add("Envelope", at.WithZ(0));
        node.Add("Shadow", new(0, -2.2f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(8.4f, 0.9f), Order = -1 });
        var body = node.Add("Picture");
        body.Scale = new(Scale);
        // Drawing orders make the letter slide inside: back from 0, letter 5, front from 10,
        // closed flap 12, seal 13.
        body.AddParts(map.Envelope, 0, "back");
        body.AddParts(map.Envelope, 10, "front");
        var letter = body.Add("Letter", new(0, 0.1f, 0));
        letter.Add(new SpriteRenderer { Sprite = map.EnvelopeLetter, Order = 5 });
        var flap = body.Add("Flap", new(0, 1.66f, 0));
        // The picture hangs below its node, so that scaling the node's height folds the flap about
        // its upper edge.
        flap.Add("Picture", new(0, -1.11f, 0)).Add(new SpriteRenderer { Sprite = map.EnvelopeFlap, Order = 12 });
        var seal = body.Add("Seal", new(0, -0.5f, 0));
        seal.Add(new SpriteRenderer { Sprite = Pictures.EnvelopeSeal, Order = 13 });
        node.Add(new BoxCollider { Size = new(7.6f, 5) });
        return node.Add(new CountAndFlyIntroTouchAnimator { ActivityName = activity, Flap = flap, Letter = letter, Seal = seal, Friends = friends });
    }

    public override void Click()
    {
        base.Click();
        TryHandleUserClick();
    }

    /// <summary>It is seen: who doesn't open it sees it happen soon.</summary>
    public void WaitForClick() => timePassed ??= 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        breathing = Flap.Parent!.ScaleTo(Scale * 1.03f, 0.7f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    protected override void OnStep()
    {
        base.OnStep();
        timePassed += Time.Delta;
        // The flag keeps a hand from appearing after an early tap; ??= asks for only one hand
        // though this runs at each step.
        if (timePassed >= TimeTillHand && !hasRegisteredClick)
            hand ??= HintHandManager.HintTap(Seal, times: 3); // under the last one it opens
        // Stays true from 3 seconds on, and TryHandleClick ignores the repeats.
        if (timePassed >= TimeTillForcedClick)
            TryHandleClick(isClicked: false);
    }

    private void HideHand()
    {
        hand?.StopAndHide();
        hand = null;
    }

    private void TryHandleUserClick()
    {
        // Stands before the check for a registered click, so a tap during the forced opening still
        // removes the hand at once.
        HideHand();
        TryHandleClick(isClicked: true);
    }

    private void TryHandleClick(bool isClicked)
    {
        if (hasRegisteredClick)
            return;
        hasRegisteredClick = true;
        IsInteractive = false;
        breathing.Stop();
        AnalyticsTracker.TrackIfEnvelopeClicked(ActivityName, isClicked);
        foreach (var friend in Friends)
            friend.Wumble.PlayReaction(NPCResponseType.Success, loopReaction: true);
        PlayEnvelopeOpenSound();
        // Counted from the click. OnAnimationComplete comes after about 0.6 seconds, which leaves
        // some 9.4 for what follows it.
        Motion.Pause(DestroyItselfTimer).Play(Node.Destroy);
        // The flap shrinks to almost nothing, changes its order from 12 to 1 while it is too thin
        // to see, and grows upside down behind the letter. Changed earlier or later, the order
        // would visibly jump.
        Motion.Sequence(
            Seal.ScaleTo(0, 0.2f, Ease.InBack),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Seal.WorldPosition with { Z = -2 })),
            Flap.ScaleTo(new Vector3(1, 0.01f, 1), 0.2f, Ease.InSine),
            Motion.Call(() => Flap.Child("Picture")!.Get<SpriteRenderer>()!.Order = 1),
            Flap.ScaleTo(new Vector3(1, -0.92f, 1), 0.2f, Ease.OutSine),
            Motion.Call(OnIntroAnimationComplete),
            Letter.MoveYTo(LetterRise, 0.6f, Ease.OutBack),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Letter.WorldPosition + new Vector3(0, 1, -2)))).Play();
    }

    private static void PlayEnvelopeOpenSound() => CountAndFlyMapSoundType.LetterOpen.Play();

    private void OnIntroAnimationComplete()
    {
        // After a forced opening the hand is still there; after a tap this does nothing.
        HideHand();
        OnAnimationComplete?.Invoke();
    }
}
