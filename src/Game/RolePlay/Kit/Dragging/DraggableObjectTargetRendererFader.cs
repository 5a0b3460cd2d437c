/*
 * Runs one of two fades by the events of a target: DraggingStarted when a drag begins,
 * DraggingCompleted when it ends or the thing arrives. Each handler first stops the opposite fade.
 * Add builds a pair that shows a picture only during the drag.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Fades pictures when somebody sets out for a place, and when that is over.</summary>
public sealed class DraggableObjectTargetRendererFader : Component
{
    public required DraggableTarget DraggableTarget { get; init; }

    public required SpriteFadeFunctionality DraggingStarted { get; init; }

    public required SpriteFadeFunctionality DraggingCompleted { get; init; }

    /// <summary>A picture that is seen only while something is carried there.</summary>
    public static void Add(SpriteRenderer picture, DraggableTarget target)
    {
        // Starts unseen, as the first fade comes only with the first drag.
        picture.Alpha = 0;
        picture.Node.Add(new DraggableObjectTargetRendererFader
        {
            DraggableTarget = target,
            DraggingStarted = new(new SpriteFadeSettings(picture) { FadeType = FadeType.FadeIn }),
            DraggingCompleted = new(new SpriteFadeSettings(picture) { FadeType = FadeType.FadeOut }),
        });
    }

    protected override void OnCreated()
    {
        DraggableTarget.OnObjectDraggingStarted += () => Fade(DraggingCompleted, DraggingStarted);
        DraggableTarget.OnObjectDraggingEnded += () => Fade(DraggingStarted, DraggingCompleted);
        // A DraggableToTargetObject that is let go reports either an end or an arrival, not both,
        // so the two need the same handler.
        DraggableTarget.OnObjectDraggedToTarget += () => Fade(DraggingStarted, DraggingCompleted);
    }

    private static void Fade(SpriteFadeFunctionality before, SpriteFadeFunctionality now)
    {
        // In a pair made by Add both fades change the same picture, and one still running would
        // work against the other.
        before.Stop();
        now.FadeRenderers();
    }
}
