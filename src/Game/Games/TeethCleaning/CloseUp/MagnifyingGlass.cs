using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Shows the close-up in its glass, and goes so near that the screen is full of it.</summary>
public sealed class MagnifyingGlass : Component
{
    private const float TravelSeconds = 0.7f;
    private const float PauseDuration = 0.42f;
    private const float ZoomDuration = 0.7f; // as long as its sound
    private const float SparkleEvery = 0.12f;
    private const float SparklesFadeOutTime = 0.5f;
    private const float InitOffset = 3; // beyond the view
    private const float TravelYOffset = 1;
    private const float InGlass = 0.52f; // the close-up's size there: just higher than the glass
    private const int Order = 100;

    private static readonly Vector3 outOfSight = new(100, 0, 0);

    private ZoomScaleSettings zoom;

    /// <summary>What it shows.</summary>
    public required Node CloseUp { get; init; }

    /// <summary>What lies behind it, and isn't seen while the close-up fills the screen.</summary>
    public required Node Room { get; init; }

    public required Node Picture { get; init; }

    public bool IsAppeared { get; private set; }

    /// <param name="SelfExpandedScaleMultiplier">How large the glass gets.</param>
    /// <param name="CloseUpExpandedScaleMultiplier">How large the close-up is then.</param>
    public readonly record struct ZoomScaleSettings(float SelfExpandedScaleMultiplier, float CloseUpExpandedScaleMultiplier);

    public static MagnifyingGlass Add(Node scene, Node closeUp, Node room)
    {
        var node = scene.Add("Magnifier");
        var glass = node.Add("Glass");
        glass.Add(new TreeRenderer { Order = Order });
        glass.Add(new Around());
        glass.Add(new CutOut());
        var picture = glass.Add("Picture");
        picture.Add(new TreeCopy { Of = closeUp });
        glass.Add("Shape").Add(new SpriteRenderer { Sprite = MagnifierLens, Blend = Blend.Keep });
        var middle = new Vector3(1.1f, -1.1f, 0); // the lens lies in the upper left of its drawing
        node.Add("Shimmer", middle).Add(new SpriteRenderer { Sprite = MagnifierGlass, Order = Order + 1 });
        node.Add("Ring", middle).Add(new SpriteRenderer { Sprite = Magnifier, Order = Order + 2 });
        node.Active = closeUp.Active = false;
        return node.Add(new MagnifyingGlass { CloseUp = closeUp, Room = room, Picture = picture });
    }

    public IEnumerator<Wait?> Appear(MouthState state)
    {
        IsAppeared = true;
        zoom = FindSettings(state);
        SetInitialValues();
        SetSize(1);
        yield return Wait.For(Travel(isComing: true));
        yield return Wait.Seconds(PauseDuration);
        yield return Wait.For(Zoom(1, zoom.SelfExpandedScaleMultiplier));
        if (!FillsScreen)
            yield break;
        Room.Active = false;
        CloseUp.Position = Vector3.Zero;
        Node.Active = false;
    }

    public IEnumerator<Wait?> Disappear()
    {
        IsAppeared = false;
        SetInitialValues();
        Room.Active = true;
        yield return Wait.For(Zoom(zoom.SelfExpandedScaleMultiplier, 1));
        yield return Wait.Seconds(PauseDuration);
        yield return Wait.For(Travel(isComing: false));
        Node.Active = CloseUp.Active = false;
    }

    private bool FillsScreen => zoom.CloseUpExpandedScaleMultiplier == 1;

    /// <summary>Shining teeth are looked at in the glass, before the whole Wumble.</summary>
    private static ZoomScaleSettings FindSettings(MouthState state) => state == MouthState.ShowingShinyTeeth ? new(1.25f, 0.65f) : new(5.4f, 1);

    /// <summary>From here on, the close-up is seen in the glass alone.</summary>
    private void SetInitialValues()
    {
        CloseUp.Position = outOfSight;
        Node.Active = CloseUp.Active = true;
    }

    /// <summary>From beyond the right edge in a curve to the middle.</summary>
    private Spline SetupPath()
    {
        var x = Session.MainCamera!.WideView.Right + InitOffset;
        return Spline.Through(new(x, 0), new(0.75f * x, TravelYOffset), new(0.25f * x, -TravelYOffset), default);
    }

    private IEnumerator<Wait?> Travel(bool isComing)
    {
        var path = SetupPath();
        var sparkles = TeethSounds.Play("Sparkles", loop: true);
        Move(isComing ? 0 : 1);
        Motion.Value(isComing ? 0 : 1, isComing ? 1 : 0, TravelSeconds, isComing ? Ease.OutSine : Ease.InSine, Move, this).Play();
        for (var time = 0f; time < TravelSeconds; time += SparkleEvery)
        {
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Node.Position);
            yield return Wait.Seconds(SparkleEvery);
        }
        sparkles?.StopSound(SparklesFadeOutTime);

        void Move(float share) => Node.Position = path.AtDistance(share * path.Length).WithZ(0);
    }

    private IEnumerator<Wait?> Zoom(float from, float to)
    {
        TeethSounds.Play("Zoom");
        Motion.Value(from, to, ZoomDuration, Ease.InOutSine, SetSize, this).Play();
        yield return Wait.Seconds(ZoomDuration);
    }

    /// <summary>The close-up grows with the glass, but not beyond its own size.</summary>
    private void SetSize(float scale)
    {
        Node.Scale = new(scale);
        Picture.Scale = new(MathF.Min(InGlass, zoom.CloseUpExpandedScaleMultiplier / scale));
    }

    /// <summary>Spares drawing what lies beside the glass.</summary>
    private sealed class Around : Component, IDrawScope
    {
        private static readonly Rect glass = new(-2.8f, -2.8f, 5.6f, 5.6f);

        public void BeginDraw(DrawList list) => list.PushClip(glass.Transform(Node.WorldMatrix * list.View));

        public void EndDraw(DrawList list) => list.PopClip();
    }
}
