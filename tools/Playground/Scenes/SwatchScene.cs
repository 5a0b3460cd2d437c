/*
 * Sets 200 by 200 squares in rows on a canvas to try plain, half clear, added, layered, clipped
 * and material fills. Build gives each case a Swatch holding a lambda; when the swatch is drawn,
 * it hands that lambda the draw list and its own node, and the lambda paints through Fill. The
 * lowest row holds two squares that answer a tap and a button that quits the session.
 */
namespace Wumbles.Playground;

/// <summary>Plain fields of colour, for tests that look at single pixels.</summary>
internal static class SwatchScene
{
    private static readonly Rect square = new(-100, -100, 200, 200);

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera { Background = Color.Hex("#204060") });
        var canvas = scene.AddCanvas("Swatches");
        // Places are given downwards from the top and turned round here: y 200 becomes 880, y 500
        // becomes 580.
        void Add(float x, float y, Action<DrawList, Node> draw) => canvas.Add("Swatch", new(x, 1080 - y, 0)).Add(new Swatch(draw));

        Add(200, 200, static (list, node) => Fill(list, node, Red));
        Add(500, 200, static (list, node) => Fill(list, node, Red.WithAlpha(0.5f)));
        Add(800, 200, static (list, node) => Fill(list, node, Red, Blend.Add));
        // The layer confines the erasing: it takes the middle out of this red square alone, not
        // out of what was drawn before.
        Add(1100, 200, static (list, node) =>
        {
            list.BeginLayer();
            Fill(list, node, Red);
            Fill(list, node, Red, Blend.Erase, 0.5f);
            list.EndLayer();
        });
        // Red covers white inside the layer before the whole is faded, so no white shines through,
        // as it would if each fill were faded by itself.
        Add(1400, 200, static (list, node) =>
        {
            list.BeginLayer();
            Fill(list, node, Color.White);
            Fill(list, node, Red);
            list.EndLayer(0.5f);
        });
        Add(200, 500, static (list, node) =>
        {
            list.PushClip(Rect.Around(node.WorldPosition.XY(), new(100, 100)));
            Fill(list, node, Red);
            list.PopClip();
        });
        Add(500, 500, static (list, node) =>
        {
            list.BeginLayer();
            Fill(list, node, Red);
            list.BeginLayer();
            Fill(list, node, Color.White, Blend.Normal, 0.5f);
            list.EndLayer(1, Blend.Keep);
            list.EndLayer();
        });
        // Materials are made once here and captured by the lambdas, not made anew at each drawing.
        // The stripe count must match the length of both arrays.
        var stripes = new Material("Stripes");
        stripes.Set("_NumStripes", 2);
        stripes.Set("_StripeColors", new Vector4[] { new(0, 0, 1, 1), new(0, 1, 0, 1) });
        stripes.Set("_StripeTops", new float[] { 0.5f, 1 });
        Add(800, 500, (list, node) => Fill(list, node, Color.White, Blend.Normal, 1, stripes));
        var fill = new Material("Fill");
        fill.Set("_FillAmount", 0.5f);
        Add(1100, 500, (list, node) => Fill(list, node, Red, Blend.Normal, 1, fill));

        scene.Add(new Over());
        for (var i = 0; i < 2; i++)
        {
            // Anchored to the lower left corner, so y counts upwards: 280 is 800 from the top, one
            // step of 300 below the row at 500.
            var button = canvas.AddUi("Button", new(200, 200), new(200 + i * 600, 280), anchor: default(Vector2));
            button.Add(new Touched());
        }
        var exit = canvas.AddUi("Exit", new(200, 200), new(1400, 280), anchor: default(Vector2));
        exit.Add(new UiImage());
        exit.Add(new AnimatableButton()).OnClick += scene.Session.Quit;
    }

    private static Color Red => new(1, 0, 0);

    /// <summary>
    /// The scale comes before the node's matrix and the square lies around zero, so it shrinks
    /// about its own middle: size 0.5 covers -50 to 50.
    /// </summary>
    private static void Fill(DrawList list, Node node, Color color, Blend blend = Blend.Normal, float size = 1, Material? material = null) =>
        list.Quad(null, new(0, 0, 1, 1), square, Matrix3x2.CreateScale(size) * node.WorldMatrix, color, blend, material);

    private sealed class Swatch(Action<DrawList, Node> draw) : Renderer
    {
        public override Rect Bounds => square;

        protected override void Draw(DrawList list) => draw(list, Node);
    }

    /// <summary>There is nothing to play, so a tour may look at once.</summary>
    private sealed class Over : Component, IReachesEnd
    {
        public bool HasEnded => true;
    }

    /// <summary>Turns green when it is tapped.</summary>
    private sealed class Touched : Renderer, IPickable, IClickHandler
    {
        public override Rect Bounds => square;

        public bool CatchesTouches => true;

        public bool IsUnder(Vector2 point) => WorldBounds.Contains(point);

        public void OnClicked(PointerEvent pointer) => Color = new(0, 1, 0);

        /// <summary>
        /// White stands for "not tapped yet" and is drawn red; once OnClicked has set green, that
        /// colour is used.
        /// </summary>
        protected override void Draw(DrawList list) => Fill(list, Node, Color == Color.White ? Red : Color);
    }
}
