/*
 * Succeeds only if NobiBeaconWrapper is initialized, which takes a usable configuration and the
 * answers about install source and device id, and enters one symbol in both symbol lists.
 */
using Wumbles.DevTools;

namespace Wumbles.Analytics;

public sealed class NobiBeaconTest : IntegrationTest
{
    private const string Symbol = "GEN_NOBI_BEACON";

    public NobiBeaconTest()
    {
        scripting_define_symbols.Add(Symbol);
        needed_scripting_symbols.Add(Symbol);
    }

    public override string name => "NobiBeacon";

    public override IntegrationTestOutcome CheckIfPackagesInitialised() =>
        NobiBeaconWrapper.IsInitialized ? IntegrationTestOutcome.Succeeded : IntegrationTestOutcome.Failed;
}
