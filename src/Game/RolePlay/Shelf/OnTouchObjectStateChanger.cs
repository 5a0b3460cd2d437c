namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets something rest while a finger is on its object, such as a movement that would pull it away.</summary>
public sealed class OnTouchObjectStateChanger : Component
{
    public required IReadOnlyList<Component> OnTouchDownDisableBehaviour { get; init; }

    public required IReadOnlyList<Component> OnTouchUpEnableBehaviour { get; init; }

    protected override void OnStarted()
    {
        var interactionDetector = Get<InteractionDetector>()!;
        interactionDetector.OnTouchDown += (_, _) => Switch(OnTouchDownDisableBehaviour, false);
        interactionDetector.OnTouchUp += (_, _) => Switch(OnTouchUpEnableBehaviour, true);
    }

    private static void Switch(IReadOnlyList<Component> components, bool isOn)
    {
        foreach (var component in components)
            component.IsEnabled = isOn;
    }
}
