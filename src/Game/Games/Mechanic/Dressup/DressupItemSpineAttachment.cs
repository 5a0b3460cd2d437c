/*
 * Dresses a figure as well as the car: Show, which the base class's Select calls before the pieces
 * fall, puts the part's attachment on, and Deselect puts the empty one back.
 */
namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>A part that a figure wears.</summary>
public sealed class DressupItemSpineAttachment : DressupItem
{
    /// <param name="emptySpineAttachmentSettings">What it wears without the part.</param>
    public DressupItemSpineAttachment(
        string line,
        AudioPlayerFunctionality sfxOnAppear,
        SpineAttachmentsSetter spineAttachmentsSetter,
        SpineAttachmentSettings spineAttachmentSettings,
        SpineAttachmentSettings emptySpineAttachmentSettings,
        params IReadOnlyList<Node> pieces)
        : base(line, sfxOnAppear, pieces)
    {
        (SpineAttachmentsSetter, SpineAttachmentSettings, EmptySpineAttachmentSettings) = (spineAttachmentsSetter, spineAttachmentSettings, emptySpineAttachmentSettings);
        // The base constructor hides the pieces by its own Hide and doesn't come past the override
        // below, so the figure gets its empty look only here, once the setter and both settings
        // are in place.
        Deselect();
    }

    public SpineAttachmentsSetter SpineAttachmentsSetter { get; }

    /// <summary>
    /// Read in Show alone, so a change while the part is worn isn't seen until Show runs again.
    /// </summary>
    public SpineAttachmentSettings SpineAttachmentSettings { get; private set; }

    public SpineAttachmentSettings EmptySpineAttachmentSettings { get; }

    /// <summary>Another look, from the next time on.</summary>
    public void Initialize(SpineAttachmentSettings settings) => SpineAttachmentSettings = settings;

    public override void Deselect()
    {
        base.Deselect();
        SpineAttachmentsSetter.SetAttachment(EmptySpineAttachmentSettings);
    }

    public override void Show()
    {
        base.Show();
        SpineAttachmentsSetter.SetAttachment(SpineAttachmentSettings);
    }
}
