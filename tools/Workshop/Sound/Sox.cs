namespace Wumbles.Workshop.Sound;

public static class Sox
{
    /// <summary>Reads a recording of any kind that sox knows, by way of its effects.</summary>
    public static Wave Read(string file, params string[] effects) =>
        WaveFile.FromWav(ExternalProgram.Run("sox", ["-V1", "-D", file, "-t", "wav", "-e", "floating-point", "-b", "32", "-", .. effects, "rate", "-v", $"{Wave.Rate}"]));
}
