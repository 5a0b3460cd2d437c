/*
 * Checks that SavedData keeps its keys and values through restarts, damage and failed writes. A
 * using block around Start stands for one run of the game: starting reads what is there, and
 * disposing saves. Between runs the tests cut, replace or delete the main file, its temporary and
 * backup copies or the mirror in the engine folder, and then look at what the next run finds.
 * Files are written in the background, so a test that reads them during a run calls Drain first.
 * SavedData is static, which is why sessions follow one another and don't overlap.
 */
using System.Diagnostics;
using Wumbles.Analytics;

namespace Wumbles.Game.Tests.Sdk;

public sealed class SavedDataTests(ITestOutputHelper output) : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private Session Start() => new(new() { DataFolder = folder });

    private string PathOf(string name) => Path.Combine(folder, name);

    [Fact]
    public void FirstRunsAndLaterOnes()
    {
        string id;
        using (Start())
        {
            SavedData.Init(false);
            id = SavedData.player_id;
            Assert.True(SavedData.first_run);
            // Sixteen characters: three digits, then thirteen that are digits or capital letters.
            Assert.Matches("^[0-9]{3}[0-9A-Z]{13}$", id);
            Assert.Equal(1, SavedData.session_num);
        }
        using (Start())
        {
            Assert.False(SavedData.first_run);
            Assert.Equal(2, SavedData.session_num);
            Assert.Equal(id, SavedData.player_id);
        }
    }

    /// <summary>
    /// Texts that are hard on a JSON writer: quotes, backslashes at the end, control characters,
    /// characters outside the basic plane, something that looks like JSON and nothing at all.
    /// </summary>
    [Theory]
    [InlineData("Ann \"Bee\"")]
    [InlineData("""back\slash, \"escaped\" and a last one\""")]
    [InlineData("two\nlines\r\n\tand a tab\u0001")]
    [InlineData("Zoë 🦊 \u2028 </b>")]
    [InlineData("{not json")]
    [InlineData("")]
    public void NamesSurvive(string name)
    {
        var json = SdkJson.Write(new NobiToolsEventData("name", name));
        using (Start())
        {
            SavedData.SetString("plain", name);
            // Keys are written to the file as well and need the same escaping as values.
            SavedData.SetString("key " + name, "1");
            // The same JSON goes in as plain text and as JSON, and both have to come back
            // character for character, although the file that holds them is JSON itself.
            SavedData.SetString("raw", json);
            SavedData.SetJSON("json", json);
        }
        Directory.Delete(PathOf("engine"), recursive: true); // the mirror would hide a damaged file
        using (Start())
        {
            Assert.Equal(name, SavedData.GetString("plain"));
            // Stored as the text "1" and read as a number, since values are kept as text.
            Assert.Equal(1, SavedData.GetInt("key " + name));
            Assert.Equal(json, SavedData.GetString("raw"));
            Assert.Equal(json, SavedData.GetJSON("json"));
            Assert.Equal(name, SdkJson.Read<NobiToolsEventData>(SavedData.GetJSON("json"))!.value);
        }
    }

    [Fact]
    public void OldFilesRead()
    {
        // A damaged number, a null, a number without quotes and an unknown member must not keep
        // the other pairs from being read.
        File.WriteAllText(PathOf("saved_data.json"), """
            {"pairs":[{"k":"player_id","v":"123ABC"},{"k":"session_num","v":"4"},{"k":"total_play_time","v":"damaged"},
            {"k":"LumivaProfiles","v":"{\"profiles\":[{\"name\":\"Ann\"}]}"},{"k":"empty","v":null},{"k":"by_hand","v":6}],"more":1}
            """);
        using var session = Start();
        // The file says 4, and this start counts as one more.
        Assert.Equal(5, SavedData.session_num);
        Assert.Equal("123ABC", SavedData.player_id);
        Assert.Equal(6, SavedData.GetInt("by_hand"));
        Assert.Equal("""{"profiles":[{"name":"Ann"}]}""", SavedData.GetJSON("LumivaProfiles"));
        SavedData.Drain();
        // JSON values stand in the file as text with escaped quotes, not as nested objects.
        Assert.Contains("""{\"profiles\":[{\"name\":\"Ann\"}]}""", File.ReadAllText(PathOf("saved_data.json")), StringComparison.Ordinal);
    }

    /// <summary>Nothing steps until it is back, and the computer may be switched off before.</summary>
    [Fact]
    public void AMinimisedGameHasSaved()
    {
        using var session = Start();
        Wumbles.Start.Services(session);
        SavedData.SetInt("level", 6);
        // No step follows, so the pause itself has to begin the save. Drain only waits for it.
        session.Pause(true);
        SavedData.Drain();
        Assert.Equal("6", SavedDataText.Read(File.ReadAllText(PathOf("saved_data.json")))["level"]);
    }

    /// <summary>Whatever one copy has suffered, the progress is found elsewhere.</summary>
    [Theory]
    [InlineData("saved_data.json")]
    [InlineData("saved_data.json", "saved_data_temp.json")]
    [InlineData("engine/preferences.json")]
    [InlineData("saved_data.json", "saved_data_temp.json", "saved_data_backup.json")]
    [InlineData("saved_data.json", "engine/preferences.json")]
    public void ProgressIsFoundInAnotherCopy(params string[] damaged)
    {
        // The first round cuts the files short, the second deletes them. The second also starts
        // from what the first has recovered.
        foreach (var remove in new[] { false, true })
        {
            using (Start())
            {
                SavedData.SetInt("level", 7);
                // The end of the run saves once more and turns this save into the backup, so the
                // backup holds the level too.
                SavedData.Save();
                SavedData.SetInt("later", 1);
            }
            // Not every copy need exist at this point, and reading a missing one would throw.
            foreach (var path in damaged.Select(PathOf).Where(File.Exists))
            {
                if (remove)
                    File.Delete(path);
                else
                    File.WriteAllText(path, File.ReadAllText(path)[..30]);
            }
            using (Start())
            {
                Assert.False(SavedData.first_run);
                Assert.Equal(7, SavedData.GetInt("level"));
            }
        }
    }

    /// <summary>What can't be read may still be mended, so no save goes over it.</summary>
    [Theory]
    [InlineData("{\"pairs\":[ & damaged")]
    [InlineData("{}")]
    [InlineData("null")]
    public void ADamagedFileIsPutAside(string text)
    {
        using (Start())
        {
            SavedData.SetInt("level", 6);
            // This puts 6 into the main file. When the end of the run saves 7, the file with 6
            // becomes the backup, which is how the test tells the two apart.
            SavedData.SaveAndWait();
            SavedData.SetInt("level", 7);
        }
        // "{}" and "null" are valid JSON, but without any pairs they are treated as damaged too.
        File.WriteAllText(PathOf("saved_data.json"), text);
        // With the mirror gone, the level has to come from the backup.
        Directory.Delete(PathOf("engine"), recursive: true);
        using (Start())
        {
            Assert.Equal(6, SavedData.GetInt("level")); // of the backup
            Assert.Equal(text, File.ReadAllText(PathOf("saved_data.json.damaged")));
            SavedData.Clear();
            // The pattern also matches the damaged copy, so clearing removes that as well.
            Assert.Empty(Directory.GetFiles(folder, "saved_data*"));
        }
    }

    [Fact]
    public void AfterARecoveryTheFileIsWholeAgain()
    {
        using (Start())
            SavedData.SetInt("level", 7);
        foreach (var file in Directory.GetFiles(folder, "saved_data*"))
            File.Delete(file);
        // Only the mirror is left for this run. It has to read the level from there and write the
        // main file anew.
        using (Start())
            SavedData.Init(false);
        // Now the mirror goes, so the last run can rely only on the file that the recovery has
        // written.
        Directory.Delete(PathOf("engine"), recursive: true);
        using (Start())
            Assert.Equal(7, SavedData.GetInt("level"));
    }

    [Fact]
    public void ADamagedNumberStopsNothing()
    {
        // Settings that are read as numbers or switches while the game starts. "4#" is neither, so
        // each of them must fall back to a default without an exception.
        var keys = new[]
        {
            "ab_test_id", "age_privacy", "gave_consent_to_collect_data", "NobiIndicator_Vibration", "music_enabled", "session_num",
        };
        using (Start())
        {
            foreach (var key in keys)
                SavedData.SetString(key, "4#");
        }
        Directory.CreateDirectory(PathOf("engine/keys.json")); // neither a file nor readable
        using var session = Start();
        global::Wumbles.Start.Services(session);
        session.StepFor(0.1f);
        Haptics.Instance.SimpleClick();
        Assert.Equal(AppConfig.STATE_LOADED, AppConfig.state);
        // Text that is no number counts like a missing key, so the caller's default comes back.
        Assert.Equal(3, SavedData.GetIntOrDefault("ab_test_id", 3));
        Assert.DoesNotContain(session.LogBook.Latest, entry => entry.Type == LogType.Exception);
    }

    [Fact]
    public void DamagedFilesAreReportedAFewTimes()
    {
        using var server = new LoopbackServer(_ => new(""));
        using var session = Start();
        // Sends the reports to the local server, where they can be counted.
        SdkSettings.Current = new() { EventCollection = server.Address };
        SavedData.Init(false);
        SavedData.Drain(); // what Init writes would be read half
        UsageReports.AreAllowed = true; // without it nobody is told
        SavedData.SaveAndWait(); // or a save would take part
        for (var read = 0; read < 6; read++)
        {
            // Damaged anew for each read, because a damaged file is put aside when it is found.
            File.WriteAllText(PathOf("saved_data.json"), "{\"pairs\":[ & damaged");
            SavedDataFiles.GetSavedData(folder);
        }
        session.WaitFor(() => server.Requests.Count >= 5);
        Assert.StartsWith("/v3/insert/temp_event?title=test&bundle_id=com.nobiworks.app.wumbleslumiva&param1=saved_data_error_v2"
            + "&param2=error_message&event_data=SavedData%3A%3AGetSavedData%3A%20Failed%20To%20read%20", server.Requests[0].PathAndQuery, StringComparison.Ordinal);
        Assert.DoesNotContain(Path.GetFileName(folder), server.Requests[0].PathAndQuery, StringComparison.Ordinal); // it often holds the family's name
        // Time for a sixth report to arrive, which would be one too many. The log, in contrast,
        // has an entry for each of the six reads.
        Thread.Sleep(50);
        Assert.Equal(5, server.Requests.Count);
        Assert.Equal(6, session.LogBook.Latest.Count(entry => entry.Type == LogType.Error));
    }

    [Fact]
    public void ChangesAreSavedTogetherASecondAfterTheFirst()
    {
        using var session = Start();
        SavedData.Init(false);
        SavedData.Drain();
        var before = File.ReadAllText(PathOf("saved_data.json"));
        // These steps stay just short of a second after the first change, and the four below go
        // past it. Changing the value in each step must not put the save off.
        for (var step = 0; step < 58; step++)
        {
            SavedData.SetInt("steps", step);
            session.Step();
            SavedData.Update();
        }
        // Drain finishes saves that have begun but starts none, or the file would differ from
        // before.
        SavedData.Drain();
        Assert.Equal(before, File.ReadAllText(PathOf("saved_data.json")));
        for (var step = 0; step < 4; step++)
        {
            session.Step();
            SavedData.Update();
        }
        SavedData.Drain();
        // Little is stored here, and yet the file has exactly this many characters.
        Assert.Equal(100_000, File.ReadAllText(PathOf("saved_data.json")).Length);
        // 57 is the last value of the first loop: the save takes what is current when it runs, not
        // the change that set it off.
        Assert.Contains("\"steps\",\n\t\t\t\"v\":\"57\"", File.ReadAllText(PathOf("saved_data.json")), StringComparison.Ordinal);
        // What was the main file until this save is now the backup.
        Assert.Equal(before, File.ReadAllText(PathOf("saved_data_backup.json")));
    }

    [Fact]
    public void AfterClearingTheNextStartIsAFirstOne()
    {
        using (Start())
        {
            SavedData.SetInt("level", 7);
            SavedData.Save();
            SavedData.Clear();
            Assert.False(SavedData.HasKey("level"));
            // Neither this save nor the one at the end of the run may bring the cleared values
            // back or keep the next start from being a first one.
            SavedData.Save();
        }
        using (Start())
        {
            Assert.True(SavedData.first_run);
            Assert.False(SavedData.HasKey("level"));
        }
    }

    /// <summary>A given state is no leftover of the run that was cleared, and later saves add to it.</summary>
    [Fact]
    public void AfterClearingAGivenStateIsKept()
    {
        using (Start())
        {
            SavedData.SetInt("level", 7);
            SavedData.Clear();
            // The given pairs become the whole state. The change after them is added, and the next
            // start counts the session on from 4 to 5.
            Assert.True(SavedData.Save(new()
            {
                ["player_id"] = "123ABC",
                ["session_num"] = "4",
                ["total_play_time"] = "60",
                ["first_launch_timestamp"] = "1798206920",
                ["first_launch_version_code"] = "1000000",
                ["given"] = "5",
            }));
            SavedData.SetInt("later", 1);
        }
        using (Start())
        {
            Assert.Equal(("123ABC", 5), (SavedData.player_id, SavedData.session_num));
            Assert.Equal((5, 1), (SavedData.GetInt("given"), SavedData.GetInt("later")));
            Assert.False(SavedData.HasKey("level"));
        }
    }

    [Fact]
    public void AFailedSaveIsTriedAgain()
    {
        using var session = Start();
        SavedData.Init(false);
        SavedData.Drain();
        File.Delete(PathOf("saved_data_temp.json"));
        // Writing follows the link into a folder that doesn't exist, so the save fails on the
        // temporary file.
        File.CreateSymbolicLink(PathOf("saved_data_temp.json"), "no/such/folder");
        SavedData.SetInt("level", 7);
        SavedData.Save();
        // The failure has to be over before the link goes, or the save might still succeed at the
        // first try.
        SavedData.Drain();
        File.Delete(PathOf("saved_data_temp.json"));
        // Nothing is changed or saved by hand from here on, so only Update can bring about the
        // second try.
        for (var step = 0; step < 12 * 60; step++)
        {
            session.Step();
            SavedData.Update();
        }
        SavedData.Drain();
        Assert.Contains("\"level\"", File.ReadAllText(PathOf("saved_data.json")), StringComparison.Ordinal);
    }

    [Fact]
    public void TenThousandKeysCostTheGameNothing()
    {
        const int keys = 10_000;
        using var session = Start();
        for (var key = 0; key < keys; key++)
            SavedData.SetString($"Activity_{key}_Level_1", "some value");
        SavedData.Save();
        SavedData.Drain();

        var start = Stopwatch.GetTimestamp();
        // Writes one and the same key over and over while ten thousand are stored, so a write that
        // depended on their number would show in the average.
        for (var key = 0; key < keys; key++)
            SavedData.SetInt("Activity_77_Level_1", key);
        var write = Stopwatch.GetElapsedTime(start) / keys;

        // The quickest of a few: others use this machine too.
        var save = Enumerable.Range(0, 10).Min(_ =>
        {
            start = Stopwatch.GetTimestamp();
            SavedData.Save();
            var time = Stopwatch.GetElapsedTime(start);
            // Outside the measured time, which is only what the caller of Save waits for. It also
            // keeps one round's writing out of the next.
            SavedData.Drain();
            return time;
        });
        output.WriteLine($"A write takes {write.TotalMilliseconds:0.0000} ms, a save {save.TotalMilliseconds:0.00} ms of the game's thread.");
        Assert.InRange(write.TotalMilliseconds, 0, 0.1);
        Assert.InRange(save.TotalMilliseconds, 0, 4);
    }
}
