namespace Zudadezadar.Gameplay.Shared;

/// <summary>How a place's buttons give way under a finger and spring back.</summary>
public sealed class ButtonClickAnimation : AnimatableButton
{
    public ButtonClickAnimation()
    {
        AnimationTime = 0.1f;
        ScaleDuration = 0.2f;
        ReleaseEase = Ease.OutElastic;
    }

    /// <summary>The pressed size.</summary>
    public float ScaleFactor { get => ScaleDownMultiplier; init => ScaleDownMultiplier = value; }

    /// <summary>Seconds in which it gives way.</summary>
    public float AnimationTime { get => PressDuration; init => PressDuration = value; }

    /// <summary>Off: it gives way even if nothing comes of it, as each touch deserves an answer.</summary>
    public bool PlayOnlyIfButtonInteractable { get; init; }

    public override void OnPressed(PointerEvent pointer)
    {
        base.OnPressed(pointer);
        if (!IsInteractive && CanPlayAnimation())
            GiveWay();
    }

    public override void OnReleased(PointerEvent pointer)
    {
        base.OnReleased(pointer);
        if (!IsInteractive && CanPlayAnimation())
            ScaleToInit(ReleaseEase);
    }

    private bool CanPlayAnimation() => !PlayOnlyIfButtonInteractable || IsInteractive;
}
