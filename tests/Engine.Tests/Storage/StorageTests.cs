/*
 * Runs sessions one after another on the same temporary folder, as if the game were closed and
 * started again, and checks what its preferences keep. Leaving a using block ends a run, so
 * whatever the next one reads has come from the disk. The last test needs no session and covers a
 * queue of work by itself.
 */
namespace Wumbles.Engine.Tests.Storage;

public sealed class StorageTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no test sees another's files.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private Session Start() => new(new() { DataFolder = folder });

    [Fact]
    public void PreferencesOutliveTheRunAndADamagedFile()
    {
        using (Start())
        {
            // Quote, backslash and line break have to be escaped in JSON, and the other signs lie
            // outside ASCII.
            Preferences.Current.Set("name", "Zoë \"\\\n🦊");
            Preferences.Current.Set("gone", "1");
            Preferences.Current.Delete("gone");
        }
        using (Start())
        {
            Assert.Equal("Zoë \"\\\n🦊", Preferences.Current.Get("name"));
            Assert.False(Preferences.Current.Has("gone"));
        }
        var file = Path.Combine(folder, "engine", "preferences.json");
        // Cut off after the colon, so it can't be parsed. It is written between two runs, when no
        // session is open.
        File.WriteAllText(file, "{\"name\":");
        using (Start())
        {
            Assert.Equal("nobody", Preferences.Current.Get("name", "nobody"));
            // Saving again must not overwrite the damaged text, which is looked for under its new
            // name below.
            Preferences.Current.Set("name", "Ada");
        }
        Assert.Equal("{\"name\":", File.ReadAllText(file + ".damaged")); // perhaps somebody can mend it
    }

    [Fact]
    public async Task AFileThatAScannerHoldsForAMomentIsNotDamaged()
    {
        using (Start())
            Preferences.Current.Set("name", "Zoë");
        // FileShare.None makes every other attempt to open the file fail until the scanner is
        // disposed.
        var scanner = new FileStream(Path.Combine(folder, "engine", "preferences.json"), FileMode.Open, FileAccess.Read, FileShare.None);
        // On another thread, because the start has to wait for a file that this thread lets go
        // only later.
        var game = Task.Run(() =>
        {
            using (Start())
                return Preferences.Current.Get("name");
        }, TestContext.Current.CancellationToken);
        await Task.Delay(200, TestContext.Current.CancellationToken);
        scanner.Dispose();
        Assert.Equal("Zoë", await game);
    }

    [Fact]
    public void WorkIsDoneInOrderWhateverFails()
    {
        var queue = new SerialQueue();
        var done = new List<int>();
        for (var i = 0; i < 100; i++)
        {
            // The loop has a single i for all its closures; without this copy, work that runs late
            // would see a later number.
            var number = i;
            queue.Run(() =>
            {
                if (number % 10 == 3)
                    throw new IOException("only this one");
                done.Add(number);
            });
        }
        // The list has no lock, so it may be read only once the queue is empty. Of 100 numbers the
        // ten ending in 3 fail and 90 remain.
        Assert.True(queue.Drain(TimeSpan.FromSeconds(10)));
        Assert.Equal(Enumerable.Range(0, 100).Where(number => number % 10 != 3), done);
    }
}
