namespace Utility;

/// <summary>An image that covers everything except the shape of another one.</summary>
public class InvertedUIMask : UiImage
{
    /// <summary>Its shape stays free. It is not seen itself if its colour is clear.</summary>
    public UiImage? Mask { get; set; }

    protected override void Draw(DrawList list)
    {
        if (Mask is not { IsActiveAndEnabled: true })
        {
            base.Draw(list);
            return;
        }
        list.BeginLayer();
        base.Draw(list);
        Mask.DrawShape(list, Color.White, Blend.Erase);
        list.EndLayer();
    }
}
