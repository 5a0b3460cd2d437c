using MVC_PortraitNavigation.Base;
using Utility.UI;

namespace Wumbles.Shell;

/// <summary>When nothing else can be shown: a friendly word and a way out.</summary>
public static class TroubleScene
{
    public const string Name = "Trouble";

    /// <summary>Even the first scene can't be opened.</summary>
    public static void Build(Node scene) => Build(scene, "Oh! That didn't work.", "Try again", SceneLoader.LoadBootloaderScene);

    /// <summary>This account may not read the saved data. Beginning anew would cost a family all its progress.</summary>
    public static void BuildForClosedFiles(Node scene) => Build(scene, "These files belong to another account of this computer.", "Close", scene.Session.Quit);

    private static void Build(Node scene, string text, string button, Action onClick)
    {
        scene.Add("Camera").Add(new Camera());
        var canvas = scene.AddCanvas("Canvas");
        canvas.AddUi("Wumble", new(400, 500), at: new(0, 180)).Add(new UiImage { Sprite = Art.Wumble, KeepsProportions = true });
        canvas.AddUi("Text", new(1500, 200), at: new(0, -160)).Add(new Label { Text = text, Size = 90, Weight = 120, Color = ButtonColor.Ink });
        canvas.AddPlateButton("TryAgain", new(560, 164), ButtonColor.Leaf, new(0, -390), button, 80, isPill: true).OnClick += onClick;
        canvas.Add(new OpensLoadingScreen());
    }

    private sealed class OpensLoadingScreen : Component
    {
        protected override void OnStarted() => LoadingScreen.TryHideLoadingScreen();
    }
}
