using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The officer looks through a magnifying glass, and now and then past it.</summary>
internal sealed class MagnifierInHand : Component
{
    private const float LookSeconds = 5;
    private const float RestSeconds = 1.2f;
    private const float LowerSeconds = 0.35f;

    private readonly Node glass;
    private readonly LensEye eye;
    private readonly HoldingArm arm;
    private Routine? looking;
    private Tween moving;

    /// <param name="order">Of its arm.</param>
    public MagnifierInHand(Node place, WumbleNPCAnimator officer, int order)
    {
        glass = place.Add("Magnifier", Props.At(630, 857));
        glass.Scale = new(0.98f);
        glass.Add(new ObjectDisappearAnimation { DisappearTime = 0.3f });
        // Its glass lies that far from the grip.
        eye = LensEye.Add(glass, new(-1.5f, 1.96f, 0), order + 1, officer.Get<SkeletonRenderer>()!);
        glass.Put(Magnifier, 960, 540, 1, order + 1, new(300, 356)).Position = default;
        arm = place.Add("Paw with the magnifier").Add(new HoldingArm
        {
            Wumble = officer.SpineController,
            Thing = glass,
            Order = order,
            HandleAngle = 38,
            Home = new(487, 468),
            MostSwing = 10, // its wide eye is seen while it is happy
            Sleeve = Patrol.Sleeve,
        });
    }

    /// <summary>It sees what it was looking for.</summary>
    public void Find()
    {
        looking?.Stop();
        moving.Stop();
        arm.IsCarried = false;
        eye.Widen();
    }

    public void PutDown()
    {
        arm.Node.Active = false;
        moving.Stop();
        glass.Get<ObjectDisappearAnimation>()!.PlayAnimation();
    }

    protected override void OnEnabled() => looking = Run(Look());

    private IEnumerator<Wait?> Look()
    {
        while (true)
        {
            yield return Yielder.Wait(LookSeconds);
            arm.IsCarried = true;
            Motion.Together(
                glass.MoveTo(glass.Position + new Vector3(0.3f, -0.9f, 0), LowerSeconds, Ease.InOutSine),
                glass.TurnTo(-25, LowerSeconds, Ease.InOutSine)).Play(ref moving);
            yield return Yielder.Wait(LowerSeconds + RestSeconds);
            arm.IsCarried = false;
        }
    }
}
