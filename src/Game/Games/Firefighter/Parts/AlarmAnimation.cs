namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Bell and clapper swing against each other until somebody comes. It sits on the parts of the bell's drawing.</summary>
public sealed class AlarmAnimation : Component
{
    private const float SwingsPerSecond = 5;
    private const float BellRotationAngle = 10;
    private const float ClapperRotationAngle = -15;

    private float loudness = 1;

    public bool IsPlaying { get; set; } = true;

    protected override void OnStep()
    {
        if (loudness < 0.01f && !IsPlaying)
            return;
        loudness += ((IsPlaying ? 1 : 0) - loudness) * 0.1f;
        var swing = loudness * MathF.Sin((float)Time.Now * MathF.Tau * SwingsPerSecond);
        Node.Part("bell").Angle = BellRotationAngle * swing;
        Node.Part("clapper").Angle = ClapperRotationAngle * swing;
    }
}
