namespace Wumbles.Engine;

public static class DataFolders
{
    /// <summary>
    /// The platform's usual place for what an application keeps. On Linux it lies under the user's data home and
    /// follows XDG_DATA_HOME.
    /// </summary>
    public static string ForApplication(string name) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), name);
}
