namespace Wumbles.Playground;

/// <summary>A field of the page. Its middle is the place of both objects.</summary>
/// <param name="World">For things of the world.</param>
/// <param name="Ui">For things of the user interface: as large as the field.</param>
internal readonly record struct GalleryField(Node World, Node Ui);

/// <summary>
/// Lays named fields out from left to right and from top to bottom. The user interface scrolls; the camera follows it, so
/// that things of the world stay in their fields without moving.
/// </summary>
internal sealed class ToolkitGalleryPage
{
    private const float Width = 1920;
    private const float Margin = 60;
    private const float Gap = 36;
    private const float NameHeight = 54;

    private static readonly Color ink = Color.Hex("#3B2A4A");

    private readonly Node world;
    private readonly Node panels; // drawn behind the things of the world
    private readonly ScrollView scroll;
    private Vector2 next = new(Margin, Margin); // from the page's upper left corner, downwards
    private float rowHeight;

    public ToolkitGalleryPage(Node scene)
    {
        world = scene.Add("World", new(-Width / 2 / Sprite.PixelsPerUnit, 5.4f, 0));
        panels = world.Add("Panels");
        panels.Scale = new(1 / Sprite.PixelsPerUnit);
        panels.Add(new Canvas { IsOnScreen = false, Order = -10 });

        var view = scene.AddCanvas("Interface").AddUiFill("Page");
        view.Add(new UiImage { Color = Color.Clear, CatchesTouches = false }); // the world below wants its touches
        scroll = view.AddScroll(new ExtendedScrollRect { Horizontal = false });

        var camera = scene.Add("Camera");
        camera.Add(new Camera());
        camera.Add(new PageCamera { Page = scroll.Content! });
        var sky = camera.Add("Sky", new(0, 0, 100));
        sky.Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -100 });
        sky.Add(new FullScreenSprite());
        sky.Add(new BoxCollider { Size = new(19.2f, 10.8f) });
        sky.Add(new PageGrip { Scroll = scroll });
    }

    public void Section(string title, DrawingName pill)
    {
        EndRow();
        var frame = PanelAt(title, new(Margin, next.Y), new(title.Length * 26 + 170, 110));
        frame.Add(new UiImage { Sprite = pill });
        Name(frame, title, 56, Color.White, new(0, 6));
        next.Y += 110 + Gap;
    }

    /// <summary>A field as wide as the page when no width is given.</summary>
    public GalleryField Add(string name, float width = Width - 2 * Margin, float height = 320, bool dark = false)
    {
        if (next.X + width > Width - Margin + 1)
            EndRow();
        var size = new Vector2(width, height + NameHeight);
        var frame = PanelAt(name, next, size);
        frame.Add(new UiImage { Sprite = dark ? Art.Ui.PanelNight : Art.Ui.PanelCard });
        Name(frame, name, 32, dark ? Color.White : ink, new(0, -height / 2 + 26));
        var middle = next + new Vector2(width / 2, height / 2);
        next.X += width + Gap;
        rowHeight = MathF.Max(rowHeight, size.Y);
        return new(
            world.Add(name, new(middle.X / Sprite.PixelsPerUnit, -middle.Y / Sprite.PixelsPerUnit, 0)),
            scroll.Content!.AddUi(name, new(width, height), middle with { Y = -middle.Y }, new(0, 1)));
    }

    public void Finish()
    {
        EndRow();
        scroll.Content!.Rect!.SetSize(Width, next.Y + Margin - Gap);
    }

    private Node PanelAt(string name, Vector2 corner, Vector2 size) => panels.AddUi(name, size, corner with { Y = -corner.Y }, pivot: new(0, 1));

    private static void Name(Node frame, string text, float size, Color color, Vector2 at) =>
        frame.AddUi("Name", new(frame.Rect!.Size.X - 30, size * 1.4f), at).Add(new Label { Text = text, Size = size, MinSize = size * 0.6f, Weight = 115, Color = color, Wraps = false });

    private void EndRow()
    {
        if (rowHeight > 0)
            next = new(Margin, next.Y + rowHeight + Gap);
        rowHeight = 0;
    }

    /// <summary>Looks at the part of the world that belongs to what the page shows.</summary>
    private sealed class PageCamera : Component
    {
        public required Node Page { get; init; }

        protected override void OnLateStep() => Node.Y = (Session.Screen.Height - Page.WorldPosition.Y) / Sprite.PixelsPerUnit;
    }

    /// <summary>Lets the page be taken hold of where no part of the interface lies.</summary>
    private sealed class PageGrip : Component, IDragHandler, IScrollHandler
    {
        public required ScrollView Scroll { get; init; }

        public void OnDragBegan(PointerEvent pointer) => Scroll.OnDragBegan(pointer);

        public void OnDragged(PointerEvent pointer) => Scroll.OnDragged(pointer);

        public void OnDragEnded(PointerEvent pointer) => Scroll.OnDragEnded(pointer);

        public void OnScrolled(PointerEvent pointer, float wheel) => Scroll.OnScrolled(pointer, wheel);
    }
}
