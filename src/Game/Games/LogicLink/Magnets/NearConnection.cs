/*
 * Shows a glow, a turning spark and a looping hum while two necks are close to each other. Show
 * may be called again and again to move it and change its strength; it also switches the node on,
 * which lets OnStep turn the spark. Switching the node off ends it, and OnDisabled then stops the
 * hum.
 */
namespace Activities.LogicLink;

/// <summary>Sparks and a hum between two partners that are about to meet.</summary>
public sealed class NearConnection : Component
{
    private const float FlickerSeconds = 0.08f;

    private AudioObject? hum;
    private float flicker;

    public required SpriteRenderer Glow { get; init; }

    public required Node Spark { get; init; }

    public static NearConnection Add(Node magnet, int order)
    {
        var node = magnet.Add("NearConnection", new(0, 0, -0.9f));
        node.Active = false;
        var glow = node.Add("Glow").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Color = Color.Hex("#FFD25A"), Size = new(4.3f, 4.3f), Order = order });
        var spark = node.Add("Spark");
        spark.Scale = new(0.62f);
        spark.Add(new SpriteRenderer { Sprite = Art.Games.LogicLink.Spark, Order = order + 1 });
        return node.Add(new NearConnection { Glow = glow, Spark = spark });
    }

    /// <summary>Until its object is switched off.</summary>
    /// <param name="strength">Up to 1.</param>
    public void Show(Vector3 place, float strength)
    {
        Node.Active = true;
        // Keeps its own depth, so that the necks' depth doesn't matter.
        Node.WorldPosition = place with { Z = Node.WorldPosition.Z };
        // From 0.3 at strength 0 to 0.8 at strength 1.
        Glow.Alpha = 0.3f + 0.5f * strength;
        // Starts once and is kept for later calls; if no sound came back, the next call tries
        // again.
        hum ??= AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/NearConnectionSound"), loop: true);
        hum?.UpdateVolume(strength);
    }

    protected override void OnStep()
    {
        flicker -= Time.Delta;
        if (flicker > 0)
            return;
        flicker = FlickerSeconds;
        Spark.Angle = Session.Random.Range(0f, 360f);
    }

    protected override void OnDisabled()
    {
        hum?.StopSound();
        hum = null;
    }
}
