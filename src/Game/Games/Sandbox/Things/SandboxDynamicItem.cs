namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Stands in the town with its feet on its object's place, can be carried about, and answers a tap.</summary>
public sealed class SandboxDynamicItem : Component
{
    private const float SmallestTouch = 1.4f;
    private const float TapWander = 0.3f; // a finger that goes no further has tapped
    private const float LiftHeight = 0.3f;
    private const float FallSpeed = 12;
    private const float LightHeight = 190; // in its drawing

    private readonly AudioPlayerFunctionality pickUp = "role-play/PickUp";
    private readonly AudioPlayerFunctionality putDown = "role-play/PutDown";
    private readonly AudioPlayerFunctionality splash = "Sandbox/Splash";
    private Node? light;
    private Vector3 home;
    private float latestX;
    private Ride? latestRide; // from which a finger took it
    private bool leaps;
    private Tween moving;
    private Tween trick;

    public required Town Town { get; init; }

    public required SandboxItemKind Kind { get; init; }

    /// <summary>Tells its kind from all others.</summary>
    public string LibraryItemId => Kind.Id;

    public required ItemPose Pose { get; init; }

    public required DraggableObject Dragging { get; init; }

    public required SortingGroupOrderByY Sorting { get; init; }

    /// <summary>All but its shadow; it moves about the feet.</summary>
    public Node Body => Pose.Node;

    /// <summary>When it came; the oldest one goes first when the town is full.</summary>
    public double SpawnTime { get; private set; }

    /// <summary>In the air, below a finger or on its way down.</summary>
    public bool IsCarried { get; private set; }

    /// <summary>On the water, from which only a finger takes it.</summary>
    public bool IsAfloat => !IsHeld && Town.Ground.IsWater(Node.Position);

    /// <summary>Where it is going, if anywhere: nobody else goes there.</summary>
    public Vector3? Goal { private get; set; }

    public bool IsOnItsWay => Goal != null;

    /// <summary>Where it stands, or will soon.</summary>
    public Vector3 Spot => Goal ?? Node.Position;

    /// <summary>Somebody has it: a finger, or what it rides in.</summary>
    public bool IsHeld => Dragging.IsDragging || IsCarried || Ride != null;

    /// <summary>Takes it along.</summary>
    public Ride? Ride { get; set; }

    /// <summary>Where it stands, or will stand when it is out of the air.</summary>
    public Vector3 Place => IsCarried ? FindLandingPlace() : Town.Ground.Below((Ride?.Node ?? Node).Position);

    /// <summary>It is held or does its trick.</summary>
    public bool IsBusy => IsHeld || trick.IsRunning;

    /// <summary>It was invited by something else, and hops about there.</summary>
    public bool PlaysAlong { get; private set; }

    /// <summary>For a lamp.</summary>
    public bool IsLit
    {
        get => light is { Active: true };
        set
        {
            if (Kind.Light is not { } drawing)
                return;
            light ??= Body.Put(drawing, 960, 540 - LightHeight * Kind.Size, Kind.Size);
            light.Active = value;
        }
    }

    /// <summary>Whatever it did is over: somebody takes it, or it begins something new.</summary>
    public event Action? Interrupted;

    /// <summary>Its middle, about which it is held.</summary>
    public Vector3 Middle => Node.WorldPosition + new Vector3(0, Body.Y + Kind.Size * 1.1f, 0);

    private Vector3 Top => Node.WorldPosition + new Vector3(0, Body.Y + Kind.Size * 2.3f, 0);

    /// <param name="feet">Where it stands.</param>
    public static SandboxDynamicItem Add(Town town, SandboxItemKind kind, Vector3 feet)
    {
        var node = town.Scene.Add(kind.Name, feet);
        var sorting = node.Add(new SortingGroupOrderByY { OrderOffset = Town.Standing });
        var size = Vector2.Max(new(SmallestTouch), new Vector2(2, 2.3f) * kind.Size);
        node.Add(new BoxCollider { Offset = new(0, size.Y / 2), Size = size });
        var dragging = node.Add(new DraggableObject { ReturnToStartPosition = false });
        var item = node.Add(new SandboxDynamicItem { Town = town, Kind = kind, Pose = ItemPose.Add(node, kind), Dragging = dragging, Sorting = sorting });
        if (node.GetBelow<WumbleNPCAnimator>() is { } wumble)
            node.Add(new Resident { Item = item, Wumble = wumble });
        else if (kind.IsAlive)
            node.Add(new Animal { Item = item });
        if (kind.HasMotor)
            node.Add(new Motor { Item = item });
        if (kind.Seats != null)
            node.Add(new Vehicle { Town = town, Item = item });
        town.Items.Add(item);
        return item;
    }

