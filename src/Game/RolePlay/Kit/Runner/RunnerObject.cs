namespace Zudadezadar.Gameplay.Shared;

/// <summary>Comes towards the runner on the road. It needs a collider on its object.</summary>
public abstract class RunnerObject : Component
{
    /// <summary>It has left the screen or was taken: its generator may use it again.</summary>
    public bool IsGone { get; protected set; }

    /// <summary>It is put on the road, for the first time or once more.</summary>
    public virtual void Spawned() => IsGone = false;

    /// <summary>The runner has met it.</summary>
    public abstract void Meet(Vector3 place);
}
