namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>A hammer that strikes where it is told to, and shakes the picture when it lands.</summary>
public sealed class HammerController : Component
{
    private readonly ObjectShakeFunctionality cameraShakeFunctionality = new();
    private Action? pendingImpact;

    public AudioPlayerFunctionality? HitSound { get; init; }

    /// <inheritdoc cref="HammerAnimator.PlayHitAnimation"/>
    public void Hit(Func<Vector3> place, Action onImpact)
    {
        pendingImpact?.Invoke(); // the one before was meant as well
        pendingImpact = onImpact;
        Get<HammerAnimator>()!.PlayHitAnimation(place, () => Land(place));
    }

    /// <summary>Strikes what doesn't count, unless it is busy.</summary>
    public void Knock(Func<Vector3> place, Action onLanded)
    {
        if (pendingImpact != null || !Get<HammerAnimator>()!.IsAtRest)
            return;
        Get<HammerAnimator>()!.PlayHitAnimation(place, () =>
        {
            HitSound?.Play();
            onLanded();
        });
    }

    protected override void OnCreated()
    {
        Node.GetOrAdd<HammerAnimator>();
        Node.GetOrAdd<HammerHitParticles>();
    }

    private void Land(Func<Vector3> place)
    {
        HitSound?.Play();
        Get<HammerHitParticles>()!.Play(place);
        cameraShakeFunctionality.Shake(Session.MainCamera!.Node);
        var impact = pendingImpact;
        pendingImpact = null;
        impact?.Invoke();
    }
}
