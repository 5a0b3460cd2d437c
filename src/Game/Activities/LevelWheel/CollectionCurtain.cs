namespace Activities;

/// <summary>Lets the entries of a wheel rise from below while the game grows dim, whenever its object is shown.</summary>
internal sealed class CollectionCurtain : Component
{
    private const float Seconds = 0.35f;
    private const float Rise = 900;
    private const float Dim = 0.66f;

    private Tween rising;
    private float wheelY;

    public required UiImage Dimmer { get; init; }

    public required Node Wheel { get; init; }

    protected override void OnCreated() => wheelY = Wheel.Y;

    protected override void OnEnabled()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/shared/whoosh-in"));
        Dimmer.Alpha = 0;
        Wheel.Y = wheelY - Rise;
        Motion.Together(Dimmer.FadeTo(Dim, Seconds, Ease.OutSine), Wheel.MoveYTo(wheelY, Seconds, Ease.OutBack)).Play(ref rising);
    }

    protected override void OnDisabled()
    {
        rising.Stop();
        AudioController.TryPlaySound(SoundClip.Find("sounds/shared/whoosh-out"));
    }
}
