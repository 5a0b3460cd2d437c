using Activities.Scenery;
using Wumbles.DevTools;

namespace Wumbles.Playground;

/// <summary>All of the toolkit that can be seen or touched, live and with its name. Look here before writing a new one.</summary>
internal static class ToolkitGalleryScene
{
    public static void Build(Node scene)
    {
        var page = new ToolkitGalleryPage(scene);
        ToolkitGalleryControls.Add(page, scene);
        ToolkitGalleryPanels.Add(page, scene);
        ToolkitGalleryMotions.Add(page);
        ToolkitGallerySignals.Add(page);
        ToolkitGalleryWays.Add(page);
        ToolkitGalleryLooks.Add(page);
        AddUnseen(page);
        if (DebugConsole.instance != null)
            scene.Add(new DebugConsoleSample { Tab = new ContentText(TextKind.Versions) }); // F12 shows its page
        page.Finish();
    }

    /// <summary>Data and switches of the shelves, which have nothing to show.</summary>
    private static void AddUnseen(ToolkitGalleryPage page)
    {
        const float Width = 573, Height = 10;
        page.Section("Nothing to see", Art.Ui.PillPlum);
        foreach (var name in (string[])
        [
            nameof(DontDestroyObject), nameof(NativeShare), nameof(ParallaxZoneDestroyItself), nameof(ParticlesEventPlayerAtPosition),
            nameof(RectTransformExtensions), nameof(StackExtensions), nameof(VectorExtensions),
            nameof(DraggableMovementDirectionsBlocker), nameof(EmptyAction), nameof(MilestoneSkipButtonStateAction), nameof(NextActionBlockerAction),
            nameof(DestroyObjectAction), nameof(ObjectChangeParentAction), nameof(DebugConsoleSample),
        ])
        {
            page.Add(name, Width, Height);
        }
    }

    /// <summary>Does something again and again, so that it is seen without a touch.</summary>
    public sealed class Every(float seconds, Action action) : Component
    {
        private double next;

        protected override void OnStep()
        {
            if (Time.Now < next)
                return;
            next = Time.Now + seconds;
            action();
        }
    }

    public static SpriteRenderer AddSprite(this Node node, DrawingName drawing, float size = 1.6f, Vector2 at = default, int order = 0)
    {
        Sprite sprite = drawing;
        return node.Add(drawing.Path, at.WithZ(0)).Add(new SpriteRenderer { Sprite = sprite, Size = sprite.Size * (size / MathF.Max(sprite.Size.X, sprite.Size.Y)), Order = order });
    }
}
