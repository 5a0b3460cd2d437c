/*
 * Loads the buffering screen on demand and hands it to whoever asks. Show and Hide go through
 * RequestScreen, which acts at once if the screen exists and otherwise queues the request in
 * waiters and calls TryInitialize. FinishInitialization then makes the screen and answers the
 * waiters. While isLoading is set no second load starts; after a failed one, the next request
 * tries again.
 */
using Wumbles.Shell;

namespace Subscription.BufferingScreen;

/// <summary>Covers the screen while a request is under way.</summary>
public sealed class BufferingScreenManager : MonoSingleton<BufferingScreenManager>
{
    private const string TemplateKey = "BufferingScreen";

    private readonly TemplateWaiters waiters = new();
    private LoadedTemplate<BufferingScreen>? template;
    private BufferingScreen? bufferingScreen;
    private bool isLoading;

    public bool IsInitialized => bufferingScreen != null;

    public static void Initialize(Action? onInitializationComplete = null) => Instance.TryInitialize(onInitializationComplete);

    public static void Show() => Instance.RequestScreen(static screen => screen.Show());

    /// <summary>One is enough, however often it was shown.</summary>
    public static void Hide() => Instance.RequestScreen(static screen => screen.Hide());

    public void RequestScreen(Action<BufferingScreen> onReadyScreen)
    {
        if (bufferingScreen != null)
        {
            onReadyScreen(bufferingScreen);
            return;
        }
        Log.Warning("BufferingScreenManager - RequestScreen called before initialization, initializing first");
        // Queued before the load starts, so it is in place however soon FinishInitialization
        // comes. It runs RequestScreen again, which then finds the screen.
        waiters.Add(() => RequestScreen(onReadyScreen));
        TryInitialize(null);
    }

    protected override void ValidAwake() => Node.KeepAcrossScenes();

    protected override void OnDestroyed()
    {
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
        // RequestScreen passes null, which must not wipe out a callback that Initialize left
        // earlier.
        waiters.OnInitializationComplete = callback ?? waiters.OnInitializationComplete;
        if (isLoading)
            return;
        isLoading = true;
        AddressableAssetLoader.Load<BufferingScreen>(TemplateKey, FinishInitialization);
    }

    private void FinishInitialization(bool success, LoadedTemplate<BufferingScreen>? loaded)
    {
        isLoading = false;
        if (success)
        {
            template = loaded;
            bufferingScreen = loaded!.Make(Node);
            bufferingScreen.Initialize();
        }
        else
        {
            // Has to come before Answer: without a screen, a queued request would queue itself
            // again and start another load.
            waiters.DropRequests();
        }
        waiters.Answer();
    }
}
