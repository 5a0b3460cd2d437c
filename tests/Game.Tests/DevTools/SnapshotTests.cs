using System.IO.Compression;
using System.Text;
using Wumbles.DevTools;
using Wumbles.Game.Tests.Sdk;

namespace Wumbles.Game.Tests.DevTools;

/// <summary>A kept state comes back as it was, whatever happens on the way.</summary>
public sealed class SnapshotTests : GameTest
{
    private readonly List<string> messages = [];

    private string Folder => Session.Options.DataFolder;

    [Fact]
    public void AStateComesBackAsItWasKept()
    {
        Begin();
        SavedData.SetString("level", "7 \"of\" 9");
        ProfileDataController.AddProfile(new(5, "Ann", 4, AvatarType.None, new DateTime(2026, 5, 1), [], 0));
        Write("drawings/cat.txt", "miaow");
        GameSnapshotController.CreateSnapshot("before", SnapshotStorageType.Local);
        var kept = Assert.Single(GameSnapshotController.GetLocalSnapshots());

        GameSnapshotController.ResetSavedData();
        Assert.False(SavedData.HasKey("level"));
        Assert.False(File.Exists(Path.Combine(Folder, "drawings/cat.txt")));
        SavedData.SetString("later", "1");
        Write("later.txt", "1");

        Directory.CreateDirectory(Path.Combine(kept.path, "engine"));
        File.WriteAllText(Path.Combine(kept.path, "engine/accounts.json"), "somebody else's");
        GameSnapshotController.Load(kept);
        Assert.False(File.Exists(Path.Combine(Folder, "engine/accounts.json")));
        Assert.Equal("7 \"of\" 9", SavedData.GetString("level"));
        Assert.False(SavedData.HasKey("later"));
        Assert.Equal("miaow", File.ReadAllText(Path.Combine(Folder, "drawings/cat.txt")));
        Assert.False(File.Exists(Path.Combine(Folder, "later.txt")));
        Assert.Contains(ProfileDataController.ProfileDataWrapper!.List, profile => profile.Name == "Ann");
        Assert.Equal(["Saved data resetted", "Loaded 'before'"], messages);

        Relaunch();
        Begin();
        Assert.Equal("7 \"of\" 9", SavedData.GetString("level"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AfterAResetTheNextStartIsAFirstOne()
    {
        OpenCard(Session, ActivityName.Professions_Baker, 1);
        Session.StepFor(5);
        GameSnapshotController.ResetSavedData();
        Session.StepFor(70); // in which the game notes its own play time
        Relaunch();
        Start.Services(Session);
        Assert.True(SavedData.first_run);
    }

    [Fact]
    public void OnlyTheStateIsKept()
    {
        Begin();
        string[] written = ["cache/picture", "no_backup/key", "app_config.json", "deep/.DS_Store", "running", "deep/kept"];
        foreach (var name in written)
            Write(name, "x");
        GameSnapshotController.CreateSnapshotLocal("first");
        GameSnapshotController.CreateSnapshotLocal("first");
        var path = GameSnapshotController.GetLocalSnapshot("first")!.path;
        Assert.Equal(["deep/kept", SavedDataFiles.MainName], Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(path, file)).Intersect([.. written, SavedDataFiles.MainName]).Order());
        Assert.Equal(["deep"], Directory.EnumerateDirectories(path).Select(Path.GetFileName));
        GameSnapshotController.ResetSavedData();
        Assert.True(File.Exists(Path.Combine(Folder, "running")));
    }

    /// <summary>Names with backslashes come through the unpacking as plain ones.</summary>
    [Theory]
    [InlineData(@"..\..\..\x{0}")]
    [InlineData("x{0}")] // nothing that could be restored
    public void AnArchiveFromElsewhereReplacesNothing(string name)
    {
        var home = Directory.CreateTempSubdirectory().FullName;
        using (var session = new Session(new() { DataFolder = Path.Combine(home, "local/share/Wumbles") }))
        {
            Start.Services(session);
            SavedData.SetString("level", "7");
            var archive = new MemoryStream();
            using (var zip = new ZipArchive(archive, ZipArchiveMode.Create, leaveOpen: true))
            {
                for (var i = 0; i < 5; i++)
                    zip.CreateEntry(string.Format(System.Globalization.CultureInfo.InvariantCulture, name, i));
            }
            Assert.Throws<IOException>(() => SnapshotFiles.Restore(folder => ZipUtils.Extract(archive, folder)));
            Assert.Equal("7", SavedData.GetString("level"));
            Assert.Empty(Directory.GetFiles(home));
        }
        Directory.Delete(home, recursive: true);
    }

    [Theory]
    [InlineData("..")]
    [InlineData(".")]
    [InlineData("../engine")]
    [InlineData("a/b")]
    [InlineData("a\\b")]
    [InlineData("/tmp/a")]
    [InlineData(" ")]
    public void NamesCantLeaveTheirFolder(string name)
    {
        Begin();
        GameSnapshotController.CreateSnapshotLocal("good");
        GameSnapshotController.CreateSnapshotLocal(name);
        GameSnapshotController.RemoveSnapshot(new(SnapshotStorageType.Local, default, name, Path.Combine(SnapshotFiles.snapshots_folder_path, name)));
        Assert.Equal(["Failed creating snapshot. Check console for details.", "Failed removing snapshot directory. Check console for details."], messages);
        Assert.Equal("good", Assert.Single(GameSnapshotController.GetLocalSnapshots()).name);
        Assert.True(File.Exists(Path.Combine(Folder, SavedDataFiles.MainName)));
    }

    [Fact]
    public void ALoadThatFailsLeavesThePresentState()
    {
        Begin();
        SavedData.SetString("now", "1");
        SavedData.SaveAndWait();
        Assert.Throws<IOException>(() => SnapshotFiles.Restore(folder =>
        {
            File.WriteAllText(Path.Combine(folder, SavedDataFiles.MainName), "half");
            throw new IOException("No space left on device");
        }));
        Assert.Equal("1", SavedData.GetString("now"));
        Relaunch();
        Begin();
        Assert.Equal("1", SavedData.GetString("now"));
    }

    [Fact]
    public void ALoadThatWasCutOffEndsAtTheNextStart()
    {
        Begin();
        SavedData.SetString("which", "kept");
        GameSnapshotController.CreateSnapshotLocal("kept");
        SavedData.SetString("which", "new");
        SavedData.SetString("other", "new");
        Write("other.txt", "new");
        var kept = GameSnapshotController.GetLocalSnapshot("kept")!.path;
        Relaunch();

        // The power went after all files were ready, and one had its place already.
        Write("no_backup/restore/files.txt", SavedDataFiles.MainName + "\nplaced.txt");
        Write("no_backup/restore/files/" + SavedDataFiles.MainName, File.ReadAllText(Path.Combine(kept, SavedDataFiles.MainName)));
        Write("placed.txt", "kept");
        Begin();
        Assert.Equal("kept", SavedData.GetString("which"));
        Assert.False(SavedData.HasKey("other"));
        Assert.Equal("kept", File.ReadAllText(Path.Combine(Folder, "placed.txt")));
        Assert.False(File.Exists(Path.Combine(Folder, "other.txt")));
        Assert.False(Directory.Exists(Path.Combine(Folder, "no_backup/restore")));
    }

    /// <summary>Families hand their progress on as a folder, and nobody looks what else is in there.</summary>
    [Fact]
    public void ADataFolderFromElsewhereReachesNothingOutside()
    {
        var outside = Directory.CreateDirectory(Folder + "-outside").FullName;
        var photo = Path.Combine(outside, "photo.jpg");
        File.WriteAllText(photo, "mine");
        var planted = $"{Path.GetFileName(outside)}/planted";
        Write("no_backup/restore/" + planted, "theirs");
        Write("no_backup/restore/files/album/planted", "theirs");
        Write("no_backup/restore/files.txt", $"../{planted}\nalbum/planted");
        Directory.CreateSymbolicLink(Path.Combine(Folder, "album"), outside);
        File.CreateSymbolicLink(Path.Combine(Folder, SavedDataFiles.TempName), photo);
        Begin();
        GameSnapshotController.ResetSavedData();
        Assert.Equal([photo], Directory.GetFiles(outside));
        Assert.Equal("mine", File.ReadAllText(photo));
        Directory.Delete(outside, recursive: true);
    }

    [Fact]
    public void WhatGoesOnlineTakesNoFamilyAlong()
    {
        using var server = new LoopbackServer(request => new(request.PathAndQuery.Split('/', '?')[2] switch
        {
            "login" => """{"status":"success","SID":"sid=1"}""",
            _ => """{"status":"success"}""",
        }));
        Begin(server.Address);
        GameSnapshotController.CreateSnapshot("mine", SnapshotStorageType.Online);
        Assert.Empty(server.Requests);

        ProfileDataController.AddProfile(new(5, "Mathilda", 4, AvatarType.None, new DateTime(2026, 5, 1), [], 0));
        SavedData.SetString("subscription_display_email", "ann@example.com");
        SavedData.SetString("FeedbackSubmissionCount", "3");
        SavedData.SetString("stars", "12");
        LogIn();
        GameSnapshotController.CreateSnapshot("für Oma\\", SnapshotStorageType.Online);
        WaitFor("Successfully uploaded game snapshot to server.");
        var upload = server.Requests.Single(request => request.Method == "POST");
        Assert.StartsWith("/saved_data_manager/upload?sid=1&bundle_id=", upload.PathAndQuery, StringComparison.Ordinal);
        Assert.Contains(@"name=""für Oma\""; filename=""für Oma\.zip""", upload.Body);
        Assert.Empty(GameSnapshotController.GetLocalSnapshots());

        // What the archive holds can be seen in what is cleaned for it.
        GameSnapshotController.CreateSnapshotLocal("copy");
        var copy = GameSnapshotController.GetLocalSnapshot("copy")!.path;
        SnapshotPrivacy.Clean(copy);
        var text = string.Concat(Directory.EnumerateFiles(copy).Select(File.ReadAllText));
        Assert.DoesNotContain("Mathilda", text);
        Assert.DoesNotContain("ann@example.com", text);
        Assert.DoesNotContain("Feedback", text);
        Assert.Contains("Child 2", text);
        Assert.Contains("stars", text);
    }

    [Theory]
    [InlineData("application/zip", true, "Loaded 'theirs' snapshot")]
    [InlineData("application/zip", false, "Failed to load 'theirs'")]
    [InlineData("application/json; charset=utf-8", true, "Unknown content-type for received file.")]
    public void AnOnlineSnapshotReplacesTheStateOnlyWhenItIsWhole(string contentType, bool isWhole, string expected)
    {
        var archive = Archive(isWhole ? SavedDataFiles.MainName : "../" + SavedDataFiles.MainName, SavedDataText.Write(new Dictionary<string, string> { ["which"] = "theirs", ["player_id"] = "P" }));
        using var server = new LoopbackServer(request => request.PathAndQuery.Contains("login")
            ? new("""{"status":"success","SID":"1"}""")
            : new("", ContentType: contentType, Data: archive));
        Begin(server.Address);
        SavedData.SetString("which", "mine");
        LogIn();
        GameSnapshotController.Load(new(SnapshotStorageType.Online, default, "theirs", server.Address + "file"));
        WaitFor(expected);
        Assert.Equal(expected.StartsWith("Loaded", StringComparison.Ordinal) ? "theirs" : "mine", SavedData.GetString("which"));
    }

    private static byte[] Archive(string name, string text)
    {
        using var stream = new MemoryStream();
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Create))
        {
            using var entry = archive.CreateEntry(name).Open();
            entry.Write(Encoding.UTF8.GetBytes(text));
        }
        return stream.ToArray();
    }

    private void Begin(string host = "")
    {
        messages.Clear();
        SdkSettings.Current = new() { SnapshotHost = host };
        SdkServices.Start(Session);
        GameSnapshotController.MessageEvent += message => messages.Add(message.text);
        Session.StepFor(0.1f);
    }

    private void LogIn()
    {
        GameSnapshotController.Authenticate("tester", "secret", static _ => { });
        Session.WaitFor(GameSnapshotController.HasSessionToken);
    }

    private void WaitFor(string message) => Session.WaitFor(() => messages.Contains(message), message);

    private void Write(string name, string text)
    {
        var path = Path.Combine(Folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
