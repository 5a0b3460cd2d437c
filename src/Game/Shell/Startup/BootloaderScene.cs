using Activities;
using Audio;
using SharedServices;
using Subscription.BufferingScreen;
using Subscription.ParentalGate;
using Utility.UI;
using Wumbles.Sdk;

namespace Wumbles.Shell;

/// <summary>The scene in which the app comes to life, and to which it returns after trouble.</summary>
public static class BootloaderScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        if (AudioController.Instance == null)
            AudioController.Add(scene.Session.Kept);
        if (SceneLoader.Instance == null)
            scene.Add("SceneLoader").Add(new SceneLoader());
        if (LoadingScreen.Instance == null)
            LoadingScreen.Add(scene);
        NobiInAppBrowser.instance.PageView ??= PageView.Add(scene.Session.Kept);
        scene.Add("Services").Add(new ServicesInitializer());
        if (scene.Session.Kept.GetBelow<DeepLinkManager>() == null)
            scene.Add("DeepLinks").Add(new DeepLinkManager());
        scene.Add("InitialSceneLoader").Add(new InitialSceneLoader
        {
            ManagersToInitialize = [HintHandManager.Initialize, ParentalGateManager.Initialize, BufferingScreenManager.Initialize],
        });
    }
}
