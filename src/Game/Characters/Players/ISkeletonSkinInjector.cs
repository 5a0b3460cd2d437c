namespace Wumbles.Characters;

/// <summary>Part of a cutscene whose characters are dressed when it is known which they are.</summary>
public interface ISkeletonSkinInjector<in T>
{
    void SetSkins(T skinNames);
}
