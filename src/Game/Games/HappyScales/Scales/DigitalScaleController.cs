/*
 * Rewrites the number, screen and face in OnPlateWeightUpdated, and raises
 * OnIncorrectWeightReached when the plate holds more than TargetWeight. The correct screen comes
 * separately, through OnTargetWeightReach, and lasts until the next weight update puts another
 * sprite in its place. Startle adds a short squash to what the base class does.
 */
namespace Activities.HappyScales;

/// <summary>Shows in numbers what lies on its plate.</summary>
public sealed class DigitalScaleController : AbstractScaleController, IUsesPictures
{
    private const float DefaultFontSize = 175;

    private Tween squashTween;

    public required Label ScaleText { get; init; }

    public required SpriteRenderer ScaleScreen { get; init; }

    public required Sprite ScreenDefaultSprite { get; init; }

    public required Sprite ScreenCorrectSprite { get; init; }

    public required Sprite ScreenIncorrectSprite { get; init; }

    /// <summary>It holds too much.</summary>
    public event Action? OnIncorrectWeightReached;

    public override ScaleType Type => ScaleType.DigitalScale;

    public override CornerBubbleSlotData SlotData => new($"{TargetWeight}", DefaultFontSize);

    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(ScreenCorrectSprite);
        needs.Add(ScreenIncorrectSprite);
    }

    /// <summary>Green only now: while something is on its way, it would have to be taken back.</summary>
    public override void OnTargetWeightReach()
    {
        ScaleScreen.Sprite = ScreenCorrectSprite;
        base.OnTargetWeightReach();
    }

    protected override void OnPlateWeightUpdated(Direction side, int plateWeight)
    {
        ScaleText.Text = $"{plateWeight}";
        // An exact match still gets the default screen here: with a target of 7, a 7 shows default
        // and an 8 incorrect.
        ScaleScreen.Sprite = plateWeight > TargetWeight ? ScreenIncorrectSprite : ScreenDefaultSprite;
        Face.Rest();
        if (plateWeight > TargetWeight)
        {
            Face.Gape();
            OnIncorrectWeightReached?.Invoke();
        }
    }

    /// <summary>It ducks, and throws the thing up.</summary>
    protected override void Startle()
    {
        const float Foot = -2.9f;
        const float Squash = 0.05f;
        base.Startle();
        Motion.Of(0.25f, Ease.OutSine, t =>
        {
            // A parabola: 0 at both ends, 0.05 at t = 0.5. Squashed to 0.95 the foot would rise
            // from -2.9 to -2.755; the shift of -0.145 holds it down.
            var squash = Squash * 4 * t * (1 - t);
            Node.Scale = new(1 + squash, 1 - squash, 1);
            Node.Y = Foot * squash;
        }, Node).Play(ref squashTween);
    }
}
