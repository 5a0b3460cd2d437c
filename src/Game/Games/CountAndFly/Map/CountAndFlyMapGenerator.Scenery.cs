using Activities.Scenery;
using ParallaxLayer = Activities.Scenery.ParallaxLayer;

namespace Activities.CountAndFly;

/// <summary>
/// The ground, and above it one sky for the whole flight: clouds sink past it, the slower, the farther away they are. A bank of
/// them lies below each sum.
/// </summary>
public sealed partial class CountAndFlyMapGenerator
{
    private const int AirOrder = -110;
    private const int FarOrder = -109; // up to three more
    private const int GroundOrder = -104;
    private const int BankOrder = -100;
    private const float Height = 10.8f;
    private const float MaxY = 4 * DistanceBetweenEquations; // the shortest flight sees all its colours
    private const float BankBottom = -6.6f; // as it is drawn
    private const float GroundTop = 7.18f; // just below its edge
    private const float LowerSide = 0.6f; // as high as the upper one
    private const float NearerBank = 0.45f;
    private const float HazeHeight = 6; // in which the ground's air becomes that of the flight

    private static readonly Color shade = Color.Hex("#EDEFF8");

    private CountAndFlyMapBottomControllerBase? landMapBottomPrefab;

    public required CountAndFlyMapData Map { get; init; }

    /// <summary>What lies behind everything. It hangs on the camera, and takes another colour the higher that flies.</summary>
    public required Backdrop Air { get; init; }

    public static CountAndFlyMapGenerator Add(Node scene, Camera camera, CountAndFlyMapData map, IReadOnlyList<CountAndFlyEquation> path)
    {
        var generator = scene.Add("Map").Add(new CountAndFlyMapGenerator
        {
            EquationPath = path,
            Map = map,
            Air = camera.Node.Add("Air", new(0, 0, 50)).Add(new Backdrop { Sprite = map.Air, Order = AirOrder }),
        });
        generator.TryCalculateEquationObjectPositions();
        generator.TrySpawnMapParallaxVisualsPrefab(scene.Add("Sky"));
        generator.TrySpawnBottomGroundPrefab(scene.Add("Ground"));
        var haze = scene.Add("Haze", new(0, GroundTop + HazeHeight / 2, 50));
        haze.Add(new Backdrop { Sprite = Wumbles.Art.Games.CountAndFly.Haze, Size = new(25.6f, HazeHeight), Color = map.AboveGround, Order = GroundOrder, SidesOnly = true });
        return generator;
    }

    /// <summary>Nobody comes back to the ground.</summary>
    public void DestroyLandBottomPrefab() => landMapBottomPrefab?.Node.Destroy();

    protected override void OnLateStep() => UpdateMeshBackgroundColor();

    private void UpdateMeshBackgroundColor()
    {
        var gradient = Map.MapSkyGradientColor; // laid over the drawing, from the ground up
        var place = Math.Clamp(Air.Node.WorldPosition.Y / MaxY, 0, 1) * (gradient.Count - 1);
        var below = Math.Min((int)place, gradient.Count - 2);
        Air.Color = Color.Lerp(gradient[below], gradient[below + 1], place - below);
    }

    private void TrySpawnBottomGroundPrefab(Node ground)
    {
        var drawings = ground.Session.Get<Drawings>();
        AddGround("GroundOfSum", "sum", 0, 1);
        AddGround("GroundOfLetter", "letter", CountAndFlyIntroController.IntroCameraStartLocation.X, -1); // as in a mirror, it goes on without a seam
        landMapBottomPrefab = ground.Add(new CountAndFlyMapBottomControllerBase());

        void AddGround(string name, string place, float x, float side)
        {
            var node = ground.Add(name, new(x, 0, 50));
            node.Scale = new(side, 1, 1);
            node.Add(new Backdrop { Sprite = drawings.Sprite(Map.Ground), Order = GroundOrder });
            foreach (var part in (string[])["air", "land"]) // what one would know again in a mirror
            {
                var sprite = drawings.Sprite(Map.Ground, $"{place}-{part}");
                node.Add(part, new(sprite.Offset / Sprite.PixelsPerUnit, 0)).Add(new SpriteRenderer { Sprite = sprite, Order = GroundOrder + 1 });
            }
        }
    }

    private void TrySpawnMapParallaxVisualsPrefab(Node sky)
    {
        var (drawings, drawing, sums) = (sky.Session.Get<Drawings>(), Map.Sky, EquationPath.Count);
        List<ParallaxLayer> layers = [];
        var controller = sky.Add(new ParallaxController { Layers = layers });
        SetEquationCount(controller, sums);
        foreach (var group in drawings.Groups(drawing))
        {
            var nearness = drawings.Nearness(drawing, group) ?? 1;
            if (nearness < 0.5f)
                AddFar(group, nearness);
            else
                AddBanks(group, nearness);
        }

        // It is drawn for the first sum in the air; from there on it is repeated.
        void AddFar(string group, float nearness)
        {
            var layer = AddLayer(group, 1 - nearness, DistanceBetweenEquations);
            var seen = sums * DistanceBetweenEquations * (1 - layer.BaseFactor * controller.RuntimeMultiplier) + Height;
            for (var i = 0; i * Height < seen; i++)
                Put(layer.Node, group, new(0, i * Height), Vector2.One, FarOrder + layers.Count - 1); // what is bright is drawn on the right, clear of the buttons
        }

        void AddBanks(string group, float nearness)
        {
            for (var sum = 1; sum <= sums; sum++)
            {
                var isInFront = nearness > 1;
                var order = BankOrder + (isInFront ? 1 : 0);
                var height = sum * DistanceBetweenEquations;
                var bank = isInFront ? AddLayer(group, 1 - nearness, height).Node : sky.Add(group, new(0, height, 50));
                Put(bank, group, default, Vector2.One, order);
                if (nearness <= 0.7f)
                    continue; // hills only look out of the clouds
                Put(bank, group, default, new(1, -LowerSide), order, shade);
                Put(bank, group, default, new(-1, NearerBank), order, shade); // high windows would see an empty strip below the humps
            }
        }

        // Where it was drawn when the camera is at this height.
        ParallaxLayer AddLayer(string group, float factor, float at)
        {
            var layer = sky.Add(group, new(0, at * (1 - factor * controller.RuntimeMultiplier), 50)).Add(new ParallaxLayer { BaseFactor = factor });
            layers.Add(layer);
            return layer;
        }

        void Put(Node layer, string group, Vector2 at, Vector2 side, int order, Color? color = null)
        {
            var sprite = drawings.Sprite(drawing, group);
            var (x, y) = (sprite.Offset.X / 100, sprite.Offset.Y / 100);
            var picture = layer.Add("Picture", new(at.X + side.X * x, at.Y + BankBottom + side.Y * (y - BankBottom), 0));
            picture.Scale = new(side, 1);
            picture.Add(order < GroundOrder ? new SpriteRenderer { Sprite = sprite, Order = order } : new Backdrop { Sprite = sprite, Order = order, SidesOnly = true, Color = color ?? Color.White });
        }
    }

    /// <summary>A short flight shall not look low.</summary>
    private static void SetEquationCount(ParallaxController controller, int count, int fewest = 1, int most = 5) =>
        controller.OverwriteRuntimeMultiplier(1 + 0.4f * Maths.InverseLerp(most, fewest, count));
}
