using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>How a place runs: as smoothly as the app does, and for several fingers.</summary>
public sealed class GameManager : Singleton<GameManager>
{
    protected override void ValidAwake()
    {
        base.ValidAwake();
        Session.Input.MultiTouch = true; // a palm that rests on the screen must not keep the fingers from playing
        FrameRateManager.SetDefaultFrameRate();
    }
}
