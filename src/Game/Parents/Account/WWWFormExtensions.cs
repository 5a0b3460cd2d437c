/*
 * Guards a form against null or empty text: such a field isn't added, and printError decides
 * whether that gets logged.
 */
namespace Subscription.Database;

public static class WWWFormExtensions
{
    /// <summary>Leaves out what is empty.</summary>
    public static void TryAddField(this WWWForm form, string key, string? value, bool printError)
    {
        if (!string.IsNullOrEmpty(value))
            form.AddField(key, value);
        else if (printError)
            Log.Error(key + " is null or empty");
    }
}
