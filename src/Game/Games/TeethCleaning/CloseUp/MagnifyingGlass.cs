using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Shows the close-up in its glass, and goes so near that the screen is full of it.</summary>
public sealed class MagnifyingGlass : Component
{
    private const float FlySeconds = 0.6f;
    private const float LookSeconds = 0.4f;
    private const float GrowSeconds = 0.6f;
    private const float WholeScreen = 5.4f;
    private const float InGlass = 0.52f; // the close-up's size there: just higher than the glass
    private const int Order = 100;

    private static readonly Vector3 outside = new(13, -9, 0);
    private static readonly Vector3 outOfSight = new(100, 0, 0);

    /// <summary>What it shows.</summary>
    public required Node CloseUp { get; init; }

    public required Node Picture { get; init; }

    public static MagnifyingGlass Add(Node scene, Node closeUp)
    {
        var node = scene.Add("Magnifier", outside);
        var glass = node.Add("Glass");
        glass.Add(new TreeRenderer { Order = Order });
        glass.Add(new Around());
        glass.Add(new CutOut());
        var picture = glass.Add("Picture");
        picture.Add(new TreeCopy { Of = closeUp });
        glass.Add("Shape").Add(new SpriteRenderer { Sprite = MagnifierLens, Blend = Blend.Keep });
        var middle = new Vector3(1.1f, -1.1f, 0); // the lens lies in the upper left of its drawing
        node.Add("Shimmer", middle).Add(new SpriteRenderer { Sprite = MagnifierGlass, Order = Order + 1 });
        node.Add("Ring", middle).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.TeethCleaning.Magnifier, Order = Order + 2 });
        node.Active = closeUp.Active = false;
        return node.Add(new MagnifyingGlass { CloseUp = closeUp, Picture = picture });
    }

    public IEnumerator<Wait?> Appear(Node from)
    {
        SetInitialValues();
        SetSize(1);
        Node.Position = outside;
        TeethSounds.Play("Whoosh");
        Node.MoveTo(Vector3.Zero, FlySeconds, Ease.OutBack).Play();
        yield return Wait.Seconds(FlySeconds + LookSeconds);
        TeethSounds.Play("Zoom");
        Motion.Value(1, WholeScreen, GrowSeconds, Ease.InQuad, SetSize, this).Play();
        yield return Wait.Seconds(GrowSeconds);
        from.Active = false;
        CloseUp.Position = Vector3.Zero;
        Node.Active = false;
    }

    /// <param name="look">What is to be seen of the glass before it is taken away.</param>
    public IEnumerator<Wait?> Disappear(Node to, Func<IEnumerator<Wait?>>? look = null)
    {
        SetInitialValues();
        SetSize(WholeScreen);
        Node.Position = Vector3.Zero;
        to.Active = true;
        TeethSounds.Play("Zoom");
        Motion.Value(WholeScreen, 1, GrowSeconds, Ease.OutQuad, SetSize, this).Play();
        yield return Wait.Seconds(GrowSeconds);
        yield return look == null ? Wait.Seconds(LookSeconds) : Wait.For(look());
        TeethSounds.Play("Whoosh");
        Node.MoveTo(outside, FlySeconds, Ease.InBack).Play();
        yield return Wait.Seconds(FlySeconds);
        Node.Active = CloseUp.Active = false;
    }

    /// <summary>From here on, the close-up is seen in the glass alone.</summary>
    private void SetInitialValues()
    {
        CloseUp.Position = outOfSight;
        Node.Active = CloseUp.Active = true;
    }

    /// <summary>The close-up grows with the glass, but not beyond its own size.</summary>
    private void SetSize(float scale)
    {
        Node.Scale = new(scale);
        Picture.Scale = new(MathF.Min(InGlass, 1 / scale));
    }

    /// <summary>Spares drawing what lies beside the glass.</summary>
    private sealed class Around : Component, IDrawScope
    {
        private static readonly Rect glass = new(-2.8f, -2.8f, 5.6f, 5.6f);

        public void BeginDraw(DrawList list) => list.PushClip(glass.Transform(Node.WorldMatrix * list.View));

        public void EndDraw(DrawList list) => list.PopClip();
    }
}
