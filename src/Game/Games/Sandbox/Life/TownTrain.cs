using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Crosses the town when the station calls it, and now and then by itself. It whistles when it is touched.</summary>
public sealed class TownTrain : Component, IPressHandler
{
    private const float Size = 0.44f;
    private const float RailsY = 1100; // on the map
    private const float CrossingSeconds = 12;
    private const float FirstPause = 25, Pause = 50, PauseWithFriends = 5;
    private const int Wagons = 5, Taken = 3; // the others wait for friends whom the child brings

    private readonly AudioPlayerFunctionality whistle = "Sandbox/Whistle";
    private readonly float start = Props.At(4800, 0).X + 1.5f;
    private readonly float end = Props.At(0, 0).X - 9.5f;
    private float rest = FirstPause;
    private Tween crossing;
    private AudioObject? chuffing;
    private Attraction seats = null!;

    public required Town Town { get; init; }

    public static TownTrain Add(Town town)
    {
        var node = town.Scene.Add("Train", Props.At(0, RailsY));
        node.Scale = new(Size);
        node.Add(new SortingGroupOrderByY { OrderOffset = Town.Standing });
        AddPassenger(0).AddWumble("Passenger", WumbleSkins.StrawberryFluff, height: 3);
        AddPassenger(1).Put(ThingCow, 960, 540, 1.1f, pivot: new(128, 244));
        AddPassenger(2).AddWumble("Passenger", WumbleSkins.NatureFluff, height: 3);
        ToyTrain.Add(node, Wagons, WumbleSkins.BubbleFluff, smokeOrder: Town.Standing + SortingGroupOrderByY.GetSortingOrder(node.Y) + 1);
        node.Add(new BoxCollider { Offset = new(8, 2), Size = new(21, 4) });
        var train = node.Add(new TownTrain { Town = town });
        train.seats = node.Add(new Attraction { Town = town, FriendSize = 0.88f, IsBefore = true, Joined = train.Whistle });
        for (var i = Taken; i < Wagons; i++)
            train.seats.Seat(node, WagonPlace(i));
        return train;

        Node AddPassenger(int wagon) => node.Add("Passenger", WagonPlace(wagon));

        static Vector3 WagonPlace(int wagon) => new(ToyTrain.FirstWagon + wagon * ToyTrain.WagonStep, ToyTrain.WagonFloor, 0);
    }

    public void Cross()
    {
        if (crossing.IsRunning)
            return;
        rest = Pause;
        Node.X = start;
        chuffing = AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/Sandbox/Train"), Node, loop: true, volume: 0.8f);
        Node.MoveXTo(end, CrossingSeconds, Ease.Linear).Play(ref crossing, () => chuffing?.StopSound());
    }

    public void OnPressed(PointerEvent pointer) => Whistle();

    private void Whistle()
    {
        whistle.Play();
        Town.Answer("Station", Node.ToWorld(new(0, 4, 0)));
    }

    protected override void OnCreated() => Node.X = start;

    protected override void OnStep()
    {
        rest -= Time.Delta;
        if (!seats.IsEmpty && !crossing.IsRunning)
            rest = MathF.Min(rest, PauseWithFriends); // nobody is away for long
        if (rest <= 0)
            Cross();
    }
}
