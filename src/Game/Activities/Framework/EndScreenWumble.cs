/*
 * Shows one cheering figure with a shadow, which grows from nothing and shrinks back to it. Add
 * builds the place and starts it at scale zero; Show then dresses the figure for a guest, starts a
 * looping happy animation and scales the place up after Delay, while Hide stops the sound and
 * scales it down at once. Both go through one tween.
 */
namespace Activities;

/// <summary>One of those who cheer at the end.</summary>
public sealed class EndScreenWumble : Component
{
    private const float ScaleDurationSeconds = 1;
    private const float SizeWithHorn = 0.94f; // or a leap takes its tip out of the picture

    private Tween scaleTween;

    public WumbleSkins SkinName { get; init; }

    public WumbleAttachmentsGroupName AttachmentsGroupName { get; init; } = WumbleAttachmentsGroupName.None;

    public bool HideWumbleEars { get; init; }

    public float Delay { get; init; }

    public required WumbleUISpineController SpineController { get; init; }

    /// <param name="height">In virtual pixels.</param>
    public static EndScreenWumble Add(Node parent, WumbleSkins skin, float x, float y, float height, float delay)
    {
        var place = parent.AddUi(skin.ToString(), Vector2.Zero, new(x, y));
        place.AddUi("Shadow", new(height * 0.6f, height * 0.1f)).Add(new UiImage { Sprite = Art.Shadow, CatchesTouches = false });
        var wumble = place.AddUiWumble("Wumble", skin, height: height);
        return place.Add(new EndScreenWumble { SkinName = skin, SpineController = wumble, Delay = delay });
    }

    public void Show(EndScreenGuest guest)
    {
        // A guest from the game lends the skin its skeleton wears right now; otherwise the plain
        // skin is set. Either replaces the one from OnCreated.
        if (guest.Figure.Exists())
            SpineController.SkeletonGraphic.Skeleton.SetSkin(guest.Figure.Skeleton.Skin);
        else
            SpineController.SetSkin(guest.Skin);
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, true);
        // A UnicornFluff guest of Size 0.5 grows to 0.47, others of that Size to 0.5.
        Scale(new(guest.Size * (guest.Skin == WumbleSkins.UnicornFluff ? SizeWithHorn : 1)), Delay);
    }

    public void Hide()
    {
        SpineController.TryStopAnimationSound();
        Scale(Vector3.Zero, 0);
    }

    protected override void OnCreated()
    {
        SpineController.SetSkin(SkinName);
        if (AttachmentsGroupName != WumbleAttachmentsGroupName.None)
            SpineController.SetAttachments(AttachmentsGroupName, null, false);
        if (HideWumbleEars)
            SpineController.HideEars();
        Node.Scale = Vector3.Zero;
    }

    private void Scale(Vector3 scale, float delay)
    {
        // A Show still waiting for its delay or growing must end here, or it would work against a
        // Hide that follows.
        scaleTween.Stop();
        scaleTween = Node.ScaleTo(scale, ScaleDurationSeconds, Ease.OutBack).Play(delay);
    }
}
