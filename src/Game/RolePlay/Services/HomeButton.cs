namespace Zudadezadar.Gameplay.Shared;

/// <summary>Leaves for the main menu.</summary>
public sealed class HomeButton : CustomButtonUI
{
    public static HomeButton Add(Node canvas)
    {
        var node = canvas.AddUi("Home", new(128, 128), at: new(88, -82), anchor: new(0, 1));
        node.Add(new UiImage { Sprite = Art.Ui.ButtonHome });
        node.Add(new AnimatableButton());
        return node.Add(new HomeButton());
    }

    protected override void Click()
    {
        base.Click();
        SetButtonInteractable(false);
        ScenesManager.Instance.LoadMainMenuScene();
    }
}
