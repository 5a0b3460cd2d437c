namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something on the road is drawn before the car on a nearer lane, and behind it on one further away.</summary>
public sealed class RoadDepth : Component
{
    private const int Step = 20;
    private const float SameLane = 0.3f;

    private Renderer[] pictures = [];
    private bool isNearer;

    /// <summary>Its pictures' orders lie fewer than 20 above those of this.</summary>
    public required Node Car { get; init; }

    protected override void OnCreated() => pictures = [.. Node.AllBelow<Renderer>(inactiveToo: true)];

    protected override void OnStep()
    {
        var isNow = Node.WorldPosition.Y < Car.WorldPosition.Y - SameLane;
        if (isNow == isNearer)
            return;
        isNearer = isNow;
        foreach (var picture in pictures)
            picture.Order += isNow ? Step : -Step;
    }
}
