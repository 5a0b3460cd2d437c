namespace Activities.DozoViZeza;

/// <summary>The hungry Wumbles, from the counter back into the garden.</summary>
public sealed class WumblesQueue : Component
{
    private const float Height = 6.3f;
    private const float ExitSeconds = 2;
    private const float ShiftSeconds = 1.15f;
    private const float GrabSeconds = 0.5f;
    private const int FrontOrder = -20;

    private static readonly (Vector3 Foot, float Scale)[] places =
    [
        (At(1016, 808), 0.92f), (At(712, 764), 0.65f), (At(492, 713), 0.53f), (At(316, 680), 0.44f), (At(176, 657), 0.38f), (At(80, 643), 0.34f), (At(0, 650), 0.3f),
    ];

    private readonly Queue<WumbleNPCAnimator> waiting = new();

    public required IReadOnlyList<WumbleNPCAnimator> SpawnedWumbles { get; init; }

    public required IReadOnlyList<WumbleSkins> Skins { get; init; }

    public WumbleNPCAnimator? CurrentActiveWumble => waiting.TryPeek(out var first) ? first : null;

    public static WumblesQueue Add(Node scene, int count)
    {
        var node = scene.Add("Queue");
        var skins = Enum.GetValues<WumbleSkins>().ToList().Shuffled().Take(count).ToArray();
        var wumbles = new WumbleNPCAnimator[count];
        for (var i = 0; i < count; i++)
        {
            wumbles[i] = node.AddWumbleNpc($"{skins[i]}", skins[i], places[i].Foot, Height, FrontOrder - i);
            wumbles[i].Node.Scale = new(places[i].Scale);
            KeepsCompany.Let(wumbles[i]);
        }
        return node.Add(new WumblesQueue { SpawnedWumbles = wumbles, Skins = skins });
    }

    /// <summary>The one who was served leaves with its plate, and the others step up.</summary>
    public IEnumerator<Wait?> ShiftQueue(Plate plate)
    {
        var served = waiting.Dequeue();
        yield return Wait.Seconds(GrabSeconds);
        served.PlayWalkRightAnimation();
        var exit = Session.MainCamera!.Outside(Direction.Right, Height);
        plate.SlideRight(exit, ExitSeconds);
        served.Node.MoveWorldTo(served.Node.WorldPosition with { X = exit }, ExitSeconds, Ease.InSine).Play(() => served.Node.Active = false);
        yield return Wait.Seconds(0.8f);
        if (waiting.Count == 0)
            yield break;
        var place = 0;
        foreach (var wumble in waiting)
        {
            var (foot, scale) = places[place++];
            wumble.PlayWalkRightAnimation();
            Motion.Together(wumble.Node.MoveWorldTo(foot, ShiftSeconds, Ease.InOutSine), wumble.Node.ScaleTo(scale, ShiftSeconds, Ease.InOutSine)).Play(wumble.PlayRandomIdleAnimation);
        }
        yield return Wait.Seconds(ShiftSeconds);
    }

    protected override void OnCreated()
    {
        foreach (var wumble in SpawnedWumbles)
            waiting.Enqueue(wumble);
    }

    private static Vector3 At(float x, float y) => new(x / 100 - 9.6f, 5.4f - y / 100, 0);
}
