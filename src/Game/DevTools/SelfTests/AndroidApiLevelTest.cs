namespace Wumbles.DevTools;

/// <summary>The store takes only builds for these versions of the platform.</summary>
public sealed class AndroidApiLevelTest : IntegrationTest
{
    private static readonly string[] ALLOWED_VERSIONS = ["35"];

    public override string name => "Android API Level Test";

    public override List<IntegrationTestResult> TestIntegration()
    {
        const string Level = GeneratorConstants.ANDROID_SDK_VERSION;
        return ALLOWED_VERSIONS.Contains(Level)
            ? [new($"Android API Level {Level}")]
            : [new($"Android SDK API (Current: {Level}) must be one of these: {string.Join(", ", ALLOWED_VERSIONS)}", IntegrationTestOutcome.Failed)];
    }
}
