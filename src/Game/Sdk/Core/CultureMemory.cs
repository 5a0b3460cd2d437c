/*
 * Runs a caller's parser under one culture after another until one doesn't throw FormatException;
 * any other exception ends the search and reaches the caller.
 */
using System.Globalization;

namespace Wumbles.Sdk;

/// <summary>Finds a culture that can read a text, and tries it first the next time.</summary>
internal abstract class CultureMemory
{
    private CultureInfo? known;

    public bool TryAll<T>(Func<CultureInfo, T> parse, Action<string> failed, out T result)
    {
        // The current culture goes first, so the remembered one can't override it for a text that
        // both can read.
        if (Try(CultureInfo.CurrentCulture, out result) || (known != null && Try(known, out result)))
            return true;
        foreach (var culture in CultureInfo.GetCultures(CultureTypes.AllCultures))
        {
            if (!Try(culture, out result))
                continue;
            // Kept only after a full search succeeds.
            known = culture;
            return true;
        }
        return false;

        bool Try(CultureInfo culture, out T value)
        {
            try
            {
                value = parse(culture);
                return true;
            }
            catch (FormatException exception)
            {
                failed(exception.Message);
                value = default!;
                return false;
            }
        }
    }
}
