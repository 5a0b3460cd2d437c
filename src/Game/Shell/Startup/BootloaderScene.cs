using SharedServices;
using Subscription.BufferingScreen;
using Subscription.ParentalGate;

namespace Wumbles.Shell;

/// <summary>The scene in which the app comes to life, and to which it returns after trouble.</summary>
public static class BootloaderScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        Start.AddMissing(scene.Session.Kept);
        NobiInAppBrowser.instance.PageView ??= PageView.Add(scene.Session.Kept);
        NobiInAppBrowser.instance.Subview ??= new PageSubview(scene.Session.Kept);
        scene.Add("DeepLinks").Add(new DeepLinkManager()); // keeps itself; a second one goes at once
        scene.Add("InitialSceneLoader").Add(new InitialSceneLoader
        {
            ManagersToInitialize = [HintHandManager.Initialize, ParentalGateManager.Initialize, BufferingScreenManager.Initialize],
        });
    }
}
