namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>
/// A hammer that comes, swings, and goes again: from nowhere, or from the paw that holds it. Its object turns about the end of its handle.
/// </summary>
public sealed class HammerController : Component
{
    private const float WindupAngle = -45;
    private const float HitAngle = 60;
    private const float FadeSeconds = 0.1f;

    private Tween swing;
    private Action? pendingImpact;

    /// <summary>From what is hit to the end of the handle.</summary>
    public Vector3 Offset { get; init; } = new(3.4f, 0, 0);

    /// <summary>It flies out of this paw and back into it.</summary>
    public HoldingArm? Holder { get; init; }

    public AudioPlayerFunctionality? HitSound { get; init; }

    public IReadOnlyList<ParticleTemplate> HitParticles { get; init; } = [Effects.Stars];

    public void Hit(Vector3 place, Action onImpact)
    {
        pendingImpact?.Invoke(); // the one before was meant as well
        pendingImpact = onImpact;
        Motion.Sequence(
            Come(place + Offset),
            Node.ScaleTo(new Vector3(1, 1.2f, 1), 0.05f, Ease.OutSine),
            Motion.Together(Node.TurnTo(HitAngle, 0.08f, Ease.OutExpo), Node.ScaleTo(new Vector3(1, 0.8f, 1), 0.07f, Ease.InSine)),
            Motion.Call(() => Land(place)),
            Motion.Together(Node.TurnTo(0, 0.3f, Ease.OutBack), Node.ScaleTo(1, 0.3f, Ease.OutBack)),
            Go()).Play(ref swing);
    }

    protected override void OnCreated()
    {
        if (Holder != null)
            return;
        Get<SpriteRenderer>()!.Alpha = 0;
        Node.Active = false;
    }

    private Motion Come(Vector3 place)
    {
        if (Holder != null)
        {
            Holder.IsCarried = true;
            return Motion.Together(Node.TurnTo(WindupAngle, 0.15f, Ease.InQuad), Node.MoveWorldTo(place, 0.15f, Ease.OutQuad));
        }
        Node.Active = true;
        Node.WorldPosition = place;
        return Motion.Together(Node.TurnTo(WindupAngle, 0.12f, Ease.InQuad), Get<SpriteRenderer>()!.FadeTo(1, FadeSeconds, Ease.Linear));
    }

    private Motion Go() => Holder != null
        ? Motion.Call(() => Holder.IsCarried = false)
        : Motion.Sequence(Get<SpriteRenderer>()!.FadeTo(0, FadeSeconds, Ease.Linear), Motion.Call(() => Node.Active = false));

    private void Land(Vector3 place)
    {
        HitSound?.Play();
        foreach (var effect in HitParticles)
            ParticlesPlayer.PlayParticlesSimple(effect, place);
        ObjectShakeAction.Shake(Session.MainCamera!.Node).Play();
        var impact = pendingImpact;
        pendingImpact = null;
        impact?.Invoke();
    }
}