    /// <param name="side">1 for the right, -1 for the left.</param>
    public void Face(int side) => Pose.Picture.Scale = new(Kind.Faces == -side ? -1 : 1, 1, 1);

    /// <summary>Whatever it did is over.</summary>
    public void StandStill()
    {
        Ride?.LetOut(this);
        trick.Stop();
        moving.Stop();
        Pose.Rest();
        Sorting.OrderOffset = Town.Standing;
        Goal = null;
        PlaysAlong = false;
        Interrupted?.Invoke();
    }

    /// <summary>Begins a trick from where it stands.</summary>
    public void Do(Func<SandboxDynamicItem, Motion> newTrick)
    {
        StandStill();
        if (IsAfloat)
            Pose.KeepAfloat();
        trick = newTrick(this).Play(Settle);
    }

    /// <summary>Cars roll there, all else hops.</summary>
    public Motion GoTo(Vector3 place)
    {
        Goal = place;
        var way = Vector3.Distance(place, Node.Position);
        return Kind.HasMotor ? Node.MoveTo(place, 0.4f + 0.2f * way, Ease.InOutSine) : Leap(place, 0.24f + 0.15f * way, 0.25f + 0.08f * way);
    }

    /// <summary>Is glad to see the child.</summary>
    public void Greet()
    {
        Town.Rise(Top);
        Do(Tricks.Hop);
        Node.GetBelow<WumbleNPCAnimator>()?.PlayReaction(NPCResponseType.GoodChoice);
    }

