/*
 * Moves the node along a chain of quadratic curves about its starting place, and can turn and
 * scale it as well. OnStarted stores the pose and draws three points; OnStep takes transitionTime
 * from 0 to 1 and then begins a new leg. Offsets are added to the stored pose and not to the
 * current one, so they don't pile up; only wandering shifts startPos itself.
 */
namespace Activities.Scenery;

/// <summary>Lets a decoration drift on soft curves about its place, and sway, breathe or wander as wished.</summary>
public sealed class FloatAroundObjectWithAnimationCurves : Component
{
    private readonly Vector2[] transformTargets = new Vector2[3];
    private Vector3 startEuler;
    private Vector3 startPos;
    private Vector3 startScale;
    private float transitionTime;
    private float angleStart;
    private float angleTarget;

    public float RadiusToFloatAround { get; init; }

    public float ScaleMultiplier { get; init; }

    /// <summary>Legs a second.</summary>
    public float SpeedMultiplier { get; init; }

    /// <summary>1 sways up to 90 degrees.</summary>
    public float AngleMultiplier { get; init; }

    public Easing AnimationCurve { get; init; } = Ease.InOutSine;

    /// <summary>Wandering, in units a second.</summary>
    public Vector2 PositionMoveMultiplier { get; init; }

    protected override void OnStarted()
    {
        if (AngleMultiplier == 0 && ScaleMultiplier == 0 && RadiusToFloatAround == 0)
        {
            Destroy();
            return;
        }
        startEuler = Node.Angles;
        startPos = Node.Position;
        startScale = Node.Scale;
        // Begins somewhere within the first leg, so that several copies don't move in step.
        transitionTime = Session.Random.Range(0f, 1f);
        for (var i = 0; i < transformTargets.Length; i++)
            transformTargets[i] = DrawTarget();
    }

    protected override void OnStep()
    {
        transitionTime = Math.Clamp(transitionTime + Time.Delta * SpeedMultiplier, 0, 1);
        var t = Math.Clamp(AnimationCurve.At(transitionTime), 0, 1);
        if (transitionTime >= 1)
        {
            transitionTime = t = 0;
            // The new leg starts at the end point of the last one, and t is back at 0, so the
            // position doesn't jump.
            transformTargets[0] = transformTargets[2];
            transformTargets[1] = DrawTarget();
            transformTargets[2] = DrawTarget();
            // Both angles are 0 during the first leg, so the swaying begins with the second.
            angleStart = angleTarget;
            angleTarget = Session.Random.Range(-AngleMultiplier, AngleMultiplier) * 90;
        }
        if (AngleMultiplier != 0)
            Node.Angles = startEuler with { Z = Maths.Lerp(angleStart, angleTarget, t) };
        // The sine is 0 at both ends of a leg and 1 in the middle: a ScaleMultiplier of 0.2 takes
        // a scale of 1 to 1.2 and back.
        if (ScaleMultiplier != 0)
            Node.Scale = startScale + new Vector3(ScaleMultiplier * MathF.Sin(transitionTime * MathF.PI));
        if (RadiusToFloatAround == 0)
            return;
        startPos += (PositionMoveMultiplier * Time.Delta).WithZ(0);
        Node.Position = startPos + Bezier.EvaluateQuadratic(transformTargets[0], transformTargets[1], transformTargets[2], t).WithZ(0);
    }

    private Vector2 DrawTarget() => new(
        Session.Random.Range(-RadiusToFloatAround, RadiusToFloatAround), Session.Random.Range(-RadiusToFloatAround, RadiusToFloatAround));
}
