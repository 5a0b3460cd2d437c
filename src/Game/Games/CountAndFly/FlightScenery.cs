namespace Activities.CountAndFly;

/// <summary>The ground, and above it a sky for each sum, parted by banks of clouds.</summary>
public static class FlightScenery
{
    private const int SkyOrder = -99;
    private const float Height = 10.8f;

    /// <returns>The ground.</returns>
    public static Node Add(Node scene, CountAndFlyMapData map, int skies)
    {
        var ground = scene.Add("Ground");
        ground.AddBackdrop(map.Ground);
        ground.Add("GroundOfLetter", new(CountAndFlyGameplayController.IntroX, 0, 0)).AddBackdrop(map.Ground).Scale = new(-1, 1, 1); // as in a mirror, it goes on without a seam
        var drawings = scene.Session.Get<Drawings>();
        for (var i = 1; i <= skies; i++)
        {
            var sky = scene.Add($"Sky {i}", new(0, i * Height, 50));
            sky.Add(new Backdrop { Sprite = drawings.Background(map.Sky), Order = SkyOrder, SidesOnly = true });
            foreach (var group in map.CloudBank)
            {
                // The bank hangs over the sky below, too, and so hides where one ends.
                AddBank(sky, group, 0, 1);
                if (i == 1)
                    AddBank(sky, group, CountAndFlyGameplayController.IntroX, -1);
            }
        }
        return ground;

        void AddBank(Node sky, string group, float x, float side)
        {
            var sprite = drawings.Sprite(map.Sky, group);
            var bank = sky.Add(group, new(x + side * sprite.Offset.X / 100, -Height - sprite.Offset.Y / 100, 0));
            bank.Scale = new(side, -1, 1);
            bank.Add(new Backdrop { Sprite = sprite, Order = SkyOrder + 1, SidesOnly = true });
        }
    }
}
