using MVC_PortraitNavigation.Base;
using Utility.UI;

namespace Wumbles.Shell;

/// <summary>When even the first scene can't be opened: a friendly word and a way to try again.</summary>
public static class TroubleScene
{
    public const string Name = "Trouble";

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        var canvas = scene.AddCanvas("Canvas");
        canvas.AddUi("Wumble", new(400, 500), at: new(0, 180)).Add(new UiImage { Sprite = Art.Wumble, KeepsProportions = true });
        canvas.AddUi("Text", new(1500, 200), at: new(0, -160)).Add(new Label { Text = "Oh! That didn't work.", Size = 90, Weight = 120, Color = ButtonColor.Ink });
        canvas.AddPlateButton("TryAgain", new(560, 164), ButtonColor.Leaf, new(0, -350), "Try again", 80, isPill: true).OnClick += SceneLoader.LoadBootloaderScene;
        canvas.Add(new OpensLoadingScreen());
    }

    private sealed class OpensLoadingScreen : Component
    {
        protected override void OnStarted() => LoadingScreen.TryHideLoadingScreen();
    }
}
