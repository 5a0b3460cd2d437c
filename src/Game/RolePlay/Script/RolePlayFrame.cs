using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>What every place to play has: camera, narrator, music and the way home.</summary>
public static class RolePlayFrame
{
    /// <returns>The frame of the buttons, as large as the window, for more of them.</returns>
    public static Node Add(Node scene, BaseActivityData data)
    {
        scene.Add("Camera").Add(new Camera { ShowsSurroundings = true });
        scene.Add(new LaterPictures { Sprites = [Art.Screens.LoadingWumble], Effects = Effects.All });
        scene.Add("Narrator").Add(new NarratorPlayer()).Initialize(data.AudioData.NarratorData);
        scene.Add("Game").Add(new GameManager());
        scene.Add("Sounds").Add(new OnSceneLoadedAudioDisabler());
        scene.Add("Visit").Add(new RolePlayVisit { Data = data });
        var canvas = scene.AddCanvas("Buttons", order: 10, showsSurroundings: true);
        var buttons = FillsWindow.Add(canvas, "Corners");
        canvas.Add(new UIBranchCanvas(buttons));
        HomeButton.Add(buttons);
        return buttons;
    }
}
