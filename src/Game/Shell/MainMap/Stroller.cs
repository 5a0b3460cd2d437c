using Activities;

namespace MainMap;

/// <summary>A Wumble that walks up and down the path, and stops now and then to look about.</summary>
public sealed class Stroller : Component
{
    private const float Speed = 1.25f;

    private float target;

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>How far it goes to both sides of its object's own parent.</summary>
    public required float Reach { get; init; }

    protected override void OnStarted() => Run(Stroll());

    private IEnumerator<Wait?> Stroll()
    {
        while (true)
        {
            yield return Wait.Seconds(Session.Random.Range(2f, 6f));
            target = Session.Random.Range(-Reach, Reach);
            if (MathF.Abs(target - Node.X) < 1.5f)
                continue;
            if (target > Node.X)
                Wumble.PlayWalkRightAnimation();
            else
                Wumble.PlayWalkLeftAnimation();
            while (Node.X != target)
            {
                yield return null;
                var x = Node.X + Math.Clamp(target - Node.X, -Speed * Time.Delta, Speed * Time.Delta);
                Node.Position = MapPath.At(x);
            }
            Wumble.PlayRandomIdleAnimation();
        }
    }
}
