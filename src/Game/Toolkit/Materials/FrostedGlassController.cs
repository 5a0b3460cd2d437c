namespace Utility;

/// <summary>A pane on a canvas through which the world behind is seen blurred. Its own colour lies over that.</summary>
public sealed class FrostedGlassController : UiImage
{
    private const float Margin = 80; // virtual pixels around the pane that its edges take their colours from

    private readonly Material blurMaterial = new("Blur");

    public FrostedGlassController()
    {
        Color = Color.White.WithAlpha(0.35f);
        Radius = 40;
    }

    /// <summary>As a share of the screen.</summary>
    public float BlurRadius { get; set; } = 0.012f;

    protected override void Draw(DrawList list)
    {
        blurMaterial.Set("_BlurRadius", BlurRadius);
        list.PushClip(WorldBounds.Grow(Margin));
        list.BeginLayer();
        list.BeginLayer(); // twice: one pass leaves a grain
        list.BeginLayer();
        Session.DrawWorld(list);
        list.EndLayer(material: blurMaterial);
        list.EndLayer(material: blurMaterial);
        DrawShape(list, Color.White, Blend.Keep);
        list.EndLayer();
        list.PopClip();
        base.Draw(list);
    }
}
