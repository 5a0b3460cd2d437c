namespace Activities.LogicLink;

/// <summary>What is seen and heard around the two boxes of a magnet, and the robot that they become.</summary>
public sealed class MagnetVisualController
{
    private const float FeetBelowBox = 3.5f;

    private readonly MachineSound clawSound = new("Claw");

    public required MagnetClaw TopClaw { get; init; }

    public required MagnetClaw BottomClaw { get; init; }

    public required NearConnection NearConnection { get; init; }

    public required MagnetRobot Robot { get; init; }

    public void ShowBoxClaw(Direction boxDirection) => ClawOf(boxDirection).Show();

    public void HideBoxClaw(Direction boxDirection) => ClawOf(boxDirection).Hide();

    /// <summary>A claw pushes its box aside.</summary>
    public void TryStartBoxClawAudioSequence() => clawSound.Start();

    public void StopBoxClawAudioSequence() => clawSound.Stop();

    /// <summary>Between the tips of both necks.</summary>
    /// <param name="strength">Up to 1.</param>
    public void PlayNearConnectionParticles(MagnetNeck first, MagnetNeck second, float strength) =>
        NearConnection.Show((first.TipPosition + second.TipPosition) / 2, strength);

    public void StopNearConnectionParticles() => NearConnection.Node.Active = false;

    public void PlayConnectionParticles(Vector3 place)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/ConnectionSound"));
        ParticlesPlayer.PlayParticlesSimple(LinkEffects.Connection, place);
    }

    /// <summary>It springs out where its boxes have met.</summary>
    public void EnableRobot(Vector2 boxPlace) => Robot.Enable(boxPlace - new Vector2(0, FeetBelowBox));

    public void DisableRobot() => Robot.Disable();

    private MagnetClaw ClawOf(Direction row) => row == Direction.Up ? TopClaw : BottomClaw;
}
