using Wumbles.Ads;
using Wumbles.Analytics;
using Wumbles.DevTools;

namespace Wumbles.Sdk;

/// <summary>
/// Starts the services in their order, drives them and saves at the end. The first one stays for good; a later scene's
/// copy removes itself.
/// </summary>
public sealed class Nobiworks : Singleton<Nobiworks>
{
    private const string AD_OVERLAY_NAME = "AdOverlay";
    private const string PackageVersion = "2021-02-25";

    private Node? adOverlay;

    public static Nobiworks? instance => Instance;

    protected override void ValidAwake()
    {
        adOverlay = Node.Child(AD_OVERLAY_NAME);
        SetOverlay(false);
        Node.KeepAcrossScenes();
        Session.Quitting += OnQuit;
        Session.Paused += OnPause;
        Init();
    }

    /// <summary>Hides the game while an ad is on the screen.</summary>
    public void SetOverlay(bool active) => adOverlay?.Active = active;

    // Each reads what those before it have loaded.
    private void Init()
    {
        NobiLogger.Log($"Bundle ID: {SystemUtils.GetBundleID()}, platform: {Environment.OSVersion.Platform}, package version: {PackageVersion}");
        SavedData.Init(false);
        AppConfig.Init();
        ABTesting.Init();
        AdServices.Init();
        AdsPerMinuteTracker.Init();
        FPSTrackerController.Init();
        SDKDebug.InitDebugService(SDKDebug.ServiceName.StatsTracker);
    }

    protected override void OnStep()
    {
        SavedData.Update();
        AppConfig.Update();
        AdServices.Update();
        AdsPerMinuteTracker.Update();
        FPSTrackerController.Update();
        SetOverlay(AdServices.state == AdServices.STATE_SHOWING_AD);
    }

    private void OnQuit()
    {
        AdsPerMinuteTracker.OnApplicationQuit();
        SavedData.Save();
        if (!SavedData.Drain())
            NobiLogger.LogError("The disk took too long: the last changes may be lost.");
    }

    private void OnPause(bool paused)
    {
        AdsPerMinuteTracker.OnApplicationQuit();
        AdServices.OnApllicationPause(paused);
    }
}
