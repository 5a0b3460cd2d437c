using static Wumbles.Art.Games.Astronaut;
using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>
/// Stars fall from the hose as long as it is held. In the funnel they heap up, drop into the glass one by one and fill it, while a
/// few swim on to the rocket. Those that fall beside it hop away.
/// </summary>
public sealed class StarTank : Component
{
    private const float StarsPerSecond = 12;
    private const float FallSeconds = 0.35f;
    private const float DropEvery = 0.4f;
    private const float RiseSeconds = 8;
    private const float Ground = -4.3f;
    private const float HopSeconds = 0.36f;
    private const float HopSpeed = 4.2f;
    private const float MostBeside = 1.2f; // seconds, until somebody says that it is the wrong place

    private static readonly Vector3 tank = Props.At(1140, 404);
    private static readonly Vector3 spout = Props.At(1267, 527);

    /// <summary>Seen from the funnel's spout, from the lower row up.</summary>
    private static readonly Vector2[] heap = [new(-0.98f, 1.76f), new(0.92f, 1.78f), new(-0.48f, 1.7f), new(0.46f, 1.72f), new(0, 1.66f), new(-0.62f, 2.04f), new(0.44f, 2.14f), new(0.04f, 2.04f), new(-0.24f, 2.4f)];

    /// <summary>Through the glass to the rocket.</summary>
    private static readonly Spline pipe = Spline.Through(Props.At(1170, 905).XY(), Props.At(1098, 938).XY(), Props.At(1036, 906).XY(), Props.At(985, 820).XY(), Props.At(962, 745).XY());

    private readonly Star[] stars = new Star[72];
    private readonly Star?[] heaped = new Star?[heap.Length];
    private readonly AudioPlayerFunctionality[] chimes = [.. Enumerable.Range(1, 6).Select(static i => (AudioPlayerFunctionality)$"Astronaut/Star{i}")];
    private Node[] pipeHalves = [];
    private Node level = null!;
    private Node surface = null!;
    private float untilNext;
    private float untilDrop;
    private float secondsBeside;
    private float shownShare;
    private int oldest;

    private enum Way { None, ToFunnel, InFunnel, BehindRim, ThroughGlass, ToRocket, Beside }

    public required DraggableObject Hose { get; init; }

    /// <summary>Stars fall from here.</summary>
    public required Node Mouth { get; init; }

    /// <summary>Its back and its front; stars heap up between them.</summary>
    public required IReadOnlyList<Node> Funnel { get; init; }

    /// <summary>Over the funnel.</summary>
    public required Node Goal { get; init; }

    /// <summary>How full it is, from 0 to 1. One sees it rise to that.</summary>
    public float Share { get; set; }

    /// <summary>Stars lie in the funnel.</summary>
    public bool IsFunnelInUse => Array.Exists(heaped, static star => star != null);

    /// <summary>A star has dropped into the glass.</summary>
    public event Action? OnHit;

    /// <summary>For some time all fell beside the funnel.</summary>
    public event Action? Missed;

    /// <summary>The rocket has swallowed one.</summary>
    public event Action? Gulped;

    public static StarTank Add(Node place, DraggableObject hose, Node mouth)
    {
        Node[] halves = [.. new[] { (FuelPipeBack, 0), (FuelPipeGlass, 2) }.Select(half => place.Put(half.Item1, 1152, 844, 1, Mission.Thing + half.Item2, new(250, 150)))];
        place.Put(FuelTankBack, 1140, 404, 0.98f, Mission.Thing, Vector2.Zero);
        var level = place.Put(FuelLevel, 1159.6f, 933, 0.98f, Mission.Thing + 1, new(0, 420));
        var surface = place.Put(FuelFloat, 1267, 933, 0.98f, Mission.Thing + 1, new(110, 46));
        place.Put(FuelTankGlass, 1140, 404, 0.98f, Mission.Thing + 3, Vector2.Zero);
        Node[] funnel = [place.Put(FunnelBack, 1267, 527, 1.12f, Mission.Thing + 4, new(150, 186)), place.Put(FunnelFront, 1267, 527, 1.12f, Mission.Thing + 6, new(150, 186))];
        var made = place.Add("Stars").Add(new StarTank { Hose = hose, Mouth = mouth, Funnel = funnel, Goal = place.Add("Funnel", spout + new Vector3(0, 2.6f, 0)), pipeHalves = halves, level = level, surface = surface });
        for (var i = 0; i < made.stars.Length; i++)
        {
            var star = made.Node.Put(FuelStar, 960, 540);
            star.Active = false;
            made.stars[i] = new(star);
        }
        made.ShowLevel();
        return made;
    }

