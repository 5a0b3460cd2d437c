using System.Text;

namespace Wumbles.Engine;

/// <summary>Whole files that are either the old or the new text, whenever the power goes.</summary>
public static class SafeFile
{
    public const string DamagedEnding = ".damaged";

    private static readonly UTF8Encoding plain = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>Writes through a neighbouring file that then takes the place of the old one.</summary>
    public static void Replace(string path, string text)
    {
        var next = path + ".new";
        Write(next, text);
        File.Move(next, path, overwrite: true);
        Settle(path);
    }

    /// <summary>Returns when a renamed file is on the disk under its new name: on its own that can take seconds.</summary>
    public static void Settle(string path)
    {
        using var stream = new FileStream(path, FileMode.Open, FileAccess.Write);
        stream.Flush(flushToDisk: true);
    }

    /// <summary>For a file that can't be read: the next save would write over what could perhaps still be mended.</summary>
    public static void PutAside(string path)
    {
        try
        {
            File.Move(path, path + DamagedEnding, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be put aside: {exception.Message}");
        }
    }

    /// <summary>Returns when the text is on the disk and not only on its way there.</summary>
    public static void Write(string path, string text)
    {
        using var stream = new FileStream(path, FileMode.Create, FileAccess.Write);
        stream.Write(plain.GetBytes(text));
        stream.Flush(flushToDisk: true);
    }
}
