using System.IO.Compression;

namespace Wumbles.Sdk;

/// <summary>A named pack of content: a folder, or the same as a ZIP file.</summary>
public sealed class AssetBundle : IDisposable
{
    private readonly string folder = "";
    private readonly ZipArchive? archive;

    private AssetBundle(string folder) => this.folder = folder;

    private AssetBundle(ZipArchive archive) => this.archive = archive;

    /// <summary>Where packs lie that come with the app.</summary>
    public static string PathOf(string name) => Path.Combine(Session.Current.Options.ContentFolder, "bundles", name);

    public static bool Exists(string path) => Directory.Exists(path) || File.Exists(path + ".zip");

    /// <returns>Null when there is none, or it is damaged.</returns>
    public static AssetBundle? Load(string path)
    {
        try
        {
            if (Directory.Exists(path))
                return new(path);
            return File.Exists(path + ".zip") ? new(ZipFile.OpenRead(path + ".zip")) : null;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            NobiLogger.LogError($"The bundle {path} can't be opened: {exception.Message}");
            return null;
        }
    }

    /// <exception cref="FileNotFoundException">The pack has no such file.</exception>
    public Stream Open(string file) => archive == null
        ? File.OpenRead(Path.Combine(folder, file))
        : archive.GetEntry(file)?.Open() ?? throw new FileNotFoundException($"The bundle has no '{file}'.", file);

    public void Dispose() => archive?.Dispose();
}
