namespace Zudadezadar.Gameplay.Shared;

/// <summary>Leaves for the main menu.</summary>
public sealed class HomeButton : CustomButtonUI
{
    public static HomeButton Add(Node canvas) =>
        Add(new HomeButton(), canvas, "Home", Art.Ui.ButtonHome, new(128, 128), at: new(88, -82), anchor: new(0, 1));

    protected override void Click()
    {
        base.Click();
        OnHomeButtonClicked();
    }

    private void OnHomeButtonClicked()
    {
        SetButtonInteractable(false);
        ScenesManager.Instance.LoadMainMenuScene();
    }
}
