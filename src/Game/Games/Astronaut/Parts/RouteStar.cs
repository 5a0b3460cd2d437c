using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A star of the road: it lights up when the rocket passes, each with a higher sound than the one before.</summary>
public sealed class RouteStar : Component
{
    private const int Sounds = 6;

    private bool isLit;

    public required RocketShip Rocket { get; init; }

    /// <summary>Its place on the way, from 0 to 1.</summary>
    public required float T { get; init; }

    public required int Number { get; init; }

    public event Action? Lit;

    protected override void OnStep()
    {
        if (isLit || Rocket.LastNormalizedT < T)
            return;
        LightUp();
        AudioController.TryPlaySound(SoundClip.Find($"sounds/Astronaut/Star{1 + Number % Sounds}"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Node.WorldPosition);
        Node.PunchScale(new(0.4f, 0.4f, 0), 0.5f, 3).Play();
        Lit?.Invoke();
    }

    public void LightUp()
    {
        isLit = true;
        Get<SpriteRenderer>()!.Sprite = RouteStarLit;
    }
}
