namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>A hammer that strikes where it is told to, and shakes the picture when it lands.</summary>
public sealed class HammerController : Component
{
    private readonly ObjectShakeFunctionality cameraShakeFunctionality = new();
    private Action? pendingImpact;

    public AudioPlayerFunctionality? HitSound { get; init; }

    public void Hit(Vector3 place, Action onImpact)
    {
        pendingImpact?.Invoke(); // the one before was meant as well
        pendingImpact = onImpact;
        Get<HammerAnimator>()!.PlayHitAnimation(place, () => Land(place));
    }

    protected override void OnCreated()
    {
        Node.GetOrAdd<HammerAnimator>();
        Node.GetOrAdd<HammerHitParticles>();
    }

    private void Land(Vector3 place)
    {
        HitSound?.Play();
        Get<HammerHitParticles>()!.Play(place);
        cameraShakeFunctionality.Shake(Session.MainCamera!.Node);
        var impact = pendingImpact;
        pendingImpact = null;
        impact?.Invoke();
    }
}
