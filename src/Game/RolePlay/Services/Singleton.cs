namespace Zudadezadar;

/// <summary>A helper of which each place has one. It is made when first asked for, so that no place can forget it.</summary>
public abstract class Singleton<T> : Utility.MonoSingleton<T> where T : Singleton<T>, new()
{
    /// <summary>It goes on when the scene changes.</summary>
    public virtual bool DontDestroyOnLoad => false;

    /// <summary>False for a second one, which is about to go.</summary>
    public bool IsInstance() => Utility.Singleton<T>.Instance == this;

    protected override void ValidAwake()
    {
        if (DontDestroyOnLoad)
            Node.KeepAcrossScenes();
    }
}
