namespace Wumbles.Playground;

/// <summary>As much as the fullest screen of the game: moving pictures and tweens over a background.</summary>
internal static class BenchmarkScene
{
    private const int Pictures = 300;
    private const int Tweens = 50;

    private static readonly DrawingName[] drawings =
        [Art.Foods.Apple, Art.Foods.Banana, Art.Foods.Carrot, Art.Foods.Cherry, Art.Foods.Grapes, Art.Foods.Lemon, Art.Foods.Pear, Art.Foods.Milk, Art.ItemStar, Art.ItemRocket];

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Background").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
        for (var i = 0; i < Pictures; i++)
        {
            var thing = scene.Add("Thing", new(-9 + i % 25 * 0.75f, -4.4f + i / 25 * 0.8f, 0));
            thing.Add(new SpriteRenderer { Sprite = drawings[i * 7 % drawings.Length], Size = new(1, 1) });
            thing.Add(new Spin { Speed = 30 + i % 90 });
            if (i < Tweens)
                thing.ScaleTo(1.3f, 0.5f + i * 0.01f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
    }

    private sealed class Spin : Component
    {
        public required float Speed { get; init; }

        protected override void OnStep() => Node.Angle += Speed * Time.Delta;
    }
}
