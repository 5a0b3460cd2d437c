namespace Wumbles.Workshop.Drawings;

/// <summary>Draws what is put together by program: most cards, the icons, the onboarding's pictures, the logo, the map's landmarks.</summary>
public static class Composed
{
    /// <param name="parts">Parts of the names that are wanted; all if there are none.</param>
    public static int Run(string[] parts)
    {
        ExternalProgram.Run(ExternalProgram.Python, [Path.Combine(Project.Root, "tools/Workshop/Drawings/Cards/make.py"), .. parts]);
        return DrawingNames.Run([]);
    }
}
