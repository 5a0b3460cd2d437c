namespace Wumbles.DevTools;

/// <summary>Fails for a while in every way there is. For those who work on the tests' page.</summary>
public sealed class DummyTest : IntegrationTest
{
    private const string Symbol = "GEN_DEBUG";

    public DummyTest()
    {
        scripting_define_symbols.Add(Symbol);
        needed_scripting_symbols.Add(Symbol);
    }

    public override string name => "Dummy Test";

    public override IntegrationTestOutcome CheckIfPackagesWereAdded() =>
        Time.UnscaledNow < 10 ? throw new InvalidOperationException("Test exception") : IntegrationTestOutcome.Succeeded;

    public override IntegrationTestOutcome CheckIfConfigsWereLoaded()
    {
        network_ids.Add("DEBUG KEY!");
        return IntegrationTestOutcome.Succeeded;
    }

    public override IntegrationTestOutcome CheckIfPackagesInitialised() =>
        Time.UnscaledNow > 25 ? IntegrationTestOutcome.Succeeded : IntegrationTestOutcome.Failed;
}
