/*
 * Compares the weight on the plate with TargetWeight at each update and answers with a number, a
 * screen picture and a face. With a target of 5, a 4 gives the default screen, 5 the correct one
 * and OnTargetWeightReach, 6 the incorrect one, a gape and OnIncorrectWeightReached.
 */
namespace Activities.HappyScales;

/// <summary>Shows in numbers what lies on its plate.</summary>
public sealed class DigitalScaleController : AbstractScaleController, IUsesPictures
{
    private const float FontSize = 175;

    public required Label ScaleText { get; init; }

    public required SpriteRenderer ScaleScreen { get; init; }

    public required Sprite ScreenDefaultSprite { get; init; }

    public required Sprite ScreenCorrectSprite { get; init; }

    public required Sprite ScreenIncorrectSprite { get; init; }

    /// <summary>
    /// May be null. Called at each update above the target, not only at the first.
    /// </summary>
    public Action? OnIncorrectWeightReached { get; set; }

    public override ScaleType Type => ScaleType.DigitalScale;

    public override CornerBubbleSlotData SlotData => new($"{TargetWeight}", FontSize);

    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(ScreenCorrectSprite);
        needs.Add(ScreenIncorrectSprite);
    }

    protected override void OnPlateWeightUpdated(Direction side, int plateWeight)
    {
        ScaleText.Text = $"{plateWeight}";
        ScaleScreen.Sprite = plateWeight > TargetWeight ? ScreenIncorrectSprite : plateWeight == TargetWeight ? ScreenCorrectSprite : ScreenDefaultSprite;
        // Rest comes first, so that a gape doesn't outlast the load that caused it.
        Face.Rest();
        if (plateWeight > TargetWeight)
        {
            Face.Gape();
            OnIncorrectWeightReached?.Invoke();
        }
        else if (plateWeight == TargetWeight)
        {
            OnTargetWeightReach();
        }
    }
}
