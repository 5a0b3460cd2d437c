using MVC_PortraitNavigation.Base;
using Subscription.BufferingScreen;
using Subscription.ParentalGate;

namespace Wumbles.Playground;

/// <summary>All windows that lie over the game, each behind a button. The first button turns the screen.</summary>
internal static class WindowsScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera { Background = Color.Hex("#BFE8F5"), ShowsSurroundings = true });
        var canvas = scene.AddCanvas("Windows");
        var message = canvas.AddMessageWindow();
        var question = canvas.AddConfirmationWindow("A question", "Do Wumbles like carrots?", "Yes", "No");
        NobiInAppBrowser.instance.PageView ??= PageView.Add(scene);
        (string Name, Action Open)[] windows =
        [
            ("Turn", static () => Session.Current.Screen.IsPortrait ^= true),
            ("Gate", static () => ParentalGateManager.ShowPopup(static passed => Log.Warning($"Passed: {passed}"))),
            ("Busy", static () => BufferingScreenManager.Show()),
            ("Page", static () => NobiInAppBrowser.instance.OpenLocalFile("privacy.txt")),
            ("Offline", static () => NobiInAppBrowser.instance.OpenLocalFile(UrlOpener.GetNoWifiUrl("https://example.org"))),
            ("Message", () => message.ShowMessage("Well done", "The Wumbles have got your message.")),
            ("Question", question.ShowMessage),
        ];
        for (var i = 0; i < windows.Length; i++)
        {
            var button = canvas.AddPlateButton(windows[i].Name, new(400, 110), ButtonColor.Sky, new(0, 400 - i * 130), windows[i].Name, 56, isPill: true);
            button.OnClick += windows[i].Open;
            button.Node.Index = i; // below the windows
        }
    }
}
