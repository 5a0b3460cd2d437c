namespace Wumbles.Game.Tests.Sdk;

public sealed class BrowserTests : IDisposable
{
    private sealed class View : IPageView
    {
        public Page? Page;
        public Action? Closed;

        public void Show(Page page, Action closed) => (Page, Closed) = (page, closed);

        public void Close() => Closed?.Invoke();
    }

    private readonly Session session = new();
    private readonly List<string> opened = [];
    private readonly View view = new();

    public BrowserTests()
    {
        NobiURLHandler.Launcher = opened.Add;
        NobiInAppBrowser.instance.PageView = view;
    }

    public void Dispose() => session.Dispose();

    [Fact]
    public void OnePageAtATimeAndThenTheNext()
    {
        UrlOpener.IsOnline = () => true;
        UrlOpener.Show("https://example.org/a");
        UrlOpener.Show("https://example.org/b");
        session.Step();
        UrlOpener.Show("https://example.org/c");
        Assert.Equal(["https://example.org/a", "https://example.org/c"], opened);
        session.Step();
        PrivacyPolicyController.Show();
        Assert.Equal("Privacy policy", view.Page!.Title);
        TermsController.OpenTermsOfServicePage();
        session.StepFor(1);
        Assert.Equal("Privacy policy", view.Page!.Title);
        view.Closed!();
        session.Step();
        TermsController.OpenTermsOfServicePage();
        Assert.Equal("Terms of use", view.Page!.Title);
    }

    [Fact]
    public void OfflineAPageSaysSoAndKnowsWhatWasWanted()
    {
        UrlOpener.IsOnline = () => false;
        UrlOpener.Show("https://example.org/a/b?c=1 d&e=2");
        Assert.Equal(("No connection", "https://example.org/a/b?c=1 d&e=2"), (view.Page!.Title, view.Page.RedirectUrl));
        Assert.Empty(opened);

        // The page's button closes it and tries again.
        UrlOpener.IsOnline = () => true;
        view.Closed!();
        UrlOpener.Show(view.Page.RedirectUrl);
        Assert.Single(opened);
        session.Step();
        UrlOpener.Show("https://example.org/next");
        Assert.Equal(2, opened.Count);
    }

    [Fact]
    public void OfAWebPageItsTextIsShown()
    {
        NobiInAppBrowser.instance.LoadHTML("""
            <html><head><title>For parents</title><style>p { color: red }</style></head>
            <body><h1 class="big">Tom &amp; Ann</h1><p>Two <b>bold</b>
              children.<br/>They play.</p><script>alert("<p>no</p>")</script><P></P></body></html>
            """);
        Assert.Equal("For parents", view.Page!.Title);
        Assert.Equal(["# Tom & Ann", "Two bold children.", "They play."], view.Page.Paragraphs);
    }

    [Theory]
    [InlineData("file:///bin/sh")]
    [InlineData("/usr/bin/xcalc")]
    [InlineData("steam://run/1")]
    [InlineData("javascript:alert(1)")]
    [InlineData("")]
    public void OnlyWebAndMailLeaveTheApp(string url)
    {
        Assert.False(NobiURLHandler.OpenAppStore(url));
        Assert.Empty(opened);
    }

    [Fact]
    public void EffectsAreWrittenForTheDevice()
    {
        var effect = new VibrationEffect().AddComposition(VibrationEffect.CurvePattern.LinearRise, 0.5, 1, 500).Build();
        Assert.Equal("""[{"pattern":1,"startIntensity":0.5,"endIntensity":1.0,"duration":500,"delay":0}]""", effect.EffectJson);
    }

    [Fact]
    public void OnePartOfTheScreenShowsAPage()
    {
        var subview = new Wumbles.Shell.PageSubview(session.Kept);
        NobiInAppBrowser.instance.Subview = subview;
        var canvas = session.Scene.AddCanvas("Canvas");
        UIWebView Add() => canvas.AddUi("Web", new(800, 400), new(0, -200)).Add(new UIWebView());
        var (first, second) = (Add(), Add());
        canvas.Wake();
        session.Step();
        Assert.Same(first, UIWebView.currentInstance);
        Assert.False(second.Node.Active);
        first.SetHtml("<title>Hello</title><p>World</p>");
        var text = session.Kept.Part("PageSubview").Part("Text");
        Assert.Equal(first.Node.Rect!.OnScreen, text.Rect!.OnScreen);
        Assert.Contains(text.AllBelow<Label>(), static label => label.Text == "World");
        first.Node.Active = false;
        session.Step();
        Assert.Null(UIWebView.currentInstance);
        Assert.False(text.ActiveInTree);
    }

    [Theory]
    [InlineData("Nowhere.html")]
    [InlineData("https://example.org/privacy/")]
    [InlineData("")]
    public void APageThatIsMissingSaysSo(string name)
    {
        var errors = new List<string>();
        NobiInAppBrowser.instance.BrowserFinishedLoadingWithErrorEvent += (_, error) => errors.Add(error);
        NobiInAppBrowser.instance.OpenLocalFile(name);
        session.Step();
        Assert.Equal(["net::ERR_FILE_NOT_FOUND"], errors);
    }

    private sealed class Part : ISubview
    {
        public Page? Page;

        public void Open(Page page) => Page = page;

        public void ShowSubview(int top, int bottom, int left, int right) { }

        public void ResizeSubview(int top, int bottom, int left, int right) { }

        public void HideSubView(bool clearCache) { }
    }

    [Fact]
    public void PartOfTheScreenShowsAnAddressOfTheWeb()
    {
        using var server = new LoopbackServer(static request => request.PathAndQuery == "/terms/" ? new("<title>Terms</title><p>Be kind.</p>") : new("", 404));
        var part = new Part();
        var browser = NobiInAppBrowser.instance;
        browser.Subview = part;
        var failed = new List<string>();
        browser.BrowserFinishedLoadingWithErrorEvent += (url, _) => failed.Add(url);
        browser.OpenSubviewUrl(server.Address + "terms/");
        session.WaitFor(() => part.Page != null);
        Assert.Equal("Terms", part.Page!.Title);
        browser.OpenSubviewUrl(server.Address + "gone");
        session.WaitFor(() => failed.Count > 0);
        Assert.Equal([server.Address + "gone"], failed);
    }
}
