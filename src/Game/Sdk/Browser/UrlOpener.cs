using System.Net.NetworkInformation;

namespace Wumbles.Sdk;

/// <summary>Opens one page at a time, and the page that says so when there is no connection.</summary>
public static class UrlOpener
{
    private const string NoConnectionPage = "PrivacyPolicy/PrivacyPolicyNoWifi.html";

    private static readonly string[] connectionErrors =
    [
        "net::ERR_INTERNET_DISCONNECTED", "net::ERR_NAME_NOT_RESOLVED", "net::ERR_CONNECTION_TIMED_OUT", "net::ERR_CONNECTION_ABORTED",
    ];

    private sealed class Opener
    {
        public bool IsShowing;

        /// <summary>Tests are on- and offline as they like.</summary>
        public Func<bool> IsOnline = NetworkInterface.GetIsNetworkAvailable;

        public Opener()
        {
            var browser = NobiInAppBrowser.instance;
            browser.BrowserFinishedLoadingWithErrorEvent += (url, error) =>
            {
                if (!IsShowing || !connectionErrors.Contains(error))
                    return;
                NobiLogger.Log($"URL: {url}\n{error}");
                browser.CloseBrowser();
                browser.OpenLocalFile(GetNoWifiUrl(url), WithNavigation(true));
            };
            browser.BrowserFinishedLoadingEvent += url =>
            {
                if (IsShowing && !url.StartsWith("file:///", StringComparison.Ordinal))
                    browser.SetDisplayOptions(WithNavigation(AppConfig.settings?.allow_webview_navigation ?? false));
            };
            browser.BrowserClosedEvent += () => IsShowing = browser.IsInAppBrowserOpened();
        }
    }

    public static Func<bool> IsOnline
    {
        set => Session.Current.Get<Opener>().IsOnline = value;
    }

    /// <summary>Does nothing while another page is open.</summary>
    public static void Show(string url) => ShowWith(opener =>
    {
        if (opener.IsOnline())
            NobiInAppBrowser.instance.OpenURL(url);
        else
            NobiInAppBrowser.instance.OpenLocalFile(GetNoWifiUrl(url), WithNavigation(true));
    });

    /// <summary>Shows a page that comes with the app.</summary>
    public static void ShowPackaged(string fileName) => ShowWith(_ => NobiInAppBrowser.instance.OpenLocalFile(fileName));

    public static string GetNoWifiUrl(string redirectUrl) => $"{NoConnectionPage}?redirectUrl={Uri.EscapeDataString(redirectUrl)}";

    private static void ShowWith(Action<Opener> open)
    {
        var opener = Session.Current.Get<Opener>();
        if (opener.IsShowing && NobiInAppBrowser.instance.IsInAppBrowserOpened()) // a page may ask for the next as it closes
            return;
        opener.IsShowing = true;
        open(opener);
    }

    private static DisplayOptions WithNavigation(bool enabled) => DisplayOptions.GetDefaultOptions() with { navigation_enabled = enabled };
}
