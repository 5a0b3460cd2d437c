using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Scrapes that close one after another while there is cream on them.</summary>
public sealed class SoreSpot : Component
{
    private const float NozzleReach = 0.46f;
    private const int Scrapes = 3;
    private const float FadeSeconds = 0.4f;

    private SpriteRenderer skin = null!;
    private SpriteRenderer cream = null!;
    private Node worm = null!;
    private int closed;

    /// <summary>Here the nozzle works.</summary>
    public Collider Area { get; private init; } = null!;

    public static SoreSpot Add(Node paw, Vector3 place, DraggableObject tube)
    {
        var node = paw.Add("Sore spot", place);
        var wound = node.Add("Wound").AddParts(Wound, Clinic.Front);
        wound.Scale = new(0.76f);
        var cream = node.Add("Cream", new(-0.2f, -0.1f, 0));
        cream.Scale = Vector3.Zero;
        var worm = tube.Node.Put(CreamWorm, 960, 540, 0.5f, Clinic.OverFront, new(45, 6));
        worm.Position = default;
        worm.Active = false;
        return node.Add(new SoreSpot
        {
            Area = node.Add(new CircleCollider { Radius = NozzleReach, CatchesTouches = false }),
            skin = wound.Part("skin").Get<SpriteRenderer>()!,
            cream = cream.Add(new SpriteRenderer { Sprite = Cream, Order = Clinic.Front }),
            worm = worm,
        });
    }

    /// <summary>One sees there what this step does.</summary>
    public void Show(DragForSeconds creaming)
    {
        creaming.InteractionChanged += isInteracting => worm.Active = isInteracting;
        creaming.Interacted += Soothe;
        creaming.OnActionCompleted += _ => Heal();
    }

    private void Soothe(float done)
    {
        cream.Node.Scale = new(0.2f + 0.4f * done);
        worm.Angle = 12 * MathF.Sin(Time.Sway * 7);
        if (closed >= Scrapes || done * (Scrapes + 1) < closed + 1)
            return;
        var scrape = skin.Node.Parent!.Part($"scrape-{++closed}");
        Motion.Together(scrape.ScaleTo(new Vector3(0.3f, 0.3f, 1), FadeSeconds, Ease.InSine), scrape.Get<SpriteRenderer>()!.FadeTo(0, FadeSeconds, Ease.InSine)).Play();
    }

    private void Heal() => Motion.Together(skin.FadeTo(0, FadeSeconds, Ease.InSine), cream.FadeTo(0, FadeSeconds, Ease.InSine)).Play();
}
