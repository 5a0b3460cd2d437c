using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>
/// The cake while friends eat it: first at both sides, then from above, so that it gets lower and nothing floats. Of the coat a little
/// more goes with each bite, and one sees what the cake is like inside.
/// </summary>
public sealed class SharedCake(Bakery bakery)
{
    private const float Chomp = 0.15f; // three of them, one after the other
    private const float Top = 5.75f;
    private const float Side = 3.2f;
    private const float StripHalf = 1.2f;
    private const int CrumbsLeft = 2; // on the plate, after each bite

    private const float Rim = 0.3f; // of the inside, along the coat
    private const float SweetHalf = 0.4f;

    /// <summary>How far from the middle.</summary>
    private static readonly float[] onSide = [3.5f, 2.9f];

    /// <summary>Down to where.</summary>
    private static readonly float[] fromAbove = [3.2f, 2.7f, 2.2f, 1.7f, 1.2f, 0.7f, 0.2f, -0.9f];

    private static readonly Color[] crumbColors = [Color.Hex("#F2BC78"), Color.Hex("#D99A52")];
    private static readonly Color[] cocoaColors = [Color.Hex("#A5694B"), Color.Hex("#7A4736")];

    private readonly Queue<float>[] left = [new(onSide), new(onSide), new(fromAbove)];

    /// <summary>In how many turns it is gone.</summary>
    public static int Turns => 2 * onSide.Length + fromAbove.Length;

    /// <summary>They fly where it is bitten.</summary>
    public ParticleTemplate Crumbs => new(Effects.Pop.Effect with
    {
        Sprites = [Art.Particles.Crumb],
        Colors = CrumbColors,
        Burst = 8,
        Force = new(0, -9),
        Life = (0.5f, 0.9f),
        Size = (0.12f, 0.3f),
    });

    private Color[] CrumbColors => bakery.HasCocoa ? cocoaColors : crumbColors;

    /// <returns>Where it was bitten, in the world.</returns>
    public Vector3 Bite(bool fromLeft)
    {
        var (own, other) = fromLeft ? (left[0], left[1]) : (left[1], left[0]);
        var queue = own.Count > 0 ? own : other.Count > 0 ? other : left[2];
        var at = queue.Dequeue();
        var isAcross = queue == left[2];
        var sign = isAcross ? (fromLeft ? -1 : 1) : queue == left[0] ? -1 : 1;
        var start = isAcross ? new Vector2(sign * Side, at + StripHalf) : new(sign * at, Top);
        Cut(bakery.Eaten, start);
        Cut(bakery.Crumb, start + (isAcross ? new(0, Rim) : new(sign * Rim, 0)));
        foreach (var sweet in bakery.Sweets.Children.SelectMany(static sweet => sweet.Children).ToArray())
        {
            var way = Vector2.Abs(bakery.Sweets.ToLocal(sweet.WorldPosition).XY() - start);
            var (along, beside) = isAcross ? (way.X, way.Y) : (way.Y, way.X);
            if (sweet.Active && beside < StripHalf + SweetHalf) // each is eaten whole, or lies on what is left
                Motion.Sequence(Motion.Pause(Chomp * Math.Clamp(along / 2, 0, 2)), sweet.ScaleTo(0, 0.12f, Ease.InSine)).Play(() => sweet.Active = false);
        }
        var place = isAcross ? new Vector2(sign, at + 0.5f) : new(start.X, 2.6f);
        for (var i = 0; i < CrumbsLeft; i++)
            DropCrumb(place.X);
        return bakery.Standing.ToWorld(place.WithZ(0));

        void Cut(Node part, Vector2 from)
        {
            var bite = part.Add("Bite", from.WithZ(0));
            bite.Angle = isAcross ? -sign * 90 : 0;
            bite.Scale = new(-sign, 0, 1);
            bite.Add(new SpriteRenderer { Sprite = ((Sprite)BiteStrip) with { Pivot = new(0.5f, 1) }, Blend = Blend.Erase });
            bite.Wake();
            Motion.Sequence(Grow(bite, 0.4f), Grow(bite, 0.7f), Grow(bite, 1)).Play();
        }

        static Motion Grow(Node bite, float share) => Motion.Sequence(bite.ScaleTo(bite.Scale with { Y = share }, 0.06f, Ease.OutSine), Motion.Pause(Chomp - 0.06f));
    }

    private void DropCrumb(float x)
    {
        var random = Session.Current.Random;
        var crumb = bakery.Plate.Add("Crumb", new(x + random.Range(-0.9f, 0.9f), random.Range(-0.15f, 0.35f), 0));
        crumb.Angle = random.Range(0, 360f);
        crumb.Scale = new(0);
        crumb.Add(new SpriteRenderer { Sprite = Art.Particles.Crumb, Color = random.Pick(CrumbColors) });
        crumb.Wake();
        crumb.ScaleTo(random.Range(0.1f, 0.24f), 0.2f, Ease.OutBack).Play(3 * Chomp);
    }
}
