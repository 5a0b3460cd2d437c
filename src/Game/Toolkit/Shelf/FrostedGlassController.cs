namespace Utility;

/// <summary>A pane on a canvas through which the world behind is seen blurred. Its own colour lies over that.</summary>
public sealed class FrostedGlassController : UiImage
{
    /// <summary>One picture for all panes, until the last one has gone.</summary>
    private sealed class Shared
    {
        public Snapshot? Background;
        public int Panes;
    }

    private const float Margin = 80; // virtual pixels around the pane that its edges take their colours from

    // One pass leaves a grain of its own width, which the other one takes away.
    private readonly Material wideBlur = new("Blur");
    private readonly Material fineBlur = new("Blur");

    public FrostedGlassController()
    {
        Color = Color.White.WithAlpha(0.35f);
        Radius = 40;
    }

    /// <summary>As a share of the screen.</summary>
    public float BlurRadius { get; set; } = 0.012f;

    /// <summary>From now on all panes show the world as it is at this moment, until the next call.</summary>
    public void CaptureAndBlurBackground() => Session.Get<Shared>().Background = Snapshot.OfWorld(Session);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Session.Get<Shared>().Panes++;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        var shared = Session.Get<Shared>();
        if (--shared.Panes == 0)
            shared.Background = null;
    }

    protected override void Draw(DrawList list)
    {
        wideBlur.Set("_BlurRadius", BlurRadius);
        fineBlur.Set("_BlurRadius", BlurRadius * 0.4f);
        list.PushClip(WorldBounds.Grow(Margin));
        list.BeginLayer();
        list.BeginLayer();
        list.BeginLayer();
        if (Session.Get<Shared>().Background is { } background)
            background.Draw(list, Matrix3x2.Identity, Color.White);
        else
            Session.DrawWorld(list);
        list.EndLayer(material: wideBlur);
        list.EndLayer(material: fineBlur);
        DrawShape(list, Color.White, Blend.Keep);
        list.EndLayer();
        list.PopClip();
        base.Draw(list);
    }
}
