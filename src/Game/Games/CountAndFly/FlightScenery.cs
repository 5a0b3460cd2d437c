namespace Activities.CountAndFly;

/// <summary>The ground, and above it a sky for each sum, parted by banks of clouds.</summary>
public static class FlightScenery
{
    private const int GroundOrder = -100;
    private const int SkyOrder = -99;
    private const float Height = 10.8f;

    /// <returns>The ground.</returns>
    public static Node Add(Node scene, CountAndFlyMapData map, int skies)
    {
        var ground = scene.Add("Ground");
        var drawings = scene.Session.Get<Drawings>();
        AddGround("GroundOfSum", 0, 1);
        AddGround("GroundOfLetter", CountAndFlyGameplayController.IntroX, -1); // as in a mirror, it goes on without a seam
        for (var i = 1; i <= skies; i++)
        {
            var sky = scene.Add($"Sky {i}", new(0, i * Height, 50));
            AddSky(sky, 0, 1);
            if (i == 1)
                AddSky(sky, CountAndFlyGameplayController.IntroX, -1); // tall windows see it above the letter
            foreach (var group in map.CloudBank)
            {
                // The bank hangs over the sky below, too, and so hides where one ends.
                AddBank(sky, group, 0, 1);
                if (i == 1)
                    AddBank(sky, group, CountAndFlyGameplayController.IntroX, -1);
            }
        }
        return ground;

        void AddGround(string name, float x, float side)
        {
            var node = ground.Add(name, new(x, 0, 50));
            node.Scale = new(side, 1, 1);
            node.Add(new Backdrop { Sprite = drawings.Sprite(map.Ground), Order = GroundOrder });
        }

        void AddSky(Node sky, float x, float side)
        {
            var node = sky.Add("Air", new(x, 0, 0));
            node.Scale = new(side, 1, 1);
            node.Add(new Backdrop { Sprite = drawings.Sprite(map.Sky), Order = SkyOrder, SidesOnly = true });
        }

        void AddBank(Node sky, string group, float x, float side)
        {
            var sprite = drawings.Sprite(map.Sky, group);
            var bank = sky.Add(group, new(x + side * sprite.Offset.X / 100, -Height - sprite.Offset.Y / 100, 0));
            bank.Scale = new(side, -1, 1);
            bank.Add(new Backdrop { Sprite = sprite, Order = SkyOrder + 1, SidesOnly = true });
        }
    }
}
