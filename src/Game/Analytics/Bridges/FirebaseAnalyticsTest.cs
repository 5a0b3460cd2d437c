/*
 * Checks that the outside analytics service is built in, by its scripting symbol, and that
 * FirebaseWrapper has started it.
 */
using Wumbles.DevTools;

namespace Wumbles.Analytics;

public sealed class FirebaseAnalyticsTest : IntegrationTest
{
    private const string Symbol = "GEN_FIREBASE_ANALYTICS";

    public FirebaseAnalyticsTest()
    {
        scripting_define_symbols.Add(Symbol);
        needed_scripting_symbols.Add(Symbol);
    }

    public override string name => "Firebase Analytics";

    /// <summary>
    /// Succeeds even where collection is switched off for the country, since the wrapper counts as
    /// initialized either way.
    /// </summary>
    public override IntegrationTestOutcome CheckIfPackagesInitialised() =>
        FirebaseWrapper.is_initialized ? IntegrationTestOutcome.Succeeded : IntegrationTestOutcome.Failed;
}
