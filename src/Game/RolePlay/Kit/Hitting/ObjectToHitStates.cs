using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>What a thing does for a while.</summary>
public abstract class ObjectToHitStateBase : StateBase
{
    private Tween animation;

    public required ObjectToHit ObjectToHit { get; init; }

    protected ObjectsToHitLocations ObjectsLocations => ObjectToHit.Locations;

    public override void OnExit()
    {
        animation.Stop();
        base.OnExit();
    }

    /// <summary>The state is busy until it has ended.</summary>
    protected void PlayAnimation(Motion motion) => motion.Play(ref animation, () => IsWorking = false);
}

/// <summary>It comes out at any free place.</summary>
public class AppearState : ObjectToHitStateBase
{
    private const float InSightAfter = 0.25f; // of its way out

    private Node? location;

    // Without a free place it tries again: somebody will go soon.
    public override bool CanEnter() => TryGetEmptyLocation(out location);

    public override void OnEnter()
    {
        base.OnEnter();
        ObjectsLocations.OccupyLocation(ObjectToHit, location!);
        var coming = ObjectToHit.ComeOut(location!);
        PlayAnimation(Motion.Together(coming, Motion.Sequence(Motion.Pause(coming.Length * InSightAfter), Motion.Call(ObjectToHit.CatchFingers))));
    }

    protected virtual bool TryGetEmptyLocation([NotNullWhen(true)] out Node? location)
    {
        var locations = ObjectsLocations.GetEmptyLocations();
        location = locations.Count > 0 ? Session.Random.Pick(locations) : null;
        return location != null;
    }
}

/// <summary>It comes out at its own place and nowhere else.</summary>
public sealed class TutorialAppearState : AppearState
{
    public required Node ObjectsLocationForTutorial { get; init; }

    protected override bool TryGetEmptyLocation([NotNullWhen(true)] out Node? location)
    {
        location = ObjectsLocations.IsEmpty(ObjectsLocationForTutorial) ? ObjectsLocationForTutorial : null;
        return location != null;
    }
}

/// <summary>It goes by itself. For the first half of the way it can still be hit.</summary>
public sealed class HideState : ObjectToHitStateBase
{
    public override void OnEnter()
    {
        base.OnEnter();
        var hiding = ObjectToHit.Hide();
        PlayAnimation(Motion.Together(hiding, Motion.Sequence(Motion.Pause(hiding.Length / 2), Motion.Call(ObjectToHit.LetFingersThrough))));
    }
}

/// <summary>A finger has met it: it waits for the hammer, answers the blow, and goes.</summary>
public sealed class HitState : ObjectToHitStateBase
{
    private bool isClickDetected;

    /// <summary>The hammer has landed.</summary>
    public event Action? OnHit;

    public void DetectClick() => isClickDetected = true;

    public override bool CanEnter()
    {
        var canEnter = isClickDetected;
        isClickDetected = false;
        return canEnter;
    }

    public override void OnEnter()
    {
        base.OnEnter();
        ObjectToHit.LetFingersThrough(); // once for each time that it comes out
        ObjectToHit.Hammer.Hit(ObjectToHit.PlaceToHit, () =>
        {
            PlayAnimation(ObjectToHit.AnswerHit());
            OnHit?.Invoke();
        });
    }
}
