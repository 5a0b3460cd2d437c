namespace Wumbles.Sdk;

/// <summary>Shows a packaged page inside the app. The user interface puts one into <see cref="NobiInAppBrowser.PageView"/>.</summary>
public interface IPageView
{
    /// <param name="closed">To be called once, however the page is left.</param>
    void Show(Page page, Action closed);

    /// <summary>Leaves the page, if one is shown.</summary>
    void Close();
}
