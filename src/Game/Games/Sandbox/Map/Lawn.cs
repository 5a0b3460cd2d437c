namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Where nothing stands, a tap makes sparks, and those who live near look there.</summary>
public sealed class Lawn : Component, IClickHandler
{
    public required Town Town { get; init; }

    public void OnClicked(PointerEvent pointer)
    {
        var place = Town.Eye.ScreenToWorld(pointer.Position);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop01, volume: 0.6f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, place);
        Town.Notice(place);
    }
}
