/*
 * Loads one gate popup for each orientation and lends out the one that fits. ShowPopup goes
 * through RequestPopup; while a popup is missing, the request waits and TryInitialize starts the
 * loads. The last load to end calls FinishInitialization, which answers those waiting or, if a
 * popup is still missing, drops the requests.
 */
using Wumbles.Shell;

namespace Subscription.ParentalGate;

/// <summary>Asks for a grown-up before something opens that is not for children.</summary>
public sealed class ParentalGateManager : MonoSingleton<ParentalGateManager>
{
    private const string LandscapeKey = "ParentalGatePopup_Landscape";
    private const string PortraitKey = "ParentalGatePopup_Portrait";

    private readonly TemplateWaiters waiters = new();
    private readonly List<object> templates = [];
    private SubscriptionParentalGatePopup? landscapePopup;
    private SubscriptionParentalGatePopup? portraitPopup;
    /// <summary>
    /// Loads begun and not yet ended. Above zero it keeps TryInitialize from starting them twice;
    /// back at zero it means that the outcome is known.
    /// </summary>
    private int loadsUnderWay;

    public bool IsInitialized => landscapePopup != null && portraitPopup != null;

    public static void Initialize(Action? onInitializationComplete = null) => Instance.TryInitialize(onInitializationComplete);

    /// <param name="onParentalGateCompleted">True for a grown-up. Never called when the gate was closed without an answer.</param>
    public static void ShowPopup(Action<bool> onParentalGateCompleted) => Instance.RequestPopup(popup =>
    {
        // Lasts for one showing, because the popup clears its listeners when it closes. A popup
        // that is still closing shows itself again afterwards.
        popup.OnCompleted += onParentalGateCompleted;
        popup.Show();
    });

    /// <summary>Asks now, or is on its way in or out.</summary>
    public static bool IsOpen => Instance.Node.AllBelow<SubscriptionParentalGatePopup>().Any();

    /// <summary>As if its cross had been touched.</summary>
    public static void ClosePopup()
    {
        // A popup that hasn't fully opened ignores this.
        foreach (var popup in Instance.Node.AllBelow<SubscriptionParentalGatePopup>())
            popup.Close();
    }

    /// <summary>Hands over the popup that fits the screen, as soon as there is one.</summary>
    public void RequestPopup(Action<SubscriptionParentalGatePopup> onReadyPopup)
    {
        if (IsInitialized)
        {
            onReadyPopup((ScreenOrientationHelper.PortraitMode ? portraitPopup : landscapePopup)!);
            return;
        }
        Log.Warning("ParentalGateManager - RequestPopup called before initialization, initializing first");
        // Queued before loading starts, so that it is there when the loads end. It asks afresh
        // then, so the orientation of that moment counts.
        waiters.Add(() => RequestPopup(onReadyPopup));
        TryInitialize(null);
    }

    protected override void ValidAwake() => Node.KeepAcrossScenes();

    protected override void OnDestroyed()
    {
        foreach (var template in templates)
            AddressableAssetLoader.Unload(template);
        base.OnDestroyed();
    }

    private void TryInitialize(Action? callback)
    {
        if (IsInitialized)
        {
            callback?.Invoke();
            return;
        }
        // Null keeps the callback that is already waiting; another one takes its place.
        waiters.OnInitializationComplete = callback ?? waiters.OnInitializationComplete;
        if (loadsUnderWay > 0)
            return;
        // Only what is missing is loaded, so a new attempt after a failure leaves the popup that
        // succeeded alone.
        if (landscapePopup == null)
            Load(LandscapeKey, popup => landscapePopup = popup);
        if (portraitPopup == null)
            Load(PortraitKey, popup => portraitPopup = popup);
    }

    private void Load(string key, Action<SubscriptionParentalGatePopup> keep)
    {
        loadsUnderWay++;
        AddressableAssetLoader.Load<SubscriptionParentalGatePopup>(key, (success, template) =>
        {
            // Failures count down too, or the others would wait forever.
            loadsUnderWay--;
            if (success)
            {
                // The template, not the popup made from it, is what OnDestroyed has to unload.
                templates.Add(template!);
                var popup = template!.Make(Node);
                popup.Initialize();
                // Must come before the check below, which needs both popups in their fields.
                keep(popup);
            }
            if (loadsUnderWay == 0)
                FinishInitialization();
        });
    }

    private void FinishInitialization()
    {
        if (!IsInitialized)
        {
            // No load is under way now, so the next request can start a new attempt.
            waiters.DropRequests();
            return;
        }
        waiters.Answer();
    }
}
