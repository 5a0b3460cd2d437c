using static Wumbles.Art.Games.Shared;

namespace Wumbles.Characters;

/// <summary>
/// A toy engine with a driver and its wagons, whose front is on the left. Whoever moves its object drives it: the wheels turn and the
/// chimney puffs.
/// </summary>
public sealed class ToyTrain : Component, IUsesPictures
{
    public const float WagonStep = 2.99f;
    public const float FirstWagon = 4.12f;

    /// <summary>What stands on a wagon, above the rails.</summary>
    public const float WagonFloor = 0.62f;

    private readonly List<Node> wheels = [];
    private float latestX;
    private float puffTime;

    public required ParticleTemplate Smoke { get; init; }

    /// <param name="rails">An object on the rails; it may be smaller.</param>
    /// <param name="order">The engine's; the wagons are drawn far before it, and what stands on them between.</param>
    public static ToyTrain Add(Node rails, int wagons, WumbleSkins driver, int order = 0, int smokeOrder = 100)
    {
        var train = rails.Add(new ToyTrain { Smoke = new(puff, smokeOrder, Scale: rails.Scale.X) });
        var middle = new Vector3(0, 2.3f, 0);
        rails.Add("Back", middle).AddParts(TrainEngine, order, "back");
        var wumble = rails.AddWumble("Driver", driver, new(1.07f, 1.9f, 0), 2.1f, order + 1);
        wumble.SkeletonAnimation.TakeOff("tuft").TakeOff("top"); // nothing looks out below the cap
        wumble.SetAttachments(WumbleAttachmentsGroupName.TrainDriver);
        rails.Add("Front", middle).AddParts(TrainEngine, order + 3, "front");
        foreach (var (x, y, scale) in ((float, float, float)[])[(1.42f, 0.62f, 0.98f), (-1.3f, 0.44f, 0.7f), (-0.22f, 0.44f, 0.7f)])
            train.AddWheel(x, y, scale, order + 4);
        for (var i = 0; i < wagons; i++)
        {
            var x = FirstWagon + i * WagonStep;
            rails.Add("Wagon", new(x, 0.46f, 0)).Add(new SpriteRenderer { Sprite = TrainWagon, Order = order + 30 });
            train.AddWheel(x - 0.78f, 0.33f, 0.52f, order + 31);
            train.AddWheel(x + 0.78f, 0.33f, 0.52f, order + 31);
        }
        rails.Add(new WheelRotator { Wheels = train.wheels, Radius = 0.64f });
        return train;
    }

    public void ListPictures(PictureNeeds needs) => Smoke.Effect.ListPictures(needs);

    protected override void OnStarted() => latestX = Node.X;

    protected override void OnStep()
    {
        var hasMoved = Node.X != latestX;
        latestX = Node.X;
        if (!hasMoved)
            return;
        puffTime -= Time.Delta;
        if (puffTime > 0)
            return;
        puffTime = 0.3f;
        ParticlesPlayer.PlayParticlesSimple(Smoke, Node.ToWorld(new(-1.4f, 4.2f, 0)));
    }

    private static readonly ParticleEffect puff = new()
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
    };

    private void AddWheel(float x, float y, float scale, int order)
    {
        var wheel = Node.Add("Wheel", new(x, y, 0));
        wheel.Scale = new(scale);
        wheel.Add(new SpriteRenderer { Sprite = TrainWheel, Order = order });
        wheels.Add(wheel);
    }
}