    /// <summary>All that is in the glass runs into the rocket.</summary>
    public Motion Empty(float seconds) => Motion.Value(1, 0, seconds, Ease.InOutSine, left =>
    {
        Share = shownShare = left;
        ShowLevel();
        if (CountOf(Way.ToRocket) < 6 && left > 0.1f)
            Send(Way.ToRocket, pipe.At(0), default, 0.6f, 0.62f, Mission.Thing + 1);
    }, this);

    /// <summary>The rocket is about to leave, and the pipe slips back into the tank.</summary>
    /// <param name="isSkipped">Nobody sees it.</param>
    public void Unplug(bool isSkipped = false)
    {
        foreach (var half in pipeHalves)
        {
            var slipping = half.ScaleTo(0, 0.3f, Ease.InBack).Play(() => half.Active = false);
            if (isSkipped)
                slipping.Complete();
        }
    }

    protected override void OnStep()
    {
        Pour();
        DropFromFunnel();
        foreach (var star in stars)
        {
            if (star.Way != Way.None)
                Move(star);
        }
        if (shownShare < Share)
        {
            shownShare = MathF.Min(Share, shownShare + Time.Delta / RiseSeconds);
            ShowLevel();
        }
    }

    private void Pour()
    {
        if (!Hose.IsDragging)
        {
            (untilNext, secondsBeside) = (0, 0);
            return;
        }
        var isOver = IsOverFunnel(Hose.Aim);
        secondsBeside = isOver ? 0 : secondsBeside + Time.Delta;
        if (secondsBeside > MostBeside)
        {
            secondsBeside = 0;
            Missed?.Invoke();
        }
        if ((untilNext -= Time.Delta) > 0)
            return;
        untilNext = 1 / StarsPerSecond;
        var from = Mouth.WorldPosition.XY();
        if (isOver)
            Send(Way.ToFunnel, from, spout.XY() + heap[Session.Random.Next(heap.Length)], FallSeconds, Session.Random.Range(0.85f, 1.25f), Mission.Thing + 5);
        else
            Send(Way.Beside, from, default, MathF.Sqrt(MathF.Max(0.2f, from.Y - Ground) / 14), Session.Random.Range(0.85f, 1.25f), Mission.Tool - 1);
    }

    // The mouth, the hose's middle or the finger: whichever a child aims with.
    private static bool IsOverFunnel(Aim aim) => IsOver(aim.Tip) || IsOver(aim.Middle) || IsOver(aim.Finger);

    private static bool IsOver(Vector2 point) => MathF.Abs(point.X - spout.X) < 1.9f && point.Y > spout.Y + 0.6f;

    private void DropFromFunnel()
    {
        if ((untilDrop -= Time.Delta) > 0)
            return;
        var last = Array.FindLastIndex(heaped, static star => star != null);
        if (last < 0)
            return;
        Sink(last);
        if (Share >= 1)
            return;
        untilDrop = DropEvery;
        Send(Way.ThroughGlass, spout.XY(), new(spout.X, SurfaceY), FallSeconds, 0.95f, Mission.Thing + 2);
    }

    private void Sink(int place)
    {
        var star = heaped[place]!;
        heaped[place] = null;
        (star.Way, star.From, star.To, star.Age, star.Seconds) = (Way.BehindRim, star.Node.Position.XY(), spout.XY() + new Vector2(0, 0.9f), 0, 0.18f);
    }

