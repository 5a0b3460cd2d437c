/*
 * Puts an image on the target's canvas and plays one sequence on it: it pops out, flies to the
 * target, sets off the effects there, shrinks, and is then destroyed before the caller is told.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>What was won pops out where it was won and flies in an arc into the progress bar.</summary>
public sealed class ObjectToProgressBarAnimator
{
    private const float PopDuration = 0.15f;
    private const float FlyDuration = 0.6f;
    private const float RandomBurst = 120;
    private const float ArcHeight = 150;

    public required Sprite ObjectPrefab { get; init; }

    public IReadOnlyList<ParticleTemplate> ParticlesToPlayOnEndPrefabs { get; init; } = [Effects.Sparkle];

    /// <param name="uiTarget">On a canvas.</param>
    public void SpawnEnergy(Vector3 objectWorldPosition, Node uiTarget, Action onComplete)
    {
        var (canvas, session) = (uiTarget.GetAbove<Canvas>()!.Node, uiTarget.Session);
        var image = canvas.AddImage("Energy", ObjectPrefab);
        image.CatchesTouches = false; // it flies over what the child hits next
        var node = image.Node;
        // The image lives on the canvas, so the world position is turned into a screen position
        // first.
        node.WorldPosition = session.MainCamera!.WorldToScreen(objectWorldPosition).WithZ(0);
        node.Scale = Vector3.Zero;
        // Up to 120 to either side on both axes, so that pieces won at the same spot spread out.
        var aside = node.WorldPosition + new Vector3(session.Random.Range(-RandomBurst, RandomBurst), session.Random.Range(-RandomBurst, RandomBurst), 0);
        // The steps take 0.15, 0.6 and 0.15 seconds, so onComplete comes about 0.9 seconds after
        // the call. The flight gets the target's position as a function, so it is read after this
        // call, when the bar may have moved.
        Motion.Sequence(
            Motion.Together(node.ScaleTo(1, PopDuration, Ease.OutBack), node.MoveWorldTo(aside, PopDuration, Ease.OutQuad)),
            Motion.Together(node.HopTo(() => uiTarget.WorldPosition, ArcHeight / 2, FlyDuration, Ease.InOutQuad), node.ScaleTo(0.6f, FlyDuration, Ease.InOutQuad)),
            Motion.Call(() =>
            {
                foreach (var effect in ParticlesToPlayOnEndPrefabs)
                    ParticlesPlayer.PlayParticlesSimple(effect.OnCanvas(), uiTarget.WorldPosition, canvas);
            }),
            node.ScaleTo(0, 0.15f, Ease.InBack)).Play(() =>
        {
            node.Destroy();
            onComplete();
        });
    }
}
