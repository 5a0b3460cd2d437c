using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Wumbles.DevTools;

/// <summary>
/// The hidden console for those who test the app: tabs, a line for commands, and the log since the program began. Seven
/// taps and a code from the settings open it. Without such a code there is nothing to tap on.
/// </summary>
public sealed partial class DebugConsole : Singleton<DebugConsole>
{
    public const string KEY_SAVED_STATE = "debug_console_enabled";
    public const int CLICK_THRESHOLD = 7;
    public const int INPUT_ACTIVATION_LIMIT = 15;
    public const string TimeFormat = "yyyy-MM-dd HH:mm:ss.fff";

    private const int MostKeys = 5;
    private const int Order = 9000; // over all of the game, ads included

    /// <summary>For what a tester has just asked for here.</summary>
    public const int OrderAbove = Order + 1;

    /// <summary>What others may ask for before there is a console.</summary>
    private sealed class State
    {
        public readonly List<string> HashKeys = new(MostKeys);
        public readonly Queue<DebugLog> LogsQueue = new();
        public Action? OnShow;
        public Action? OnHide;
        public bool IsOpen;
        public bool IsListening;

        public State()
        {
            if (SdkSettings.Current.ConsoleCodeDigest is { Length: > 0 } digest)
                HashKeys.Add(digest.ToLowerInvariant());
        }
    }

    private readonly string application_text = $"Game ID: {SystemUtils.GetBundleID()}, v:{GeneratorConstants.VERSION}\n";
    private ActionButton action_button = null!;
    private Node? consoleContainer; // with the next two, built when someone opens it for the first time
    private TextField? input_field;
    private Label? txtGameInfo;
    private bool input_active;
    private double input_timeout;

    private static State Current => Session.Current.Get<State>();

    public static DebugConsole? instance => Instance;

    public static bool console_open => Current.IsOpen;

    public bool console_active => console_open;

    public static event Action? OnShow
    {
        add => Current.OnShow += value;
        remove => Current.OnShow -= value;
    }

    public static event Action? OnHide
    {
        add => Current.OnHide += value;
        remove => Current.OnHide -= value;
    }

    public Console console { get; } = new();

    private static DebugConsole Live => Instance
        ?? throw new InvalidOperationException($"There is no console yet. {nameof(SdkServices)} makes it; look whether {nameof(DebugConsole)}.{nameof(instance)} is there.");

    /// <summary>Adds a page. Its parts are made when it is first shown.</summary>
    public static T AddTab<T>(string _name, T _tab) where T : ConsoleTab => Live.console.AddTab(_name, _tab);

    public static void RemoveTab(string _name) => Live.console.RemoveTab(_name);

    /// <summary>Accepts another code.</summary>
    /// <param name="_hashKey">Its SHA-512 digest in lower-case hex digits.</param>
    public static void AddHashKey(string _hashKey)
    {
        if (Current.HashKeys.Count >= MostKeys)
            NobiLogger.LogWarning("Can`t add more than 5 hashKeys");
        else
            Current.HashKeys.Add(_hashKey);
    }

    /// <summary>The page of ads shows the latest answers of the parents.</summary>
    public static void RefreshAds() => Instance?.console.content_ads.UpdateInfo();

    /// <summary>The page of ads tells which one was seen last.</summary>
    public static void UpdateLastAdInfo(string _ad_network, string _ad_type, bool _reward_given) => Instance?.console.content_ads.UpdateLastAdInfo(
        $"Last completed ad info:\nAd network: {_ad_network}\nAd type: {_ad_type}\nReward given: {_reward_given}\n");

    public static string ComputeHash(string _data) => Convert.ToHexStringLower(SHA512.HashData(Encoding.UTF8.GetBytes(_data)));

    public void Show()
    {
        if (console_open)
            return;
        BuildWindow();
        Current.IsOpen = true;
        consoleContainer!.Active = true;
        input_field!.Node.Active = true;
        SavedData.SetInt(KEY_SAVED_STATE, 1);
        CheatsMenu.Allow(withoutConsole: false);
        Raise(Current.OnShow);
        ShowWaitingLogs();
    }

    /// <summary>For tools that serve building the game, which need no code.</summary>
    public void Toggle()
    {
        if (console_open)
            Close();
        else
            Show();
    }

    /// <summary>Hides the window or the field for the code.</summary>
    public void Close(string _command = "")
    {
        Hide();
        SavedData.SetInt(KEY_SAVED_STATE, 0);
        Raise(Current.OnHide);
    }

    protected override void ValidAwake()
    {
        action_button = new(Session);
        ContentGeneral.Init();
    }

    protected override void OnStarted()
    {
        AddCommand("close", "Closes console", Close, false);
        AddCommand("help", "List of all commands", ListAllCommands, false);
        Hide();
        // Without a code it could only have been opened from a tool for developers, which will do so again.
        if (Current.HashKeys.Count > 0 && SavedData.GetIntOrDefault(KEY_SAVED_STATE) > 0)
            Show();
    }

    protected override void OnStep()
    {
        var state = Current;
        if (state.IsOpen)
            UpdateGameInfo();
        if (state.IsOpen || state.HashKeys.Count == 0)
            return;
        action_button.CountTaps();
        TryShow();
        if (!input_active)
            return;
        input_timeout -= Time.UnscaledDelta;
        if (input_timeout <= 0)
            Close();
    }

    private void TryShow()
    {
        if (input_active || action_button.ActionCounted < CLICK_THRESHOLD)
            return;
        action_button.Reset();
        ShowUnlockField();
    }

    private void ShowUnlockField()
    {
        BuildWindow();
        input_field!.Node.Active = true;
        input_field.Focus();
        input_active = true;
        input_timeout = INPUT_ACTIVATION_LIMIT;
    }

    private void Hide()
    {
        action_button.Reset();
        input_active = false;
        Current.IsOpen = false;
        if (input_field == null)
            return;
        consoleContainer!.Active = false;
        input_field.Node.Active = false;
        input_field.Text = ""; // a code half typed is nobody's business
    }

    private void UpdateGameInfo() => txtGameInfo!.Text = string.Create(CultureInfo.InvariantCulture,
        $"{application_text}Scene ID: {Session.Scene.Name}\nCurrent time: {Session.Clock.Calendar().LocalDateTime.ToString(TimeFormat, CultureInfo.InvariantCulture)}   FPS: {(int)MathF.Round(1 / Session.Clock.FrameSeconds)}");

    private void BuildWindow()
    {
        if (consoleContainer != null)
            return;
        var ground = Node.AddCanvas("Console", Order).AddConsoleGround();
        consoleContainer = ground.AddUiFill("Window");
        consoleContainer.Active = false;
        consoleContainer.Add(new UiImage { Color = ConsoleParts.PanelColor });
        txtGameInfo = consoleContainer.AddUi("Info", new(600, 52), new(8, -2), new(0, 1), new(0, 1)).Add(ConsoleParts.Text(""));
        txtGameInfo.Wraps = false;
        consoleContainer.Add(console);
        console.Build();
        PackageVersions.Init();
        var field = ground.AddUi("Input", new(360, 38), new(8, 6), Vector2.Zero, Vector2.Zero);
        field.Add(new UiImage { Color = ConsoleParts.BoxColor, Radius = 6 });
        input_field = field.Add(ConsoleParts.Field());
        input_field.Ended += OnInputFieldChange;
        field.Active = false;
        ground.Parent!.Wake();
    }

    private void Raise(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Session.Guard(listener, nameof(DebugConsole));
    }
}