    private float SurfaceY => tank.Y - 5.29f + 4.1f * shownShare;

    private void Send(Way way, Vector2 from, Vector2 to, float seconds, float size, int order)
    {
        if (Array.Find(stars, static star => star.Way == Way.None) is not { } star)
            return;
        (star.Way, star.From, star.To, star.Age, star.Seconds, star.Hops) = (way, from, to, 0, seconds, 0);
        star.Spin = Session.Random.Range(-200f, 200);
        star.Picture.Order = order;
        star.Node.Position = from.WithZ(0);
        star.Node.Scale = new(size);
        star.Node.Active = true;
    }

    private void Move(Star star)
    {
        star.Age += Time.Delta;
        var t = MathF.Min(1, star.Age / star.Seconds);
        switch (star.Way)
        {
            case Way.InFunnel:
                return;
            case Way.ToRocket:
                star.Node.Position = pipe.At(t).WithZ(0);
                break;
            case Way.Beside:
                Hop(star, t);
                break;
            default:
                // From below the rim it jumps in.
                var jump = star.Way == Way.ToFunnel ? MathF.Max(0, star.To.Y + 0.5f - star.From.Y) : 0;
                star.Node.Position = new(float.Lerp(star.From.X, star.To.X, t), float.Lerp(star.From.Y, star.To.Y, t * t) + jump * 4 * t * (1 - t), 0);
                break;
        }
        star.Node.Angle += star.Spin * Time.Delta;
        if (t >= 1)
            Arrive(star);
    }

    /// <summary>Down to the ground, two bounces, and away.</summary>
    private void Hop(Star star, float t)
    {
        if (star.Hops == 0)
        {
            star.Node.Position = new(star.From.X, float.Lerp(star.From.Y, Ground, t * t), 0);
            return;
        }
        var height = star.Hops switch { 1 => 0.7f, 2 => 0.3f, _ => 0.55f };
        star.Node.Position = new(star.Node.Position.X + HopSpeed * MathF.Sign(star.Spin) * Time.Delta, Ground + height * 4 * t * (1 - t), 0);
    }

    private void Arrive(Star star)
    {
        switch (star.Way)
        {
            case Way.ToFunnel:
                var free = Array.IndexOf(heaped, null);
                if (free < 0)
                {
                    free = oldest = (oldest + 1) % heaped.Length;
                    Sink(free);
                }
                heaped[free] = star;
                star.Way = Way.InFunnel;
                star.Node.Position = (spout.XY() + heap[free]).WithZ(0);
                return;
            case Way.Beside when Session.MainCamera!.WideView.Grow(1).Contains(star.Node.WorldPosition.XY()):
                (star.Age, star.Seconds) = (0, HopSeconds);
                star.Hops++;
                return;
            case Way.ThroughGlass:
                if (Share >= 1)
                    break;
                OnHit?.Invoke();
                chimes[(int)(Share * (chimes.Length - 1))].Play();
                Send(Way.ToRocket, pipe.At(0), default, 0.8f, 0.62f, Mission.Thing + 1);
                break;
            case Way.ToRocket:
                Gulped?.Invoke();
                break;
        }
        star.Way = Way.None;
        star.Node.Active = false;
    }

    private int CountOf(Way way) => stars.Count(star => star.Way == way);

    private void ShowLevel()
    {
        level.Scale = new(0.98f, 0.98f * shownShare, 1);
        surface.Active = shownShare > 0;
        surface.Position = new(spout.X, SurfaceY, 0);
    }

    private sealed class Star(Node node)
    {
        public readonly Node Node = node;
        public readonly SpriteRenderer Picture = node.Get<SpriteRenderer>()!;
        public Way Way;
        public Vector2 From;
        public Vector2 To;
        public float Age;
        public float Seconds;
        public float Spin;
        public int Hops;
    }
}
