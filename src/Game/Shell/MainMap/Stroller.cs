namespace MainMap;

/// <summary>A Wumble that walks up and down the path, stops now and then to look about, and greets whoever touches it.</summary>
public sealed class Stroller : Component
{
    private const float Speed = 1.25f;
    private const float ShortestWay = 1.5f;

    private Routine? stroll;

    public required WumbleNPCAnimator Wumble { get; init; }

    public required AnimatableButton Touch { get; init; }

    /// <summary>How far it goes to both sides of the middle of its stretch.</summary>
    public required float Reach { get; init; }

    protected override void OnStarted()
    {
        Touch.OnClick += Greet;
        stroll = Run(Stroll());
    }

    private void Greet()
    {
        stroll?.Stop();
        Wumble.MeetThePlayer(onMeetingFinished: () =>
        {
            stroll?.Stop();
            stroll = Run(Stroll());
        });
    }

    private IEnumerator<Wait?> Stroll()
    {
        while (true)
        {
            yield return Wait.Seconds(Session.Random.Range(2f, 6f));
            var target = Session.Random.Range(-Reach, Reach);
            if (MathF.Abs(target - Node.X) < ShortestWay)
                continue;
            if (target > Node.X)
                Wumble.PlayWalkRightAnimation();
            else
                Wumble.PlayWalkLeftAnimation();
            while (Node.X != target)
            {
                yield return null;
                var step = Speed * Time.Delta;
                Node.Position = MapPath.At(Node.X + Math.Clamp(target - Node.X, -step, step));
            }
            Wumble.PlayRandomIdleAnimation();
        }
    }
}
