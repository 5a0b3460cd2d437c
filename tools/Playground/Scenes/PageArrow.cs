namespace Wumbles.Playground;

/// <summary>In the upper right corner of a scene with several pages: a tap leads to the next one.</summary>
internal static class PageArrow
{
    public static void AddPageArrow(this Node scene, Node[] pages)
    {
        var shown = 0;
        var arrow = scene.Add("Next page", new(9, 4.8f, 0));
        arrow.AddSprite(Art.Ui.ButtonNext, 0.9f, order: 50);
        arrow.Add(new BoxCollider { Size = new(1.2f, 1.2f) });
        arrow.Add(new InteractionDetector()).OnTouchDown += (_, _) =>
        {
            pages[shown].Active = false;
            shown = (shown + 1) % pages.Length;
            pages[shown].Active = true;
        };
    }
}
