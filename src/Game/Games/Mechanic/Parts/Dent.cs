using static Wumbles.Art.Games.Mechanic;
using Zudadezadar.Gameplay.Shared.HittingMinigame;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A spring inside has pushed it into the paint, and peeps out of it. When that is hit, the dent closes for good.</summary>
public sealed class Dent : Component, IDrawScope
{
    /// <summary>For so long the hammer holds the head down.</summary>
    public const float PressSeconds = 0.22f;

    private const float CoilReach = 1.744f; // from the coil's foot to the head, at its full length
    private const float Inside = -2; // where the head can't be seen
    private const float Peeping = 0.24f;
    private const float Out = 1.25f;
    private const float Sway = 6;

    private readonly AudioPlayerFunctionality boing = "role-play/Boing";
    private readonly AudioPlayerFunctionality giggle = "characters/Giggle";
    private readonly AudioPlayerFunctionality plop = "Mechanic/Plop";
    private readonly Node dent;
    private readonly Node spring;
    private readonly Node coil;
    private readonly Node head;
    private readonly ObjectAppearAnimationFunctionality appearing;
    private Tween trembling;
    private bool isStruck;

    private Dent(Node dent, Node hole, DrawingName headDrawing, int order)
    {
        this.dent = dent;
        appearing = new() { TargetObject = dent, AppearTime = 0.35f };
        spring = hole.Add("Spring");
        coil = Put(spring, SpringCoil, new(60, 196), order + 1);
        coil.Scale = new(0.8f);
        head = spring.Add("Head");
        head.Scale = new(0.925f);
        head.Add("Face", new(0, 0.74f, 0)).AddParts(headDrawing, order + 1);
        dent.Active = false;
    }

    /// <summary>What the child can hit.</summary>
    public ObjectToHit Spring { get; private set; } = null!;

    public event Action? PeepsOut;

    /// <summary>Touched while nobody is out of it.</summary>
    public event Action? Touched;

    private Node Face => head.Child("Face")!;

    /// <param name="seconds">That its spring stays out. Left out, it waits until it is hit.</param>
    public static Dent Add(Node body, float x, float y, float size, DrawingName head, int order, ObjectsToHitLocations locations, float? seconds = null)
    {
        var dent = body.Add("Dent", GrannysCar.OnBody(x, y));
        dent.Scale = new(size);
        dent.Add(new TreeRenderer { Order = order });
        Put(dent, DentLagoonBack, new(130, 84), order);
        var hole = dent.Add("Hole");
        Put(dent, DentLagoonFront, new(130, 84), order);
        var result = hole.Add(new Dent(dent, hole, head, order));
        result.spring.Add(new BoxCollider { Offset = new(0, 1.3f), Size = new(3.4f, 4.2f) });
        result.Spring = result.spring.Add(new ObjectToHit
        {
            Locations = locations,
            OwnLocation = hole,
            OnScreenSeconds = seconds is { } most ? (most, most) : null,
            ComesBack = false,
            AppearSound = result.boing,
            AppearAnimation = result.PeepOut,
            HideAnimation = result.SlipIn,
            HitAnimation = result.TakeHit,
            Top = result.head.Add("Top", new(0, 1.5f, 0)),
        });
        result.Spring.Struck += () => result.isStruck = true;
        dent.Add(new BoxCollider { Size = new(2.6f, 1.6f) });
        dent.Add(new InteractionDetector()).OnTouchDown += (_, _) => result.Tremble();
        return result;
    }

    public void Show()
    {
        dent.Active = true;
        boing.Play();
        appearing.PlayAnimation();
    }

    /// <summary>The hammer has knocked on it while nobody was out.</summary>
    public void Quiver() => dent.PunchScale(new(0.06f, -0.06f, 0), 0.3f, 6).Play();

    public void Close()
    {
        trembling.Stop();
        appearing.StopAnimation();
        dent.Active = false;
    }

    // Below the hole's edge a spring can't be seen. What is beside the hole lies under the paint that is drawn next.
    void IDrawScope.BeginDraw(DrawList list) => list.PushClip(new Rect(-6, -0.45f, 12, 12).Transform(Node.WorldMatrix * list.View));

    void IDrawScope.EndDraw(DrawList list) => list.PopClip();

    protected override void OnStep()
    {
        spring.Angle = Sway * MathF.Sin(Time.Sway * 4 + Node.WorldPosition.X);
        FeelFingers();
    }

    private static Node Put(Node parent, DrawingName drawing, Vector2 pivot, int order) => parent.Put(drawing, 960, 540, 1, order, pivot);

    private Motion PeepOut()
    {
        MakeFace(isCheeky: false, isHit: false);
        head.Scale = new(0.925f);
        Rise(Inside);
        PeepsOut?.Invoke();
        return Motion.Sequence(
            RiseTo(Peeping, 0.15f, Ease.OutQuad),
            Motion.Pause(0.4f),
            Motion.Call(() => MakeFace(isCheeky: true, isHit: false)),
            RiseTo(Out, 0.25f, Ease.OutBack));
    }

    private Motion SlipIn() => Motion.Sequence(RiseTo(Peeping, 0.2f, Ease.InBack), RiseTo(Inside, 0.12f, Ease.InQuad));

    private Motion TakeHit()
    {
        MakeFace(isCheeky: false, isHit: true);
        giggle.Play();
        return Motion.Sequence(
            Motion.Together(RiseTo(0.18f, 0.06f, Ease.OutQuad), head.ScaleTo(new Vector3(1.34f, 0.7f, 1) * 0.925f, 0.06f, Ease.OutQuad)),
            Motion.Pause(PressSeconds + 0.05f),
            Motion.Together(head.ScaleTo(0.8f, 0.15f, Ease.InSine), RiseTo(Inside, 0.15f, Ease.InQuad)),
            Motion.Call(() => plop.Play()),
            dent.ScaleTo(0, 0.2f, Ease.InQuad),
            Motion.Call(() =>
            {
                ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, dent.WorldPosition);
                Close();
            }));
    }

    private Motion RiseTo(float height, float seconds, Ease ease) => NodeMotions.Between(head, seconds, ease, () => head.Y, height, Rise);

    private void Rise(float height)
    {
        head.Y = height;
        coil.Scale = coil.Scale with { Y = MathF.Max(height / CoilReach, 0) };
    }

    private void MakeFace(bool isCheeky, bool isHit)
    {
        Face.Part("eyes").Active = !isHit;
        Face.Part("eyes-hit").Active = isHit;
        Face.Part("mouth-hit").Active = isHit;
        Face.Part("mouth-cheeky").Active = isCheeky;
        Face.Part("cheeks").Active = isCheeky || isHit;
    }

    // Many children drag the hammer here: a finger that comes along strikes like one that taps.
    private void FeelFingers()
    {
        var touches = Session.Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            if (touches[i].Phase != TouchPhase.Moved)
                continue;
            var place = Session.MainCamera!.ScreenToWorld(touches[i].Position).XY();
            if (Spring.IsOut && spring.Get<Collider>()!.IsUnder(place))
                Spring.Strike();
            else if (!isStruck && dent.Get<Collider>()!.IsUnder(place))
                Tremble();
        }
    }

    private void Tremble()
    {
        if (trembling.IsRunning)
            return;
        boing.Play();
        dent.PunchPosition(new(0.05f, 0.03f, 0), 0.4f, 12).Play(ref trembling);
        Touched?.Invoke();
    }
}
