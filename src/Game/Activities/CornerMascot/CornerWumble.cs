/*
 * Puts a Wumble with its shadow and a thought bubble into a corner and moves them in and out
 * together. Add builds the nodes; Initialize must follow before Show, as it stores the place and
 * scale that the later calls return to and shrinks everything to zero. Show grows the Wumble and
 * then the bubble, Hide takes both away. UpdateShowingSlots swaps what the bubble lists, and the
 * reactions play one animation each before going back to the previous one.
 */
namespace Activities;

/// <summary>A Wumble in a corner of the screen that thinks of what the child shall do.</summary>
public sealed class CornerWumble : Component
{
    private const float DefaultDurationSeconds = 0.5f;
    private const float DurationMultiplier = 1.5f;

    private bool isAnchored;
    private Vector2 initialPosition;
    private Vector3 initialWumbleScale;
    private Tween backgroundScaleTween;
    private Tween wumbleScaleTween;

    /// <summary>In the lower right corner; otherwise where it was built.</summary>
    public bool IsAnchored
    {
        get => isAnchored;
        init => isAnchored = value;
    }

    public required Node Background { get; init; }

    public required WumbleUISpineController SpineController { get; init; }

    public required CornerBubble MindBubble { get; init; }

    /// <summary>Builds one in the lower left corner.</summary>
    /// <param name="height">In virtual pixels.</param>
    /// <param name="thinksOfOneThing">At a time: its thoughts take less room.</param>
    public static CornerWumble Add(Node scene, WumbleSkins skin, float height = 450, bool thinksOfOneThing = false)
    {
        var corner = scene.AddCanvas("CornerWumble", order: 5).AddUi("Corner", new(420, 620), at: new(225, 350), anchor: Vector2.Zero);
        var shadow = corner.AddUi("Background", new(360, 60), at: new(0, -300));
        shadow.Add(new UiImage { Sprite = Wumbles.Art.Shadow, CatchesTouches = false });
        var wumble = corner.AddUiWumble("Wumble", skin, at: new(0, -300), height);
        wumble.Node.Add(new WatchesFinger { Wumble = wumble.SkeletonGraphic, LooksBack = true });
        var thoughts = corner.AddUi("Thoughts", new(500, 350), at: new(thinksOfOneThing ? -10 : 60, 385));
        // The scale sits on this node and not on the bubble, whose own scale is animated between 0
        // and 1. A bubble 630 wide thus appears 504 wide.
        thoughts.Scale = new(0.8f);
        var bubble = CornerBubble.Add(thoughts, Vector2.Zero, thinksOfOneThing);
        var result = corner.Add(new CornerWumble { Background = shadow, SpineController = wumble, MindBubble = bubble });
        var belly = wumble.Node.AddUi("Belly", new(height * 0.5f, height * 0.7f));
        // Invisible, but it gives the button on the belly an area to be touched: 225 by 315 at the
        // default height of 450.
        belly.Add(new UiImage { Alpha = 0 });
        // The button is silent because Giggle plays its own sound.
        belly.Add(new AnimatableButton { ClickSound = GenericSoundName.None }).OnClick += result.Giggle;
        return result;
    }

    public void Initialize(IReadOnlyList<CornerBubbleSlotData>? slotsData, bool revealAllSlots, Action<string>? onSlotClick = null)
    {
        // Place and scale are read before AnchorTransform and ResetAnimatedValues change them. The
        // Wumble must have its full scale at this moment, since Show grows it to the scale stored
        // here.
        initialPosition = Node.Rect!.Offset;
        initialWumbleScale = SpineController.Node.Scale;
        AnchorTransform(IsAnchored);
        ResetAnimatedValues();
        MindBubble.UpdateSlotsData(slotsData, onSlotClick);
        if (revealAllSlots && slotsData != null)
            UpdateShowingSlots(slotsData, false);
    }

    public void AnchorTransform(bool anchored)
    {
        isAnchored = anchored;
        // UiRect keeps its offset when the anchors change, so the offset has to be set as well.
        // Unanchored, it returns to the one stored by Initialize.
        Node.Rect!.AnchorMin = Node.Rect.AnchorMax = anchored ? Vector2.UnitX : Vector2.Zero;
        Node.Rect.Offset = anchored ? Vector2.Zero : initialPosition;
    }

    public void ResetAnimatedValues()
    {
        Background.Scale = Vector3.Zero;
        SpineController.Node.Scale = Vector3.Zero;
        MindBubble.ResetAnimatedValues();
    }

    public void Show(Action? onWumbleShown = null)
    {
        ScaleTransform(ref backgroundScaleTween, Background, Vector3.One, DefaultDurationSeconds, Ease.OutQuart);
        // The Wumble takes 0.5 × 1.5 = 0.75 seconds, longer than its shadow. Only then does the
        // callback run and the bubble open.
        ScaleTransform(ref wumbleScaleTween, SpineController.Node, initialWumbleScale, DefaultDurationSeconds * DurationMultiplier, Ease.OutBack, () =>
        {
            onWumbleShown?.Invoke();
            MindBubble.Show();
        });
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingFrontal, loop: true);
        SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Greetings, returnToPrevious: true);
    }

    public void Hide(Action? onWumbleHidden = null)
    {
        MindBubble.Hide();
        ScaleTransform(ref wumbleScaleTween, SpineController.Node, Vector3.Zero, DefaultDurationSeconds, Ease.OutQuart, () =>
        {
            // The callback comes before the reset, when the Wumble has shrunk to nothing.
            onWumbleHidden?.Invoke();
            ResetAnimatedValues();
        });
        ScaleTransform(ref backgroundScaleTween, Background, Vector3.Zero, DefaultDurationSeconds, Ease.OutQuart);
    }

    /// <param name="animate">Takes the old ones away one by one first.</param>
    public void UpdateShowingSlots(IReadOnlyList<CornerBubbleSlotData> newSlotsData, bool animate)
    {
        if (animate)
        {
            // Fill runs once the last old slot has had its turn, and not at all if another slot
            // routine cuts in. The list is read only then, so it must not change in the meantime.
            MindBubble.HideSlotsAnimated(onComplete: Fill);
            return;
        }
        MindBubble.HideSlotsImmediately();
        Fill();

        // The data must be in place before ShowAllSlots, which skips slots without any.
        void Fill()
        {
            MindBubble.UpdateSlotsData(newSlotsData);
            MindBubble.ShowAllSlots();
            if (animate)
                MindBubble.Pulsate();
        }
    }

    public void ResetAllCheckmarks() => MindBubble.ResetCheckmarks();

    public void PlayHappyReaction() => React(WumbleSpineAnimationsMixType.HappyMix);

    public void PlayApproveReaction() => React(WumbleSpineAnimationsMixType.GoodChoice);

    public void PlayDisapproveReaction() => React(WumbleSpineAnimationsMixType.BadChoice);

    public void Giggle()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), volume: 0.5f);
        React(WumbleSpineAnimationsMixType.FunnyMix);
    }

    private void React(WumbleSpineAnimationsMixType mix) => SpineController.PlayRandomAnimationOneShot(mix, returnToPrevious: true);

    private static void ScaleTransform(ref Tween tween, Node node, Vector3 scale, float seconds, Ease ease, Action? onDone = null)
    {
        node.ScaleTo(scale, seconds, ease).Play(ref tween, onDone);
    }
}
