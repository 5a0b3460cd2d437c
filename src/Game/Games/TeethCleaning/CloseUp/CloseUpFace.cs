namespace Activities.TeethCleaning;

/// <summary>A face as big as the screen. Its eyes follow whatever comes near its teeth.</summary>
public sealed class CloseUpFace : Component
{
    private const float EyesReach = 0.14f;
    private const float BlinkEvery = 4.5f;
    private const float BlinkSeconds = 0.12f;

    private readonly List<(Node Pupil, Vector3 Home)> pupils = [];
    private Tween earsTween;
    private float blinkTime = BlinkEvery;

    public required Node Parts { get; init; }

    /// <summary>What it looks at.</summary>
    public Node? Watched { get; set; }

    public static CloseUpFace Add(Node room, DrawingName face)
    {
        var parts = room.Add("Face").AddParts(face, 0);
        var result = parts.Add(new CloseUpFace { Parts = parts });
        foreach (var name in (string[])["pupil-left", "pupil-right"])
            result.pupils.Add((parts.Part(name), parts.Part(name).Position));
        var nose = parts.Part("nose");
        nose.Add(new CircleCollider { Size = 1.8f });
        nose.Add(new AnimatableButton { ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(result.BeGlad);
        return result;
    }

    /// <summary>That was right.</summary>
    public void BeGlad()
    {
        if (earsTween.IsRunning)
            return;
        earsTween = Parts.Part("ear-left").PunchAngles(new(0, 0, 4), 0.5f, 4).Play();
        foreach (var eye in (string[])["eye-left", "eye-right"])
            Parts.Part(eye).PunchScale(new(0.07f, 0.07f, 0), 0.4f, 2.5f).Play();
        Parts.Part("ear-right").PunchAngles(new(0, 0, -4), 0.5f, 4).Play();
    }

    protected override void OnStep()
    {
        foreach (var (pupil, home) in pupils)
        {
            var way = Watched is { ActiveInTree: true } ? Watched.WorldPosition - Node.WorldPosition - home : Vector3.Zero;
            var goal = home + (way.Length() > 1 ? Vector3.Normalize(way with { Z = 0 }) * EyesReach : Vector3.Zero);
            pupil.Position = Vector3.Lerp(pupil.Position, goal, MathF.Min(1, 8 * Time.Delta));
        }
        blinkTime -= Time.Delta;
        if (blinkTime < BlinkSeconds != Parts.Part("lids").Active)
            Parts.Part("lids").Active = blinkTime < BlinkSeconds;
        if (blinkTime < 0)
            blinkTime = BlinkEvery;
    }
}
