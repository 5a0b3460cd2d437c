using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// The cannon on the roof of the engine. It sprays as long as it is held: on the nearest fire, then on the next one, and otherwise
/// far ahead. After a mere tap it sprays one fire until that is out, as it does for a touch on the fire itself. In the engine's own
/// lane a fire is out in a moment; the farther away, the thinner the water, unless there was a drop for the tank.
/// </summary>
public sealed class WaterCannon : Component, IOffersTouches
{
    private const float AtRest = 12; // degrees
    private const float Spraying = 28;
    private const float ArmAtRest = 14;
    private const float SplashEvery = 0.05f;
    private const float SplashLater = 0.06f; // for each unit beside the engine's lane
    private const float ThinnerBy = 0.2f;
    private const float Thickest = 1.5f;
    private const float TapSeconds = 0.4f;
    private const float SquirtSeconds = 0.6f;
    private const float FullSeconds = 4; // of spraying

    private Node ahead = null!;
    private float untilSplash;
    private float squirt;
    private float full;
    private double pressed;
    private bool isHeld;
    private bool isChosen;

    public required WaterJet Jet { get; init; }

    /// <summary>The mate's, which goes along.</summary>
    public required Node Arm { get; init; }

    public required Node Car { get; init; }

    /// <summary>Those on the road, in any order.</summary>
    public required List<FireToolTarget> Fires { get; init; }

    public FireToolTarget? Target { get; private set; }

    public static WaterCannon Add(Engine engine, int order, List<FireToolTarget> fires)
    {
        var cannon = engine.Cannon;
        cannon.Add(new BoxCollider { Offset = new(0.1f, 0.3f), Size = new(5.4f, 3.2f) });
        var body = cannon.Parent!.Add("Touched", new(5.5f, 3.6f, 0));
        body.Add(new BoxCollider { Size = new(Engine.Length, 5.8f) });
        var own = cannon.Add(new WaterCannon
        {
            Jet = WaterJet.Add(cannon, new(2.07f, 0.7f, 0), order),
            Arm = engine.MatesArm!,
            Car = engine.Node,
            Fires = fires,
            ahead = cannon.Parent!.Add("Ahead", new(17, 0.3f, 0)),
        });
        cannon.Add(new SpriteRendererOutlineCreator());
        own.Obey(cannon.Add(new InteractionDetector()), null);
        own.Obey(body.Add(new InteractionDetector()), null); // small fingers press the whole engine
        return own;
    }

    /// <param name="fire">At which the finger points; without one the cannon finds its own.</param>
    public void Obey(InteractionDetector finger, FireToolTarget? fire)
    {
        finger.OnTouchDown += (_, _) =>
        {
            (isHeld, isChosen, pressed) = (true, fire != null, Time.Now);
            Target = fire ?? Target;
        };
        finger.OnTouchUp += (_, _) => LetGo();
    }

    /// <summary>The next jet is thicker.</summary>
    public void Refill() => full = FullSeconds;

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (FindNearest() != null)
            touches.Add(RobotTouch.Tap(Node));
    }

    protected override void OnStep()
    {
        if (Target is { } latest && !IsAhead(latest))
        {
            Target = null;
            isChosen = false;
            squirt = 0;
        }
        if (isHeld)
            Target ??= FindNearest();
        else if (Target == null)
            squirt -= Time.Delta;
        if (Target != null || isHeld || squirt > 0)
            Jet.SprayAt(Target?.Heart ?? ahead);
        else
            Jet.Stop();
        var isOn = Jet.Aim != null;
        if (isOn)
            full -= Time.Delta;
        var isFull = full > 0;
        var beside = Target == null ? 0 : MathF.Abs(Target.Node.Parent!.WorldPosition.Y - Car.WorldPosition.Y);
        Jet.Strength = isFull ? Thickest : 1.2f - ThinnerBy * beside;
        Node.Angle += ((isOn ? Spraying : AtRest) - Node.Angle) * 0.2f;
        Arm.Angle += ((isOn ? 0 : ArmAtRest) - Arm.Angle) * 0.2f;
        untilSplash -= Time.Delta;
        if (Target is not { } fire || !Jet.HasArrived || untilSplash > 0)
            return;
        untilSplash = isFull ? SplashEvery : SplashEvery + SplashLater * beside;
        fire.Splash();
    }

    protected override void OnDisabled()
    {
        (isHeld, squirt, Target) = (false, 0, null);
        Jet.Stop();
    }

    private void LetGo()
    {
        isHeld = false;
        var wasTap = Time.Now - pressed < TapSeconds;
        squirt = wasTap ? SquirtSeconds : 0;
        if (!wasTap && !isChosen)
            Target = null;
    }

    private bool IsAhead(FireToolTarget fire) => !fire.IsCompleted && fire.Node.ActiveInTree && fire.Node.WorldPosition.X > Node.WorldPosition.X;

    private FireToolTarget? FindNearest()
    {
        FireToolTarget? nearest = null;
        foreach (var fire in Fires)
        {
            if (IsAhead(fire) && fire.Node.WorldPosition.X < (nearest?.Node.WorldPosition.X ?? Session.MainCamera!.WideView.Right))
                nearest = fire;
        }
        return nearest;
    }
}
