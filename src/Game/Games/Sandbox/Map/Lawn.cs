namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A tap a finger's width beside something is meant for that. Where nothing stands it makes sparks, and those who live near look there.</summary>
public sealed class Lawn : Component, IClickHandler
{
    public required Town Town { get; init; }

    public void OnClicked(PointerEvent pointer)
    {
        var place = Town.Eye.ScreenToWorld(pointer.Position);
        if (Town.ItemNear(place.XY()) is { } item)
        {
            item.Dragging.InteractionDetectorFunctionality.TouchDownDetected(pointer.Id, place.XY());
            item.Dragging.InteractionDetectorFunctionality.TouchUpDetected(pointer.Id, place.XY());
            return;
        }
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop01, volume: 0.6f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, place);
        Town.Notice(place);
    }
}
