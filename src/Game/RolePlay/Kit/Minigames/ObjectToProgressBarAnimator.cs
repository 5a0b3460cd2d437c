namespace Zudadezadar.Gameplay.Shared;

/// <summary>What was won pops out where it was won and flies in an arc into the progress bar.</summary>
public sealed class ObjectToProgressBarAnimator
{
    private const float PopDuration = 0.15f;
    private const float FlyDuration = 0.6f;
    private const float RandomBurst = 120;
    private const float ArcHeight = 150;

    private readonly ProgressBar bar;
    private readonly Sprite energy;

    public ObjectToProgressBarAnimator(ProgressBar bar, Sprite energy)
    {
        (this.bar, this.energy) = (bar, energy);
        bar.Node.Add(new LaterPictures { Sprites = [energy] });
    }

    public void SpawnEnergy(Vector3 place, Action onArrived)
    {
        var (canvas, random) = (bar.Node.GetAbove<Canvas>()!.Node, bar.Session.Random);
        var image = canvas.AddImage("Energy", energy);
        image.CatchesTouches = false; // it flies over what the child hits next
        var node = image.Node;
        node.WorldPosition = bar.Session.MainCamera!.WorldToScreen(place).WithZ(0);
        node.Scale = Vector3.Zero;
        var aside = node.WorldPosition + new Vector3(random.Range(-RandomBurst, RandomBurst), random.Range(-RandomBurst, RandomBurst), 0);
        Motion.Sequence(
            Motion.Together(node.ScaleTo(1, PopDuration, Ease.OutBack), node.MoveWorldTo(aside, PopDuration, Ease.OutQuad)),
            Motion.Together(node.HopTo(() => bar.Goal, ArcHeight / 2, FlyDuration, Ease.InOutQuad), node.ScaleTo(0.6f, FlyDuration, Ease.InOutQuad)),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle.OnCanvas(), bar.Goal, canvas)),
            node.ScaleTo(0, 0.15f, Ease.InBack)).Play(() =>
        {
            node.Destroy();
            onArrived();
        });
    }
}
