namespace Activities.ShakeThePattern;

/// <summary>A cup with up to three layers, standing on its object's place: on the bar, and in a Wumble's thoughts.</summary>
public sealed class SlushieCup : Component
{
    public const int LayersCount = 3;

    private const float RiseSeconds = 0.25f;
    private const float StrawDrop = 0.6f;
    private const float StrawSeconds = 0.3f;
    private const float ShortStraw = 0.5f; // there is no room for more below a machine

    private static readonly Vector3 middle = new(0, 1.47f, 0); // of the drawings, above the foot
    private static readonly string[] seamNames = ["bottom", "middle"];

    private readonly SpriteRenderer[] layers = new SpriteRenderer[LayersCount];
    private readonly Node[] seams = new Node[LayersCount - 1]; // between a layer and the next one of its kind
    private readonly SlushieSpriteParticlePair?[] flavours = new SlushieSpriteParticlePair?[LayersCount];
    private readonly Tween[] tweens = new Tween[LayersCount];
    private Tween strawTween;
    private Vector3 strawPlace;

    public required Node Straw { get; init; }

    /// <summary>What falls into the cup: behind its front, before its back.</summary>
    public required Node Inside { get; init; }

    public static SlushieCup Add(Node node, int order)
    {
        var picture = node.Add("Picture", middle);
        picture.Add(new TreeRenderer { Order = order });
        picture.AddParts(Art.Games.ShakeThePattern.Cup, only: "back");
        picture.AddParts(Art.Games.ShakeThePattern.Straw);
        var slush = picture.Add("Slush");
        var cup = new SlushieCup { Straw = picture.Part("straw"), Inside = picture.Add("Inside") };
        for (var i = LayersCount - 1; i >= 0; i--) // each is drawn over the one above it
        {
            cup.layers[i] = slush.Add($"Layer{i + 1}", -middle).Add(new SpriteRenderer());
            cup.layers[i].Node.Active = false;
            if (i < LayersCount - 1)
                cup.seams[i] = cup.layers[i].Node.Add("Seam").Add(new SpriteRenderer { Sprite = node.Session.Get<Drawings>().Part(Art.Games.ShakeThePattern.Seam, seamNames[i]) }).Node;
        }
        picture.AddParts(Art.Games.ShakeThePattern.Cup, only: "front");
        cup.strawPlace = cup.Straw.Position;
        return node.Add(cup);
    }

    /// <summary>The middle of a layer.</summary>
    public Vector3 PlaceOf(int layer) => Node.ToWorld(new(0, 0.35f + 0.55f * layer, 0));

    public void Show(int layer, SlushieSpriteParticlePair slushie)
    {
        tweens[layer].Stop();
        layers[layer].Sprite = slushie.Layer(layer);
        layers[layer].Node.Scale = Vector3.One;
        layers[layer].Node.Active = true;
        flavours[layer] = slushie;
        for (var i = 0; i < seams.Length; i++)
            seams[i].Active = flavours[i] != null && flavours[i] == flavours[i + 1];
    }

    public void ShowDrink(IReadOnlyList<SlushieSpriteParticlePair> slushies)
    {
        for (var i = 0; i < slushies.Count; i++)
            Show(i, slushies[i]);
        Straw.Active = true;
    }

    public void Rise(int layer, SlushieSpriteParticlePair slushie)
    {
        Show(layer, slushie);
        var node = layers[layer].Node;
        node.Scale = new(1, 0.2f, 1);
        Motion.Sequence(node.ScaleTo(1, RiseSeconds, Ease.OutBack), node.PunchScale(new(0, 0.04f, 0), 0.6f, 6)).Play(ref tweens[layer]);
    }

    /// <summary>Draws the eye to a layer.</summary>
    public void Hop(int layer, float delay = 0)
    {
        tweens[layer].Complete();
        Motion.Sequence(Motion.Pause(delay), layers[layer].Node.PunchScale(new(0.06f, 0.14f, 0), 0.7f, 5)).Play(ref tweens[layer]);
    }

    public void PutInStraw()
    {
        Straw.Active = true;
        Straw.Scale = new(1, ShortStraw, 1);
        Straw.Position = strawPlace + new Vector3(0, StrawDrop, 0);
        Straw.MoveTo(strawPlace, StrawSeconds, Ease.OutBack).Play(ref strawTween);
    }

    /// <summary>Once it is lifted, the straw springs up.</summary>
    public void LengthenStraw() => Straw.ScaleTo(1, StrawSeconds, Ease.OutBack).Play();

    /// <summary>The layers sink, one after the other.</summary>
    public void Drain(float seconds)
    {
        var each = seconds / LayersCount;
        for (var i = 0; i < LayersCount; i++)
            Sink(i, (LayersCount - 1 - i) * each, each);
    }

    private void Sink(int number, float delay, float seconds)
    {
        var layer = layers[number].Node;
        Motion.Sequence(
            Motion.Pause(delay),
            layer.ScaleTo(new Vector3(0.96f, 0.05f + 0.3f * number, 1), seconds, Ease.InOutSine),
            Motion.Call(() => layer.Active = false)).Play(ref tweens[number]);
    }

    public void Empty()
    {
        for (var i = 0; i < LayersCount; i++)
        {
            tweens[i].Stop();
            layers[i].Node.Active = false;
            flavours[i] = null;
        }
        strawTween.Stop();
        Straw.Active = false;
    }
}
