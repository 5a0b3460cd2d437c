namespace Cutscenes;

/// <summary>Cutscenes with characters that are dressed when it is known which they are.</summary>
public sealed class SkeletalCutscenesManager : CutscenesManagerBase
{
    public void SetCutsceneSkeletonSkins<T>(T skinNames)
    {
        foreach (var cutscene in Cutscenes)
        {
            if (cutscene is ISkeletonSkinInjector<T> injector)
                injector.SetSkins(skinNames);
        }
    }
}
