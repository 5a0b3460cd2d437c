/*
 * Ties two abstract methods to the events of a DecorateButton, which must exist when this is
 * created; its starting state is not reported.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows whether the button beside it is down.</summary>
public abstract class DecorateButtonComponentBase : Component
{
    protected override void OnCreated()
    {
        var decorateButton = Get<DecorateButton>()!;
        decorateButton.OnSetUp += DecorateButtonUp;
        decorateButton.OnSetDown += DecorateButtonDown;
    }

    protected abstract void DecorateButtonUp();

    protected abstract void DecorateButtonDown();
}
