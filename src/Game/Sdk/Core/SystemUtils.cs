using System.Globalization;

namespace Wumbles.Sdk;

/// <summary>What the services need to know of the app and the device, and how they read versions and dates.</summary>
public static class SystemUtils
{
    private sealed class DateCulture : CultureMemory;

    // The languages that have texts of their own somewhere in the services.
    private static readonly HashSet<string> languages =
    [
        "af", "ar", "eu", "be", "bg", "ca", "zh", "cs", "da", "nl", "en", "et", "fo", "fi", "fr", "de", "el", "he", "hu", "is",
        "id", "it", "ja", "ko", "lv", "lt", "no", "pl", "pt", "ro", "ru", "sr", "sk", "sl", "es", "sv", "th", "tr", "uk", "vi",
    ];

    public static string GetBundleID(string id = "")
    {
        if (id.Length == 0)
            id = GeneratorConstants.BUNDLE_ID;
        return id.StartsWith("air.", StringComparison.Ordinal) ? id[4..] : id;
    }

    public static bool IsBundleIdValid() => GetBundleID() == GetBundleID(GeneratorConstants.BUNDLE_ID);

    /// <summary>"2.10.5" gives 2010005. Other forms give 0, a number above a million itself.</summary>
    /// <exception cref="FormatException">It doesn't begin with a number.</exception>
    public static int ConvertVersionStringToCode(string version)
    {
        var pieces = version.Split('.');
        var major = int.Parse(pieces[0], CultureInfo.InvariantCulture);
        if (major > 1_000_000)
            return major;
        return pieces.Length == 3
            ? int.Parse(major + pieces[1].PadLeft(3, '0') + pieces[2].PadLeft(3, '0'), CultureInfo.InvariantCulture)
            : 0;
    }

    /// <summary>2010005 gives "2_10_5".</summary>
    public static string ConvertVersionCodeToString(int code) => $"{code / 1_000_000}_{code / 1000 % 1000}_{code % 1000}";

    /// <summary>The device's language in two letters, English when the services don't know it.</summary>
    public static string GetSystemLanguageISOCode() => GetLanguageISOCode(CultureInfo.CurrentUICulture);

    public static string GetLanguageISOCode(CultureInfo culture)
    {
        var code = culture.TwoLetterISOLanguageName switch
        {
            "nb" or "nn" => "no",
            "hr" or "bs" => "sr",
            "zh" when !culture.IsNeutralCulture || culture.Name.Length > 2 => "en", // simplified and traditional have no texts
            var other => other,
        };
        return languages.Contains(code) ? code : "en";
    }

    /// <summary>The device's full language tag, such as "pt-BR".</summary>
    public static string GetSystemLanguageBCPCode() => NobiTools.GetDeviceLanguage();

    public static DateTime DateTimeParse(string text) => DateTimeParse(text, Now);

    public static DateTime DateTimeParse(string text, DateTime @default)
    {
        void Failed(string message) => NobiLogger.Log("DateTime parse failed with error: " + message);
        return Session.Current.Get<DateCulture>().TryAll(culture => DateTime.Parse(text, culture), Failed, out var date)
            ? GetValidatedDate(date, @default)
            : @default;
    }

    /// <summary>A date more than a week ahead was most likely read with day and month the wrong way round.</summary>
    public static DateTime GetValidatedDate(DateTime candidate, DateTime @default)
    {
        var limit = Now.AddDays(7);
        if (candidate < limit)
            return candidate;
        try
        {
            var swapped = new DateTime(candidate.Year, candidate.Day, candidate.Month, candidate.Hour, candidate.Minute, candidate.Second);
            var earlier = swapped < candidate ? swapped : candidate;
            return earlier < limit ? earlier : @default;
        }
        catch (ArgumentOutOfRangeException exception)
        {
            NobiLogger.Log("GetValidatedDate failed to retrieve alternative date with error: " + exception.Message);
            return @default;
        }
    }

    public static string ConvertDoubleNullableToString(double? value) => value?.ToString("R", CultureInfo.InvariantCulture) ?? "";

    public static double ConvertDoubleNullableToDouble(double? value) => value ?? 0;

    public static string ConvertIntegerNullableToString(int? value) => value?.ToString(CultureInfo.InvariantCulture) ?? "";

    public static int ConvertIntegerNullableToInteger(int? value) => value ?? 0;

    private static DateTime Now => Session.Current.Clock.Calendar().LocalDateTime;
}
