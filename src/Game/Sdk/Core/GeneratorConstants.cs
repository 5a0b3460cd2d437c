using System.Globalization;
using System.Reflection;

namespace Wumbles.Sdk;

/// <summary>What is known of this build.</summary>
public static class GeneratorConstants
{
    public const string BUNDLE_ID = "com.nobiworks.app.wumbleslumiva";
    public const string SHARED_DATA_NAME = "";
    public const string GENERATOR_NAME = "production";
    public const string ANDROID_SDK_VERSION = "35";

    // "1.2.3+commit"
    private static readonly string[] version = typeof(GeneratorConstants).Assembly
        .GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion.Split('+');

    /// <summary>Three numbers with points between them.</summary>
    public static string VERSION => version[0];

    public static string COMMIT_ID => version.ElementAtOrDefault(1) ?? "";

    /// <summary>The present can't lie before it, whatever a clock or a file says.</summary>
    public static int BUILD_YEAR { get; } = int.Parse(Metadata("BuildYear"), CultureInfo.InvariantCulture);

    public static string BRANCH => Metadata("Branch");

    /// <summary>The app's number in the catalogue; "0" for none.</summary>
    public static string APP_ID => SdkSettings.Current.AppId;

    public static string PRODUCTION_APP_ID => SdkSettings.Current.ProductionAppId;

    private static string Metadata(string key) => typeof(GeneratorConstants).Assembly
        .GetCustomAttributes<AssemblyMetadataAttribute>().First(data => data.Key == key).Value!;
}
