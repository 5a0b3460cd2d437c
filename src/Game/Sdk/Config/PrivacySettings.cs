/*
 * Keeps the player's age, consent and related flags in the session and saves the answers in
 * SavedData. An app with its own questions calls WaitForPrivacySettings first, which opens the Set
 * methods and makes the ads wait. Init runs for each accepted configuration: it applies the
 * overrides, lays saved answers over them and finally withdraws consent from anyone not over the
 * age limit. The plain properties change the session alone, while the Set methods also save.
 */
using Wumbles.Ads;
using Wumbles.DevTools;

namespace Wumbles.Sdk;

/// <summary>
/// What the ads may know of the player. Without an answer the player counts as a child whose data are nobody's business.
/// </summary>
public static class PrivacySettings
{
    public const string AGE_OVER_KIDS_PROTECTION_LIMIT_KEY = "age_over_kids_protection_limit";
    public const string GAVE_CONSENT_TO_COLLECT_DATA_KEY = "gave_consent_to_collect_data";
    public const string AGE_PRIVACY_KEY = "age_privacy";
    public const string PRIVACY_SETTINGS_COLLECTED_KEY = "privacy_settings_collected";

    private sealed class Answers
    {
        public bool OverLimit;
        public bool Consent;
        /// <summary>
        /// The age until an answer is known, and the one Init goes back to under an age override.
        /// </summary>
        public int Age = 1;
        public bool Collected;
        public bool Locked;
        public bool ShowPopup;
        /// <summary>
        /// Set by WaitForPrivacySettings and not cleared again in the session. Until then answers
        /// are ignored, except a consent given with byGrownUp.
        /// </summary>
        public bool MayChange;
        public bool Initialized;
    }

    private static Answers Current => Session.Current.Get<Answers>();

    public static bool age_over_kids_protection_limit
    {
        get => Current.OverLimit;
        set => Current.OverLimit = value;
    }

    public static bool consent_to_collect_data
    {
        get => Current.Consent;
        set => Current.Consent = value;
    }

    public static int user_age
    {
        get => Current.Age;
        set => Current.Age = value;
    }

    public static bool is_privacy_settings_collected
    {
        get => Current.Collected;
        set => Current.Collected = value;
    }

    /// <summary>The ads wait while this is set.</summary>
    public static bool is_privacy_init_locked
    {
        get => Current.Locked;
        set => Current.Locked = value;
    }

    public static bool ShowNativePrivacyPopup
    {
        get => Current.ShowPopup;
        set => Current.ShowPopup = value;
    }

    /// <summary>
    /// Both switches must be on. Before a configuration arrives settings is null, the pattern
    /// doesn't match and nothing is overridden.
    /// </summary>
    private static bool AgeIsOverridden => AppConfig.settings is { override_privacy_comp: true, override_age_settings: true };

    private static bool DataIsOverridden => AppConfig.settings is { override_privacy_comp: true, override_data_settings: true };

    /// <summary>With each configuration that is accepted. Saved answers win over it.</summary>
    public static void Init()
    {
        if (AgeIsOverridden)
        {
            age_over_kids_protection_limit = false;
            user_age = 1;
        }
        if (DataIsOverridden)
            consent_to_collect_data = false;

        // HasKey tells a saved 0 from no answer: a saved 0 sets the flag to false, a missing key
        // leaves the value as it was.
        if (SavedData.HasKey(AGE_OVER_KIDS_PROTECTION_LIMIT_KEY))
            age_over_kids_protection_limit = SavedData.GetIntOrDefault(AGE_OVER_KIDS_PROTECTION_LIMIT_KEY) > 0;
        if (SavedData.HasKey(GAVE_CONSENT_TO_COLLECT_DATA_KEY))
            consent_to_collect_data = SavedData.GetIntOrDefault(GAVE_CONSENT_TO_COLLECT_DATA_KEY) > 0;
        if (SavedData.HasKey(AGE_PRIVACY_KEY))
            user_age = SavedData.GetIntOrDefault(AGE_PRIVACY_KEY);
        if (SavedData.HasKey(PRIVACY_SETTINGS_COLLECTED_KEY))
            is_privacy_settings_collected = SavedData.GetIntOrDefault(PRIVACY_SETTINGS_COLLECTED_KEY) > 0;

        // Last, so that no saved consent can stand for a child.
        if (!age_over_kids_protection_limit && consent_to_collect_data)
        {
            // Set directly, because the call below returns without doing anything when answers may
            // not change. The consent in use is withdrawn either way; the saved one is overwritten
            // only if the call gets through.
            consent_to_collect_data = false;
            SetDataCollectionConsent(false);
        }
        // From here on WaitForPrivacySettings refuses, as the answers have already been put to
        // use.
        Current.Initialized = true;
    }

    /// <summary>For an app that asks its own questions first. Only before the configuration has arrived.</summary>
    public static void WaitForPrivacySettings(bool lockPrivacyInit, bool autoShowConsentPopup)
    {
        if (Current.Initialized)
        {
            NobiLogger.Log("PrivacySettings.WaitForPrivacySettings: Failed to initialize.");
            return;
        }
        is_privacy_init_locked = lockPrivacyInit;
        // Lets the Set methods through, so they have to be called after this one.
        Current.MayChange = true;
        ShowNativePrivacyPopup = autoShowConsentPopup;
        AdServices.state = AdServices.STATE_WAITING_FOR_PRIVACY_SETTINGS;
        NobiLogger.Log("PrivacySettings.WaitForPrivacySettings: Initialized successfully!");
    }

    public static void UnlockPrivacyInit() => is_privacy_init_locked = false;

    public static void SetAgeOverKidsProtectionLimit(bool value)
    {
        if (!Current.MayChange)
            return;
        if (!AgeIsOverridden)
            age_over_kids_protection_limit = value;
        // Until a configuration is loaded, an answer of not being over the limit ends the
        // questions: the popup is called off and the answers count as collected. That holds for
        // this session; PrivacySettingsCollected is what saves it.
        if (AppConfig.state != AppConfig.STATE_LOADED && !value)
        {
            ShowNativePrivacyPopup = false;
            is_privacy_settings_collected = true;
        }
        // Saved even when overridden. The override keeps the value in use for now, but the next
        // Init reads this answer and lets it win.
        SavedData.SetInt(AGE_OVER_KIDS_PROTECTION_LIMIT_KEY, value ? 1 : 0);
    }

    /// <param name="byGrownUp">An answer given in the parents' area may change at any time.</param>
    public static void SetDataCollectionConsent(bool value, bool byGrownUp = false)
    {
        if (!Current.MayChange && !byGrownUp)
            return;
        // With the override on, a yes leaves consent_to_collect_data as it is but is saved as 1.
        if (!DataIsOverridden)
            consent_to_collect_data = value;
        SavedData.SetInt(GAVE_CONSENT_TO_COLLECT_DATA_KEY, value ? 1 : 0);
        DebugConsole.RefreshAds();
    }

    public static void SetUserAge(int age)
    {
        if (!Current.MayChange)
            return;
        if (!AgeIsOverridden)
            user_age = age;
        // For example, under an age override SetUserAge(12) leaves user_age as it was and saves
        // 12, which the next Init takes over.
        SavedData.SetInt(AGE_PRIVACY_KEY, age);
        DebugConsole.RefreshAds();
    }

    public static void PrivacySettingsCollected()
    {
        if (!Current.MayChange)
            return;
        is_privacy_settings_collected = true;
        SavedData.SetInt(PRIVACY_SETTINGS_COLLECTED_KEY, 1);
    }
}
