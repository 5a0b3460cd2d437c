namespace Activities.ShakeThePattern;

/// <summary>Pieces of all the fruit in a drink fly around the one who drinks it.</summary>
public sealed class FruitRing : Component
{
    private const int Count = 22;
    private const float TurnSeconds = 5;
    private const float ComeSeconds = 0.6f;

    private static readonly Vector2 radii = new(3.9f, 3.5f);

    private float size;
    private Tween growing;

    public static FruitRing Add(Node parent, IReadOnlyList<SlushieSpriteParticlePair> slushies, Vector3 at)
    {
        var node = parent.Add("FruitRing", at);
        for (var i = 0; i < Count; i++)
        {
            var sprites = slushies[i % slushies.Count].ParticleSprites;
            var piece = node.Add("Piece");
            piece.Add(new SpriteRenderer { Sprite = sprites[i / slushies.Count % sprites.Count], Order = 8 });
            piece.Scale = new(1.1f + 0.5f * (i * 7 % 5) / 4);
        }
        var ring = node.Add(new FruitRing());
        node.Wake();
        return ring;
    }

    public void Leave() => Motion.Value(1, 0, ComeSeconds, Ease.InBack, value => size = value, Node).Play(ref growing, Node.Destroy);

    protected override void OnCreated() => Motion.Value(0, 1, ComeSeconds, Ease.OutBack, value => size = value, Node).Play(ref growing);

    protected override void OnStep()
    {
        var turn = Time.Sway / TurnSeconds;
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos((turn + i / (float)Count) * MathF.Tau);
            var swing = 1 + 0.12f * MathF.Sin(i * 2.4f + turn * 9);
            Node.Children[i].Position = (new Vector2(cos, sin) * radii * swing * size).WithZ(0);
            Node.Children[i].Angle = 60 * MathF.Sin(i + turn * 8);
        }
    }
}
