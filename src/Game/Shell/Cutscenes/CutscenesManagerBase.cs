using System.Diagnostics.CodeAnalysis;

namespace Cutscenes;

/// <summary>
/// Plays an activity's cutscenes one after the other. Their lines are heard on the first run only, until the child leaves
/// the activity through the menu.
/// </summary>
public class CutscenesManagerBase : Component
{
    private const string SkipCheat = "SkipCurrentCutscene";

    /// <summary>Outlives the scene: an activity that starts again does not tell everything again.</summary>
    private sealed class NarrationRecord
    {
        public Dictionary<CutsceneType, bool>? Played;
    }

    private Dictionary<CutsceneType, CutsceneObjectBase>? mappedCutscenes;
    private int nextCutsceneIndex;

    /// <summary>In the order in which they are played.</summary>
    public required IReadOnlyList<CutsceneObjectBase> Cutscenes { get; init; }

    private NarrationRecord Record => Session.Get<NarrationRecord>();

    protected override void OnEnabled() => CheatsMenu.RegisterCheat(SkipCheat, SkipCurrentCutscene);

    protected override void OnDisabled() => CheatsMenu.ClearCheatActions(SkipCheat);

    public void Initialize()
    {
        mappedCutscenes = [];
        Record.Played ??= [];
        foreach (var cutscene in Cutscenes)
        {
            cutscene.Initialize();
            mappedCutscenes.TryAdd(cutscene.Type, cutscene);
            Record.Played.TryAdd(cutscene.Type, false);
        }
    }

    public void BeginNextCutscene(Action? onCutsceneComplete)
    {
        if (Cutscenes.Count == 0)
        {
            Log.Info("No cutscenes available to play");
            return;
        }
        if (nextCutsceneIndex >= Cutscenes.Count)
        {
            Log.Info("No more cutscenes left to play");
            return;
        }
        var cutscene = Cutscenes[nextCutsceneIndex++];
        cutscene.BeginCutscene(onCutsceneComplete);
        (Record.Played ??= [])[cutscene.Type] = true;
    }

    public void SkipCurrentCutscene()
    {
        if (nextCutsceneIndex > 0)
            Cutscenes[nextCutsceneIndex - 1].TryEndCutscene();
    }

    public void DisableAllCutscenes()
    {
        foreach (var cutscene in Cutscenes)
            cutscene.IsActive = false;
    }

    public void TryAddNarratorDataToCutscene(CutsceneType cutsceneType, IEnumerable<CutsceneNarratorData> narratorData)
    {
        if (CutsceneExists(cutsceneType, out var cutscene) && (cutscene.ForcePlayNarration || !WasPlayed(cutsceneType)))
            cutscene.AddNarratorData(narratorData);
    }

    public bool CutsceneExists(CutsceneType cutsceneType, [NotNullWhen(true)] out CutsceneObjectBase? cutscene)
    {
        cutscene = null;
        if (mappedCutscenes == null)
            Log.Error("Cutscenes haven't been initialized. Call Initialize() first");
        else if (!mappedCutscenes.TryGetValue(cutsceneType, out cutscene))
            Log.Error($"Cutscene of type {cutsceneType} not found");
        return cutscene != null;
    }

    /// <summary>For a child who leaves: the next visit tells everything again.</summary>
    public void ClearCutsceneNarrationTracker() => Record.Played = null;

    public T? TryGetCutsceneObject<T>() where T : CutsceneObjectBase => Cutscenes.OfType<T>().FirstOrDefault();

    public void TryInjectDataToCutscene<T>(CutsceneType cutsceneType, T data)
    {
        if (!CutsceneExists(cutsceneType, out var cutscene))
            return;
        if (cutscene is IDataInjector<T> injector)
            injector.InjectData(data);
        else
            Log.Error($"Cutscene of type {cutsceneType} doesn't implement IDataInjector<{typeof(T).Name}> interface");
    }

    public void InjectDataToAllCutscenes<T>(T data)
    {
        foreach (var cutscene in Cutscenes)
            TryInjectDataToCutscene(cutscene.Type, data);
    }

    private bool WasPlayed(CutsceneType type) => Record.Played?.GetValueOrDefault(type) ?? false;
}
