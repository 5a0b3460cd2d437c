namespace Activities.ShakeThePattern;

/// <summary>The picture of a cup with up to three layers: on the bar, in a Wumble's thoughts, and on the stage at the end.</summary>
public sealed class SlushieCup : Component
{
    public const int LayersCount = 3;

    private static readonly Vector3 middle = new(0, 1.47f, 0); // of the drawings, above the foot
    private static readonly Vector3 rim = new(0, 2, 0);
    private static readonly string[] seamNames = ["bottom", "middle"];

    public required TreeRenderer Picture { get; init; }

    public required Node Straw { get; init; }

    /// <summary>What falls into the cup: behind its front, before its back.</summary>
    public required Node Inside { get; init; }

    /// <summary>From the bottom up.</summary>
    public required IReadOnlyList<SpineSlushieSlot> Slushies { get; init; }

    public required CupSlushHolderSpineAnimationPlayer SpineAnimationPlayer { get; init; }

    public Vector3 Rim => Node.ToWorld(rim);

    public static SlushieCup Add(Node node, int order)
    {
        var picture = node.Add("Picture", middle);
        var renderer = picture.Add(new TreeRenderer { Order = order });
        picture.AddParts(Art.Games.ShakeThePattern.Cup, only: "back");
        picture.AddParts(Art.Games.ShakeThePattern.Straw);
        var (straw, slush, inside) = (picture.Part("straw"), picture.Add("Slush"), picture.Add("Inside"));
        var slushies = new SpineSlushieSlot[LayersCount];
        for (var i = LayersCount - 1; i >= 0; i--) // each is drawn over the one above it
            slushies[i] = AddLayer(slush, inside, i);
        picture.AddParts(Art.Games.ShakeThePattern.Cup, only: "front");
        return node.Add(new SlushieCup { Picture = renderer, Straw = straw, Inside = inside, Slushies = slushies, SpineAnimationPlayer = new(slushies, straw) });
    }

    public SpineSlushieSlot GetSlushie(SlushieLocationType location) => Slushies[location - SlushieLocationType.Bottom];

    public void SetSlushieSpriteByLocation(SlushieLocationType location, SlushieSpriteParticlePair slushie)
    {
        GetSlushie(location).SetSlushieSprite(slushie);
        for (var i = 0; i < LayersCount - 1; i++)
            Slushies[i].Seam!.Active = Slushies[i].CurrentSlushieSprite is { } lower && Slushies[i + 1].CurrentSlushieSprite is { } upper && lower.LooksLike(upper);
    }

    public void ShowDrink(IReadOnlyList<SlushieSpriteParticlePair> drink)
    {
        for (var i = 0; i < drink.Count; i++)
            SetSlushieSpriteByLocation(SlushieLocationType.Bottom + i, drink[i]);
        Straw.Active = true;
    }

    /// <summary>The layers sink, one after the other.</summary>
    public void Drain(float seconds)
    {
        var each = seconds / LayersCount;
        for (var i = 0; i < LayersCount; i++)
            Slushies[i].Sink((LayersCount - 1 - i) * each, each);
    }

    public void SetEmptySlushieSprites()
    {
        foreach (var slot in Slushies)
            slot.SetSlushieSprite(null);
        Straw.Active = false;
    }

    private static SpineSlushieSlot AddLayer(Node slush, Node inside, int number)
    {
        var layer = slush.Add($"Layer{number + 1}", -middle);
        layer.Active = false;
        return new()
        {
            SlushieLocationType = SlushieLocationType.Bottom + number,
            Picture = layer.Add(new SpriteRenderer()),
            Seam = number == LayersCount - 1 ? null
                : layer.Add("Seam").Add(new SpriteRenderer { Sprite = slush.Session.Get<Drawings>().Part(Art.Games.ShakeThePattern.Seam, seamNames[number]) }).Node,
            LocationForDispenser = inside.Add($"Layer{number + 1}", new Vector3(0, 0.35f + 0.55f * number, 0) - middle),
        };
    }
}
