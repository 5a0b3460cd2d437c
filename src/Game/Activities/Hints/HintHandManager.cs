/*
 * Shows pointing hands through static calls that all go to one shared instance. Each call passes a
 * small action to TryRequestHintHand, which checks the saved flag of the activity, takes a hand
 * from the pool and runs the action on it. The pool exists only after the hand template has
 * loaded. A request that comes earlier is queued, starts the load and is run again when the load
 * succeeds, so calling Initialize beforehand lets the first hint come at once.
 */
using Wumbles.Shell;

namespace Activities;

/// <summary>Lends hint hands to games. An activity whose first hints were seen gets none of them any more.</summary>
public sealed class HintHandManager : MonoSingleton<HintHandManager>
{
    private const string HintsShownSuffix = "_FirstTimeHintsShown";
    private const string HandTemplateKey = "WorldHintHand_Prefab";

    private const int CanvasOrder = 16; // over the buttons of games, below the end screen

    private enum InitState
    {
        /// <summary>
        /// The first value is the default of currentState, so a new manager starts here. A failed
        /// load comes back here, too, which lets the next request try again.
        /// </summary>
        Suspended,
        Initializing,
        Initialized,
    }

    private readonly TemplateWaiters waiters = new();
    private ComponentPool<HintHand>? hintHandPool;
    private LoadedTemplate<HintHand>? template;
    private InitState currentState;

    public bool IsInitialized => currentState == InitState.Initialized;

    public static void Initialize(Action? onComplete = null) => Instance.TryInitialize(onComplete);

    /// <summary>Somebody is being shown something.</summary>
    public static bool IsHinting => Instance.hintHandPool?.ActiveObjects.Any(static hand => hand.IsAlive) == true;

    /// <param name="times">-1 goes on until the hint is hidden.</param>
    /// <returns>The hand, unless none comes or there are no hands yet.</returns>
    public static IHintHandController? HintTap(Vector3 worldPos, int times, Action<IHintHandController>? onReadyHint = null, Action? onComplete = null, ActivityName activityName = ActivityName.None) =>
        Instance.TryRequestHintHand(activityName, hand =>
        {
            hand.HintTap(worldPos, times, onComplete);
            // Runs after the hint has begun, so the callback can change what the hint has set,
            // such as ComesFromLeft. With a loaded template this happens before HintTap returns.
            // For a queued request it is the only way to get the hand, as the caller has already
            // received null.
            onReadyHint?.Invoke(hand);
        });

    /// <summary>For a thing with a face, a letter or a number, as the finger lies beside it.</summary>
    /// <inheritdoc cref="HintTap(Vector3, int, Action{IHintHandController}, Action, ActivityName)"/>
    public static IHintHandController? HintTap(Node thing, int times, Action<IHintHandController>? onReadyHint = null, Action? onComplete = null, ActivityName activityName = ActivityName.None) =>
        Instance.TryRequestHintHand(activityName, hand =>
        {
            hand.HintTap(thing, times, onComplete);
            onReadyHint?.Invoke(hand);
        });

    /// <inheritdoc cref="HintTap(Node, int, Action{IHintHandController}, Action, ActivityName)"/>
    public static IHintHandController? HintHold(Node thing, float holdDuration) =>
        Instance.TryRequestHintHand(ActivityName.None, hand => hand.HintHold(thing, holdDuration));

    public static IHintHandController? HintHold(Vector3 worldPos, float holdDuration, Action<IHintHandController>? onReadyHint = null, Action? onComplete = null, ActivityName activityName = ActivityName.None) =>
        Instance.TryRequestHintHand(activityName, hand =>
        {
            hand.HintHold(worldPos, holdDuration, onComplete);
            onReadyHint?.Invoke(hand);
        });

    public static IHintHandController? HintSwipe(Vector3 startWorldPos, Vector3 endWorldPos, float startHoldDuration, float endHoldDuration, float completeDelayDuration = 0, Action<IHintHandController>? onReadyHint = null, Action? onComplete = null, ActivityName activityName = ActivityName.None) =>
        Instance.TryRequestHintHand(activityName, hand =>
        {
            hand.HintSwipe(startWorldPos, endWorldPos, startHoldDuration, endHoldDuration, completeDelayDuration, onComplete);
            onReadyHint?.Invoke(hand);
        });

    /// <inheritdoc cref="HintHand.HintAlong"/>
    public static IHintHandController? HintAlong(IReadOnlyList<Vector3> way, Node? carried = null) =>
        Instance.TryRequestHintHand(ActivityName.None, hand => hand.HintAlong(way, carried));

    public static void HideAllHints() => Instance.ReturnActiveHintsToPool();

    /// <summary>
    /// Saving false lets the hints of this activity come again. The name is part of the key, so
    /// another text for the same activity would no longer find the saved value.
    /// </summary>
    public static void SaveHintsShown(ActivityName activityName, bool value) => SavedData.SetInt(activityName + HintsShownSuffix, value ? 1 : 0);

    /// <summary>
    /// The manager and its pool outlive a scene, which is why hands still out must be taken back
    /// when one is unloaded.
    /// </summary>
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
        // The callback has joined the waiters by now, so several callers during one load share it.
        if (currentState == InitState.Initializing)
            return;
        currentState = InitState.Initializing;
        AddressableAssetLoader.Load<HintHand>(HandTemplateKey, FinishInitialization);
    }

    private void FinishInitialization(bool success, LoadedTemplate<HintHand>? loaded)
    {
        // Set before the waiters are answered, because a queued request checks IsInitialized again
        // and would otherwise queue itself once more.
        currentState = success ? InitState.Initialized : InitState.Suspended;
        if (success)
        {
            template = loaded;
            hintHandPool = new(loaded!.Make, 1, WorldOnScreen.Add(Node, "Hands", CanvasOrder));
        }
        else
        {
            // Without a pool, a queued request that ran again would only start another load.
            waiters.DropRequests();
        }
        // Reached after a failure as well, so completion doesn't prove that there are hands;
        // IsInitialized tells.
        waiters.Answer();
    }

    private HintHand? TryRequestHintHand(ActivityName activityName, Action<HintHand> onReadyHintHand)
    {
        if (AreFirstTimeHintsShown(activityName))
            return null;
        if (!IsInitialized)
        {
            Log.Warning("HintHandManager - RequestHintHand called before initialization, initializing first");
            // Queued before the load starts, so that it is not missed even if the load finishes at
            // once. The whole request runs again, including the check of the saved flag.
            waiters.Add(() => TryRequestHintHand(activityName, onReadyHintHand));
            TryInitialize(null);
            return null;
        }
        var hand = GetHintHandFromPool();
        onReadyHintHand(hand);
        return hand;
    }

    private HintHand GetHintHandFromPool()
    {
        var hand = hintHandPool!.GetFromPool();
        // A reused hand still carries the handler from its last use. Removing it first, which does
        // nothing on a new hand, keeps one subscription, so hiding returns the hand to the pool
        // once and not twice.
        hand.OnHideComplete -= hintHandPool.ReturnToPool;
        hand.OnHideComplete += hintHandPool.ReturnToPool;
        return hand;
    }

    /// <summary>
    /// Only a saved 1 blocks hints. Requests without an activity use the key of ActivityName.None,
    /// so saving true for that would block them all.
    /// </summary>
    private static bool AreFirstTimeHintsShown(ActivityName activityName) => SavedData.GetIntOrDefault(activityName + HintsShownSuffix) == 1;
}
