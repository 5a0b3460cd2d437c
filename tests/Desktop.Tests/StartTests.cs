using Wumbles.Desktop.Links;

namespace Wumbles.Desktop.Tests;

public sealed class StartTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task ASecondStartHandsItsLinkToTheFirst()
    {
        var links = new List<string>();
        using (var first = FolderClaim.TakeOrHandOver(folder, "")!)
        {
            first.Listen(links.Add);
            Assert.Null(FolderClaim.TakeOrHandOver(folder, "wumbleslumiva://games/Tracing"));
            Assert.Null(FolderClaim.TakeOrHandOver(folder, ""));
            Assert.Equal(["wumbleslumiva://games/Tracing", ""], links);

            // It ends, and whoever starts now waits for it rather than being lost.
            first.StopListening();
            var next = Task.Run(() => FolderClaim.TakeOrHandOver(folder, "wumbleslumiva://games/Tracing"), TestContext.Current.CancellationToken);
            await Task.Delay(200, TestContext.Current.CancellationToken);
            first.Dispose();
            using var second = await next;
            Assert.NotNull(second);
        }
        Assert.Equal(2, links.Count);
    }

    [Fact]
    public void AFolderIsTheSameUnderEachOfItsNames()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Links need rights there.");
        var links = new List<string>();
        var data = Directory.CreateDirectory(Path.Combine(folder, "data")).FullName;
        var alias = Directory.CreateSymbolicLink(Path.Combine(folder, "alias"), folder).FullName;
        using var first = FolderClaim.TakeOrHandOver(data, "")!;
        first.Listen(links.Add);
        foreach (var name in new[] { data + "/", Path.Combine(alias, "data") })
            Assert.Null(FolderClaim.TakeOrHandOver(name, name));
        Assert.Equal(2, links.Count);
    }

    [Fact]
    public void WhereNothingCanBeWrittenAGameStartsAllTheSame()
    {
        using var claim = FolderClaim.TakeOrHandOver(Path.Combine(typeof(StartTests).Assembly.Location, "Wumbles"), "");
        Assert.NotNull(claim);
    }

    [Fact]
    public void TroubleIsWrittenDownInAFileOfLimitedSize()
    {
        var log = new TroubleLog(folder, static () => new(2026, 5, 1, 9, 30, 12, TimeSpan.Zero));
        log.Write(new(LogType.Log, "all is well"));
        log.Write(new(LogType.Exception, "a wheel came off", "   at the bus"));
        Assert.Equal("2026-05-01 09:30:12 Exception: a wheel came off\n   at the bus\n", File.ReadAllText(Path.Combine(folder, "trouble.log")));
        for (var line = 0; line < 30; line++)
            log.Write(new(LogType.Warning, new string('x', 20_000)));
        Assert.InRange(Directory.GetFiles(folder).Sum(file => new FileInfo(file).Length), 1, TroubleLog.MaxBytes + 50_000);
    }

    [Fact]
    public void BesideOtherThingsTheGameHasAFolderOfItsOwn()
    {
        string Data() => StartOptions.Read(["--data", folder]).Data;
        Directory.CreateDirectory(Path.Combine(folder, "running")); // photos of a race, and not the file with which a game claims the folder
        Assert.Equal(Path.Combine(folder, "Wumbles"), Data());
        File.WriteAllText(Path.Combine(folder, "saved_data.json"), "");
        Assert.Equal(folder, Data());
    }

    /// <summary>Taken for damaged, they would be put aside, and the family would begin anew.</summary>
    [Fact]
    public void FilesOfAnotherAccountAreToldFromMissingOnes()
    {
        Assert.False(StartOptions.AreFilesClosed(folder));
        Assert.SkipWhen(OperatingSystem.IsWindows() || Environment.IsPrivilegedProcess, "This account may read all files.");
        var saved = Path.Combine(folder, "saved_data.json");
        File.WriteAllText(saved, "{}");
        Assert.False(StartOptions.AreFilesClosed(folder));
        if (!OperatingSystem.IsWindows()) // for the compiler
            File.SetUnixFileMode(saved, UnixFileMode.None);
        Assert.True(StartOptions.AreFilesClosed(folder));
    }

    /// <summary>A link with a quotation mark in it may seem to be several words to the system.</summary>
    [Theory]
    [InlineData("--link wumbleslumiva://games/Tracing", "wumbleslumiva://games/Tracing", true, false)]
    [InlineData("--link wumbleslumiva://x --data elsewhere --skip-logo", "wumbleslumiva://x", true, false)]
    [InlineData("--skip-logo --data elsewhere --link", "", false, true)]
    public void ALinkCannotNameOptions(string line, string link, bool isUsualData, bool skipsLogo)
    {
        var options = StartOptions.Read(line.Split(' '));
        Assert.Equal((link, isUsualData, skipsLogo), (options.Link, options.IsUsualData, options.SkipsLogo));
    }

    [Fact]
    public void LinksBelongToOneCopyUntilItIsGone()
    {
        var entry = Path.Combine(folder, "applications", "wumbles.desktop");
        var copies = Array.ConvertAll((string[])["My 100% \"best\" $games", "second"], name => Path.Combine(Directory.CreateDirectory(Path.Combine(folder, name)).FullName, "Wumbles"));
        foreach (var copy in copies)
            File.WriteAllText(copy, "");
        Assert.Equal([true, false, false], Array.ConvertAll((int[])[0, 0, 1], copy => LinuxLinkEntry.Write(entry, copies[copy])));
        File.Delete(copies[0]);
        Assert.True(LinuxLinkEntry.Write(entry, copies[1]));
        Assert.Contains($"Exec=env {copies[1]} --link %u\n", File.ReadAllText(entry), StringComparison.Ordinal);
    }
}
