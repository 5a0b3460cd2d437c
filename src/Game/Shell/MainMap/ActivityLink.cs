/*
 * Passes a touch on a landmark to the handler given in Initialize, and lets the landmark grow
 * while it is the one nearest to the camera. InfiniteScrollController calls StandOut and BlendIn;
 * both set standsOut first and then run one shared tween for landmark and card.
 */
namespace MainMap;

/// <summary>The landmark of one activity: a touch opens it.</summary>
public sealed class ActivityLink : AnimatableButton
{
    private const float HIGHLIGHT_SCALE = 1.2f;
    private const float HIGHLIGHT_DURATION = 0.2f;

    private bool highlightInfoCard;
    private bool standsOut;
    private Tween scaleTween;

    public required BaseActivityData LinkedActivity { get; init; }

    public required InfoCard InfoCard { get; init; }

    /// <summary>From its foot to its top, where the card hovers.</summary>
    public required float Height { get; init; }

    public event Action<ActivityLink>? OnClickAction;

    /// <summary>
    /// The size to come back to after a press: 1.2 times InitScale while it stands out, so
    /// standsOut must be set before this is read.
    /// </summary>
    private Vector3 RestScale => standsOut ? InitScale * HIGHLIGHT_SCALE : InitScale;

    public void Initialize(SkillIconsDataset skillIconsDataset, Action<ActivityLink> onClickAction)
    {
        OnClickAction = onClickAction;
        AddTriggerAction(OnLinkClicked);
        var skill = LinkedActivity.SkillsCategory;
        InfoCard.Initialize(skillIconsDataset.TryGetSkillIcon(skill), skill == SkillCategoryName.None ? "Play" : skill.ToString());
    }

    public void OnLinkClicked() => OnClickAction?.Invoke(this);

    public void StandOut(bool highlightInfoCard)
    {
        // Kept for RevealInfoCard, which may run only after this.
        this.highlightInfoCard = highlightInfoCard;
        standsOut = true;
        ScaleLink(RestScale, Ease.OutBack);
        InfoCard.StandOut(highlightInfoCard);
    }

    public void BlendIn()
    {
        standsOut = false;
        ScaleLink(RestScale, Ease.OutSine);
        InfoCard.Reveal(false);
    }

    /// <summary>A press that was given up must not make it small among its neighbours.</summary>
    public override void ScaleToInit(Ease ease) => ScaleAnimatedEase(RestScale, ScaleDuration, ease: ease);

    public void RevealInfoCard() => InfoCard.Reveal(highlightInfoCard);

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        RemoveTriggerAction(OnLinkClicked);
    }

    private void ScaleLink(Vector3 scale, Ease ease)
    {
        // Stopped first, or the older tween would pull at the same scale and card. With Height 2
        // and scale 1.2 the card moves to 2.4 above the foot.
        scaleTween.Stop();
        scaleTween = Motion.Together(
            Node.ScaleTo(scale, HIGHLIGHT_DURATION, ease),
            InfoCard.Node.MoveYTo(Node.Y + Height * scale.Y, HIGHLIGHT_DURATION, ease)).Play();
    }
}
