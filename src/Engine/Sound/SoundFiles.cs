namespace Wumbles.Engine;

/// <summary>
/// Opens the files of sounds. Short ones all begin with the same tables, a fifth of their size. A copy of the game has these
/// once, as "beginning.ogg", and each file goes on from there.
/// </summary>
internal sealed class SoundFiles(string folder)
{
    private const int PageKind = 5;
    private const int FirstPage = 2;

    private readonly Lazy<byte[]> beginning = new(() => File.ReadAllBytes(Path.Combine(folder, "beginning.ogg")));

    public Stream Open(string path)
    {
        var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[PageKind + 1];
        var length = file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);
        file.Position = 0;
        if (length < head.Length || (head[PageKind] & FirstPage) != 0)
            return file;
        using (file)
        {
            var whole = new byte[beginning.Value.Length + file.Length];
            beginning.Value.CopyTo(whole, 0);
            file.ReadExactly(whole.AsSpan(beginning.Value.Length));
            return new MemoryStream(whole, writable: false);
        }
    }
}
