/*
 * Measures how much progress is lost when the game's process dies while it writes. The parent test
 * runs this same test assembly as a child process, waits for a file that says writing has begun,
 * kills the child after a random time and opens its folder in a session of its own. The folder
 * reaches the child through an environment variable and stays the same for all kills, so each run
 * continues from what the last one left.
 */
using System.Diagnostics;
using System.Globalization;

namespace Wumbles.Game.Tests.Sdk;

/// <summary>
/// Kills a game that writes in every frame. WUMBLES_KILLS=100 does it as often, and the output tells how much time each
/// kill has cost.
/// </summary>
public sealed class PowerCutTests(ITestOutputHelper output)
{
    private const string FolderVariable = "WUMBLES_SCRIBBLE_FOLDER";
    private const string StartName = "writing-since";
    private const int Keys = 50;

    private static readonly int kills = int.Parse(Environment.GetEnvironmentVariable("WUMBLES_KILLS") ?? "3", CultureInfo.InvariantCulture);

    private static long Now => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    [Fact]
    public void ProgressSurvivesKills()
    {
        var folder = Directory.CreateTempSubdirectory("wumbles-").FullName;
        var random = new Random(Environment.ProcessId);
        var worst = 0L;
        for (var kill = 1; kill <= kills; kill++)
        {
            var killedAt = RunAndKill(folder, afterStart: random.Next(2500));
            var started = long.Parse(File.ReadAllText(Path.Combine(folder, StartName)), CultureInfo.InvariantCulture);
            SavedDataText.Read(File.ReadAllText(Path.Combine(folder, "saved_data.json"))); // throws when it isn't whole

            using var session = new Session(new() { DataFolder = folder });
            // The child gives all keys the same time in each frame. A save that mixed two frames
            // would show up here as more than one value.
            var values = Enumerable.Range(0, Keys).Select(key => SavedData.GetString($"value {key}")).Distinct().ToArray();
            Assert.Single(values); // all of one frame
            _ = long.TryParse(values[0], CultureInfo.InvariantCulture, out var written); // nothing yet when killed at once
            Assert.Equal(2 * kill, SavedData.session_num); // looking here counts as well
            // The child sets this name in small letters. It comes back with capitals, while
            // quotes, backslash and emoji are unchanged.
            Assert.Equal("Ann \"Bee\" \\ 🦊", ProfileDataController.CurrentSelectedProfile.Name);
            // The start counts when this run has saved nothing yet, since the stored time is then
            // 0 or that of an earlier run. With a start at 8000, a last save at 9200 and the kill
            // at 10000, 800 ms are lost.
            var lost = killedAt - Math.Max(written, started);
            worst = Math.Max(worst, lost);
            output.WriteLine($"{kill}: {lost} ms");
        }
        output.WriteLine($"Worst of {kills}: {worst} ms");
        Assert.InRange(worst, 0, 5000); // 1500 where nothing else keeps the machine busy
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The game that is killed.</summary>
    [Fact(Explicit = true)]
    public void ScribblesUntilKilled()
    {
        var folder = Environment.GetEnvironmentVariable(FolderVariable);
        Assert.SkipWhen(folder == null, $"Only {nameof(ProgressSurvivesKills)} starts this.");
        using var session = new Session(new() { DataFolder = folder });
        session.Scene.Add("Services").Add(new Nobiworks());
        session.Step();
        var child = ProfileDataController.CurrentSelectedProfile;
        child.Name = "ann \"bee\" \\ 🦊";
        ProfileDataController.EditProfile(child);
        // Has to come before the start file, because the parent may kill as soon as it sees that
        // file and then expects the saved data and the profile to be there.
        SavedData.Drain();
        File.WriteAllText(Path.Combine(folder, StartName), Now.ToString(CultureInfo.InvariantCulture));
        // The limit ends the child by itself if nobody kills it.
        for (var clock = Stopwatch.StartNew(); clock.Elapsed < TimeSpan.FromMinutes(1);)
        {
            var now = Now.ToString(CultureInfo.InvariantCulture);
            for (var key = 0; key < Keys; key++)
                SavedData.SetString($"value {key}", now);
            // Catches up with real time, however long the writes and the sleep have taken.
            while (session.Clock.Step < clock.Elapsed.TotalSeconds * Clock.StepsPerSecond)
                session.Step();
            Thread.Sleep(5);
        }
    }

    /// <returns>When.</returns>
    private static long RunAndKill(string folder, int afterStart)
    {
        var startFile = Path.Combine(folder, StartName);
        // A file left by the previous run would end the wait below before the new child is ready.
        File.Delete(startFile);
        using var game = Process.Start(new ProcessStartInfo("dotnet",
            [Path.Combine(AppContext.BaseDirectory, "Game.Tests.dll"), "-explicit", "only", "-method", $"*.{nameof(ScribblesUntilKilled)}"])
        {
            Environment = { [FolderVariable] = folder },
            RedirectStandardOutput = true,
        })!;
        // The file exists for a moment before its text is in it, so an empty one doesn't count.
        while (!File.Exists(startFile) || new FileInfo(startFile).Length == 0)
        {
            Assert.False(game.HasExited, "The game to kill didn't start.");
            Thread.Sleep(5);
        }
        Thread.Sleep(afterStart);
        game.Kill();
        // Taken before the wait for the exit, which would otherwise be counted as lost progress.
        var now = Now;
        game.WaitForExit();
        return now;
    }
}
