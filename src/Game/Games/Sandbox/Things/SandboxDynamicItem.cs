using Activities;
using Audio;
using Utility;
using Wumbles;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Stands in the town with its feet on its object's place, can be carried about, and answers a tap.</summary>
public sealed class SandboxDynamicItem : Component
{
    private const float SmallestTouch = 1.2f;
    private const float TapWander = 0.3f; // a finger that goes no further has tapped
    private const float LiftHeight = 0.5f;
    private const float MostLean = 5;
    private const float FallSpeed = 12;
    private const int InFront = 300;

    private readonly AudioPlayerFunctionality pickUp = "role-play/PickUp";
    private readonly AudioPlayerFunctionality putDown = "role-play/PutDown";
    private readonly AudioPlayerFunctionality splash = "Sandbox/Splash";
    private Vector3 home;
    private float latestX;
    private bool leaps;
    private Tween lifting;
    private Tween giving;
    private Tween moving;
    private Tween trick;
    private Tween floating;
    private AudioObject? engine;

    public required Town Town { get; init; }

    public required SandboxItemKind Kind { get; init; }

    /// <summary>All but its shadow: lifted, turned and squashed about its feet.</summary>
    public required Node Body { get; init; }

    public required Node Shadow { get; init; }

    /// <summary>Turned to where it looks.</summary>
    public required Node Picture { get; init; }

    /// <summary>On the ground below it while it is carried, and around it on water.</summary>
    public required Node Ring { get; init; }

    public required DraggableObject Dragging { get; init; }

    public required SortingGroupOrderByY Sorting { get; init; }

    /// <summary>When it came; the oldest one goes first when the town is full.</summary>
    public double SpawnTime { get; private set; }

    public bool IsCarried { get; private set; }

    /// <summary>It is held, falls, or does its trick.</summary>
    public bool IsBusy => Dragging.IsDragging || IsCarried || moving.IsRunning || trick.IsRunning;

    /// <summary>Its middle, about which it is held.</summary>
    public Vector3 Middle => Node.WorldPosition + new Vector3(0, Body.Y + Kind.Size * 1.1f, 0);

    private Vector3 Top => Node.WorldPosition + new Vector3(0, Body.Y + Kind.Size * 2.3f, 0);

    /// <param name="feet">Where it stands.</param>
    public static SandboxDynamicItem Add(Town town, SandboxItemKind kind, Vector3 feet)
    {
        var node = town.Scene.Add(kind.Name, feet);
        var sorting = node.Add(new SortingGroupOrderByY { OrderOffset = Town.Standing });
        var shadow = node.Put(Art.Shadow, 960, 540, 0.85f * kind.Size);
        var ring = node.Put(DropRing, 960, 540, 1.1f * kind.Size);
        ring.Active = false;
        var body = node.Add("Body");
        var picture = kind.Show(body, kind.Size);
        var size = Vector2.Max(new(SmallestTouch), new Vector2(2, 2.3f) * kind.Size);
        node.Add(new BoxCollider { Offset = new(0, size.Y / 2), Size = size });
        var dragging = node.Add(new DraggableObject { ReturnToStartPosition = false });
        var item = node.Add(new SandboxDynamicItem { Town = town, Kind = kind, Body = body, Picture = picture, Shadow = shadow, Ring = ring, Dragging = dragging, Sorting = sorting });
        if (picture.GetBelow<WumbleNPCAnimator>() is { } wumble)
            node.Add(new Resident { Item = item, Wumble = wumble });
        else if (kind.IsAlive)
            node.Add(new Animal { Item = item });
        town.Items.Add(item);
        return item;
    }

    /// <param name="side">1 for the right, -1 for the left.</param>
    public void Face(int side) => Picture.Scale = new(Kind.Faces == -side ? -1 : 1, 1, 1);

    public void Wander() => trick = Tricks.HopAway(this).Play();

    /// <summary>Plays with something else, in front of it.</summary>
    public void Join(Motion game)
    {
        Sorting.OrderOffset = Town.Standing + InFront;
        trick.Stop();
        trick = game.Play(() =>
        {
            Sorting.OrderOffset = Town.Standing;
            Town.Notice(Middle);
        });
    }

    public void StartEngine() => engine = AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/Sandbox/Engine"), Node, loop: true);

    public void StopEngine()
    {
        engine?.StopSound(0.3f);
        engine = null;
    }

    /// <summary>Comes off the ground, below a finger.</summary>
    public void Carry()
    {
        if (IsCarried)
            return;
        IsCarried = true;
        Sorting.OrderOffset = Town.Carried - SortingGroupOrderByY.GetSortingOrder(Node.Y); // over everything
        Ring.Active = true;
        pickUp.Play();
        Town.Watch(this);
        Body.ScaleTo(1, 0.15f, Ease.OutQuad).Play(ref giving);
        Body.MoveYTo(LiftHeight, 0.15f, Ease.OutBack).Play(ref lifting);
    }

