using Wumbles.Characters;

namespace Wumbles.Playground;

/// <summary>As much as the fullest screen of the game: 300 moving pictures, those of ten Wumbles included, and 50 tweens.</summary>
internal static class BenchmarkScene
{
    private const int Wumbles = 10;
    private const int PartsOfAWumble = 20;
    private const int Things = 300 - Wumbles * PartsOfAWumble;
    private const int Tweens = 50;

    private static readonly DrawingName[] drawings =
        [Art.Foods.Apple, Art.Foods.Banana, Art.Foods.Carrot, Art.Foods.Cherry, Art.Foods.Grapes, Art.Foods.Lemon, Art.Foods.Pear, Art.Foods.Milk, Art.ItemStar, Art.ItemRocket];

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Background").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
        for (var i = 0; i < Things; i++)
        {
            var thing = scene.Add("Thing", new(-9 + i % 20 * 0.95f, -4.4f + i / 20 * 2.2f, 0));
            thing.Add(new SpriteRenderer { Sprite = drawings[i * 7 % drawings.Length], Size = new(1, 1) });
            thing.Add(new Spin { Speed = 30 + i % 90 });
            if (i < Tweens)
                thing.ScaleTo(1.3f, 0.5f + i * 0.01f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
        for (var i = 0; i < Wumbles; i++)
            scene.AddWumble("Wumble", (WumbleSkins)(i * 3), new(-7.6f + i % 5 * 3.8f, i < 5 ? 0.4f : -4.8f, 0), order: 1);
    }

    private sealed class Spin : Component
    {
        public required float Speed { get; init; }

        protected override void OnStep() => Node.Angle += Speed * Time.Delta;
    }
}
