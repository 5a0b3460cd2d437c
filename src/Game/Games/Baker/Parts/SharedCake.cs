using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>
/// The cake while friends eat it, two from each side: a quarter each, from the top to the plate, so that nothing floats. Of the coat a
/// little more goes with each share, and one sees what the cake is like inside.
/// </summary>
public sealed class SharedCake(Bakery bakery)
{
    private const float Chomp = 0.15f; // three of them, one after the other
    private const float Top = 5.75f;
    private const float StripHalf = 1.2f;
    private const int CrumbsLeft = 3; // on the plate, after each bite

    private const float Rim = 0.3f; // of the inside, along the coat
    private const float SweetHalf = 0.4f;

    /// <summary>How far from the middle the bites of a share are, of the outer one and of the inner one.</summary>
    private static readonly float[][] shares = [[3.6f, 3.2f], [1.6f, 0.7f]];

    private static readonly Color[] crumbColors = [Color.Hex("#F2BC78"), Color.Hex("#D99A52")];
    private static readonly Color[] cocoaColors = [Color.Hex("#A5694B"), Color.Hex("#7A4736")];

    private readonly Queue<float[]> onLeft = new(shares), onRight = new(shares);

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
        var sign = fromLeft ? -1 : 1;
        var share = (fromLeft ? onLeft : onRight).Dequeue();
        foreach (var x in share)
            BiteOff(sign * x, sign);
        return bakery.Standing.ToWorld(new(sign * share[0], 2.6f, 0));
    }

    private void BiteOff(float x, int sign)
    {
        Cut(bakery.Eaten, x);
        Cut(bakery.Crumb, x + sign * Rim);
        foreach (var sweet in bakery.Sweets.Children.SelectMany(static sweet => sweet.Children).ToArray())
        {
            var way = Vector2.Abs(bakery.Sweets.ToLocal(sweet.WorldPosition).XY() - new Vector2(x, Top));
            if (sweet.Active && way.X < StripHalf + SweetHalf) // each is eaten whole, or lies on what is left
                Motion.Sequence(Motion.Pause(Chomp * Math.Clamp(way.Y / 2, 0, 2)), sweet.ScaleTo(0, 0.12f, Ease.InSine)).Play(() => sweet.Active = false);
        }
        for (var i = 0; i < CrumbsLeft; i++)
            DropCrumb(x);

        void Cut(Node part, float middle)
        {
            var bite = part.Add("Bite", new(middle, Top, 0));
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
