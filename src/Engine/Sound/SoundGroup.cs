namespace Wumbles.Engine;

/// <summary>Sounds that are turned up and down together.</summary>
public sealed class SoundGroup
{
    private float target = 1;
    private float change;

    internal SoundGroup(string name) => Name = name;

    public string Name { get; }

    public float Volume { get; private set; } = 1;

    /// <param name="seconds">Real seconds: a group may fade while the game's time stands still.</param>
    public void FadeTo(float volume, float seconds = 0)
    {
        target = volume;
        change = seconds <= 0 ? float.PositiveInfinity : MathF.Abs(volume - Volume) * Clock.StepSeconds / seconds;
        if (seconds <= 0)
            Volume = volume;
    }

    internal void Step()
    {
        if (Volume != target)
            Volume = MathF.Abs(target - Volume) <= change ? target : Volume + MathF.CopySign(change, target - Volume);
    }
}
