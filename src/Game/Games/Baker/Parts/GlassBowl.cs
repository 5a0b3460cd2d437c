using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>One sees what is in it from above and through its side. What is put in stays, layer on layer.</summary>
public sealed class GlassBowl
{
    private static readonly Vector2 rim = new(340, 66); // in its drawings, as all places here
    private static readonly Vector2 bottom = new(340, 362);

    private readonly Node surfaces;
    private readonly Node sides;
    private readonly Node yolks;
    private readonly int order;

    /// <param name="pivot">The point of the drawing that lies there, and about which it turns; the middle of its rim if left out.</param>
    public GlassBowl(Node parent, float x, float y, int order, float scale = 1, Vector2? pivot = null)
    {
        this.order = order;
        Node = parent.Add("Bowl", Props.At(x, y));
        Node.Scale = new(scale);
        var inside = Node.Add("Inside", -Place(pivot ?? rim));
        Put(inside, GlassBowlBack, rim, rim);
        surfaces = inside.Add("Surfaces");
        Swimming = inside.Add("Swimming");
        sides = inside.Add("Sides");
        yolks = inside.Add("Yolks");
        Put(inside, GlassBowlFront, rim, rim);
    }

    public Node Node { get; }

    /// <summary>For what is behind the bowl's wall and before its contents.</summary>
    public Node Swimming { get; }

    /// <summary>Comes up behind the older ones, and over them where one looks in from above.</summary>
    /// <param name="smallest">Its size while there is next to nothing of it.</param>
    /// <param name="level">The height of its surface in the drawing.</param>
    public Layer AddLayer(DrawingName surface, DrawingName side, float smallest, float level)
    {
        var layer = new Layer(Put(surfaces, surface, bottom, bottom), Put(sides, side, bottom, bottom), smallest, (bottom.Y - level) / Sprite.PixelsPerUnit);
        layer.Side.Index = 0;
        return layer;
    }

    /// <summary>A drawing as large as the bowl, between its walls.</summary>
    public Node AddInside(DrawingName drawing) => Put(Swimming, drawing, rim, rim);

    public Node AddYolk(Vector2 place) => Put(yolks, GlassYolk, place, new(60, 55), 1.02f);

    /// <summary>From the middle of the rim.</summary>
    public static Vector3 Place(Vector2 place) => new((place.X - rim.X) / Sprite.PixelsPerUnit, (rim.Y - place.Y) / Sprite.PixelsPerUnit, 0);

    private Node Put(Node parent, DrawingName drawing, Vector2 place, Vector2 pivot, float scale = 1)
    {
        var node = parent.Put(drawing, 0, 0, scale, order, pivot);
        node.Position = Place(place);
        return node;
    }

    /// <summary>Something in the bowl. It isn't there before it is filled in.</summary>
    public sealed class Layer
    {
        private readonly float smallest;
        private readonly float height;

        internal Layer(Node surface, Node side, float smallest, float height)
        {
            (Surface, Side, this.smallest, this.height) = (surface, side, smallest, height);
            surface.Scale = side.Scale = new(smallest);
            surface.Active = side.Active = false;
        }

        public Node Surface { get; }

        public Node Side { get; }

        /// <summary>The height of its surface in the world.</summary>
        public float Top => Surface.ToWorld(new(0, height, 0)).Y;

        /// <param name="share">From 0 to 1.</param>
        public void Fill(float share)
        {
            Surface.Active = Side.Active = true;
            Surface.Scale = Side.Scale = new(Maths.Lerp(smallest, 1, share));
        }

        /// <summary>So much of it is left, and touches the glass all around: the bowl is narrow below.</summary>
        /// <param name="share">From 0 to 1.</param>
        public void Leave(float share)
        {
            const float Foot = 0.32f, Bend = 0.4f; // the bowl's own shape
            Surface.Active = Side.Active = share > 0;
            Surface.Scale = Side.Scale = new(Foot + (1 - Foot) * MathF.Pow(share, Bend), share, 1);
        }
    }
}
