/*
 * Fills the group list that the base class maps by name on the first lookup, each group with one
 * place in the same skin.
 */
namespace Wumbles.Characters;

/// <summary>What a Wumble can wear or hold.</summary>
public sealed class WumbleAttachmentsDataset : SpineAttachmentsDatasetBase<WumbleAttachmentsGroupName>
{
    /// <summary>
    /// Must match a skin of the figure, or the setter logs an error and puts nothing on.
    /// </summary>
    private const string Places = "places";

    /// <summary>
    /// Groups without a drawing rely on the caller for a sprite; without one their place stays as
    /// it is. TrainDriver and RainbowDude both use "hat", so the later one takes the place of the
    /// earlier. If a group were listed twice, the first entry would count.
    /// </summary>
    public WumbleAttachmentsDataset() => AttachmentGroups =
    [
        new(WumbleAttachmentsGroupName.GroceryStoreFood, new AttachmentData(Places, ["hand-right"])),
        new(WumbleAttachmentsGroupName.MazeItemsBox, new AttachmentData(Places, ["lap"])),
        new(WumbleAttachmentsGroupName.TrainDriver, new AttachmentData(Places, ["hat"], new("costumes/train-driver"))),
        new(WumbleAttachmentsGroupName.Astronaut, new AttachmentData(Places, ["helmet"], new("costumes/space-helmet"))),
        new(WumbleAttachmentsGroupName.RainbowDude, new AttachmentData(Places, ["hat"], new("costumes/rainbow"))),
        new(WumbleAttachmentsGroupName.HeartDude, new AttachmentData(Places, ["glasses"], new("costumes/heart-glasses"))),
        new(WumbleAttachmentsGroupName.SlushieCup, new AttachmentData(Places, ["cup"])),
        new(WumbleAttachmentsGroupName.SlushieContent, new AttachmentData(Places, ["cup-content"])),
        new(WumbleAttachmentsGroupName.SlushieStraw, new AttachmentData(Places, ["cup-straw"])),
        new(WumbleAttachmentsGroupName.Apron, new AttachmentData(Places, ["apron"])),
    ];
}
