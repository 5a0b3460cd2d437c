/*
 * Sends one dressed-up car along the road from left to right, waits, and sends it again. OnStep
 * has three states: while the car's node is off, rest counts down to SetOff; while stop is above
 * zero, the car stands still after a touch; otherwise Meet looks at each item in the town, and
 * Leave ends the drive beyond the right edge. Meet picks MakeRoom before the car, Cheer beside it
 * and Roll behind it, and remembers in ahead and passed who has answered. Leave has to empty both,
 * or friends would ignore the next drive.
 */
using Zudadezadar.Gameplay.Mechanic;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// The car that the child has dressed up in the garage drives through the town now and then. Others make room, friends run to the
/// kerb, and each jumps as it passes.
/// </summary>
public sealed class GarageCar : Component
{
    private const float Size = 0.31f; // little longer than the bus
    private const float RoadY = 730, UpperKerb = 622, LowerKerb = 762; // on the map
    private const float FirstPause = 25, Pause = 120;
    private const float Speed = 2.2f;
    private const float HornAhead = 1.5f; // seconds
    private const float HalfLength = 1.8f;
    private const float Behind = 2.2f; // who rolls back then doesn't touch it
    private const float SeenFrom = 5, HeardFrom = 3.6f; // before and beside it
    private const float StopSeconds = 1.6f;
    private const float GlanceSeconds = 0.8f; // after the car

    /// <summary>
    /// Joy builds a new template at each call, so one is kept for all the bursts along the way.
    /// </summary>
    private readonly ParticleTemplate joy = Joy;
    private readonly Dictionary<SandboxDynamicItem, Vector3> ahead = []; // and where it stood before it came to the kerb
    private readonly HashSet<SandboxDynamicItem> passed = [];
    private readonly float road = Props.At(0, RoadY).Y, kerb = Props.At(0, UpperKerb).Y;
    private float rest = FirstPause;
    private float stop;
    private ObjectPositionXMover mover = null!;
    private Tween trick;

    public required Town Town { get; init; }

    public required GrannysCar Car { get; init; }

    public Node? OnRoof { get; init; }

    /// <summary>For a child that has dressed one up.</summary>
    public static void Add(Town town)
    {
        if (CarParts.Chosen.Count == 0)
            return;
        var car = GrannysCar.Add(town.Scene, Town.Standing + SortingGroupOrderByY.GetSortingOrder(Props.At(0, RoadY).Y));
        car.Node.Active = false;
        car.ChangeDriver();
        // The component sits on a node of its own, as OnStep has to count down rest while the
        // car's node is off.
        town.Scene.Add("Road").Add(new GarageCar { Town = town, Car = car, OnRoof = CarParts.PutOnChosen(car) });
        town.Scene.Add(new LaterPictures { Effects = [Joy] });
    }

    protected override void OnCreated()
    {
        mover = Car.Node.Add(new ObjectPositionXMover { MovementFunctionality = new(Car.Node, Speed) });
        Car.Touched += Stop;
    }

    protected override void OnStep()
    {
        if (!Car.Node.Active)
        {
            if ((rest -= Time.Delta) <= 0)
                SetOff();
            return;
        }
        // Meet is skipped while the car stands, so nobody makes room or cheers until it rolls on.
        if (stop > 0)
        {
            if ((stop -= Time.Delta) <= 0)
                mover.StartMovement();
            return;
        }
        for (var i = 0; i < Town.Items.Count; i++)
            Meet(Town.Items[i]);
        if (Car.Node.X > Props.At(4800, 0).X + HalfLength)
            Leave();
    }

    // From just beyond the edge of what the child sees.
    private void SetOff()
    {
        // Starts 1.8 + 2.2 * 1.5 = 5.1 units left of the view, so that its front comes into sight
        // about 1.5 seconds after the horn. Where the view reaches past the map, the map's left
        // edge counts instead.
        Car.Park(new(MathF.Max(Town.View.Min.X, Props.At(0, 0).X) - HalfLength - Speed * HornAhead, road, 0), Size);
        Car.Node.Active = true;
        Car.Honk();
        mover.StartMovement();
    }

    private void Leave()
    {
        mover.StopMovement();
        Car.Node.Active = false;
        rest = Pause;
        ahead.Clear();
        passed.Clear();
    }

