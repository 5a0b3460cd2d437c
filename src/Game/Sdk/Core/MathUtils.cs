using System.Globalization;

namespace Wumbles.Sdk;

/// <summary>Reads numbers however they were written. Random picks are in <see cref="Activities.Toolkit.MathUtils"/>.</summary>
public static class MathUtils
{
    private const NumberStyles AnyStyle = NumberStyles.Float | NumberStyles.AllowThousands;

    private sealed class NumberCulture : CultureMemory;

    public static double ParseDouble(string text, double @default) => Parse(text, "ParseDouble") ?? @default;

    public static float ParseFloat(string text, float @default) =>
        Parse(text, "ParseFloat") is { } value && !double.IsNaN(value) ? (float)value : @default;

    private static double? Parse(string text, string caller)
    {
        void Failed(string message) => NobiLogger.Log($"{caller} parse failed with error: {message}");

        // With both separators only a culture can tell which one ends the whole part.
        if (text.Contains('.') && text.Contains(','))
            return Session.Current.Get<NumberCulture>().TryAll<double>(culture => double.Parse(text, AnyStyle, culture), Failed, out var found) ? found : null;
        try
        {
            return double.Parse(text.Replace(',', '.'), NumberStyles.Any, CultureInfo.InvariantCulture);
        }
        catch (FormatException exception)
        {
            Failed(exception.Message);
            return null;
        }
    }
}
