namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Sits on a roof, and flies to another one when it is touched, or when it feels like it.</summary>
public sealed class Bird : Component, IPressHandler
{
    private const float Size = 0.55f;
    private const float Speed = 5;
    private const float Legs = 0.45f;

    /// <summary>On the map.</summary>
    private static readonly Vector2[] roofs = [new(1740, 366), new(1960, 366), new(2055, 240), new(1800, 716), new(3130, 738), new(3370, 738), new(1090, 1298), new(1600, 1298), new(2080, 1298), new(2560, 1298), new(3400, 1298)];

    private readonly AudioPlayerFunctionality chirp = "Sandbox/Bird";
    private int roof;
    private float rest;
    private Tween flight;
    private Tween flapping;

    public required Town Town { get; init; }

    public required List<int> TakenRoofs { get; init; }

    /// <summary>Its middle; the object itself stands on the roof.</summary>
    public required Node Picture { get; init; }

    public static void AddFlock(Town town, int count)
    {
        var order = Enumerable.Range(0, roofs.Length).ToArray();
        town.Scene.Session.Random.Shuffle(order);
        var taken = order[..count].ToList();
        foreach (var roof in order[..count])
        {
            var node = town.Scene.Add("Bird");
            node.Scale = new(Size);
            node.Add(new TreeRenderer { Order = Town.Flying });
            var picture = node.Add("Picture").AddParts(Wumbles.Art.Games.Sandbox.Bird);
            node.Add(new CircleCollider { Offset = new(0, 0.4f), Radius = 1.1f });
            node.Add(new Bird { Town = town, TakenRoofs = taken, Picture = picture, roof = roof });
        }
    }

    public void OnPressed(PointerEvent pointer)
    {
        chirp.Play();
        Town.Answer("Bird", Node.Position + new Vector3(0, 0.6f, 0));
        Fly();
    }

    protected override void OnCreated()
    {
        Node.Position = Place(roof);
        Rest();
    }

    protected override void OnStep()
    {
        if (flight.IsRunning)
            return;
        rest -= Time.Delta;
        if (rest <= 0)
            Fly();
    }

    private static Vector3 Place(int roof) => Props.At(roofs[roof].X, roofs[roof].Y);

    private void Rest()
    {
        rest = Session.Random.Range(8f, 25f);
        flapping.Stop();
        Picture.Position = new(0, Legs, 0);
        Picture.Part("wing").Scale = Vector3.One;
        // It looks about.
        flapping = Motion.Sequence(Motion.Pause(1.4f), Picture.Swing(8, 1, 0.5f), Motion.Pause(0.9f), Picture.Hop(0.15f)).Adorn();
    }

    private void Fly()
    {
        if (flight.IsRunning)
            return;
        var free = Enumerable.Range(0, roofs.Length).Where(other => !TakenRoofs.Contains(other)).OrderBy(other => Vector3.Distance(Place(other), Node.Position)).Take(4).ToArray();
        TakenRoofs.Remove(roof);
        roof = Session.Random.Pick(free);
        TakenRoofs.Add(roof);
        var goal = Place(roof);
        var distance = Vector3.Distance(goal, Node.Position);
        Picture.Scale = new(goal.X < Node.X ? -1 : 1, 1, 1);
        (Picture.Position, Picture.Angle) = (new(0, Legs, 0), 0);
        flapping.Stop();
        flapping = Picture.Part("wing").ScaleTo(new Vector3(1, -0.9f, 1), 0.09f, Ease.InOutSine).Loop(Cycle.Yoyo);
        Node.HopTo(goal, 1 + distance * 0.15f, 0.6f + distance / Speed, Ease.InOutSine).Play(ref flight, Rest);
    }
}
