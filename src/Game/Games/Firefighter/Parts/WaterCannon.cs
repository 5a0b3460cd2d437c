namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The cannon on the roof of the engine. A touch is enough: it sprays a fire until that is out.</summary>
public sealed class WaterCannon : Component
{
    private const float AtRest = 12; // degrees
    private const float Spraying = 28;
    private const float SplashEvery = 0.05f;

    private const float SquirtSeconds = 0.6f;

    private Node ahead = null!;
    private float untilSplash;
    private float squirt;

    public required WaterJet Jet { get; init; }

    /// <summary>Those on the road, in any order.</summary>
    public required Func<IEnumerable<FireToolTarget>> Fires { get; init; }

    public FireToolTarget? Target { get; private set; }

    public static WaterCannon Add(Node cannon, int order, Func<IEnumerable<FireToolTarget>> fires)
    {
        cannon.Add(new BoxCollider { Offset = new(0.6f, 0.3f), Size = new(3.6f, 2.4f) });
        var own = cannon.Add(new WaterCannon { Jet = WaterJet.Add(cannon, new(2.07f, 0.7f, 0), order), Fires = fires, ahead = cannon.Parent!.Add("Ahead", new(16, 5, 0)) });
        cannon.Add(new InteractionOutline());
        cannon.Add(new InteractionDetector()).OnTouchDown += (_, _) => own.SprayNearest();
        return own;
    }

    public void Spray(FireToolTarget fire)
    {
        Target = fire;
        Jet.SprayAt(fire.Heart);
    }

    protected override void OnStep()
    {
        Node.Angle += ((Jet.Aim != null ? Spraying : AtRest) - Node.Angle) * 0.2f;
        if (Target is not { } fire)
        {
            if (squirt > 0 && (squirt -= Time.Delta) <= 0)
                Jet.Stop();
            return;
        }
        if (fire.IsCompleted || !fire.Node.ActiveInTree)
        {
            Target = null;
            Jet.Stop();
            return;
        }
        untilSplash -= Time.Delta;
        if (!Jet.HasArrived || untilSplash > 0)
            return;
        untilSplash = SplashEvery;
        fire.Splash();
    }

    /// <summary>Or just for fun.</summary>
    private void SprayNearest()
    {
        var burning = Fires().Where(fire => !fire.IsCompleted && fire.Node.ActiveInTree && fire.Node.WorldPosition.X > Node.WorldPosition.X);
        if (burning.MinBy(static fire => fire.Node.WorldPosition.X) is { } nearest)
        {
            Spray(nearest);
            return;
        }
        squirt = SquirtSeconds;
        Jet.SprayAt(ahead);
    }
}
