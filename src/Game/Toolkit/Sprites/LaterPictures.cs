namespace Utility;

/// <summary>
/// Names what a scene shows only later, in bursts or on things that it adds in mid-game, so that nothing pops in late.
/// </summary>
public sealed class LaterPictures : Component, IUsesPictures
{
    public IReadOnlyList<Sprite> Sprites { get; init; } = [];

    public IReadOnlyList<ParticleTemplate> Effects { get; init; } = [];

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var sprite in Sprites)
            needs.Add(sprite);
        foreach (var template in Effects)
            template.Effect.ListPictures(needs);
    }
}
