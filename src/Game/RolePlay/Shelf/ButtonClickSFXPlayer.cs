namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the button beside it sound in its own way, not as all buttons do.</summary>
public sealed class ButtonClickSFXPlayer : Component
{
    public required AudioPlayerFunctionality AudioPlayers { get; init; }

    protected override void OnCreated()
    {
        var button = Get<AnimatableButton>()!;
        button.ClickSound = GenericSoundName.None;
        button.AddTriggerAction(AudioPlayers.Play);
    }
}
