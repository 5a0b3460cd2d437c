namespace Zudadezadar.Gameplay.Shared;

/// <summary>Says whether a hand may come to help with a step.</summary>
public sealed class TutorialHandActivator
{
    /// <summary>How long a child may hesitate before a hand comes, in seconds.</summary>
    public const float IntervalBetweenTutorialHands = 2;

    private bool isActivationAllowed = true;

    /// <summary>Somebody is being shown something, by whomever.</summary>
    public static bool IsAnyTutorialHandActive => HintHandManager.IsHinting;

    public bool IsActive => Hint?.IsShowing == true;

    /// <summary>Knows for how long the child has hesitated, and brings the hand. There is one once the scene has begun.</summary>
    internal IdleHint? Hint
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    /// <summary>The step runs.</summary>
    internal bool IsActionStarted
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    /// <summary>Whenever it is allowed, the child may first hesitate as long as before.</summary>
    public void SetActivationAllowed(bool allowed)
    {
        isActivationAllowed = allowed;
        if (allowed)
            Hint?.Rest();
        Update();
    }

    public bool IsBetweenTutorialIntervalCompleted() => Hint?.IsDue == true;

    public bool TryActivateTutorialHand()
    {
        if (Hint is not { IsEnabled: true } || IsActive || IsAnyTutorialHandActive || !IsBetweenTutorialIntervalCompleted())
            return false;
        ActivateTutorialHand();
        return true;
    }

    /// <summary>However short the child has hesitated.</summary>
    public void ActivateTutorialHand() => Hint?.ShowNow();

    public void TryDeactivateTutorialHand()
    {
        if (IsActive)
            Hint?.Rest();
    }

    private void Update() => Hint?.IsEnabled = IsActionStarted && isActivationAllowed;
}
