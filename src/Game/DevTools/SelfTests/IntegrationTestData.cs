using System.Text.Json;
using Wumbles.Ads;
using Wumbles.Analytics;
using Wumbles.Shell.Logo;

namespace Wumbles.DevTools;

/// <summary>A switch of the build that tests ask for, or a test to run.</summary>
public sealed class IntegrationTestData
{
    public string argument { get; set; } = "";
    public string test_class { get; set; } = "";
    public bool enabled { get; set; }
}

/// <summary>The file that says which packages are in this build and how they are tested.</summary>
public sealed class IntegrationTestDataRoot
{
    private const string FileName = "integration_tests.json";

    /// <summary>Tests that the file can name.</summary>
    private static readonly Dictionary<string, Func<IntegrationTest>> classes = new()
    {
        [nameof(NobiHapticsTest)] = static () => new NobiHapticsTest(),
        [nameof(AssetDeliveryTest)] = static () => new AssetDeliveryTest(),
        [nameof(NobiworksIntroTest)] = static () => new NobiworksIntroTest(),
        [nameof(NobiBeaconTest)] = static () => new NobiBeaconTest(),
        [nameof(FirebaseAnalyticsTest)] = static () => new FirebaseAnalyticsTest(),
        [nameof(SingularTest)] = static () => new SingularTest(),
        [nameof(NobiAdsTest)] = static () => new NobiAdsTest(),
        [nameof(DummyTest)] = static () => new DummyTest(),
    };

    public List<IntegrationTestData> data { get; set; } = [];

    /// <summary>The first entry for this argument counts.</summary>
    public bool IsOn(string argument) => data.Find(entry => entry.argument == argument)?.enabled == true;

    public bool IsAnyOn(string argument) => data.Exists(entry => entry.argument == argument && entry.enabled);

    public static List<IntegrationTest> GetTests()
    {
        var path = Path.Combine(Session.Current.Options.ContentFolder, "config", FileName);
        if (!File.Exists(path))
        {
            NobiLogger.Log("No test integration data file found!");
            return [];
        }
        IntegrationTestDataRoot root;
        try
        {
            root = SdkJson.Read<IntegrationTestDataRoot>(File.ReadAllText(path)) ?? new();
        }
        catch (JsonException exception)
        {
            NobiLogger.LogError($"{path} can't be read: {exception.Message}");
            return [];
        }
        List<IntegrationTest> tests =
        [
            new CompliantIntegrationTest(),
            new DefaultPackagesIntegrationTest(),
            new AdServicesIntegrationTest(),
            new AdvertisingIDIntegrationTest(),
            new AndroidApiLevelTest(),
        ];
        tests.AddRange(root.data.Where(static entry => entry.enabled && entry.test_class.Length > 0)
            .Select(static entry => classes.TryGetValue(entry.test_class, out var make) ? make() : new MissingTest(entry.test_class)));
        foreach (var test in tests)
            test.integration_data = root;
        return tests;
    }
}