    /// <summary>Grows out of the tray, hanging on a finger.</summary>
    /// <param name="size">In the tray, of its size in the town.</param>
    public void ComeOut(int touchId, Vector2 finger, float size)
    {
        Node.Position += finger.WithZ(0) - Middle - new Vector3(0, LiftHeight, 0);
        Dragging.TouchDownDetected(touchId, finger);
        Body.Scale = new(size);
        Carry();
    }

    /// <summary>Leaps off the finger to a place in view.</summary>
    public void LeapOut()
    {
        leaps = true;
        Dragging.RemoveTouch();
        leaps = false;
        var way = new Vector3(Session.Random.Range(-1.5f, 1.5f), Session.Random.Range(2f, 5f), 0);
        Node.HopTo(Town.Ground.Below(Node.Position + way), 1.5f, 0.5f, Ease.Linear).Play(ref moving, Land);
        Body.MoveYTo(0, 0.5f, Ease.InQuad).Play(ref lifting);
    }

    /// <summary>Shrinks away into the tray.</summary>
    public void GoHome()
    {
        Town.Items.Remove(this);
        Town.Watch(null);
        Dragging.SetIsDraggingAllowed(false);
        Ring.Active = false;
        putDown.Play();
        Node.ScaleTo(0, 0.25f, Ease.InBack).Play(Node.Destroy);
    }

    protected override void OnCreated()
    {
        SpawnTime = Time.Now;
        Dragging.OnDragStarted += Touch;
        Dragging.OnDragEnded += LetGo;
        if (Town.Ground.IsWater(Node.Position))
            Swim();
    }

    protected override void OnStep()
    {
        if (!Dragging.IsDragging)
            return;
        if (!IsCarried && Vector3.Distance(Node.Position, home) > TapWander)
            Carry();
        if (!IsCarried)
            return;
        Sorting.OrderOffset = Town.Carried - SortingGroupOrderByY.GetSortingOrder(Node.Y);
        var speed = (Node.X - latestX) / Time.Delta;
        latestX = Node.X;
        Body.Angle += (Math.Clamp(-speed, -MostLean, MostLean) - Body.Angle) * MathF.Min(1, 10 * Time.Delta);
        Town.FollowCarried(Middle);
    }

    protected override void OnDestroyed() => Town.Items.Remove(this);

    private void Touch()
    {
        trick.Stop();
        moving.Stop();
        Sorting.OrderOffset = Town.Standing;
        StopEngine();
        Body.Angles = default;
        Body.MoveYTo(0, 0.1f, Ease.OutQuad).Play(ref lifting);
        StopSwimming();
        home = Node.Position;
        latestX = home.X;
        Body.ScaleTo(new Vector3(1.1f, 0.9f, 1), 0.08f, Ease.OutQuad).Play(ref giving);
    }

    private void LetGo()
    {
        if (leaps || !Node.ActiveInTree)
            return; // or the scene is left
        Body.ScaleTo(1, 0.4f, Ease.OutElastic).Play(ref giving);
        if (!IsCarried)
        {
            Node.Position = home;
            Answer();
        }
        else if (Town.Tray.IsOver(Middle))
        {
            GoHome();
            Town.Narrator.Tell("PutBack");
        }
        else
        {
            var feet = Town.Ground.Below(Node.Position);
            var seconds = 0.15f + Vector3.Distance(feet, Node.Position) / FallSpeed;
            Node.MoveTo(feet, seconds, Ease.InQuad).Play(ref moving, Land);
            Body.MoveYTo(0, seconds, Ease.InQuad).Play(ref lifting);
        }
    }

    private void Answer()
    {
        Town.Answer(Kind.Name, Top);
        Kind.Sound.Play();
        if (Kind.Burst is { } burst)
            Town.Burst(burst, Node.Position + new Vector3(0, Kind.Size * 1.7f, 0), Node.Position);
        trick = (Kind.Trick ?? Tricks.Hop)(this).Play(Settle);
    }

    private void Land()
    {
        IsCarried = false;
        Sorting.OrderOffset = Town.Standing;
        Ring.Active = false;
        Body.Angle = 0;
        Body.Y = 0;
        Motion.Sequence(Body.ScaleTo(new Vector3(1.15f, 0.85f, 1), 0.08f, Ease.OutQuad), Body.ScaleTo(1, 0.5f, Ease.OutElastic)).Play(ref giving);
        Settle();
        if (floating.IsRunning)
        {
            splash.Play();
            Town.Burst(Effects.Pop.Effect, Node.Position, Node.Position);
        }
        else
        {
            putDown.Play();
            Town.Burst(Effects.Dust.Effect, Node.Position, Node.Position);
        }
        Town.Watch(null);
        Town.Notice(Middle);
        if (!Neighbours.Greet(this))
            Town.Narrator.Tell("PutDown");
    }

    /// <summary>It may have come to stand in water.</summary>
    private void Settle()
    {
        if (Town.Ground.IsWater(Node.Position))
            Swim();
    }

    private void Swim()
    {
        Shadow.Active = false;
        Ring.Active = true;
        floating.Stop();
        floating = Body.MoveYTo(-0.08f, 0.9f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    private void StopSwimming()
    {
        floating.Stop();
        Shadow.Active = true;
        Ring.Active = false;
    }
}
