namespace Wumbles.Engine.Tests;

/// <summary>The game's real drawings and letters, from the source folder.</summary>
internal static class TestContent
{
    /// <summary>
    /// Searched for once, when the class is first used.
    /// </summary>
    public static string Folder { get; } = Find();

    private static string Find()
    {
        // Climbs from the folder of the built tests until one holds the solution file. Above the
        // root GetDirectoryName gives null, which ends the loop.
        for (var folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
        {
            if (File.Exists(Path.Combine(folder, "Wumbles.slnx")))
                return Path.Combine(folder, "content");
        }
        throw new DirectoryNotFoundException($"No source folder above {AppContext.BaseDirectory}.");
    }
}
