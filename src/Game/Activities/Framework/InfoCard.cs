/*
 * Fills a card with an icon and a category, and animates its size. Initialize leaves it at scale
 * zero, so it stays unseen until Reveal lets it grow to 1, or to 1.2 if highlighted.
 */
namespace Activities;

/// <summary>A small card on the map that tells what an activity trains.</summary>
public sealed class InfoCard : Component
{
    private const float ScaleDurationSeconds = 0.2f;
    private const float ScaleMultiplier = 1.2f;

    private Tween scaleTween;

    public required SpriteRenderer IconRenderer { get; init; }

    public required Label CategoryText { get; init; }

    public void Initialize(Sprite? cardIcon, string category)
    {
        IconRenderer.Sprite = cardIcon;
        CategoryText.Text = category;
        Node.Scale = Vector3.Zero;
    }

    public void Reveal(bool highlight) => ScaleCard(new(highlight ? ScaleMultiplier : 1), ScaleDurationSeconds, Ease.OutBounce);

    /// <summary>
    /// Takes the same flag as Reveal: a highlighted card already went to 1.2, so just the others
    /// grow, from 1 to 1.2.
    /// </summary>
    public void StandOut(bool highlight)
    {
        if (!highlight)
            ScaleCard(new(ScaleMultiplier), ScaleDurationSeconds, Ease.OutBounce);
    }

    public void ScaleCard(Vector3 targetScale, float durationSeconds, Ease ease)
    {
        Node.ScaleTo(targetScale, durationSeconds, ease).Play(ref scaleTween);
    }
}
