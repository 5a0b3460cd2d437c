namespace Utility;

/// <summary>Lets the picture below its object act.</summary>
public sealed class PictureActor : Component
{
    private const float EffectSize = 2.5f; // of a picture whose sides the effects leave free

    private float time = PictureAct.Seconds;
    private PictureAct? act;

    /// <summary>Of the picture, in the object's units.</summary>
    public required float Size { get; init; }

    /// <summary>The share of its ways for which there is room.</summary>
    public float Reach { get; init; } = 1;

    /// <summary>One act at a time: it would jump if it began anew on its way.</summary>
    public void Play(PictureAct act)
    {
        if (time < PictureAct.Seconds)
            return;
        (this.act, time) = (act, 0);
        ParticlesPlayer.PlayParticlesSimple(act.Effect, Node.WorldPosition, default, Size / EffectSize);
    }

    /// <summary>At once at rest.</summary>
    public void Stop()
    {
        time = PictureAct.Seconds;
        Show(default);
    }

    protected override void OnStep()
    {
        if (time >= PictureAct.Seconds)
            return;
        time = MathF.Min(time + Time.Delta, PictureAct.Seconds);
        Show(act!.Move(time / PictureAct.Seconds));
    }

    private void Show(in PicturePose pose)
    {
        Node.Position = new(new Vector2(pose.X, pose.Y) * Size * Reach, 0);
        Node.Angle = pose.Angle;
        Node.Scale = new(1 + pose.Wider * Reach, 1 + pose.Higher * Reach, 1);
    }
}
