/*
 * Lets one palette's selection put away the tools of all others, by listening to OnToolSelected
 * from Initialize until Stop.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>A decorating stage with palettes. Of all of them only one has a tool in use.</summary>
public sealed class DecorationToolsManager : DecorationsManagerBase
{
    public required IReadOnlyList<DecorationToolsController> DecorationControllers { get; init; }

    public override void Initialize()
    {
        base.Initialize();
        foreach (var palette in DecorationControllers)
        {
            // Taken off first, so that a second Initialize does not subscribe twice.
            palette.OnToolSelected -= DeselectOthers;
            palette.OnToolSelected += DeselectOthers;
            // Comes after subscribing, as it may select a tool at once: if two palettes both do
            // so, the later one deselects the earlier.
            palette.Initialize();
        }
    }

    public override void Stop()
    {
        base.Stop();
        foreach (var palette in DecorationControllers)
        {
            palette.OnToolSelected -= DeselectOthers;
            palette.DeselectTools();
        }
    }

    public override void ResetDecorations()
    {
        foreach (var palette in DecorationControllers)
            palette.ResetDecorations();
        base.ResetDecorations();
    }

    private void DeselectOthers(DecorationToolsController selected)
    {
        foreach (var palette in DecorationControllers)
        {
            // DeselectTools raises no OnToolSelected, so this can't call itself in a circle.
            if (palette != selected)
                palette.DeselectTools();
        }
    }
}
