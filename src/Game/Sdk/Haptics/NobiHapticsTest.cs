using Wumbles.DevTools;

namespace Wumbles.Sdk;

/// <summary>Tells developers what the device can do.</summary>
public sealed class NobiHapticsTest : IntegrationTest
{
    public override string name => "NobiHaptics";

    public override List<IntegrationTestResult> TestIntegration() =>
    [
        new("NobiHaptics"),
        new($"Device Supports Haptics: {Haptics.Instance.SupportsHaptics}"),
        new($"Device Has amplitude control: {Haptics.Instance.HasAmplitudeControl}"),
    ];
}
