namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A bare finger may play with the hair, too, and tickle the guest.</summary>
public sealed class Ruffling : Component
{
    private const float Reach = 1;
    private const float Strength = 170;

    private Vector2 latest;

    public required Salon Salon { get; init; }

    protected override void OnCreated()
    {
        var detector = Get<InteractionDetector>()!;
        detector.OnTouchDown += (_, finger) => latest = finger;
        detector.OnTouchMove += (_, finger) =>
        {
            foreach (var strand in Salon.FrontLocks.Where(strand => strand.Nearest(finger.WithZ(0)).Distance < Reach))
                strand.Physics.Push((finger - latest) * Strength);
            latest = finger;
        };
        detector.OnDetectorClick += _ => Salon.Guest.PlayReaction(NPCResponseType.Funny);
    }
}
