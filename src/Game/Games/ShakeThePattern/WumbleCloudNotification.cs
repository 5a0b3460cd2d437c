using Activities.Toolkit;

namespace Activities.ShakeThePattern;

/// <summary>The drink that a Wumble thinks of, as it is to be built. Touched, it shows itself.</summary>
public sealed class WumbleCloudNotification : TouchButton
{
    private const float Seconds = 0.5f;
    private const float RecallSeconds = 2.5f;
    private const float PictureScale = 1.42f;

    private readonly bool[] isSeen = new bool[SlushieCup.LayersCount];
    private IReadOnlyList<SlushieSpriteParticlePair> drink = [];
    private Tween scaling;
    private Tween breathing;
    private float recallSeconds;
    private int pouredCount;
    private bool isPouring;

    public required SlushieCup Cup { get; init; }

    public required Node Picture { get; init; }

    /// <summary>Once the first layer flows, only what is in the cup already can still be seen here: the rest one has to remember, or ask for again.</summary>
    public required bool IsToRemember { get; init; }

    /// <summary>There is more to see for those who ask.</summary>
    public bool IsHidingSomething => isSeen.Contains(false);

    public static WumbleCloudNotification Add(Node parent, Vector3 at, int order, bool isToRemember)
    {
        var node = parent.Add("Cloud", at);
        node.Scale = Vector3.Zero;
        node.Add("Dots", new(2.3f, -1.45f, 0)).Add(new SpriteRenderer { Sprite = Art.Ui.ThoughtDots, Order = order });
        var picture = node.Add("Picture").Add(new SpriteRenderer { Sprite = Art.Ui.Thought1, Order = order });
        picture.Node.Scale = new(PictureScale);
        var cup = node.Add("Wish", new(-0.04f, -1.32f, 0));
        cup.Scale = new(1.06f);
        node.Add(new BoxCollider { Size = new(3.6f, 3.4f) });
        return node.Add(new WumbleCloudNotification { Cup = SlushieCup.Add(cup, order + 1), Picture = picture.Node, IsToRemember = isToRemember, ClickSound = GenericSoundName.Pop01 });
    }

    public void Wish(IReadOnlyList<SlushieSpriteParticlePair> drink)
    {
        this.drink = drink;
        Cup.ShowDrink(drink);
        Array.Fill(isSeen, true);
    }

    public void Show(float delay = 0)
    {
        isPouring = false;
        Motion.Sequence(Motion.Pause(delay), Node.ScaleTo(1, Seconds, Ease.OutBack)).Play(ref scaling);
    }

    public void Hide() => Node.ScaleTo(0, Seconds, Ease.OutCubic).Play(ref scaling);

    /// <param name="count">How many layers are in the cup.</param>
    public void NotePouring(int count) => (isPouring, pouredCount) = (true, count);

    /// <summary>All of it, for a while.</summary>
    public void Recall()
    {
        recallSeconds = RecallSeconds;
        for (var layer = 0; layer < drink.Count; layer++)
        {
            if (isSeen[layer])
                Cup.Hop(layer, layer * 0.15f);
        }
    }

    public override void Click()
    {
        base.Click();
        Recall();
    }

    protected override void OnStep()
    {
        base.OnStep();
        recallSeconds -= Time.Delta;
        if (!IsToRemember)
            return;
        var wasHiding = IsHidingSomething;
        for (var layer = 0; layer < drink.Count; layer++)
        {
            var shall = !isPouring || layer < pouredCount || recallSeconds > 0;
            if (shall == isSeen[layer])
                continue;
            isSeen[layer] = shall;
            if (shall)
                Cup.Rise(layer, drink[layer]);
            else
                Cup.Sink(layer);
        }
        if (IsHidingSomething != wasHiding)
            Breathe();
    }

    // What moves asks to be touched.
    private void Breathe()
    {
        breathing.Stop();
        if (IsHidingSomething)
            breathing = Picture.ScaleTo(PictureScale * 1.06f, 0.7f, Ease.InOutSine).Loop(Cycle.Yoyo);
        else
            Picture.ScaleTo(PictureScale, 0.3f, Ease.OutSine).Play(ref breathing);
    }
}
