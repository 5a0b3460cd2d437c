using System.IO.Compression;

namespace Wumbles.DevTools;

/// <summary>Whole folders as ZIP archives. What goes wrong is logged.</summary>
public static class ZipUtils
{
    public static bool Zip(string _source_folder_path, string _destination_zip_path, CompressionLevel _compression_level, bool _include_base_directory) =>
        Try("Failed zipping folder", nameof(Zip), () => ZipFile.CreateFromDirectory(_source_folder_path, _destination_zip_path, _compression_level, _include_base_directory));

    /// <summary>Entries that would land outside the folder, or on a file, end it.</summary>
    public static bool Extract(Stream _stream, string _destination_folder) => Try("Failed unzipping archive", nameof(Extract), () =>
    {
        using var archive = new ZipArchive(_stream, ZipArchiveMode.Read, leaveOpen: true);
        archive.ExtractToDirectory(_destination_folder);
    });

    /// <inheritdoc cref="Extract(Stream, string)"/>
    public static bool Extract(string _archive_path, string _destination_folder) =>
        Try("Failed unzipping archive", nameof(Extract), () => ZipFile.ExtractToDirectory(_archive_path, _destination_folder), tellsStack: true);

    private static bool Try(string failure, string operation, Action work, bool tellsStack = false)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException or NotSupportedException or ArgumentException)
        {
            Log.Error($"ZipUtils::{operation}, {failure} with message: {exception.Message}{(tellsStack ? $", Stack: {exception.StackTrace}" : "")}");
            return false;
        }
    }
}
