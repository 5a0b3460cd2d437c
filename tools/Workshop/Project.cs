namespace Wumbles.Workshop;

/// <summary>Finds the sources, from wherever a tool or a test runs.</summary>
public static class Project
{
    public static string Root { get; } = Find();

    /// <summary>Call it before writing to content/. Built programs hold links to the old file: what is written into it would change them, too.</summary>
    public static void MakeRoomFor(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.Delete(file);
    }

    private static string Find()
    {
        for (var folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
        {
            if (File.Exists(Path.Combine(folder, "Wumbles.slnx")))
                return folder;
        }
        throw new DirectoryNotFoundException($"No Wumbles.slnx above {AppContext.BaseDirectory}: run this from a built copy inside the project.");
    }
}
