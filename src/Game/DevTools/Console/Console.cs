namespace Wumbles.DevTools;

/// <summary>The console's window: buttons along the top, and below them the page of one.</summary>
public sealed class Console : Component
{
    private const float AboveTabs = 96;
    private const float BelowTabs = 50;

    private readonly ContentText content_logs = new(TextKind.Logs);
    private readonly ContentText content_versions = new(TextKind.Versions);
    private readonly List<ConsoleTab> custom_tabs = [];
    private readonly List<ConsoleButton> custom_tabs_buttons = [];
    private readonly List<(string Name, ConsoleTab Tab)> earlyTabs = []; // added before the window was built
    private Node? tab_container;
    private Node navigation_menu = null!;
    private UiImage warningImage = null!;
    private bool has_errors;

    public ContentAds content_ads { get; } = new();

    public ContentSDKDebugging content_sdk_debugging { get; } = new();

    /// <summary>Off: new lines of the log are dropped.</summary>
    public bool logsActive { get; set; } = true;

    public bool buttons_enabled { get; private set; }

    public IReadOnlyList<ConsoleTab> Tabs => custom_tabs;

    public T AddTab<T>(string _name, T _tab) where T : ConsoleTab
    {
        if (tab_container == null)
        {
            earlyTabs.Add((_name, _tab));
            return _tab;
        }
        var node = tab_container.AddUiFill("Tab-" + _name);
        node.Active = false;
        node.Add(_tab);
        var button = ConsoleButton.Add(navigation_menu, _name);
        button.OnWarningImageUpdate += UpdateWarningImage;
        button.OnClick += () => ShowCustomTab(_tab);
        button.Node.Active = buttons_enabled;
        custom_tabs.Add(_tab);
        custom_tabs_buttons.Add(button);
        UpdateSizes();
        return _tab;
    }

    public void RemoveTab(string _name)
    {
        if (earlyTabs.FindIndex(tab => tab.Name == _name) is var early and >= 0)
            earlyTabs.RemoveAt(early);
        if (custom_tabs.Find(tab => tab.Node.Name == "Tab-" + _name) is { } tab)
        {
            custom_tabs.Remove(tab);
            tab.Node.Destroy();
        }
        if (GetButtonForTab(_name) is { } button)
        {
            custom_tabs_buttons.Remove(button);
            button.Node.Destroy();
            UpdateWarningImage();
        }
    }

    public ConsoleButton? GetButtonForTab(string _tabName) => custom_tabs_buttons.Find(button => button.buttonName == _tabName);

    public void ShowCustomTab(ConsoleTab _custom_tab)
    {
        HideAllTabs();
        _custom_tab.Node.Active = true;
    }

    public void HideAllTabs()
    {
        foreach (var tab in custom_tabs)
            tab.Node.Active = false;
    }

    public void ShowHideButtons()
    {
        buttons_enabled = !buttons_enabled;
        foreach (var button in custom_tabs_buttons)
            button.Node.Active = buttons_enabled;
        if (!buttons_enabled)
            HideAllTabs();
    }

    public void HandleLog(DebugLog _log)
    {
        if (!logsActive)
            return;
        if (_log.type is LogType.Error or LogType.Exception)
        {
            has_errors = true;
            GetButtonForTab("Logs")?.Warn(ConsoleParts.Red, isError: true);
        }
        else if (_log.type == LogType.Warning && !has_errors)
        {
            GetButtonForTab("Logs")?.Warn(ConsoleParts.Yellow, isError: false);
        }
        content_logs.AddLog(_log);
    }

    public void ClearIndicator()
    {
        has_errors = false;
        warningImage.Node.Active = false;
    }

    /// <summary>What a command answers.</summary>
    public void LogOutput(string _text) => content_logs.AddOutput(_text);

    public void LogVersion(string _text) => content_versions.AddOutput(_text);

    internal void Build()
    {
        var tools = Node.AddUi("Tools", new(230, ConsoleParts.RowHeight), new(-8, -6), Vector2.One, Vector2.One);
        tools.Add(new RowLayout { Spacing = 6, Align = new(1, 0.5f) });
        tools.AddButton("Clear Indicator", ClearIndicator, 94);
        warningImage = ConsoleButton.AddDot(tools.AddButton("Tabs", ShowHideButtons, 60).Box.Node);
        tab_container = Node.AddUiFill("Tabs");
        var menu = Node.AddUi("Menu", new(-16, 40), new(0, -53), new(0.5f, 1), new(0.5f, 1));
        (menu.Rect!.AnchorMin, menu.Rect.AnchorMax, menu.Rect.SizeDelta) = (new(0, 1), Vector2.One, new(-16, 40));
        navigation_menu = menu.AddScroll(new ScrollView { Vertical = false, Movement = ScrollMovement.Clamped }).Content!;
        navigation_menu.Add(new RowLayout { Spacing = 3, Align = new(0, 0.5f), FitsWidth = true });
        AddBuiltInTabs();
        foreach (var (name, tab) in earlyTabs)
            AddTab(name, tab);
        earlyTabs.Clear();
    }

    private void AddBuiltInTabs()
    {
        AddTab("Ads", content_ads);
        AddTab("Versions", content_versions);
        AddTab("Logs", content_logs);
        AddTab("Stats", new ContentStats());
        AddTab("SDK Debugging", content_sdk_debugging);
        AddTab("SDK Debugging Logs", new ContentText(TextKind.SDKLogs));
        Node.Add(new IntegrationTestController(AddTab(ContentIntegrationTest.TabName, new ContentIntegrationTest())));
        AddTab("Saved Data", new ContentSavedData(SnapshotStorageType.Local));
        if (SdkSettings.Current.SnapshotHost.Length > 0)
            AddTab("Saved Data Online", new ContentSavedData(SnapshotStorageType.Online));
        AddTab("General", new ContentGeneral());
        AddTab("A/B", new ContentAB());
    }

    /// <summary>The window's dot shows the first error, or else the last warning.</summary>
    private void UpdateWarningImage()
    {
        var worst = custom_tabs_buttons.Find(static button => button is { WarningEnabled: true, HasError: true })
            ?? custom_tabs_buttons.FindLast(static button => button.WarningEnabled);
        warningImage.Node.Active = worst != null;
        if (worst != null)
            warningImage.Color = worst.WarningColor;
    }

    private void UpdateSizes()
    {
        foreach (var tab in custom_tabs)
        {
            var frame = tab.Node.Rect!;
            frame.OffsetMax = new(frame.OffsetMax.X, -AboveTabs);
            frame.OffsetMin = new(0, BelowTabs);
        }
    }
}
