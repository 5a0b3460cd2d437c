/*
 * Gathers figures, captions and floor lines, and paints them into one PNG when Save is called.
 * Add, Write and Floor merely take notes, so a figure shows the pose it has at Save, not the one
 * it had at Add. Save lets Draw build the draw list, paints that to a bitmap, and then lays
 * captions and floors over it. Draw takes the picture loader from the current session, so one must
 * be open by then.
 */
using System.Numerics;
using SkiaSharp;
using Wumbles.Engine.Testing;

namespace Wumbles.Workshop.Characters;

/// <summary>A large sheet of paper for figures, painted as the game would show them.</summary>
internal sealed class Page(int width, int height)
{
    /// <summary>The engine's drawing library is built without a list of the system's fonts.</summary>
    private const string Font = "/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf";

    private readonly List<(Skeleton Figure, Matrix3x2 Matrix)> figures = [];
    private readonly List<(string Text, Vector2 At)> captions = [];
    private readonly List<float> floors = [];

    /// <param name="foot">Where it stands, from the upper left corner.</param>
    public void Add(Skeleton figure, Vector2 foot, float zoom)
    {
        var origin = figure.Figure.Foot * zoom;
        // The figure counts y downwards and the draw list upwards, hence -zoom. The figure's own
        // foot lands at foot.X and height - foot.Y: on a page 280 high, a foot.Y of 250 becomes 30
        // above the lower edge.
        figures.Add((figure, new(zoom, 0, 0, -zoom, foot.X - origin.X, height - foot.Y + origin.Y)));
    }

    public void Write(string text, Vector2 at) => captions.Add((text, at));

    public void Floor(float y) => floors.Add(y);

    public void Save(string file)
    {
        using var bitmap = PngPainter.Paint(Draw(), new Vector2(width, height));
        using var canvas = new SKCanvas(bitmap);
        using var font = new SKFont(SKTypeface.FromFile(Font) ?? SKTypeface.Default, 16);
        using var ink = new SKPaint { Color = SKColor.Parse("#3B2A4A"), IsAntialias = true };
        foreach (var (text, at) in captions)
            canvas.DrawText(text, at.X, at.Y, SKTextAlign.Left, font, ink);
        using var line = new SKPaint { Color = SKColor.Parse("#F1C79B"), StrokeWidth = 2 };
        foreach (var y in floors)
            canvas.DrawLine(0, y, width, y, line);
        canvas.Flush();
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    private DrawList Draw()
    {
        var list = new DrawList { Background = Color.Hex("#FFF9EE") };
        var pictures = Session.Current.Get<PictureLoader>();
        // Drawing is what tells which pictures are missing. A pass draws with what is there, the
        // next one loads the wishes it left and draws afresh, until a pass leaves none.
        do
        {
            foreach (var wish in list.Wishes)
                pictures.Load(wish);
            while (!pictures.IsIdle)
            {
                pictures.Deliver();
                Thread.Sleep(1);
            }
            list.Clear(new(width, height));
            foreach (var (figure, matrix) in figures)
                figure.Draw(list, matrix, Color.White);
        }
        while (list.Wishes.Count > 0);
        return list;
    }
}
