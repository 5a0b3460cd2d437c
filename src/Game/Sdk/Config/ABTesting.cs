/*
 * Keeps the player's A/B test as test id, variant id and parameters, both in the current session
 * and in SavedData. Init runs before a configuration is accepted. On later runs it restores the
 * saved test, and on the first run it just moves to STATE_INITIALIZING. AssignTest, called by
 * AppConfigStore while it accepts a document, then draws a test and a variant and saves them
 * through Assign. Listeners hear of each step through the state property.
 */
using System.Security.Cryptography;

namespace Wumbles.Sdk;

/// <summary>Puts a new player into at most one test, in the first run, for good.</summary>
public static class ABTesting
{
    public const int STATE_DISABLED = 0;
    public const int STATE_INITIALIZING = 1;
    public const int STATE_ENABLED = 2;

    public const string KEY_AB_TEST_ID = "ab_test_id";
    public const string KEY_AB_TEST_VARIANT_ID = "ab_test_variant_id";
    public const string KEY_AB_TEST_VARIANT_PARAMETERS = "ab_test_variant_parameters";

    private sealed class Choice
    {
        public int State;
        public int Test;
        public int Variant;
        public string Parameters = "";
        public Action<int>? Changed;
    }

    /// <summary>
    /// Looked up in the session at each use, so handlers added to OnStateChanged belong to the
    /// session that was current when they were added.
    /// </summary>
    private static Choice Current => Session.Current.Get<Choice>();

    public static event Action<int>? OnStateChanged
    {
        add => Current.Changed += value;
        remove => Current.Changed -= value;
    }

    public static int state
    {
        get => Current.State;
        private set
        {
            // Setting the same state again raises no event. The new value is stored before the
            // event, so a handler that reads state sees it.
            if (Current.State == value)
                return;
            Current.State = value;
            Current.Changed?.Invoke(value);
        }
    }

    /// <summary>0 for none.</summary>
    public static int test_id => Current.Test;

    public static int variant_id => Current.Variant;

    /// <summary>As the configuration gives them, often JSON.</summary>
    public static string variant_parameters => Current.Parameters;

    public static void Init()
    {
        if (SavedData.first_run)
        {
            state = STATE_INITIALIZING; // until the configuration arrives
            return;
        }
        Current.Test = SavedData.GetIntOrDefault(KEY_AB_TEST_ID);
        if (test_id == 0)
        {
            state = STATE_DISABLED;
            return;
        }
        Current.Variant = SavedData.GetIntOrDefault(KEY_AB_TEST_VARIANT_ID);
        Current.Parameters = SavedData.GetString(KEY_AB_TEST_VARIANT_PARAMETERS);
        state = STATE_ENABLED;
    }

    public static void AssignTest()
    {
        // Configurations can be accepted several times in a run. The first one leaves
        // STATE_INITIALIZING, so a later one can't draw again.
        if (state != STATE_INITIALIZING)
            return;
        if (Choose(AppConfig.settings?.ab_tests.tests ?? []) is not { } test)
        {
            state = STATE_DISABLED;
            return;
        }
        // Not the game's random source: the same seed would put every player into the same test.
        var variant = test.variants[RandomNumberGenerator.GetInt32(test.variants.Count)];
        // The ids are stored before the state changes, so listeners to STATE_ENABLED already read
        // the new test.
        Assign(test.test_id, variant.variant_id, variant.parameters);
        state = STATE_ENABLED;
        NobiLogger.Log($"ABTesting selected test: {test_id}, variant: {variant_id}");
    }

    /// <summary>Also for testers, who may choose.</summary>
    public static void Assign(int test, int variant, string parameters)
    {
        // Leaves the state alone; a caller that wants the test active has to see to that itself.
        Current.Test = test;
        Current.Variant = variant;
        Current.Parameters = parameters;
        SavedData.SetInt(KEY_AB_TEST_ID, test);
        SavedData.SetInt(KEY_AB_TEST_VARIANT_ID, variant);
        SavedData.SetString(KEY_AB_TEST_VARIANT_PARAMETERS, parameters);
    }

    /// <summary>
    /// The saved test stays, so Init enables it again in the next run. Called during
    /// STATE_INITIALIZING, it also keeps AssignTest from drawing.
    /// </summary>
    public static void DisableTest() => state = STATE_DISABLED;

    /// <param name="countries">"ALL", or codes with ";" between them.</param>
    public static bool CountriesStringHasCurrentCountry(string countries) =>
        countries == "ALL" || (countries.Length > 0 && countries.Split(';').Contains(AppConfig.info?.country));

    private static AppConfigABTest? Choose(List<AppConfigABTest> tests)
    {
        // At least 0 and below 1, since GetInt32 excludes its upper bound. A single open test with
        // percentage 1 is therefore certain to be taken.
        var draw = RandomNumberGenerator.GetInt32(int.MaxValue) / (double)int.MaxValue;
        var sum = 0.0;
        foreach (var test in tests)
        {
            if (test.variants.Count == 0 || !CountriesStringHasCurrentCountry(test.enabled_countries))
                continue;
            // Each test owns a stretch as wide as its percentage. With 0.2 and 0.3, a draw of 0.1
            // takes the first, 0.35 the second (0.35 < 0.5) and 0.7 none. Skipped tests add no
            // width, so those after them move down.
            sum += test.percentage;
            if (draw < sum)
                return test;
        }
        return null;
    }
}
