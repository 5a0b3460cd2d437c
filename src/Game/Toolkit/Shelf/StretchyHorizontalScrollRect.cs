
namespace Utility;

/// <summary>Gives a row a rubbery feel: pulled past its end, its items stretch.</summary>
public sealed class StretchyHorizontalScrollRect : Component
{
    private const float WARM_UP_DELAY = 0.1f;
    private const float OVERSCROLL_THRESHOLD = 0.1f;

    private readonly record struct RectTransformState(Vector3 OriginalScale, Vector2 OriginalPivot);

    private readonly List<UiRect> rects = [];
    private readonly List<RectTransformState> rectStates = [];
    private UiRect? contentRect;
    private UiRect? viewportRect;
    private float horizontalBounds;
    private Routine? warmUpCoroutine;
    private bool isReady;

    /// <summary>The one on the same object if left out.</summary>
    public ScrollView? ScrollRect { get; set; }

    /// <summary>How much wider an item gets when it is pulled by the width of the view.</summary>
    public float StretchFactor { get; init; } = 0.3f;

    protected override void OnCreated()
    {
        ScrollRect ??= Get<ScrollView>();
        if (ScrollRect != null)
            return;
        Log.Error($"{this} has no scroll view and switches itself off");
        IsEnabled = false;
    }

    protected override void OnEnabled()
    {
        if (ScrollRect != null)
            ScrollRect.Changed += CheckForOverscroll;
    }

    protected override void OnDisabled()
    {
        if (ScrollRect != null)
            ScrollRect.Changed -= CheckForOverscroll;
    }

    protected override void OnStarted() => Initialize();

    public void Initialize()
    {
        warmUpCoroutine?.Stop();
        warmUpCoroutine = Run(WarmUp());
    }

    /// <summary>Notes the shapes to return to. Items that come later are not stretched.</summary>
    public void Init()
    {
        if (ScrollRect is not { Content: { Rect: { } content } node, Viewport: { } viewport })
            return;
        (contentRect, viewportRect) = (content, viewport);
        horizontalBounds = MathF.Max(content.Size.X - viewport.Size.X, viewport.Size.X);
        rects.Clear();
        rectStates.Clear();
        foreach (var child in node.Children)
        {
            if (child.Rect is not { } rect)
                continue;
            rects.Add(rect);
            rectStates.Add(new(child.Scale, rect.Pivot));
        }
        isReady = true;
    }

    public void CheckForOverscroll(Vector2 position)
    {
        if (!isReady || rects.Count == 0)
            return;
        ResetPivots();
        var x = contentRect!.Offset.X;
        var isPastStart = x > 0;
        var pull = isPastStart ? x : MathF.Abs(x) - horizontalBounds;
        if (pull < OVERSCROLL_THRESHOLD)
            return;
        var pivot = new Vector2(isPastStart ? 0 : 1, 0.5f);
        var stretch = pull / viewportRect!.Size.X * StretchFactor;
        for (var i = 0; i < rects.Count; i++)
        {
            var scale = rectStates[i].OriginalScale;
            Shape(rects[i], pivot, new(scale.X + stretch, scale.Y, 1));
        }
    }

    /// <summary>Gives all items their own shape back.</summary>
    public void ResetPivots()
    {
        for (var i = 0; i < rects.Count; i++)
            Shape(rects[i], rectStates[i].OriginalPivot, rectStates[i].OriginalScale);
    }

    // An item turns and grows about its pivot. Moving that must not move the item.
    private static void Shape(UiRect rect, Vector2 pivot, Vector3 scale)
    {
        var way = (pivot - rect.Pivot) * rect.Size;
        rect.Pivot = pivot;
        rect.Offset += way;
        rect.Node.Scale = scale;
    }

    private IEnumerator<Wait?> WarmUp()
    {
        yield return Wait.Seconds(WARM_UP_DELAY); // layouts have settled by then
        Init();
        warmUpCoroutine = null;
    }
}
