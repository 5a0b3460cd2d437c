namespace Zudadezadar.Gameplay.Shared;

/// <summary>Says whether a hand may come to help with a step.</summary>
/// <param name="hint">Knows for how long the child has hesitated, and brings the hand.</param>
public sealed class TutorialHandActivator(IdleHint hint)
{
    private bool isActivationAllowed = true;

    /// <summary>Somebody is being shown something, by whomever.</summary>
    public static bool IsAnyTutorialHandActive => HintHandManager.IsHinting;

    public bool IsActive => hint.IsShowing;

    /// <summary>The step runs.</summary>
    internal bool IsNeeded
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    /// <summary>Once it is allowed again, the child may first hesitate as long as before.</summary>
    public void SetActivationAllowed(bool allowed)
    {
        isActivationAllowed = allowed;
        Update();
    }

    public bool IsBetweenTutorialIntervalCompleted() => hint.IsDue;

    public bool TryActivateTutorialHand()
    {
        if (!hint.IsEnabled || IsActive || IsAnyTutorialHandActive || !IsBetweenTutorialIntervalCompleted())
            return false;
        ActivateTutorialHand();
        return true;
    }

    /// <summary>However short the child has hesitated.</summary>
    public void ActivateTutorialHand() => hint.ShowNow();

    public void TryDeactivateTutorialHand()
    {
        if (IsActive)
            hint.Rest();
    }

    private void Update() => hint.IsEnabled = IsNeeded && isActivationAllowed;
}
