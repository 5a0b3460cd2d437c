using MVC_PortraitNavigation.Base;
using Utility.UI;

namespace Wumbles.Shell;

/// <summary>Tells the parents, once, that progress can't be saved: in the menu or at the welcome, never in a child's game.</summary>
public sealed class SavingNotice : Component
{
    private const string Text = "The disk may be full or write-protected. You can play, but progress won't be saved.";

    private MessageWindow? window;

    protected override void OnStep()
    {
        if (window != null || !SavedData.HasFailed || LoadingScreen.Instance is { IsLoadingScreenActive: true } || !IsParentNear)
            return;
        window = Node.AddCanvas("SavingNotice", order: 900).AddMessageWindow();
        window.Node.Wake();
        window.ShowMessage("Can't save", Text);
    }

    private bool IsParentNear => Session.SceneName is nameof(Scenes.MainMenu) or nameof(Scenes.LandingScreen);
}
