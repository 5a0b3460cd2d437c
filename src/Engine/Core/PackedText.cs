using System.IO.Compression;

namespace Wumbles.Engine;

/// <summary>The text of a drawing's file, or of a figure's. A copy of the game has it packed, as "svgz" or "jsonz": a fifth of the size.</summary>
public static class PackedText
{
    /// <param name="file">With its usual ending, packed or not.</param>
    public static Stream Open(string file) => File.Exists(file) || !File.Exists(file + "z") ? File.OpenRead(file) : new GZipStream(File.OpenRead(file + "z"), CompressionMode.Decompress);

    public static string Read(string file)
    {
        using var reader = new StreamReader(Open(file));
        return reader.ReadToEnd();
    }
}
