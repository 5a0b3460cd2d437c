using Audio;
using Utility;
using Wumbles.Characters;
using static Wumbles.Art.Games.SortingWorld;

namespace Activities.SortingWorld;

/// <summary>Brings a box on each wagon, waits until they have hopped off, and leaves.</summary>
public sealed class Train : Component
{
    private const float WagonStep = 2.99f;
    private const float FirstWagon = 4.4f;
    private const float RailsY = -2.98f;
    private const float BoxY = 0.62f; // above the rails
    private const float Far = 16;
    private const float StopBesideWatcher = -3.6f; // hides nobody
    private const float FarthestStop = -6.9f;
    private const float LastWagonX = 8;
    private const float ArriveSeconds = 2.4f;
    private const float LeaveSeconds = 1.6f;
    private const int Order = 5;

    private readonly List<Node> wheels = [];
    private Tween moveTween;
    private float latestX;
    private float puffTime;

    public static Train Add(Node scene, int wagons, WumbleSkins driver)
    {
        var node = scene.Add("Train", new(Far, RailsY, 0));
        var train = node.Add(new Train());
        var engine = node.Add("Engine", new(0, 2.3f, 0));
        engine.AddParts(TrainEngine, Order, "back").AddParts(TrainEngine, Order + 3, "front");
        node.AddWumble("Driver", driver, new(1.07f, 1.9f, 0), 2.1f, Order + 1).SetAttachments(WumbleAttachmentsGroupName.TrainDriver);
        foreach (var (x, y, scale) in ((float, float, float)[])[(1.42f, 0.62f, 0.98f), (-1.3f, 0.44f, 0.7f), (-0.22f, 0.44f, 0.7f)])
            train.AddWheel(x, y, scale, Order + 4);
        for (var i = 0; i < wagons; i++)
        {
            var x = FirstWagon + i * WagonStep;
            node.Add("Wagon", new(x, 0.46f, 0)).Add(new SpriteRenderer { Sprite = TrainWagon, Order = Order + 30 });
            train.AddWheel(x - 0.78f, 0.33f, 0.52f, Order + 31);
            train.AddWheel(x + 0.78f, 0.33f, 0.52f, Order + 31);
        }
        return train;
    }

    public IEnumerator<Wait?> Bring(IReadOnlyList<SortBox> boxes)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainWhistleSound"));
        var engine = AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainEngineSound"), loop: true);
        for (var i = 0; i < boxes.Count; i++)
        {
            var box = boxes[i].Node;
            box.SetParent(Node, keepWorld: false);
            box.Position = new(FirstWagon + i * WagonStep, BoxY, 0);
            box.Scale = boxes[i].HomeScale * MathF.Min(1, 2.7f / boxes[i].Width);
        }
        var lastInView = LastWagonX - FirstWagon - (boxes.Count - 1) * WagonStep;
        Node.MoveXTo(Math.Clamp(lastInView, FarthestStop, StopBesideWatcher), ArriveSeconds, Ease.OutSine).Play(ref moveTween);
        yield return Wait.Seconds(ArriveSeconds);
        engine?.StopSound(0.3f);
        for (var i = boxes.Count - 1; i >= 0; i--)
        {
            var box = boxes[i];
            box.Node.SetParent(box.HomeParent);
            box.Node.ScaleTo(box.HomeScale, 0.42f, Ease.OutQuad).Play();
            box.HopToPlace();
            yield return Wait.Seconds(0.12f);
        }
        yield return Wait.Seconds(0.5f);
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainWhistleSound"));
        Node.MoveXTo(-Far - 3 * WagonStep - 6, LeaveSeconds, Ease.InSine).Play(ref moveTween, () => Node.Active = false);
    }

    protected override void OnStep()
    {
        var way = Node.X - latestX;
        latestX = Node.X;
        if (way == 0)
            return;
        foreach (var wheel in wheels)
            wheel.Angle -= way / (0.64f * wheel.Scale.X) / Maths.DegreesToRadians;
        puffTime -= Time.Delta;
        if (puffTime > 0)
            return;
        puffTime = 0.3f;
        ParticlesPlayer.PlayParticlesSimple(puff, Node.WorldPosition + new Vector3(-1.4f, 4.2f, 0));
    }

    private static readonly ParticleTemplate puff = new(new()
    {
        Sprites = [SmokePuff],
        Duration = 0.05f,
        Burst = 1,
        Life = (1.1f, 1.5f),
        Speed = (0.8f, 1.2f),
        Direction = (50, 80),
        Size = (0.9f, 1.3f),
        SizeOverLife = new(new(0, 0.3f), new(1, 1)),
        AlphaOverLife = new(new(0, 0.9f), new(1, 0)),
    });

    private void AddWheel(float x, float y, float scale, int order)
    {
        var wheel = Node.Add("Wheel", new(x, y, 0));
        wheel.Scale = new(scale);
        wheel.Add(new SpriteRenderer { Sprite = TrainWheel, Order = order });
        wheels.Add(wheel);
    }
}
