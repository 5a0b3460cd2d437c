using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell;

/// <summary>Shows the texts that come with the app, such as the privacy policy, on a page that can be scrolled.</summary>
public sealed class PageView : Component, IPageView
{
    private const int Order = 850;
    private const float WidestPanel = 1400;

    private Node? panel;
    private Action? closed;

    /// <summary>Builds it for the whole run of the app.</summary>
    public static PageView Add(Node kept)
    {
        var canvas = kept.AddCanvas("PageView", Order, showsSurroundings: true);
        FillsWindow.Add(canvas, "Overlay").Add(new UiImage { Color = Color.Hex("#3A2A78AD") });
        var view = canvas.Add(new PageView());
        canvas.Active = false;
        return view;
    }

    public void Show(Page page, Action closed)
    {
        Close();
        this.closed = closed;
        Node.Active = true;
        panel = Build(page);
        panel.Wake();
        panel.Scale = new(0.8f);
        panel.ScaleTo(1, 0.3f, Ease.OutBack).Play(unscaled: true);
    }

    public void Close()
    {
        if (panel == null)
            return;
        panel.Destroy();
        panel = null;
        Node.Active = false;
        var callback = closed;
        closed = null;
        callback?.Invoke();
    }

    private Node Build(Page page)
    {
        var screen = Session.Screen.Size;
        var size = new Vector2(MathF.Min(WidestPanel, screen.X - 80), screen.Y - 110);
        var panel = Node.AddUi("Panel", size);
        panel.Add(new UiImage { Sprite = Art.Ui.PanelRound });
        var hasButton = page.RedirectUrl.Length > 0;
        var room = size - new Vector2(150, hasButton ? 340 : 150);
        var text = panel.AddUi("Page", room, new(0, hasButton ? 100 : 6)).AddScroll(new ExtendedScrollRect { Horizontal = false });
        text.Content!.Add(new ColumnLayout { FitsHeight = true, Stretches = true, Spacing = 26, Padding = new(20, 40, 20, 20) });
        AddParagraph(text.Content, page.Title, 76, 130, ButtonColor.Ink);
        foreach (var paragraph in page.Paragraphs)
        {
            if (paragraph.StartsWith("# ", StringComparison.Ordinal))
                AddParagraph(text.Content, paragraph[2..], 50, 125, ButtonColor.Ink);
            else
                AddParagraph(text.Content, paragraph, 40, 98, Color.Hex("#6A5674"));
        }
        if (hasButton)
        {
            panel.AddPlateButton("Again", new(460, 140), ButtonColor.Leaf, new(0, 150 - size.Y / 2), "Try again", 64, isPill: true).OnClick += () =>
            {
                Close();
                UrlOpener.Show(page.RedirectUrl);
            };
        }
        var close = panel.AddRoundButton("Close", Art.Ui.ButtonClose, 120, new(-30, -30), Vector2.One);
        close.Node.Add(new PressedByEscape());
        close.OnClick += Close;
        return panel;
    }

    private static void AddParagraph(Node column, string text, float size, float weight, Color color)
    {
        var line = column.AddUi("Paragraph", new(100, 100));
        line.Add(new Label { Text = text, HasTags = false, Size = size, Weight = weight, Color = color, Align = TextAlign.Left });
        line.Add(new FitContent());
    }
}
