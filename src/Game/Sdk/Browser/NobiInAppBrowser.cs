namespace Wumbles.Sdk;

/// <summary>
/// Shows pages. Those of the web open in the system's browser, and count as closed at once, since nobody tells when they
/// really are; those that come with the app open inside it. Events come on the game's thread, never within the call.
/// </summary>
public sealed class NobiInAppBrowser
{
    private const string LocalPrefix = "file:///";

    private readonly MainThreadExecutor executor = MainThreadExecutor.Instance;
    private bool isOpen;
    private string subviewUrl = "";

    public static NobiInAppBrowser instance => Session.Current.Get<NobiInAppBrowser>();

    public event Action<string>? BrowserStartedLoadingEvent;

    public event Action<string>? BrowserFinishedLoadingEvent;

    /// <summary>The address and the error's name, such as "net::ERR_INTERNET_DISCONNECTED".</summary>
    public event Action<string, string>? BrowserFinishedLoadingWithErrorEvent;

    public event Action? BrowserClosedEvent;

    /// <summary>What a page's script calls back with. Nothing here runs scripts.</summary>
    public event Action<string>? BrowserJSCallbackEvent
    {
        add { }
        remove { }
    }

    public IPageView? PageView { get; set; }

    public ISubview? Subview { get; set; }

    public DisplayOptions DisplayOptions { get; private set; }

    public bool IsInAppBrowserOpened() => isOpen;

    public void SetDisplayOptions(DisplayOptions options) => DisplayOptions = options;

    public void OpenURL(string url, DisplayOptions? options = null)
    {
        DisplayOptions = options ?? DisplayOptions.GetDefaultOptions();
        isOpen = true;
        var opened = NobiURLHandler.OpenAppStore(url);
        executor.Execute(() =>
        {
            BrowserStartedLoadingEvent?.Invoke(url);
            if (opened)
                BrowserFinishedLoadingEvent?.Invoke(url);
            else
                BrowserFinishedLoadingWithErrorEvent?.Invoke(url, "net::ERR_UNKNOWN_URL_SCHEME");
            isOpen = false;
            BrowserClosedEvent?.Invoke();
        });
    }

    /// <param name="fileName">One of the content's pages, with a query or without.</param>
    public void OpenLocalFile(string fileName, DisplayOptions? options = null) =>
        ShowInside(LocalPrefix + fileName, () => Page.Load(fileName), options);

    /// <summary>Shows the text of a document that is at hand.</summary>
    public void LoadHTML(string html, DisplayOptions? options = null) => ShowInside("about:blank", () => Page.FromHtml(html), options);

    public void CloseBrowser()
    {
        if (isOpen)
            PageView?.Close();
    }

    /// <summary>Nothing is kept that would have to be cleared.</summary>
    public void ClearCache()
    {
    }

    public void OpenSubviewHtml(string html)
    {
        subviewUrl = "";
        Subview?.Open(Page.FromHtml(html));
    }

    /// <param name="url">One of the content's pages, or an address of the web, whose text follows when it has come.</param>
    public void OpenSubviewUrl(string url)
    {
        NobiLogger.Log(url);
        subviewUrl = url;
        executor.Execute(() => BrowserStartedLoadingEvent?.Invoke(url));
        if (url.StartsWith("https://", StringComparison.OrdinalIgnoreCase) || url.StartsWith("http://", StringComparison.OrdinalIgnoreCase))
        {
            Web.GetText(url).ContinueWith(text => executor.Execute(() => ShowWebPage(url, text.Result)), TaskScheduler.Default);
            return;
        }
        try
        {
            Subview?.Open(Page.Load(url));
            executor.Execute(() => BrowserFinishedLoadingEvent?.Invoke(url));
        }
        catch (Exception exception) when (IsMissing(exception))
        {
            ReportMissing(url, exception);
        }
    }

    public void Show(int top, int bottom, int left, int right) => Subview?.ShowSubview(top, bottom, left, right);

    public void Resize(int top, int bottom, int left, int right) => Subview?.ResizeSubview(top, bottom, left, right);

    public void Hide() => Subview?.HideSubView(clearCache: false);

    private void ShowWebPage(string url, string? html)
    {
        if (html == null)
        {
            BrowserFinishedLoadingWithErrorEvent?.Invoke(url, "net::ERR_FAILED");
        }
        else if (url == subviewUrl) // or another one was asked for meanwhile
        {
            Subview?.Open(Page.FromHtml(html));
            BrowserFinishedLoadingEvent?.Invoke(url);
        }
    }

    // An address that ends in a slash names a folder, and an empty one nothing.
    private static bool IsMissing(Exception exception) => exception is IOException or UnauthorizedAccessException or ArgumentException;

    private void ReportMissing(string url, Exception exception)
    {
        NobiLogger.LogError($"The page {url.Replace(LocalPrefix, "", StringComparison.Ordinal)} can't be read: {exception.Message}");
        executor.Execute(() => BrowserFinishedLoadingWithErrorEvent?.Invoke(url, "net::ERR_FILE_NOT_FOUND"));
    }

    private void ShowInside(string url, Func<Page> load, DisplayOptions? options)
    {
        DisplayOptions = options ?? DisplayOptions.GetDefaultOptions();
        executor.Execute(() => BrowserStartedLoadingEvent?.Invoke(url));
        try
        {
            var page = load();
            isOpen = true;
            executor.Execute(() => BrowserFinishedLoadingEvent?.Invoke(url));
            if (PageView is { } view)
            {
                view.Show(page, Closed);
                return;
            }
            NobiLogger.Log($"'{page.Title}' isn't shown, as nothing here shows pages.");
        }
        catch (Exception exception) when (IsMissing(exception))
        {
            ReportMissing(url, exception);
        }
        Closed();
    }

    private void Closed()
    {
        isOpen = false;
        executor.Execute(() => BrowserClosedEvent?.Invoke());
    }
}