    /// <summary>Who sits somewhere stays there.</summary>
    /// <param name="isGoodbye">It waves for as long as one sees it, and hearts rise.</param>
    public void Wave(bool isGoodbye)
    {
        if (isGoodbye)
            Town.Rise(Top);
        if (Node.GetBelow<WumbleNPCAnimator>() is { } wumble)
            wumble.SpineController.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: isGoodbye, isGoodbye ? null : wumble.PlayRandomIdleAnimation);
        else if (!IsHeld)
            Do(Tricks.Hop);
    }

    /// <summary>Plays with something else.</summary>
    public void Join(Func<SandboxDynamicItem, Motion> game)
    {
        Do(game);
        PlaysAlong = true;
    }

    /// <summary>Its shadow stays on the ground.</summary>
    /// <param name="from">How high it stands at first.</param>
    /// <param name="end">How high it stands then, such as on a slide.</param>
    public Motion Leap(Vector3 to, float height, float seconds, float from = 0, float end = 0)
    {
        var start = Vector3.Zero;
        return Motion.Of(seconds, Ease.Linear, t =>
        {
            Node.Position = Vector3.Lerp(start, to, t);
            Body.Y = Maths.Lerp(from, end, t) + 4 * height * t * (1 - t);
        }, Node, () => start = Node.Position);
    }

    /// <summary>Grows out of the tray, hanging on a finger.</summary>
    /// <param name="size">In the tray, of its size in the town.</param>
    public void ComeOut(int touchId, Vector2 finger, float size)
    {
        Node.Position += finger.WithZ(0) - Middle - new Vector3(0, LiftHeight, 0);
        Dragging.InteractionDetectorFunctionality.TouchDownDetected(touchId, finger);
        Body.Scale = new(size);
        Carry();
    }

    /// <summary>Leaps off the finger to a place in view.</summary>
    public void LeapOut()
    {
        leaps = true;
        Dragging.RemoveTouch();
        leaps = false;
        const float Seconds = 0.5f;
        Node.HopTo(FindPlaceAbove(), 1.5f, Seconds, Ease.Linear).Play(ref moving, Land);
        Pose.Fall(Seconds);
    }

    private Vector3 FindLandingPlace()
    {
        var feet = Town.Tray.Chest.ClearOf(Node.Position);
        return Kind.HasMotor ? Town.Ground.BelowCar(feet, Middle) : Town.Ground.Below(feet);
    }

    // Not before a shop whose doorstep lies below the tray.
    private Vector3 FindPlaceAbove()
    {
        const int Tries = 20;
        var place = Node.Position;
        for (var i = 0; i < Tries && (i == 0 || Town.Tray.IsOver(place) || Town.Ground.IsOnRails(place)); i++)
            place = Town.Ground.Below(Node.Position + new Vector3(Session.Random.Range(-1.5f, 1.5f), Session.Random.Range(2f, 5f), 0));
        return place;
    }

    /// <summary>Shrinks away into the tray.</summary>
    public void GoHome()
    {
        Town.Items.Remove(this);
        Node.Get<Vehicle>()?.LetAllOut();
        Town.Watch(null);
        TownMemory.Write(Town, Node.Position);
        Dragging.SetIsDraggingAllowed(false);
        putDown.Play();
        Node.ScaleTo(0, 0.25f, Ease.InBack).Play(Node.Destroy);
    }

    protected override void OnCreated()
    {
        SpawnTime = Time.Now;
        Dragging.OnDragStarted += Touch;
        Dragging.OnDragEnded += LetGo;
    }

    protected override void OnStep()
    {
        if (!Dragging.IsDragging)
            return;
        if (!IsCarried && Vector3.Distance(Node.Position, home) > TapWander)
            Carry();
        if (!IsCarried)
            return;
        Sorting.OrderOffset = Town.Carried - SortingGroupOrderByY.GetSortingOrder(Node.Y); // over everything
        Pose.Lean((Node.X - latestX) / Time.Delta);
        latestX = Node.X;
        Pose.Ring.Position = Place - Node.Position;
        Town.FollowCarried(Middle);
    }

    protected override void OnDestroyed() => Town.Items.Remove(this);

    private void Carry()
    {
        IsCarried = true;
        pickUp.Play();
        Pose.Hang(LiftHeight);
        Town.Watch(this);
    }

    private void Touch()
    {
        latestRide = Ride;
        StandStill();
        if (IsAfloat)
            Pose.KeepAfloat();
        Pose.GiveWay();
        home = Node.Position;
        latestX = home.X;
    }

    private void LetGo()
    {
        if (leaps || !Node.ActiveInTree)
            return; // or the scene is left
        var feet = IsCarried ? Place : Town.Ground.Below(home);
        if (!IsCarried && feet == home)
        {
            Node.Position = home;
            Answer();
        }
        else if (Town.Tray.IsOver(Middle))
        {
            GoHome();
            Town.Narrator.Tell("PutBack");
        }
        else if (GetsOn()) // straight out of the air
        {
            IsCarried = false;
            Town.Watch(null);
            TownMemory.Write(Town, feet);
        }
        else
        {
            var seconds = 0.15f + Vector3.Distance(feet, Node.Position) / FallSpeed;
            TownMemory.Write(Town, feet); // at once: the child may leave before it has landed
            Node.MoveTo(feet, seconds, Ease.InQuad).Play(ref moving, Land);
            Pose.Fall(seconds);
        }
    }

    private void Answer()
    {
        Town.Answer(Kind.Name, Top);
        Kind.Sound.Play();
        if (Kind.Burst is { } burst)
            Town.Burst(burst, Node.Position + new Vector3(0, Kind.Size * 1.7f, 0), Node.Position);
        if (Kind.Light != null)
        {
            IsLit = !IsLit;
            TownMemory.Write(Town, Node.Position);
        }
        if (latestRide?.TakeBack(this) != true && !Ride.Board(this))
            Do(Kind.Trick ?? Tricks.Hop);
    }

    private void Land()
    {
        IsCarried = false;
        Sorting.OrderOffset = Town.Standing;
        Pose.Land();
        Settle();
        var isWet = Town.Ground.IsWater(Node.Position);
        (isWet ? splash : putDown).Play();
        Town.Burst(isWet ? TownEffects.Splash : Effects.Dust.Effect, Node.Position, Node.Position);
        Town.Watch(null);
        Town.Notice(Middle);
        TownMemory.Write(Town, Node.Position);
        if (!Neighbours.Greet(this))
            Town.Narrator.Tell(isWet ? "Swim" : "PutDown");
        if (GetsOn())
            return;
        if (ClearView.From(this) is { } place)
        {
            if (place.Y < Node.Y) // down before the house, not through it
                Sorting.OrderOffset += SortingGroupOrderByY.GetSortingOrder(place.Y) - SortingGroupOrderByY.GetSortingOrder(Node.Y);
            trick = Motion.Sequence(Motion.Pause(0.3f), GoTo(place), Motion.Call(MakeRoom)).Play(Settle);
        }
        else
        {
            Crowd.MakeRoom(this);
        }
    }

    private void MakeRoom()
    {
        Sorting.OrderOffset = Town.Standing;
        TownMemory.Write(Town, Node.Position);
        Crowd.MakeRoom(this);
    }

    private bool GetsOn()
    {
        if (!Ride.Board(this))
            return Tricks.SlideDown(this);
        Ride!.SetOff();
        return true;
    }

    /// <summary>It may have come to stand in water.</summary>
    private void Settle()
    {
        Goal = null;
        PlaysAlong = false;
        if (Town.Ground.IsWater(Node.Position))
            Pose.Float();
    }
}
