namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows where a thing belongs, only while that is carried about. It breathes.</summary>
public sealed class DraggableTargetScaleAnimation : Component
{
    private const float FadeSeconds = 0.2f;

    private Tween fading;

    public required DraggableTarget Target { get; init; }

    protected override void OnCreated()
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Alpha = 0;
        Node.ScaleTo(Node.Scale * 1.04f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
        Target.OnObjectDraggingStarted += () => Fade(1);
        Target.OnObjectDraggingEnded += () => Fade(0);
        Target.OnObjectDraggedToTarget += () => Fade(0);

        void Fade(float alpha) => picture.FadeTo(alpha, FadeSeconds, Ease.OutSine).Play(ref fading);
    }
}
