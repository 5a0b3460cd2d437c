using MVC_PortraitNavigation.Base;

namespace Utility.UI;

/// <summary>
/// A sheet over the whole window, with rings and small pictures on it and a hole in the shape of an icon. Nothing beneath
/// is touched while it is there.
/// </summary>
public sealed class LoadingSheet : Component, IDrawScope
{
    /// <summary>An icon may have gaps, even a face: from this width on, a round hole grows faster and clears them away.</summary>
    private const float RoundHoleFrom = 700;
    private const float RoundHoleTo = LoadingScreen.MaskImageWidthMax;
    private const float RoundHoleSize = 1.6f; // at its end, measured by the diagonal: the corners are free before that

    private const float PictureSize = 132;
    private const float SwayAngle = 7;

    private static readonly Color shadow = Color.Hex("#DAD6EE");
    private static readonly Vector2 thickness = new(13, -16);

    private static readonly DrawingName[] left =
        [Art.Icons.CountingBites, Art.Icons.VuzaDadaraz, Art.Icons.HappyScales, Art.Icons.Tracing_Letters, Art.Icons.ShakeThePattern];

    private static readonly DrawingName[] right =
        [Art.Icons.SortingWorld_Park, Art.Icons.ShoppingList, Art.Icons.CountAndFly_Space, Art.Icons.VadoZurez_Dinosaurs, Art.Icons.TeethCleaning];

    private readonly List<UiImage> pictures = [];
    private UiImage paper = null!;
    private Vector2 middle;

    public Sprite? Hole { get; set; }

    /// <summary>In virtual pixels; 0 is closed.</summary>
    public float HoleWidth { get; set; }

    public Color Color
    {
        get => paper.Color;
        set
        {
            paper.Color = value;
            foreach (var picture in pictures)
                picture.Color = value * shadow;
        }
    }

    /// <summary>What is cut from it or stands on it has an edge in a darker tone.</summary>
    public static Color EdgeOf(Color color) => Color.Lerp(color, ButtonColor.Ink, 0.28f);

    /// <param name="frame">As large as the window.</param>
    /// <param name="middle">Of the rings and the hole, where the icon will be.</param>
    public static LoadingSheet Add(Node frame, Vector2 middle)
    {
        var node = frame.AddUiFill("Sheet");
        var sheet = node.Add(new LoadingSheet { paper = node.Add(new UiImage()), middle = middle });
        foreach (var radius in new[] { 720, 500 })
            node.AddUi("Ring", new(2 * radius), middle).Add(new UiImage { Color = Color.White.WithAlpha(0.1f), Radius = radius });
        for (var i = 0; i < left.Length; i++)
        {
            var (fromEdge, height) = (i % 2 == 0 ? 150 : 390, 0.86f - i * 0.18f);
            sheet.AddPicture(left[i], new(0, height), fromEdge);
            sheet.AddPicture(right[i], new(1, height), -fromEdge);
        }
        return sheet;
    }

    private void AddPicture(DrawingName drawing, Vector2 anchor, float fromEdge) =>
        pictures.Add(Node.AddUi("Picture", new(PictureSize), new(fromEdge, 0), anchor).Add(new UiImage { Sprite = drawing }));

    protected override void OnStep()
    {
        for (var i = 0; i < pictures.Count; i++)
            pictures[i].Node.Angle = SwayAngle * MathF.Sin((float)(Session.Clock.UnscaledNow % 3600) * 2 + i * 1.7f);
    }

    public void BeginDraw(DrawList list)
    {
        if (HoleWidth > 0)
            list.BeginLayer();
    }

    public void EndDraw(DrawList list)
    {
        if (HoleWidth <= 0)
            return;
        if (Hole != null)
            CutHole(list, Hole);
        list.EndLayer();
    }

    private void CutHole(DrawList list, Sprite hole)
    {
        var matrix = Node.WorldMatrix;
        var size = hole.Size * (HoleWidth / hole.Size.X);
        // The edge shows where the dark shape is not cut away by the one that lies a little lower.
        list.Quad(hole.Picture, hole.Uv, Rect.Around(middle, size), matrix, EdgeOf(Color));
        list.Quad(hole.Picture, hole.Uv, Rect.Around(middle + thickness, size), matrix, Color.White, Blend.Erase);
        if (HoleWidth <= RoundHoleFrom)
            return;
        var disc = Session.Get<Drawings>().Sprite(Art.Particles.Dot);
        var grown = (HoleWidth - RoundHoleFrom) / (RoundHoleTo - RoundHoleFrom);
        list.Quad(disc.Picture, disc.Uv, Rect.Around(middle, new(grown * RoundHoleSize * Node.Rect!.Size.Length())), matrix, Color.White, Blend.Erase);
    }
}
