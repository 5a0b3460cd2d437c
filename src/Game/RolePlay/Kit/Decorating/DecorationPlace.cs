namespace Zudadezadar.Gameplay.Shared;

/// <summary>Where a piece can sit, one at a time. Its picture is seen only while one is carried that suits it.</summary>
public sealed class DecorationPlace : Component
{
    private const float FadeSeconds = 0.2f;

    private float strength;
    private Tween fading;

    public DragToTargetDecoration? Piece { get; internal set; }

    /// <summary>What sits there hides this place, as a hat does with a forehead.</summary>
    public DecorationPlace? CoveredBy { get; init; }

    public bool CanBeSeen => CoveredBy?.Piece == null;

    public bool IsFree => Piece == null && CanBeSeen;

    /// <param name="newStrength">0 for not at all.</param>
    public void Show(float newStrength)
    {
        if (newStrength == strength)
            return; // asked at each move of a finger
        strength = newStrength;
        Get<SpriteRenderer>()!.FadeTo(strength, FadeSeconds, Ease.OutSine).Play(ref fading);
    }

    protected override void OnCreated()
    {
        Get<SpriteRenderer>()!.Alpha = 0;
        Node.ScaleTo(Node.Scale * 1.06f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
