namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a stamp leaves: one picture or several, which look a little different each time. Each of them grows in its place.</summary>
public sealed class DecorationObject : Component, ISpawningToolObject
{
    private readonly List<Vector2> free = [];

    public required IReadOnlyList<SpriteRenderer> Renderers { get; init; }

    /// <summary>Looks for each of them.</summary>
    public required IReadOnlyList<Sprite> SpritesPool { get; init; }

    /// <summary>Where they may lie, each at a place of its own as long as there are enough; left out, they stay where they are.</summary>
    public IReadOnlyList<Vector2> PositionsPool { get; init; } = [];

    public Span ScaleRange { get; init; } = (0.7f, 1);

    /// <param name="parts">How many pictures.</param>
    public static Node Add(Node parent, IReadOnlyList<Sprite> looks, Span scale, int parts = 1, IReadOnlyList<Vector2>? places = null)
    {
        var node = parent.Add("Decoration");
        SpriteRenderer[] renderers = [.. Enumerable.Range(0, parts).Select(_ => node.Add("Picture").Add(new SpriteRenderer { Sprite = looks[0] }))];
        foreach (var picture in renderers)
            picture.Node.Add(new ObjectAppearAnimation());
        node.Add(new DecorationObject { Renderers = renderers, SpritesPool = looks, ScaleRange = scale, PositionsPool = places ?? [] });
        return node;
    }

    /// <summary>It was put down, perhaps once more.</summary>
    public void OnSpawned()
    {
        free.Clear();
        foreach (var picture in Renderers)
        {
            picture.Sprite = Session.Random.Pick(SpritesPool);
            picture.Get<ObjectAppearAnimation>()!.PlayAnimation(new Vector2(ScaleRange.Draw(Session.Random)));
            if (PositionsPool.Count == 0)
                continue;
            if (free.Count == 0)
                free.AddRange(PositionsPool);
            var place = Session.Random.Pick(free);
            free.Remove(place);
            picture.Node.Position = place.WithZ(0);
        }
    }
}
