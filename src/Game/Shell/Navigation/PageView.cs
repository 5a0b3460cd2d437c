/*
 * Shows one page at a time on a canvas that stays switched off in between. Show keeps the page and
 * its callback, builds the panel for the screen's present shape and lets it spring up; Close
 * destroys the panel and runs the callback. While it is open, a change of the screen builds the
 * panel again from the same page. PageSubview borrows the paragraphs for its own area.
 */
using MVC_PortraitNavigation.Base;
using Wumbles.Parents;

namespace Wumbles.Shell;

/// <summary>Shows the texts that come with the app, such as the privacy policy, on a page that can be scrolled.</summary>
public sealed class PageView : Component, IPageView
{
    private const int Order = 850;
    private const float FadeHeight = 90;

    private Page? page;
    private Node? panel;
    private Action? closed;

    /// <summary>Builds it for the whole run of the app.</summary>
    public static PageView Add(Node kept)
    {
        var canvas = kept.AddCanvas("PageView", Order, showsSurroundings: true);
        FillsWindow.Add(canvas, "Overlay").Add(new UiImage { Color = Color.Hex("#3A2A78AD") });
        canvas.Add(new UsesKeyboard());
        var view = canvas.Add(new PageView());
        canvas.Active = false;
        return view;
    }

    public void Show(Page page, Action closed)
    {
        // A page that is still open is closed properly first, so its own callback runs before the
        // new one is stored.
        Close();
        this.page = page;
        this.closed = closed;
        Session.Input.IgnoreSecondTap();
        Node.Active = true;
        BuildAnew();
        // Done here and not in BuildAnew, so a panel rebuilt for a changed screen appears at full
        // size at once.
        panel!.Scale = new(0.8f);
        panel.ScaleTo(1, 0.3f, Ease.OutBack).Play(unscaled: true);
    }

    public void Close()
    {
        // The panel tells whether a page is open. A second call returns here, so the callback runs
        // once for a showing.
        if (panel == null)
            return;
        Session.Input.IgnoreSecondTap();
        panel.Destroy();
        panel = null;
        Node.Active = false;
        // Taken out and cleared before it runs, so a callback may show another page without that
        // page's callback being lost.
        var callback = closed;
        closed = null;
        callback?.Invoke();
    }

    protected override void OnEnabled() => Session.ScreenChanged += BuildAnew;

    protected override void OnDisabled() => Session.ScreenChanged -= BuildAnew;

    private void BuildAnew()
    {
        // The page is still held after closing, so it is the missing callback that stops a rebuild
        // then.
        if (page == null || closed == null)
            return;
        panel?.Destroy();
        panel = Session.Screen.IsPortrait ? BuildUpright(page) : BuildLying(page);
        var close = panel.AddRoundButton("Close", Art.Ui.ButtonClose, 120, new(-30, -30), Vector2.One).PressedBy(Key.Escape);
        close.OnClick += Close;
        panel.Wake();
    }

    private Node BuildUpright(Page page)
    {
        var size = Session.Screen.Size - new Vector2(80, 110);
        var panel = AddPanel(size);
        var hasButton = page.RedirectUrl.Length > 0;
        // The button needs room below, so the text gets shorter and moves up. On 1080 x 1920 the
        // panel is 1810 high: the text ends at 100 - 735 = -635, and the button, around -755,
        // begins at -685.
        var text = AddText(panel, size - new Vector2(150, hasButton ? 340 : 150), new(0, hasButton ? 100 : 6), new(20, 40, 20, 20));
        AddParagraph(text.Content!, page.Title, 76, 130, ButtonColor.Ink);
        AddParagraphs(text.Content!, page.Paragraphs, 42);
        if (hasButton)
            AddRetry(panel, page, new(0, 150 - size.Y / 2));
        return panel;
    }

