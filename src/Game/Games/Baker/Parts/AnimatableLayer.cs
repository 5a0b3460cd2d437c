namespace Zudadezadar.Gameplay.Baker;

/// <summary>Something that lives while a tool works on it.</summary>
public abstract class AnimatableLayer : Component
{
    /// <summary>Where a tool works on it; everywhere if left out.</summary>
    public Collider? InteractiveArea { get; init; }

    public bool IsAnimating { get; private set; }

    public virtual void SetIsInteracting(bool isInteracting) => IsAnimating = isInteracting;

    /// <param name="progress">Of the work, from 0 to 1.</param>
    public virtual void ShowProgress(float progress)
    {
    }
}
