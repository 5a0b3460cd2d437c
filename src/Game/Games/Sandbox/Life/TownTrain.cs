/*
 * Drives a toy train across the town from right to left, with three wagons taken and two left for
 * friends. OnStep counts down rest and calls Cross, which puts the train at its start; from then
 * on Drive moves it in each step until it is past the left edge. Drive brakes for a friend held
 * near a free seat, and for whoever IsWayTaken finds on the rails. The field waited carries the
 * state of a blocked way from step to step: how long it has lasted, and whether the train has
 * tooted yet.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Crosses the town when the station calls it, and now and then by itself. It whistles when it is touched.</summary>
public sealed class TownTrain : Component, IPressHandler
{
    private const float Size = 0.44f;
    private const float RailsY = 1100; // on the map
    private const float Speed = 4.6f;
    private const float Braking = 8;
    private const float DropHeight = 3;
    private const float Near = 1.1f;
    private const float Front = 1.1f, Length = 8, Height = 1.8f; // from its object
    private const float Sight = 2.5f;
    private const float SecondsToWait = 0.8f; // for who stands on the rails
    private const float FirstPause = 25, Pause = 50, PauseWithFriends = 5;
    private const int Wagons = 5, Taken = 3; // the others wait for friends whom the child brings

    private static readonly WumbleSkins[] travellers = [WumbleSkins.StrawberryFluff, WumbleSkins.TigerFluff, WumbleSkins.ParrotFluff, WumbleSkins.UnicornFluff];

    private readonly AudioPlayerFunctionality whistle = "role-play/Whistle";
    /// <summary>
    /// It drives towards smaller X, from 1.5 units beyond the map's right edge to 9.5 beyond the
    /// left one, so that its whole length of 8 has left the map.
    /// </summary>
    private readonly float start = Props.At(4800, 0).X + 1.5f;
    private readonly float end = Props.At(0, 0).X - 9.5f;
    private float rest = FirstPause;
    private float speed;
    private float waited;
    /// <summary>
    /// Kept up to date by Town.Carrying; null while nothing is carried.
    /// </summary>
    private SandboxDynamicItem? carried;
    private AudioObject? chuffing;
    private Attraction seats = null!;

    public required Town Town { get; init; }

    public required WumbleWorldSpineController Driver { get; init; }

    public bool IsCrossing { get; private set; }

    public static TownTrain Add(Town town)
    {
        var node = town.Scene.Add("Train", Props.At(0, RailsY));
        node.Scale = new(Size);
        // Ordering it once is enough, as the train moves only along X and its Y stays the same.
        node.Add(new SortingGroupOrderByY { OrderOffset = Town.Standing, UpdateMode = UpdateMode.OnEnableOnly });
        AddTraveller(0, town.Scene.Session.Random.Pick(travellers));
        AddPassenger(1).Put(ThingCow, 960, 540, 1.1f, pivot: new(128, 244));
        AddTraveller(2, WumbleSkins.NatureFluff);
        ToyTrain.Add(node, Wagons, WumbleSkins.BubbleFluff, smokeOrder: Town.Standing + SortingGroupOrderByY.GetSortingOrder(node.Y) + 1);
        node.Add(new BoxCollider { Offset = new(8, 2), Size = new(21, 4) });
        // Relies on ToyTrain.Add having run, as the Driver is looked up among the node's children.
        var train = node.Add(new TownTrain { Town = town, Driver = node.Child("Driver")!.Get<WumbleWorldSpineController>()! });
        train.seats = node.Add(new Attraction { Town = town, FriendSize = 0.88f, IsBefore = true, DropHeight = DropHeight, Joined = train.Whistle });
        // Wagons 0 to 2 have their passengers from above, so the seats are in 3 and 4.
        for (var i = Taken; i < Wagons; i++)
            train.seats.Seat(node, WagonPlace(i));
        return train;

        void AddTraveller(int wagon, WumbleSkins skin) => AddPassenger(wagon).AddWumble("Passenger", skin, height: 3).Node.Add(new SpineCharacterIdleAnimator());

        Node AddPassenger(int wagon) => node.Add("Passenger", WagonPlace(wagon));

        static Vector3 WagonPlace(int wagon) => new(ToyTrain.FirstWagon + wagon * ToyTrain.WagonStep, ToyTrain.WagonFloor, 0);
    }

    public void Cross()
    {
        // A call during a crossing must not put the train back to its start.
        if (IsCrossing)
            return;
        IsCrossing = true;
        speed = Speed;
        // The pause counts from the departure, so the crossing itself uses up part of it.
        rest = Pause;
        Node.X = start;
        chuffing = AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/Sandbox/Train"), Node, loop: true, volume: 0.8f);
    }

    public bool IsNear(Vector2 place, float distance)
    {
        // The object is near the front, and the wagons lie towards greater X. With a distance of
        // 0.8, way.X may run from -1.9 to 8.8 and way.Y from -0.8 to 2.6.
        var way = place - Node.Position.XY();
        return IsCrossing && way.X > -Front - distance && way.X < Length + distance && way.Y > -distance && way.Y < Height + distance;
    }

    public void OnPressed(PointerEvent pointer) => Whistle();

    private void Whistle()
    {
        whistle.Play();
        Town.Answer("Station", Node.ToWorld(new(0, 4, 0)));
    }

    protected override void OnCreated()
    {
        Node.X = start;
        Town.Carrying += item => carried = item;
    }

    protected override void OnStep()
    {
        if (IsCrossing)
            Drive();
        rest -= Time.Delta;
        // With a friend aboard, a rest of 30 seconds drops to 5 as soon as the train has arrived.
        if (!seats.IsEmpty && !IsCrossing)
            rest = MathF.Min(rest, PauseWithFriends); // nobody is away for long
        if (rest <= 0)
            Cross();
    }

    // It stops with a free wagon below whoever is to get on, as nobody can hit a moving one.
    private void Drive()
    {
        var isWanted = carried is { Kind.IsAlive: true } && seats.DistanceTo(carried) < Near;
        // From full speed it stops in 4.6 / 8 = 0.575 seconds and about 1.3 units, well within
        // Sight. While isWanted is true, the || skips IsWayTaken, so waited stands still and
        // nobody is sent off the rails.
        speed = Math.Clamp(speed + (isWanted || IsWayTaken() ? -1 : 1) * Braking * Time.Delta, 0, Speed);
        Node.X -= speed * Time.Delta;
        if (Node.X > end)
            return;
        IsCrossing = false;
        chuffing?.StopSound();
    }

    // Whoever stands there hops aside after a moment, and at once if the train stands over it already.
    private bool IsWayTaken()
    {
        var isTaken = false;
        for (var i = 0; i < Town.Items.Count; i++)
        {
            var item = Town.Items[i];
            // The gap between the front and the near side of the item. With the train at 10, the
            // item at 6 and a Room of 0.5 it is 10 - 1.1 - 6 - 0.5 = 2.4, just within Sight.
            var ahead = Node.X - Front - item.Node.X - item.Kind.Room;
            if (item.IsHeld || !Town.Ground.IsOnRails(item.Node.Position) || ahead > Sight || item.Node.X > Node.X + Length)
                continue;
            // Only what is still before the front stops the train; below zero the item is level
            // with it and hops aside while the train rolls on.
            isTaken |= ahead > 0;
            // Whoever is busy may be hopping away already and isn't sent again.
            if (!item.IsBusy && (ahead < 0 || waited > SecondsToWait))
                MakeWay(item);
        }
        // waited is zero only in the first step of a blocked way, so the loud toot comes once; the
        // two soft ones come in the first step in which the way is free again.
        if (isTaken && waited == 0)
            Toot();
        else if (!isTaken && waited > 0)
            Motion.Sequence(Motion.Call(TootSoftly), Motion.Pause(0.45f), Motion.Call(TootSoftly)).Play();
        waited = isTaken ? waited + Time.Delta : 0;
        return isTaken;
    }

    /// <summary>
    /// The others make room only when the item has reached its new place.
    /// </summary>
    private void MakeWay(SandboxDynamicItem item) => item.Do(_ => Motion.Sequence(item.GoTo(Town.Ground.BesideRails(item.Node.Position)), Motion.Call(() => Crowd.MakeRoom(item))));

    private void Toot()
    {
        // The driver is startled in any case; sound, narrator and notice are kept for when the
        // train's object is in view.
        Driver.PlayAnimation(WumbleSpineAnimationName.Surprised, loop: false, Driver.PlayRandomIdleMixAnimation);
        if (!Town.View.Contains(Node.Position.XY()))
            return;
        whistle.Play();
        Town.Narrator.Tell("Rails");
        Town.Notice(Node.Position);
    }

    private void TootSoftly() => AudioController.TryPlaySoundOnObject(whistle.Settings[0].Clips[0], Node, volume: 0.3f);
}
