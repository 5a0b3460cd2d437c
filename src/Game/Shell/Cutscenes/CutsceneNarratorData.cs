namespace Cutscenes;

/// <summary>One line that is spoken during a cutscene.</summary>
/// <param name="ForcePlay">Also where the narrator would otherwise keep silent.</param>
public readonly record struct CutsceneNarratorData(SoundClip? NarratorSound, bool ForcePlay = false, Action? OnBegin = null, Action? OnComplete = null);
