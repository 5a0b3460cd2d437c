namespace Activities.Tracing;

/// <summary>One stroke on the screen: its colour runs after the Wumble, and dots show the way as long as it is to be traced.</summary>
public sealed class TracingStrokeController : Component
{
    private const int ShadeOrder = 1; // below the colour of all strokes, so that none has an edge where it crosses another
    private const int ColorOrder = 2;
    private const int GlossOrder = 3;
    private const int HintOrder = 4;
    private const float ShadeWidth = 1.24f;
    private const float ColorWidth = 1.12f;
    private const float GlossWidth = 0.12f;
    private const float GlossStart = 0.5f;
    private const float GlossEnd = 1.3f;
    private const float GlossAside = 0.36f;
    private const float CatchUp = 26; // the higher, the closer the colour follows

    private static readonly Vector2 colorOffset = new(-0.04f, 0.04f);

    private PenRenderer shade = null!;
    private PenRenderer color = null!;
    private PenRenderer? gloss;
    private HintLine? hint;
    private float fillProgress;

    public required SplineData SplineData { get; init; }

    public required FillColor Crayon { get; init; }

    /// <summary>A bit of light near its beginning: one is enough for a letter.</summary>
    public bool HasGloss { get; init; }

    /// <summary>The coloured share, which follows <see cref="SetMaterialFillProgress"/> without a jump.</summary>
    public float Shown { get; private set; }

    /// <summary>Where the arrow shows the Wumble to go.</summary>
    public Vector2 Next => hint?.Next ?? SplineData.At(1);

    public void SetMaterialFillProgress(float progress) => fillProgress = progress;

    /// <summary>A finger may begin there as well as at the Wumble.</summary>
    public bool IsOnArrow(Vector2 finger) => hint?.IsOnArrow(finger) == true;

    /// <summary>Somebody goes the wrong way: the arrow makes itself seen.</summary>
    public void ShowNext() => hint?.Call();

    public void RevealHintLine()
    {
        ClearVisuals();
        hint = Node.Add(new HintLine { Stroke = SplineData, Order = HintOrder });
    }

    public void ClearVisuals()
    {
        hint?.Destroy();
        hint = null;
    }

    protected override void OnCreated()
    {
        shade = Node.Add(new PenRenderer { Strokes = [SplineData], Layers = [new(Crayon.Shade, ShadeWidth)], Order = ShadeOrder, Shown = 0 });
        color = Node.Add(new PenRenderer { Strokes = [SplineData], Layers = [new(Crayon.Base, ColorWidth, colorOffset)], Order = ColorOrder, Shown = 0 });
        if (HasGloss)
        {
            gloss = Node.Add(new PenRenderer
            {
                Strokes = [SplineData.OnLitSide(GlossStart / SplineData.Length, GlossEnd / SplineData.Length, GlossAside)],
                Layers = [new(Color.Lerp(Crayon.Base, Color.White, 0.35f), GlossWidth)],
                Order = GlossOrder,
                Shown = 0,
            });
        }
    }

    protected override void OnStep()
    {
        if (Shown == fillProgress)
            return;
        Shown += (fillProgress - Shown) * (1 - MathF.Exp(-CatchUp * Time.Delta));
        if (MathF.Abs(fillProgress - Shown) < 0.0005f)
            Shown = fillProgress;
        shade.Shown = color.Shown = Shown;
        if (gloss != null)
            gloss.Shown = Maths.InverseLerp(GlossStart, GlossEnd, Shown * SplineData.Length);
        if (hint != null)
            hint.Reached = Shown;
    }
}
