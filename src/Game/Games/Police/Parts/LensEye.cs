namespace Zudadezadar.Gameplay.Police;

/// <summary>An eye behind a magnifying glass: huge, it looks where the finger goes, and blinks.</summary>
internal sealed class LensEye : Component
{
    private const float Farthest = 0.17f;
    private const float Speed = 0.12f;
    private const float BlinkEvery = 3.4f;
    private const float BlinkSeconds = 0.16f;

    private Node eye = null!;
    private Node pupil = null!;
    private Vector3 middle;
    private Vector2 goal = new(1, 0);
    private float untilBlink = BlinkEvery;

    public static LensEye Add(Node glass, Vector3 at, int order)
    {
        var node = glass.Add("Eye", at);
        node.AddParts(Art.Games.Police.LensEye, order);
        return node.Add(new LensEye { eye = node.Part("eye"), pupil = node.Part("pupil"), middle = node.Part("pupil").Position });
    }

    /// <summary>There it is!</summary>
    public void Widen() => Node.PunchScale(new(0.12f, 0.12f, 0), 0.5f, 3).Play();

    protected override void OnStep()
    {
        foreach (var touch in Session.Input.Touches)
            goal = Session.MainCamera!.ScreenToWorld(touch.Position).XY() - Node.WorldPosition.XY();
        var way = goal.LengthSquared() > 1 ? Vector2.Normalize(goal) : goal;
        pupil.Position += (middle + (way * Farthest).WithZ(0) - pupil.Position) * Speed;
        untilBlink -= Time.Delta;
        if (untilBlink < -BlinkSeconds)
            untilBlink = BlinkEvery;
        var open = untilBlink > 0 ? 1 : MathF.Max(0.08f, MathF.Abs(2 * -untilBlink / BlinkSeconds - 1));
        eye.Scale = pupil.Scale = new(1, open, 1);
    }
}
