using Wumbles.Game.Tests.Sdk;

namespace Wumbles.Game.Tests.Toolkit;

public sealed class FileDownloaderTests : GameTest
{
    private readonly LoopbackServer server = new(request => request.PathAndQuery.Contains("missing") ? new("", 404) : request.PathAndQuery.Contains("slow") ? null : new("sheet"));
    private readonly List<(bool Success, string Message)> answers = [];
    private readonly string folder;

    public FileDownloaderTests() => FileDownloader.DownloadsFolder = folder = Path.Combine(Session.Options.DataFolder, "downloads");

    private void Download(string path)
    {
        FileDownloader.StartFileDownload(server.Address + path, (success, message) => answers.Add((success, message)));
        Session.WaitFor(() => answers.Count > 0);
    }

    [Theory]
    [InlineData("sheets/my%20sheet.PDF?a=/b", "my%20sheet.PDF")]
    [InlineData("sheets/..%2F..%2Fevil.sh", "%2F..%2Fevil.sh")]
    [InlineData("sheets/", "download")]
    public void AFileLandsUnderItsNameInTheFolder(string path, string name)
    {
        Download(path);
        Assert.Equal((true, $"File '{name}' was saved to your Downloads folder."), answers.Single());
        Assert.Equal("sheet", File.ReadAllText(Path.Combine(folder, name)));
    }

    /// <summary>A sheet in a folder of another name is as good as lost.</summary>
    [Fact]
    public void TheFolderIsTheOneThatParentsKnow()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere it is always called Downloads.");
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(folder).FullName, "user-dirs.dirs"), "XDG_DESKTOP_DIR=\"$HOME/Escritorio\"\nXDG_DOWNLOAD_DIR=\"$HOME/Descargas\"\n");
        var before = Environment.GetEnvironmentVariable("XDG_CONFIG_HOME");
        Environment.SetEnvironmentVariable("XDG_CONFIG_HOME", folder);
        Relaunch();
        var found = FileDownloader.DownloadsFolder;
        Environment.SetEnvironmentVariable("XDG_CONFIG_HOME", before);
        Assert.Equal(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), "Descargas"), found);
    }

    [Fact]
    public void AFileOfThatNameIsKept()
    {
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "a.pdf"), "older");
        Download("a.pdf");
        Assert.Equal("older", File.ReadAllText(Path.Combine(folder, "a.pdf")));
        Assert.True(File.Exists(Path.Combine(folder, "a (2).pdf")));
    }

    [Fact]
    public void EveryCallerHearsHowItEnded()
    {
        Download("missing.pdf");
        Assert.StartsWith("Error downloading file: ", answers.Single().Message);
        FileDownloader.StartFileDownload(server.Address + "slow.pdf", (success, _) => answers.Add((success, "stopped")));
        FileDownloader.StartFileDownload(server.Address + "b.pdf", (success, _) => answers.Add((success, "busy")));
        Session.Open("Next", _ => { });
        Session.StepFor(0.1f);
        Assert.Equal([(false, "busy"), (false, "stopped")], answers[1..]);
        Assert.False(Directory.Exists(folder));
        server.Dispose();
    }
}