    /// <summary>What it is about stands still at the left, and the text has lines of a length that one likes to read.</summary>
    private Node BuildLying(Page page)
    {
        var height = 1008 + 2 * Session.Screen.Margin.Y;
        var panel = AddPanel(new(1744, height));
        var picture = Library.PictureOf(page);
        var side = panel.AddUi("Side", new(512, height - 210), new(88, -118), new(0, 1), new(0, 1));
        side.Add(new ColumnLayout { Stretches = true, Spacing = 30, Align = new(0, 1) });
        if (picture is { } drawing)
            side.AddUi("Picture", new(512, 384)).Add(new UiImage { Sprite = drawing, CatchesTouches = false });
        AddParagraph(side, page.Title, 72, 130, ButtonColor.Ink);
        // With a picture the first paragraph stands below the title at the left, and the scrolled
        // text skips it. Such a page must have at least one paragraph.
        if (picture != null)
            AddParagraph(side, page.Paragraphs[0], 44, 98, ButtonColor.SoftInk);
        // -528 is the middle of the left column: the panel's edge is at -872, so the column
        // reaches from -784 to -272.
        if (page.RedirectUrl.Length > 0)
            AddRetry(panel, page, new(-528, 150 - height / 2));

        var text = AddText(panel, new(960, height - 160), new(275, 8), new(5, 40, 5, 40));
        AddParagraphs(text.Content!, picture == null ? page.Paragraphs : page.Paragraphs.Skip(1), 45);
        ScrollBar.Add(panel, text, new(795, 6), height - 208);
        return panel;
    }

    private Node AddPanel(Vector2 size)
    {
        var panel = Node.AddUi("Panel", size);
        panel.Add(new UiImage { Sprite = Art.Ui.PanelRound });
        return panel;
    }

    private static ExtendedScrollRect AddText(Node panel, Vector2 size, Vector2 at, Edges padding)
    {
        var text = panel.AddUi("Page", size, at).AddScroll(new ExtendedScrollRect { Horizontal = false });
        text.Content!.Add(new ColumnLayout { FitsHeight = true, Stretches = true, Spacing = 34, Padding = padding });
        // Brings each fade flush with an end of the text. At a height of 1470 its middle is 690
        // away, so it covers 645 to 735.
        var toEnd = new Vector2(0, (size.Y - FadeHeight) / 2);
        EndFade.Add(panel.AddUi("UpperFade", new(size.X, FadeHeight), at + toEnd), text, isUpper: true);
        EndFade.Add(panel.AddUi("Fade", new(size.X, FadeHeight), at - toEnd), text);
        return text;
    }

    /// <summary>Title and text, to be scrolled within that area.</summary>
    internal static void AddParagraphs(Node area, Page page)
    {
        var text = area.AddScroll(new ExtendedScrollRect { Horizontal = false });
        text.Content!.Add(new ColumnLayout { FitsHeight = true, Stretches = true, Spacing = 34, Padding = 20 });
        AddParagraph(text.Content, page.Title, 76, 130, ButtonColor.Ink);
        AddParagraphs(text.Content, page.Paragraphs, 42);
    }

    private static void AddParagraphs(Node column, IEnumerable<string> paragraphs, float size)
    {
        foreach (var paragraph in paragraphs)
        {
            // A paragraph that starts with "# " is a heading: the two characters are cut off, and
            // it is set larger and bolder.
            if (paragraph.StartsWith("# ", StringComparison.Ordinal))
                AddParagraph(column, paragraph[2..], 54, 125, ButtonColor.Ink);
            else
                AddParagraph(column, paragraph, size, 98, ButtonColor.Ink);
        }
    }

    private void AddRetry(Node panel, Page page, Vector2 at) =>
        panel.AddPlateButton("Again", new(460, 140), ButtonColor.Leaf, at, "Try again", 64, isPill: true).PressedBy(Key.Enter).OnClick += () =>
        {
            // Closed first, so the callback has run before the address is opened. The page comes
            // from the parameter, not from the field.
            Close();
            UrlOpener.Show(page.RedirectUrl);
        };

    private static void AddParagraph(Node column, string text, float size, float weight, Color color)
    {
        var line = column.AddUi("Paragraph", new(100, 100));
        // Running text below size 50 gets wider line spacing than titles and headings.
        line.Add(new Label { Text = text, HasTags = false, Size = size, Weight = weight, LineSpacing = size < 50 ? 1.45f : 1.2f, Color = color, Align = TextAlign.Left });
        line.Add(new FitContent());
    }
}
