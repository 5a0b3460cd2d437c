namespace Utility;

/// <summary>Hands a file to other apps where a platform has a way to do that. A computer has none.</summary>
public static class NativeShare
{
    public static void ShareFile(string filePath) => Log.Info("Native sharing is only available on iOS devices.");
}
