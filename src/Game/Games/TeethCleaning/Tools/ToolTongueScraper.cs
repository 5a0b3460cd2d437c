/*
 * Builds the tongue scraper from its drawing and gives it a place, angle and scale for its part;
 * beyond being held by its tip, it leaves its behaviour to ToolBase.
 */
namespace Activities.TeethCleaning;

public sealed class ToolTongueScraper : ToolBase, ICarried
{
    public override ToolType ToolType => ToolType.TongueScraper;

    /// <summary>It comes to a finger on the tongue.</summary>
    public bool IsHeldByTip => true;

    public static ToolTongueScraper Add(Node room)
    {
        var picture = AddPicture(room, Art.Games.TeethCleaning.TongueScraper, new(180, 140));
        return picture.Parent!.Add(new ToolTongueScraper { Picture = picture, Tip = picture.Parent, PositionWhenActive = new(6, -0.6f, 0), RotationWhenActive = 66, ScaleWhenActive = 0.92f, DragRotationTarget = -6 });
    }
}