    private void Meet(SandboxDynamicItem item)
    {
        // The car drives towards greater X, so way is above zero for what is still before it;
        // aside is above zero for what stands above the middle of the road.
        var (way, aside) = (item.Node.X - Car.Node.X, item.Node.Y - road);
        if (item.IsHeld || MathF.Abs(aside) > HeardFrom)
            return;
        // From 5 down to 1.8 units the car needs about 1.45 seconds, enough for a roll of 0.7.
        // TryAdd keeps MakeRoom from starting again in each step, and stores the old position for
        // the way back.
        if (way is > HalfLength and < SeenFrom && ahead.TryAdd(item, item.Node.Position))
            MakeRoom(item, aside);
        else if (way < -Behind && item.Kind.HasMotor && ahead.Remove(item, out var place) && item.Node.Y == kerb)
            Roll(item, place.Y);
        else if (way is < 0.5f and > -HalfLength && item.Kind.IsAlive && passed.Add(item))
            Cheer(item);
    }

    private void MakeRoom(SandboxDynamicItem item, float aside)
    {
        if (item.IsAfloat)
        {
            if (item.Kind.IsAlive)
                item.Do(Tricks.Hop);
        }
        else if (item.Kind.HasMotor && MathF.Abs(aside) < 0.8f)
        {
            // Vehicles go to the upper kerb from either side of the road's middle. Meet later
            // compares with exactly this Y before it rolls them back, so one that was moved to
            // another height meanwhile stays there.
            Roll(item, kerb);
        }
        else if (item.Kind.IsAlive)
        {
            // Whoever stands above the middle goes to the upper kerb, the others to the lower one,
            // so nobody has to cross in front of the car.
            var free = Crowd.FreeNear(item, Town.Ground.Below(item.Node.Position with { Y = Props.At(0, aside > 0 ? UpperKerb : LowerKerb).Y }));
            item.Join(_ => Motion.Sequence(item.Leap(Vector3.Lerp(item.Node.Position, free, 0.5f), 0.4f, 0.35f), item.Leap(free, 0.4f, 0.35f)));
            item.Goal = free;
            // Looks after the car until Cheer ends it.
            item.Node.GetBelow<WumbleNPCAnimator>()?.BeginFollowingWithBone(Car.Body);
        }
    }

    private static void Roll(SandboxDynamicItem item, float y) => item.Do(_ => item.Node.MoveYTo(y, 0.7f, Ease.InOutSine));

    private void Cheer(SandboxDynamicItem item)
    {
        item.Do(GoBack);
        ParticlesPlayer.PlayParticlesSimple(joy, item.Middle + new Vector3(0, 0.8f, 0));
        if (item.Node.GetBelow<WumbleNPCAnimator>() is not { } wumble)
            return;
        wumble.StopFollowingWithBone();
        wumble.PlayReaction(NPCResponseType.GoodChoice);
    }

    // At the kerb fountain and carousel would hide it.
    private Motion GoBack(SandboxDynamicItem item)
    {
        var cheer = Tricks.Hop(item);
        // Only a hop for whoever was not asked to make room, stands where it stood before, or is
        // on the water.
        if (!ahead.TryGetValue(item, out var place) || place == item.Node.Position || item.IsAfloat)
            return cheer;
        // The old place may be taken by now, so a free one near it is looked for.
        item.Goal = place = Crowd.FreeNear(item, place);
        return Motion.Sequence(cheer, Motion.Pause(GlanceSeconds), item.Leap(Vector3.Lerp(item.Node.Position, place, 0.5f), 0.4f, 0.35f), item.Leap(place, 0.4f, 0.35f));
    }

    // It has honked already; what stands on its roof jumps, too.
    private void Stop()
    {
        // A further touch while it stands only sets the 1.6 seconds anew.
        if (stop <= 0)
            mover.StopMovement();
        stop = StopSeconds;
        Town.Answer("Car", Car.Node.Position + new Vector3(0, 3, 0));
        // A running hop has to end first: place is read from where the thing is now, and in
        // mid-air that would become its new resting place.
        if (OnRoof == null || trick.IsRunning)
            return;
        var place = OnRoof.Position;
        OnRoof.HopTo(() => OnRoof.Parent!.ToWorld(place), 1.4f, 0.7f, Ease.Linear).Play(ref trick);
    }

    private static ParticleTemplate Joy => new(new()
    {
        Sprites = [Art.Particles.Heart, Art.Particles.Note],
        Colors = [Palette.Rose, Palette.Plum],
        Duration = 0.1f,
        Burst = 2,
        Life = (1, 1.6f),
        Speed = (0.5f, 0.9f),
        Direction = (70, 110),
        Size = (0.25f, 0.4f),
    }, Town.Bubble);
}
