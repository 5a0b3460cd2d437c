namespace Wumbles;

/// <summary>What takes its size or place from the window, and takes it anew whenever somebody pulls at that.</summary>
public abstract class FollowsWindow : Component
{
    protected abstract void Fit();

    protected override void OnEnabled()
    {
        Session.ScreenChanged += Fit;
        Fit();
    }

    protected override void OnDisabled() => Session.ScreenChanged -= Fit;
}
