namespace Subscription;

public static class LinkOpener
{
    public static void TryOpen(string link, bool forceOpenExternally)
    {
        if (forceOpenExternally)
            NobiURLHandler.OpenAppStore(link);
        else
            NobiInAppBrowser.instance.OpenURL(link);
    }
}
