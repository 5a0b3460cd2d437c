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

    public static string BRANCH_NAME => Metadata("Branch");

    /// <summary>The app's number in the catalogue; "0" for none.</summary>
    public static string APP_ID => SdkSettings.Current.AppId;

    public static string PRODUCTION_APP_ID => SdkSettings.Current.ProductionAppId;

    private static string Metadata(string key) => typeof(GeneratorConstants).Assembly
        .GetCustomAttributes<AssemblyMetadataAttribute>().First(data => data.Key == key).Value!;
}

/// <summary>The same, for code that takes them as they were when it was compiled elsewhere.</summary>
public static class GeneratorConstantsProxy
{
    public static string PRODUCTION_APP_ID => GeneratorConstants.PRODUCTION_APP_ID;

    public static string APP_ID => GeneratorConstants.APP_ID;

    public static string SHARED_DATA_NAME => GeneratorConstants.SHARED_DATA_NAME;

    public static string GENERATOR_NAME => GeneratorConstants.GENERATOR_NAME;

    public static string BRANCH_NAME => GeneratorConstants.BRANCH_NAME;

    public static string COMMIT_ID => GeneratorConstants.COMMIT_ID;

    public static string BUNDLE_ID => GeneratorConstants.BUNDLE_ID;

    public static string ANDROID_SDK_VERSION => GeneratorConstants.ANDROID_SDK_VERSION;
}

/// <summary>What a build has that no generator has touched.</summary>
public static class GeneratorConstantsDefault
{
    public const string PRODUCTION_APP_ID = "0";
    public const string APP_ID = "0";
    public const string SHARED_DATA_NAME = "group.com.nobiworks.shared";
    public const string GENERATOR_NAME = "generator-name-placeholder";
    public const string BRANCH_NAME = "branch-name-placeholder";
    public const string COMMIT_ID = "commit-id-placeholder";
    public const string BUNDLE_ID = "bundle-id-placeholder";
    public const string ANDROID_SDK_VERSION = "35";
}
