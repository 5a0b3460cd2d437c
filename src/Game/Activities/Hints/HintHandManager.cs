using Wumbles.Shell;

namespace Activities;

/// <summary>Lends hint hands to games. An activity whose first hints were seen gets none any more.</summary>
public sealed class HintHandManager : MonoSingleton<HintHandManager>
{
    private const string HintsShownSuffix = "_FirstTimeHintsShown";
    private const string HandTemplateKey = "WorldHintHand_Prefab";

    private enum InitState
    {
        Suspended,
        Initializing,
        Initialized,
    }

    private readonly TemplateWaiters waiters = new();
    private readonly Dictionary<ActivityName, bool> hintsShownMap = [];
    private ComponentPool<HintHand>? hintHandPool;
    private LoadedTemplate<HintHand>? template;
    private InitState currentState;

    public bool IsInitialized => currentState == InitState.Initialized;

    public static void Initialize(Action? onComplete = null) => Instance.TryInitialize(onComplete);

    /// <param name="times">-1 goes on until the hint is hidden.</param>
    public static void HintTap(Vector3 worldPos, int times, Action<IHintHandController>? onReadyHint = null, Action? onComplete = null, ActivityName activityName = ActivityName.None) =>
        Instance.TryRequestHintHand(activityName, hand =>
        {
            hand.HintTap(worldPos, times, onComplete);
            onReadyHint?.Invoke(hand);
        });

    public static void HintHold(Vector3 worldPos, float holdDuration, Action<IHintHandController>? onReadyHint = null, Action? onComplete = null, ActivityName activityName = ActivityName.None) =>
        Instance.TryRequestHintHand(activityName, hand =>
        {
            hand.HintHold(worldPos, holdDuration, onComplete);
            onReadyHint?.Invoke(hand);
        });

    public static void HintSwipe(Vector3 startWorldPos, Vector3 endWorldPos, float startHoldDuration, float endHoldDuration, float completeDelayDuration = 0, Action<IHintHandController>? onReadyHint = null, Action? onComplete = null, ActivityName activityName = ActivityName.None) =>
        Instance.TryRequestHintHand(activityName, hand =>
        {
            hand.HintSwipe(startWorldPos, endWorldPos, startHoldDuration, endHoldDuration, completeDelayDuration, onComplete);
            onReadyHint?.Invoke(hand);
        });

    public static void HideAllHints() => Instance.ReturnActiveHintsToPool();

    public static void SaveHintsShown(ActivityName activityName, bool value) => Instance.SetHintsShown(activityName, value);

    protected override void ValidAwake() => Node.KeepAcrossScenes();

    protected override void OnEnabled() => SceneLoader.AddSceneUnloadedAction(ForceHideAllHints);

    protected override void OnDisabled() => SceneLoader.RemoveSceneUnloadedAction(ForceHideAllHints);

    protected override void OnDestroyed()
    {
        AddressableAssetLoader.Unload(template);
        base.OnDestroyed();
    }

    private void ForceHideAllHints(string scene) => ReturnActiveHintsToPool();

    private void ReturnActiveHintsToPool() => hintHandPool?.ReturnActiveObjectsToPool();

    private void TryInitialize(Action? callback)
    {
        if (IsInitialized)
        {
            callback?.Invoke();
            return;
        }
        waiters.OnInitializationComplete += callback; // everybody who waits is answered
        if (currentState == InitState.Initializing)
            return;
        currentState = InitState.Initializing;
        AddressableAssetLoader.Load<HintHand>(HandTemplateKey, FinishInitialization);
    }

    private void FinishInitialization(bool success, LoadedTemplate<HintHand>? loaded)
    {
        currentState = success ? InitState.Initialized : InitState.Suspended;
        if (success)
        {
            template = loaded;
            hintHandPool = new(loaded!.Make, 1, Node);
        }
        else
        {
            waiters.DropRequests();
        }
        waiters.Answer();
    }

    private void TryRequestHintHand(ActivityName activityName, Action<HintHand> onReadyHintHand)
    {
        if (AreFirstTimeHintsShown(activityName))
            return;
        if (!IsInitialized)
        {
            Log.Warning("HintHandManager - RequestHintHand called before initialization, initializing first");
            waiters.Add(() => TryRequestHintHand(activityName, onReadyHintHand));
            TryInitialize(null);
            return;
        }
        var hand = hintHandPool!.GetFromPool();
        hand.OnHideComplete -= hintHandPool.ReturnToPool;
        hand.OnHideComplete += hintHandPool.ReturnToPool;
        onReadyHintHand(hand);
    }

    private void SetHintsShown(ActivityName activityName, bool value)
    {
        SavedData.SetInt(activityName + HintsShownSuffix, value ? 1 : 0);
        hintsShownMap[activityName] = value;
    }

    private bool AreFirstTimeHintsShown(ActivityName activityName)
    {
        if (!hintsShownMap.TryGetValue(activityName, out var shown))
            hintsShownMap[activityName] = shown = SavedData.GetIntOrDefault(activityName + HintsShownSuffix, 0) == 1;
        return shown;
    }
}
