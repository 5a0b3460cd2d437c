namespace Zudadezadar.Gameplay.Shared;

/// <summary>What was won pops out where it was won and flies in an arc into the progress bar.</summary>
public sealed class ObjectToProgressBarAnimator
{
    private const float PopDuration = 0.15f;
    private const float FlyDuration = 0.6f;
    private const float RandomBurst = 120;
    private const float ArcHeight = 150;

    public required ProgressBar Bar { get; init; }

    public required Sprite Energy { get; init; }

    public void SpawnEnergy(Vector3 place, Action onArrived)
    {
        var (canvas, random) = (Bar.Node.GetAbove<Canvas>()!.Node, Bar.Session.Random);
        var node = canvas.AddImage("Energy", Energy).Node;
        node.WorldPosition = Bar.Session.MainCamera!.WorldToScreen(place).WithZ(0);
        node.Scale = Vector3.Zero;
        var aside = node.WorldPosition + new Vector3(random.Range(-RandomBurst, RandomBurst), random.Range(-RandomBurst, RandomBurst), 0);
        Motion.Sequence(
            Motion.Together(node.ScaleTo(1, PopDuration, Ease.OutBack), node.MoveWorldTo(aside, PopDuration, Ease.OutQuad)),
            Motion.Together(node.HopTo(() => Bar.Goal, ArcHeight / 2, FlyDuration, Ease.InOutQuad), node.ScaleTo(0.6f, FlyDuration, Ease.InOutQuad)),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle.OnCanvas(), Bar.Goal, canvas)),
            node.ScaleTo(0, 0.15f, Ease.InBack)).Play(() =>
        {
            node.Destroy();
            onArrived();
        });
    }
}
