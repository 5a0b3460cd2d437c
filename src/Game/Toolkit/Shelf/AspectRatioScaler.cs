/*
 * Turns the aspect of the screen into one scale and writes it to the target on start and, if
 * wished, whenever the dimensions change. Axes that are switched off keep the scale which
 * OnCreated read from the target.
 */
namespace Utility;

/// <summary>Scales an object between two sizes, by the shape of the screen.</summary>
public sealed class AspectRatioScaler : Component
{
    private Vector3 initialScale = Vector3.One;

    public Node? TargetTransform { get; init; }

    public float ScaleAtNarrowestResolution { get; init; } = 1;

    public float ScaleAtWidestResolution { get; init; } = 0.6f;

    /// <summary>Width in shares of the height.</summary>
    public float NarrowestAspect { get; init; } = 1;

    public float WidestAspect { get; init; } = 1;

    public bool ScaleOnDimensionsChange { get; init; } = true;

    public bool X { get; init; } = true;

    public bool Y { get; init; } = true;

    public bool Z { get; init; } = true;

    public Vector3 GetCurrentScale()
    {
        var aspect = Session.Screen.Aspect;
        // t is 1 at the narrowest aspect, 0 at the widest, and is held there beyond them: with
        // aspects 1 and 2 and scales 1 and 0.6, an aspect of 1.5 gives t = 0.5 and a scale of 0.8.
        // Equal aspects would divide by zero, so they take the widest scale.
        var t = NarrowestAspect == WidestAspect ? 0 : Math.Clamp((aspect - WidestAspect) / (NarrowestAspect - WidestAspect), 0, 1);
        var scale = Maths.Lerp(ScaleAtWidestResolution, ScaleAtNarrowestResolution, t);
        return new(X ? scale : initialScale.X, Y ? scale : initialScale.Y, Z ? scale : initialScale.Z);
    }

    public void ApplyScale()
    {
        if (TargetTransform.Exists())
            TargetTransform.Scale = GetCurrentScale();
        else
            Log.Warning("AspectRatioScaler: No target transform set for scaling.");
    }

    protected override void OnCreated() => initialScale = TargetTransform?.Scale ?? Vector3.One;

    protected override void OnEnabled()
    {
        if (ScaleOnDimensionsChange)
            DimensionsChangeListener.OnDimensionsChanged += ApplyScale;
    }

    protected override void OnDisabled() => DimensionsChangeListener.OnDimensionsChanged -= ApplyScale;

    protected override void OnStarted() => ApplyScale();
}
