/*
 * Shows a page inside margins that the caller gives. Open brings the page and ShowSubview the
 * canvas, in either order, and BuildAnew waits until it has both. Each change of page or margins
 * builds the text again.
 */
namespace Wumbles.Shell;

/// <summary>A page's text within a part of the screen, over what is there.</summary>
public sealed class PageSubview(Node kept) : ISubview
{
    private const int Order = 840;

    private Node? canvas;
    private Page? page;
    private Edges margins;

    public void Open(Page page)
    {
        this.page = page;
        BuildAnew();
    }

    public void ShowSubview(int top, int bottom, int left, int right)
    {
        canvas ??= kept.AddCanvas("PageSubview", Order);
        canvas.Active = true;
        ResizeSubview(top, bottom, left, right);
    }

    public void ResizeSubview(int top, int bottom, int left, int right)
    {
        margins = new(left, bottom, right, top);
        BuildAnew();
    }

    /// <param name="clearCache">Forgets the page, too.</param>
    public void HideSubView(bool clearCache)
    {
        // The canvas is kept for the next showing. Unless the page is forgotten too, ShowSubview
        // alone brings it back.
        if (canvas != null)
            canvas.Active = false;
        if (clearCache)
            page = null;
    }

    private void BuildAnew()
    {
        if (canvas is not { Active: true } || page == null)
            return;
        canvas.Child("Text")?.Destroy();
        // Placed by its middle from the lower left corner. On 1080 x 1920 with margins of 40 at
        // the sides, 200 above and 100 below, it is 1000 x 1620 around (540, 910).
        var size = canvas.Session.Screen.Size - new Vector2(margins.Left + margins.Right, margins.Top + margins.Bottom);
        var text = canvas.AddUi("Text", size, new Vector2(margins.Left, margins.Bottom) + size / 2, Vector2.Zero);
        PageView.AddParagraphs(text, page);
        text.Wake();
    }
}
