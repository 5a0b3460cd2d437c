using Wumbles.Analytics.Performance;

namespace Wumbles.Playground;

/// <summary>The developers' displays of frame rate and memory, over a scene with something to do.</summary>
internal static class PerformanceScene
{
    public static void Build(Node scene)
    {
        BenchmarkScene.Build(scene);
        PerformancePopUp.Show();
        PerformancePopUp.Shown!.ExpandCollapse();
    }
}
