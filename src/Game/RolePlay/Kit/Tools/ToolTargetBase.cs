namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something that a tool has to finish.</summary>
public abstract class ToolTargetBase : Component
{
    public bool IsCompleted { get; set; }

    public event Action<ToolTargetBase>? OnTargetCompleted;

    public void TargetComplete()
    {
        IsCompleted = true;
        OnTargetCompleted?.Invoke(this);
    }
}
