using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Scrapes that close one after another while there is cream on them.</summary>
public sealed class SoreSpot : ToolTargetBase
{
    private const float SecondsToHeal = 2;
    private const float NozzleReach = 0.4f;
    private const float ClosesEvery = 0.5f;
    private const float FadeSeconds = 0.4f;

    private readonly AudioForTimePlayer sound = new() { AudioToPlay = "Veterinarian/Cream" };
    private SpriteRenderer skin = null!;
    private SpriteRenderer cream = null!;
    private Node worm = null!;
    private float creamed;
    private int closed;
    private bool isCreaming;

    public required DraggableObject Tube { get; init; }

    public required Func<Pet> Pet { get; init; }

    public static SoreSpot Add(Node paw, Vector3 place, DraggableObject tube, Func<Pet> pet)
    {
        var node = paw.Add("Sore spot", place);
        var wound = node.Add("Wound").AddParts(Wound, Clinic.Front);
        wound.Scale = new(1.12f);
        var cream = node.Add("Cream", new(-0.3f, -0.14f, 0));
        cream.Scale = Vector3.Zero;
        var worm = tube.Node.Put(CreamWorm, 960, 540, 0.5f, Clinic.OverFront, new(45, 6));
        worm.Position = default;
        worm.Active = false;
        return node.Add(new SoreSpot { Tube = tube, Pet = pet, skin = wound.Part("skin").Get<SpriteRenderer>()!, cream = cream.Add(new SpriteRenderer { Sprite = Cream, Order = Clinic.Front }), worm = worm });
    }

    protected override void OnStep()
    {
        isCreaming = !IsCompleted && Tube.IsDragging && Vector3.Distance(Tube.Node.WorldPosition, Node.WorldPosition) < NozzleReach;
        if (isCreaming)
        {
            sound.PlayAudio();
            Soothe();
        }
        sound.TryDisableAudio();
        worm.Active = isCreaming;
    }

    protected override void OnDisabled() => sound.ForceDisableAudio();

    private void Soothe()
    {
        creamed += Time.Delta;
        Pet().Feel(Mood.Cosy, 1.5f);
        cream.Node.Scale = new(0.3f + 0.6f * creamed / SecondsToHeal);
        worm.Angle = 12 * MathF.Sin((float)Time.Now * 7);
        if (closed < 3 && creamed > (closed + 1) * ClosesEvery)
        {
            var scrape = skin.Node.Parent!.Part($"scrape-{++closed}");
            Motion.Together(scrape.ScaleTo(new Vector3(0.3f, 0.3f, 1), FadeSeconds, Ease.InSine), scrape.Get<SpriteRenderer>()!.FadeTo(0, FadeSeconds, Ease.InSine)).Play();
        }
        if (creamed < SecondsToHeal)
            return;
        isCreaming = false;
        Motion.Together(skin.FadeTo(0, FadeSeconds, Ease.InSine), cream.FadeTo(0, FadeSeconds, Ease.InSine)).Play();
        TargetComplete();
    }
}
