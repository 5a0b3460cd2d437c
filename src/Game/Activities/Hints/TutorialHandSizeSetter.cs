namespace Zudadezadar.Gameplay.Shared;

/// <summary>In a near view a hand would hide what it points at, so it shrinks there. In the usual view it has its own size.</summary>
public sealed class TutorialHandSizeSetter
{
    private const float MinCameraSize = 1.5f;
    private const float MaxCameraSize = 5;
    private const float MinHandScale = 0.5f;
    private const float MaxHandScale = 1;

    public void SetTutorialHandSize(Node hand)
    {
        var cameraSize = hand.Session.MainCamera?.Size ?? MaxCameraSize;
        var distance = Math.Clamp((cameraSize - MinCameraSize) / (MaxCameraSize - MinCameraSize), 0, 1);
        hand.Scale = new(Maths.Lerp(MinHandScale, MaxHandScale, distance));
    }
}
