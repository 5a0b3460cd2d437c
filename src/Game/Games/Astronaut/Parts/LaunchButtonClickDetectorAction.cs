using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Done when the button was pressed, however long.</summary>
public sealed class LaunchButtonClickDetectorAction : ClickOrSwipeAction
{
    private readonly LaunchButton launchButtonClickDetector;

    [SetsRequiredMembers]
    public LaunchButtonClickDetectorAction(LaunchButton launchButtonClickDetector) =>
        (this.launchButtonClickDetector, InteractionDetectors) = (launchButtonClickDetector, [launchButtonClickDetector.Get<InteractionDetector>()!]);

    protected override void HandleClick(InteractionDetector detector)
    {
        launchButtonClickDetector.Click();
        base.HandleClick(detector);
    }
}
