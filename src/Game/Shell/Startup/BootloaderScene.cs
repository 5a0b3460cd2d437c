using Audio;
using Utility.UI;

namespace Wumbles.Shell;

/// <summary>The scene in which the app comes to life, and to which it returns after trouble.</summary>
public static class BootloaderScene
{
    public static void Build(Node scene)
    {
        if (AudioController.Instance == null)
            AudioController.Add(scene.Session.Kept);
        if (SceneLoader.Instance == null)
            scene.Add("SceneLoader").Add(new SceneLoader());
        if (LoadingScreen.Instance == null)
            LoadingScreen.Add(scene);
        scene.Add("InitialSceneLoader").Add(new InitialSceneLoader());
    }
}
