using System.IO.Compression;

namespace Wumbles.Engine;

/// <summary>Opens a drawing. A copy of the game has it packed, as "svgz": a fifth of the size.</summary>
internal static class SvgText
{
    public static Stream Open(string file) => File.Exists(file) || !File.Exists(file + "z") ? File.OpenRead(file) : new GZipStream(File.OpenRead(file + "z"), CompressionMode.Decompress);
}
