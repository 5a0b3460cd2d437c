using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Two pedals that stay in their place on the screen, wherever the camera is. At the end they slide away.</summary>
public sealed class GasBrakePedals : FollowsWindow
{
    private const float HideSeconds = 0.5f;
    private const float HideWay = 5;
    private const float FadeSeconds = 0.2f;
    private const float Size = 0.8f; // clear of the car and of those who wait

    private Tween gasTween;
    private Tween brakeTween;
    private Tween fading;
    private bool isGasHidden;
    private float room; // beside the screen

    public required InteractionDetector GasDetector { get; init; }

    public required InteractionDetector BrakeDetector { get; init; }

    /// <summary>Shines while gas may be given.</summary>
    public Node? GasGlow { get; init; }

    /// <summary>In the lower corners, once its object is active.</summary>
    public static GasBrakePedals Add(Node scene)
    {
        const float Gas = 1785, Brake = 135;
        var pedals = scene.Add("Pedals");
        pedals.Active = false;
        return pedals.Add(new GasBrakePedals { GasDetector = AddPedal(PedalGas, Gas), BrakeDetector = AddPedal(PedalBrake, Brake), GasGlow = AddGlow() });

        Node AddGlow()
        {
            var glow = pedals.Put(PedalGlow, Gas, 930, 1.15f * Size, 69);
            glow.Get<SpriteRenderer>()!.FadeTo(0.6f, 0.5f, Ease.InOutSine).Loop(Cycle.Yoyo);
            return glow;
        }

        InteractionDetector AddPedal(DrawingName drawing, float x)
        {
            var pedal = pedals.Put(drawing, x, 1060, 1, 70, new(150, 340));
            var picture = pedal.Get<SpriteRenderer>()!;
            picture.Sprite = picture.Sprite! with { Size = picture.Sprite.Size * Size };
            pedal.Add(new BoxCollider { Offset = new(0, 1.7f), Size = new(3, 3.4f) });
            return pedal.Add(new InteractionDetector());
        }
    }

    /// <summary>Without use it is gone, so that nobody waits under it. A finger may stay where it was.</summary>
    public void SetGasActive(bool isActive)
    {
        GasGlow?.Active = isActive;
        if (isGasHidden == !isActive)
            return;
        isGasHidden = !isActive;
        GasDetector.Get<SpriteRenderer>()?.FadeTo(isActive ? 1 : 0, FadeSeconds, Ease.InOutSine).Play(ref fading);
    }

    public void ShowGasPressed(bool isPressed) => Press(GasDetector.Node, isPressed, -5, ref gasTween);

    public void ShowBrakePressed(bool isPressed) => Press(BrakeDetector.Node, isPressed, 5, ref brakeTween);

    /// <summary>Gas may be given again, also by a finger that has never left the pedal.</summary>
    public void SpringGasUp()
    {
        var pedal = GasDetector.Node;
        pedal.Scale = new(1, 0.94f, 1);
        Motion.Sequence(pedal.ScaleTo(new Vector3(1, 1.06f, 1), 0.15f, Ease.OutSine), pedal.ScaleTo(1, 0.1f, Ease.InOutSine)).Play(ref gasTween);
    }

    /// <summary>A wide window has more room beside the road, and a tall one below it.</summary>
    protected override void Fit()
    {
        var (view, screen) = (Session.MainCamera!.WideView, Session.MainCamera.View);
        Node.Y = view.Y - screen.Y;
        var wider = view.Right - screen.Right - room;
        room += wider;
        foreach (var thing in (Node?[])[GasDetector.Node, GasGlow])
            thing?.X += wider;
        BrakeDetector.Node.X -= wider;
    }

    public void Hide()
    {
        GasDetector.SetDetectionAllowed(false);
        BrakeDetector.SetDetectionAllowed(false);
        SetGasActive(false);
        Node.MoveYTo(Node.Y - HideWay, HideSeconds, Ease.Linear).Play(() => Node.Active = false);
    }

    protected override void OnCreated() => Node.SetParent(Session.MainCamera!.Node, keepWorld: false);

    private static void Press(Node pedal, bool isPressed, float angle, ref Tween tween) => Motion.Together(
        pedal.TurnTo(isPressed ? angle : 0, 0.1f, Ease.OutQuad),
        pedal.ScaleTo(new Vector3(1, isPressed ? 0.94f : 1, 1), 0.1f, Ease.OutQuad)).Play(ref tween);
}
