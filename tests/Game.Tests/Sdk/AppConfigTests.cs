namespace Wumbles.Game.Tests.Sdk;

public sealed class AppConfigTests : IDisposable
{
    private const string Good = """
        {"info":{"bundle_id":"x","production_app_id":"77","country":"LT"},"ads":[{"keyword":"start","ad":[{"ad_id":"5","key":null}]}],
        "settings":{"first_ad_delay":9,"ab_tests":{"tests":[{"test_id":1,"percentage":1,"enabled_countries":"LV; LT","variants":[{"variant_id":1}]},
        {"test_id":2,"percentage":1,"enabled_countries":"ALL","variants":[]},
        {"test_id":3,"percentage":1,"enabled_countries":"LV;LT","variants":[{"variant_id":8,"parameters":"{\"quiz\":\"B\"}"}]}]}}}
        """;

    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private Session Start(string? host1 = null, string? host2 = null)
    {
        var session = new Session(new() { DataFolder = folder });
        SdkSettings.Current = new() { ConfigHost1 = host1 ?? "", ConfigHost2 = host2 ?? "", ProductionAppId = "12" };
        session.Scene.Add("Services").Add(new Nobiworks());
        return session;
    }

    [Fact]
    public void TheSecondHostHelpsOutAndItsAnswerIsKept()
    {
        using var broken = new LoopbackServer(_ => new("{\"error\":\"down\"}", 500));
        using var good = new LoopbackServer(_ => new(Good));
        using (var session = Start(broken.Address, good.Address))
        {
            session.WaitFor(() => AppConfig.state == AppConfig.STATE_LOADED);
            Assert.StartsWith("/com.nobiworks.app.wumbleslumiva.android.json?lang=", good.Requests.Single().PathAndQuery, StringComparison.Ordinal);
            Assert.EndsWith("&production_app_id=12", good.Requests.Single().PathAndQuery, StringComparison.Ordinal);
            Assert.Equal((9, "77", 10f), (AppConfig.settings!.first_ad_delay, AppConfig.production_app_id, AppConfig.settings.ad_reward_time));
            Assert.Equal((5, ""), (AppConfig.ads![0].ad[0].ad_id, AppConfig.ads[0].ad[0].key));
            Assert.Equal((3, 8, "{\"quiz\":\"B\"}"), (ABTesting.test_id, ABTesting.variant_id, ABTesting.variant_parameters));
            session.WaitFor(() => File.Exists(Path.Combine(folder, "app_config.xml")));
            Assert.Contains("<production_app_id>77</production_app_id>", File.ReadAllText(Path.Combine(folder, "app_config.xml")), StringComparison.Ordinal);
        }
        using (var session = Start(broken.Address))
        {
            session.WaitFor(() => AppConfig.state == AppConfig.STATE_LOADED);
            Assert.Equal("LT", AppConfig.info!.country);
            Assert.False(AppConfig.using_embedded_config);
            Assert.Equal((3, "{\"quiz\":\"B\"}"), (ABTesting.test_id, ABTesting.variant_parameters));
        }
    }

    [Fact]
    public void OfflineTheFirstStartIsReadyAtOnce()
    {
        using var session = Start();
        var loaded = 0;
        AppConfig.OnConfigInitialized += () => loaded++;
        session.StepFor(0.1f);
        Assert.Equal((AppConfig.STATE_LOADED, "XX", true, 1), (AppConfig.state, AppConfig.info!.country, AppConfig.using_embedded_config, loaded));
        Assert.Equal(ABTesting.STATE_DISABLED, ABTesting.state);
        Assert.False(PrivacySettings.consent_to_collect_data);
    }

    [Fact]
    public void WhatCausesTroubleIsRefusedAndTriedAgainLater()
    {
        using var session = Start();
        ABTesting.OnStateChanged += state =>
        {
            if (state == ABTesting.STATE_DISABLED)
                throw new InvalidOperationException("A listener that can't cope with it.");
        };
        session.StepFor(0.1f);
        Assert.Equal((AppConfig.STATE_FAILED, null), (AppConfig.state, AppConfig.info));
        session.StepFor(31);
        Assert.Equal(AppConfig.STATE_LOADED, AppConfig.state);
        Assert.DoesNotContain(session.LogBook.Latest, entry => entry.Type == LogType.Exception);
    }

    [Fact]
    public void EmptyMembersAreAsGoodAsMissingOnes()
    {
        using var session = Start();
        Assert.True(AppConfig.InitData("""{"info":{"country":null},"ads":null,"settings":{"ab_tests":null,"ad_priorities":null}}"""));
        Assert.Equal(("", 0), (AppConfig.info!.country, AppConfig.ads!.Count));
        Assert.Equal(ABTesting.STATE_DISABLED, ABTesting.state);
        Assert.True(AppConfig.InitData("""{"info":{},"settings":null}"""));
        Assert.Equal(10, AppConfig.settings!.ad_reward_time);
    }

    /// <summary>A damaged copy must not keep the packed one from being used.</summary>
    [Theory]
    [InlineData("{\"info\":")]
    [InlineData("<html>Sign in to this network</html>")]
    [InlineData("{\"error\":\"down\"}")]
    public void DamagedCopiesAreSkipped(string text)
    {
        using var captive = new LoopbackServer(_ => new(text));
        File.WriteAllText(Path.Combine(folder, "app_config.json"), text);
        using var session = Start(captive.Address);
        session.WaitFor(() => AppConfig.state == AppConfig.STATE_LOADED);
        Assert.True(AppConfig.using_embedded_config);
    }

    [Fact]
    public void AHostThatNeverAnswersIsGivenUp()
    {
        using var silent = new LoopbackServer(_ => null);
        using var session = Start(silent.Address);
        session.StepFor(29);
        Assert.Equal(AppConfig.STATE_LOADING, AppConfig.state);
        session.StepFor(1.5f);
        Assert.Equal(AppConfig.STATE_LOADED, AppConfig.state);
    }

    [Fact]
    public void ASavedConsentNeverStandsForAChild()
    {
        using var session = new Session(new() { DataFolder = folder });
        SavedData.SetInt(PrivacySettings.GAVE_CONSENT_TO_COLLECT_DATA_KEY, 1);
        PrivacySettings.Init();
        Assert.False(PrivacySettings.consent_to_collect_data);
        SavedData.SetInt(PrivacySettings.AGE_OVER_KIDS_PROTECTION_LIMIT_KEY, 1);
        PrivacySettings.Init();
        Assert.True(PrivacySettings.consent_to_collect_data);
    }
}
