namespace Activities.LogicLink;

/// <summary>Where the Wumble stands while the child works, beside the boxes. The lamps on its rim greet whoever lands on it.</summary>
public sealed class LinkPodium : Component
{
    private const int Order = 1; // the belt hides its foot
    private const float LampSeconds = 0.09f;

    private static readonly Vector3 place = new(-7.64f, -3.52f, 0);

    /// <summary>From the middle of its upper side, as drawn.</summary>
    private static readonly Vector2[] lamps = [new(-1.28f, -0.48f), new(-0.7f, -0.66f), new(0, -0.72f), new(0.7f, -0.66f), new(1.28f, -0.48f)];

    private Routine? flashing;

    public required Node Light { get; init; }

    /// <summary>For the feet.</summary>
    public Vector3 StandingPlace => place - new Vector3(0, 0.04f, 0);

    public static LinkPodium Add(Node scene, DrawingName drawing)
    {
        var node = scene.Add("Podium", place);
        node.Add(new SpriteRenderer { Sprite = (Sprite)drawing with { Pivot = new(0.5f, 1 - 64f / 180) }, Order = Order });
        var light = node.Add("Light");
        light.Active = false;
        light.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(0.9f, 0.9f), Color = Color.Hex("#FFF3B0"), Order = Order });
        return node.Add(new LinkPodium { Light = light });
    }

    /// <summary>Once round.</summary>
    public void Flash()
    {
        flashing?.Stop();
        flashing = Run(FlashLamps());
    }

    private IEnumerator<Wait?> FlashLamps()
    {
        Light.Active = true;
        for (var i = 0; i < 2 * lamps.Length; i++)
        {
            Light.Position = lamps[i % lamps.Length].WithZ(0);
            yield return Wait.Seconds(LampSeconds);
        }
        Light.Active = false;
    }
}
