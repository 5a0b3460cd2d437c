/*
 * Takes the panel ad through three states. Show sets it waiting, and then showing as soon as the
 * manager allows an ad; OnStep repeats Show while it waits, and Hide returns it to disabled. AddTo
 * adds a new controller whenever the given scene opens, and OnDestroyed hides the panel when the
 * controller goes, unless autoClose is off.
 */
using Wumbles.DevTools;

namespace Wumbles.Ads;

/// <summary>Shows the small panel while its scene is open, as soon as there is one.</summary>
public sealed class PanelAdController : Component
{
    public const int STATE_DISABLED = 0;
    public const int STATE_WAITING = 1;
    public const int STATE_SHOWING = 2;

    private bool printLogs;

    public bool animationOnClose { get; init; }
    public bool autoShow { get; init; } = true;
    public bool autoClose { get; init; } = true;
    public int state { get; private set; }

    /// <summary>Has the panel in this scene whenever it opens.</summary>
    public static void AddTo(Scenes scene)
    {
        var session = Session.Current;
        // Each call adds one more handler, so calling AddTo twice for a scene would give it two
        // controllers.
        session.SceneOpened += name =>
        {
            if (name == scene.ToString())
                session.Scene.Add(new PanelAdController { animationOnClose = true });
        };
    }

    public void Show()
    {
        if (printLogs)
            NobiLogger.Log("PanelAdController.Show");
        if (state == STATE_SHOWING)
            return;
        // Set before the question, so that a refusal leaves the controller waiting and the next
        // step asks again.
        state = STATE_WAITING;
        if (!AdServices.CanShowAd(AdLocation.KEYWORD_START_PANEL))
            return;
        state = STATE_SHOWING;
        AdServices.ShowAd(AdLocation.KEYWORD_START_PANEL);
    }

    public void Hide()
    {
        if (printLogs)
            NobiLogger.Log("PanelAdController.Hide");
        AdServices.HidePanelAd(animationOnClose);
        state = STATE_DISABLED;
    }

    protected override void OnStarted()
    {
        if (autoShow && state == STATE_DISABLED)
            Show();
        printLogs = SDKDebug.IsServiceInTestMode(SDKDebug.ServiceName.NobiAds);
    }

    protected override void OnStep()
    {
        if (state == STATE_WAITING)
            Show();
    }

    protected override void OnDestroyed()
    {
        if (autoClose)
            Hide();
    }
}
