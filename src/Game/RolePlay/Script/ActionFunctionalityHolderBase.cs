namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something that goes with a step, whatever the step does itself.</summary>
public abstract class ActionFunctionalityHolderBase
{
    public virtual void PlayOnActionStarted()
    {
    }

    /// <summary>The step has ended or was stopped.</summary>
    public virtual void StopLoops()
    {
    }

    public virtual void PlayOnActionCompleted()
    {
    }
}
