namespace Activities.ColorCups;

/// <summary>A friend waits at one end of the rainbow. Each new ribbon takes it to the other end.</summary>
public sealed class RainbowSlide : Component
{
    private const float HopSeconds = 0.4f;
    private const float UpSeconds = 0.7f;
    private const float DownSeconds = 0.6f;
    private const float Lean = 0.65f; // of the rainbow's tilt: it doesn't lie down at the ends
    private const float SizeOnTop = 0.88f; // it is farther away there

    private readonly Queue<Color> colors = new();
    private bool isRight;

    public required WumbleNPCAnimator Friend { get; init; }

    public required Rainbow Rainbow { get; init; }

    /// <summary>What it stands on: the left one, then the right one.</summary>
    public required IReadOnlyList<Node> Clouds { get; init; }

    /// <summary>In degrees: how high above its ends the rainbow is free of glasses.</summary>
    public required float Start { get; init; }

    public bool IsRiding { get; private set; }

    public void Ride(Color color)
    {
        colors.Enqueue(color);
        if (!IsRiding)
            Run(RideAll());
    }

    private IEnumerator<Wait?> RideAll()
    {
        IsRiding = true;
        while (colors.TryDequeue(out var color))
            yield return Wait.For(RideOne(color));
        IsRiding = false;
        Friend.PlayReaction(NPCResponseType.Success);
    }

    private IEnumerator<Wait?> RideOne(Color color)
    {
        var node = Friend.Node;
        var size = node.Scale;
        var hasArrived = false;
        Friend.StopFollowingWithBone();
        Friend.PlayJumpAnimation();
        Rainbow.Begin(color, fromRight: isRight);
        Motion.Together(
            node.HopTo(Place(0), 0.8f, HopSeconds, Ease.InOutSine),
            node.TurnTo(Lean * Tilt(0), HopSeconds, Ease.InOutSine)).Play();
        yield return Wait.Seconds(HopSeconds);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Sparkles01);
        Motion.Sequence(
            Motion.Value(0, 0.5f, UpSeconds, Ease.OutSine, Slide, node),
            Motion.Value(0.5f, 1, DownSeconds, Ease.InQuad, Slide, node)).Play(() => hasArrived = true);
        while (!hasArrived)
            yield return null;
        isRight = !isRight;
        var cloud = Clouds[isRight ? 1 : 0];
        Motion.Together(
            node.HopTo(cloud.WorldPosition, 0.6f, HopSeconds, Ease.InOutSine),
            node.TurnTo(0, HopSeconds, Ease.OutSine)).Play();
        yield return Wait.Seconds(HopSeconds);
        node.Scale = size;
        node.PunchScale(size * new Vector3(0.15f, -0.15f, 0), 0.4f, 3).Play();
        cloud.PunchPosition(new(0, -0.2f, 0), 0.5f, 3).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, cloud.WorldPosition);

        void Slide(float share)
        {
            node.WorldPosition = Place(share);
            node.Angle = Lean * Tilt(share);
            node.Scale = size * (1 - (1 - SizeOnTop) * MathF.Sin(share * MathF.PI));
            Rainbow.Show(share);
        }
    }

    private float Tilt(float share) => (isRight ? -1 : 1) * Maths.Lerp(90 - Start, Start - 90, share);

    private Vector3 Place(float share) => Rainbow.OnTop(Tilt(share));
}
