namespace Wumbles.Workshop;

/// <summary>Finds the sources, from wherever a tool or a test runs.</summary>
public static class Project
{
    public static string Root { get; } = Find();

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
