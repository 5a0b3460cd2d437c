namespace Wumbles.Sdk;

/// <summary>A rectangle of the user interface in which a page's text is shown. There is one at a time.</summary>
public sealed class UIWebView : Component
{
    private sealed class Slot
    {
        public UIWebView? Current;
    }

    private Vector2 minCorner;
    private Vector2 maxCorner;

    public static UIWebView? currentInstance
    {
        get => Session.Current.Get<Slot>().Current;
        private set => Session.Current.Get<Slot>().Current = value;
    }

    /// <summary>What a page's script has to say. A plain text has none.</summary>
    public event Action<string>? OnJsValueReceived;

    public void SetLink(string url) => NobiInAppBrowser.instance.OpenSubviewUrl(url);

    public void SetHtml(string html) => NobiInAppBrowser.instance.OpenSubviewHtml(html);

    protected override void OnEnabled()
    {
        if (currentInstance != null)
        {
            NobiLogger.LogWarning("Only one instance can be active at the time. Disabling latest...");
            Node.Active = false;
            return;
        }
        currentInstance = this;
        RecalculatePoints();
        NobiInAppBrowser.instance.Show((int)maxCorner.Y, (int)minCorner.Y, (int)minCorner.X, (int)maxCorner.X);
        NobiInAppBrowser.instance.BrowserJSCallbackEvent += PassOn;
    }

    protected override void OnDisabled()
    {
        if (currentInstance != this)
            return;
        NobiInAppBrowser.instance.BrowserJSCallbackEvent -= PassOn;
        NobiInAppBrowser.instance.Hide();
        currentInstance = null;
    }

    protected override void OnLateStep()
    {
        var (min, max) = (minCorner, maxCorner);
        RecalculatePoints();
        if ((min, max) != (minCorner, maxCorner))
            NobiInAppBrowser.instance.Resize((int)maxCorner.Y, (int)minCorner.Y, (int)minCorner.X, (int)maxCorner.X);
    }

    private void PassOn(string value) => OnJsValueReceived?.Invoke(value);

    private void RecalculatePoints()
    {
        var area = Node.Rect!.OnScreen;
        minCorner = new(area.X, area.Y);
        maxCorner = Session.Screen.Size - new Vector2(area.Right, area.Top);
    }
}
