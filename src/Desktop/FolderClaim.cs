using System.Diagnostics;
using System.IO.Pipes;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Wumbles.Desktop;

/// <summary>
/// Two games on one data folder would write over each other's progress, and a double start is easy for a child. The first
/// keeps the folder to itself; a later one hands over its link and ends.
/// </summary>
public sealed partial class FolderClaim : IDisposable
{
    private const int LongestLink = 2000; // bytes
    private const int AnyProgram = -1;
    private const int LongestPath = 100; // bytes: no system takes much more for a socket

    private static readonly TimeSpan patience = TimeSpan.FromSeconds(10); // a game may just be starting or saving

    private static readonly TimeSpan longestAnswer = TimeSpan.FromSeconds(2);

    private readonly FileStream? claimed;
    private readonly string pipeName;
    private readonly CancellationTokenSource end = new();

    private FolderClaim(FileStream? claimed, string pipeName)
    {
        this.claimed = claimed;
        this.pipeName = pipeName;
    }

    /// <returns>Null when another game has the folder. It has the link now, too.</returns>
    /// <exception cref="TimeoutException">Another game has it and doesn't answer.</exception>
    public static FolderClaim? TakeOrHandOver(string folder, string link)
    {
        var name = PipeName(RealPath(folder));
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < patience;)
        {
            if (TryClaim(folder, out var claimed))
                return new(claimed, name);
            if (HandOver(name, link))
                return null;
            Thread.Sleep(150);
        }
        throw new TimeoutException("Wumbles is running already but does not answer. Please close it first.");
    }

    /// <summary>From now on, later starts are answered.</summary>
    /// <param name="onCalled">Given their link, which may be empty, on any thread.</param>
    public void Listen(Action<string> onCalled) => _ = Answer(onCalled);

    /// <summary>For a game that is about to end: who comes now has to wait for the folder.</summary>
    public void StopListening() => end.Cancel();

    public void Dispose()
    {
        end.Cancel();
        claimed?.Dispose();
    }

    /// <returns>False only when another game has the folder.</returns>
    private static bool TryClaim(string folder, out FileStream? claimed)
    {
        claimed = null;
        try
        {
            SafeFile.CreateFolder(folder);
            claimed = new FileStream(Path.Combine(folder, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, two games can't spoil anything either.
            return !SafeFile.IsHeld(exception);
        }
    }

    // Where everybody can write, somebody else could take its place.
    private static string PipeName(string folder)
    {
        if (OperatingSystem.IsWindows())
            folder = folder.ToUpperInvariant(); // small and large letters are the same there
        var own = Path.Combine(folder, "engine", "calls");
        return !OperatingSystem.IsWindows() && Encoding.UTF8.GetByteCount(own) <= LongestPath
            ? own
            : "wumbles-" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{Environment.UserName} {folder}")))[..16];
    }

    /// <summary>A folder has many names, by links and with a stroke at its end, but is one.</summary>
    private static string RealPath(string path)
    {
        path = Path.TrimEndingDirectorySeparator(Path.GetFullPath(path));
        if (Path.GetDirectoryName(path) is not { } above)
            return path;
        try
        {
            if (new DirectoryInfo(path).ResolveLinkTarget(returnFinalTarget: true) is { } target)
                return RealPath(target.FullName);
        }
        catch (IOException)
        {
            // A circle of links leads nowhere.
        }
        return Path.Combine(RealPath(above), Path.GetFileName(path));
    }

    private static bool HandOver(string name, string link)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", name, PipeDirection.InOut, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            using var limit = new CancellationTokenSource(longestAnswer); // a game that hangs never answers
            pipe.Connect(100);
            if (OperatingSystem.IsWindows())
                _ = AllowSetForegroundWindow(AnyProgram); // only the program that was just started may come forward, or let another
            pipe.WriteAsync(Encoding.UTF8.GetBytes(link + "\n"), limit.Token).AsTask().GetAwaiter().GetResult();
            return pipe.ReadAsync(new byte[1], limit.Token).AsTask().GetAwaiter().GetResult() > 0;
        }
        catch (Exception exception) when (exception is TimeoutException or OperationCanceledException or IOException or UnauthorizedAccessException or SocketException)
        {
            return false;
        }
    }

    [LibraryImport("user32.dll")]
    private static partial int AllowSetForegroundWindow(int process);

    private async Task Answer(Action<string> onCalled)
    {
        try
        {
            if (Path.GetDirectoryName(pipeName) is { Length: > 0 } place)
                SafeFile.CreateFolder(place);
            while (true)
            {
                await using var pipe = new NamedPipeServerStream(pipeName, PipeDirection.InOut, 1, PipeTransmissionMode.Byte,
                    PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await pipe.WaitForConnectionAsync(end.Token);
                await Take(pipe, onCalled);
            }
        }
        catch (OperationCanceledException)
        {
            // The game ends.
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SocketException)
        {
            Log.Warning($"Links that are followed from now on don't reach the game: {exception.Message}");
        }
    }

    private static async Task Take(NamedPipeServerStream pipe, Action<string> onCalled)
    {
        try
        {
            using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(1));
            var buffer = new byte[LongestLink];
            var length = await pipe.ReadAsync(buffer, limit.Token);
            onCalled(Encoding.UTF8.GetString(buffer, 0, length).Trim());
            await pipe.WriteAsync(new byte[] { 1 }, limit.Token);
        }
        catch (Exception exception) when (exception is IOException or OperationCanceledException)
        {
            // Whoever called has gone again.
        }
    }
}
