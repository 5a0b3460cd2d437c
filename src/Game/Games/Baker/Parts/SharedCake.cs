using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>
/// The cake while friends eat it, from both sides to the middle, so that nothing floats. The coat goes first, and one sees what the
/// cake is like inside; whoever comes there again eats that, too. At last there is one slice, which is eaten from above.
/// </summary>
internal sealed class SharedCake(Bakery bakery)
{
    private const float Chomp = 0.15f; // three of them, one below the other
    private const float Top = 5.75f;
    private const float StripHalf = 1.2f;
    private const float StripHeight = 6.4f;
    private const int CrumbsLeft = 2; // on the plate, after each bite

    /// <summary>How far each is from the middle, and down to where it goes.</summary>
    private static readonly (float X, float Depth, bool IsCoat)[] onSide = [(3, 1, true), (2, 1, true), (3, 1, false), (2, 1, false)];
    private static readonly (float X, float Depth, bool IsCoat)[] lastSlice = [(0, 0.5f, true), (0, 0.5f, false), (0, 1, true), (0, 1, false)];

    private static readonly Color[] crumbColors = [Color.Hex("#F2BC78"), Color.Hex("#D99A52")];
    private static readonly Color[] cocoaColors = [Color.Hex("#A5694B"), Color.Hex("#7A4736")];

    private readonly Queue<(float X, float Depth, bool IsCoat)>[] left = [new(onSide), new(onSide), new(lastSlice)];

    /// <summary>In how many turns it is gone.</summary>
    public static int Turns => 2 * onSide.Length + lastSlice.Length;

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
        var (x, depth, isCoat) = queue.Dequeue();
        x = queue == left[0] ? -x : x;
        var bite = (isCoat ? bakery.Eaten : bakery.Crumb).Add("Bite", new(x, Top, 0));
        bite.Scale = new(x < 0 ? 1 : -1, 0, 1);
        bite.Add(new SpriteRenderer { Sprite = ((Sprite)BiteStrip) with { Pivot = new(0.5f, 1) }, Blend = Blend.Erase });
        bite.Wake();
        Motion.Sequence(Down(0.4f * depth), Down(0.7f * depth), Down(depth)).Play();
        foreach (var sweet in bakery.Sweets.Children.ToArray())
        {
            if (sweet.Active && MathF.Abs(sweet.X - x) < StripHalf && sweet.Y > Top - StripHeight * depth) // each is eaten whole, or not yet
                Motion.Sequence(Motion.Pause(Chomp * Math.Clamp((Top - sweet.Y) / 2, 0, 2)), sweet.ScaleTo(0, 0.12f, Ease.InSine)).Play(() => sweet.Active = false);
        }
        for (var i = 0; i < CrumbsLeft; i++)
            DropCrumb(x);
        return bakery.Standing.ToWorld(new(x, 2.6f, 0));

        Motion Down(float share) => Motion.Sequence(bite.ScaleTo(bite.Scale with { Y = share }, 0.06f, Ease.OutSine), Motion.Pause(Chomp - 0.06f));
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
