using Wumbles.DevTools;

namespace Utility;

/// <summary>
/// The developers' buttons at the right edge of the screen, which any part of the app can add to. They show while the
/// debug console is open, and only where the program that started the game allows it: players never see them.
/// </summary>
public sealed class CheatsMenu : MonoSingleton<CheatsMenu>
{
    private const string SwitchButtonPrefix = "Switch";
    private const float BottomPadding = 0.2f; // this and the next two are shares of the screen
    private const float MostHeight = 0.15f;
    private const float Width = 0.15f;
    private const int Order = 1000;

    private readonly OrderedDictionary<string, Cheat> cheats = new(StringComparer.OrdinalIgnoreCase);
    private Node? panel;
    private bool isHidden = true;
    private bool isAllowed;
    private bool isDebugConsoleOpened;

    public CheatsMenu() => Initialize();

    /// <summary>The switch included.</summary>
    public int CheatsCount => cheats.Count;

    public static void RegisterCheat(string name, Action onCheatButtonClick) => Instance.RegisterCheatAction(name, onCheatButtonClick);

    public static void RegisterCheatToggle(string name, Action<bool> onCheatButtonClick, bool isToggled) =>
        Instance.RegisterCheatToggle(name, onCheatButtonClick, isToggled ? CheatState.On : CheatState.Off);

    /// <summary>The button stays, for whoever registers under its name next.</summary>
    public static void ClearCheatActions(string name) => Instance.ClearCheatCallbacks(name);

    /// <summary>For programs that serve building the game.</summary>
    /// <param name="withoutConsole">Shows the menu right away.</param>
    public static void Allow(bool withoutConsole)
    {
        Instance.isAllowed = true;
        Instance.isDebugConsoleOpened |= withoutConsole;
        Instance.Refresh();
    }

    /// <summary>Lists the switch, which has to be the first.</summary>
    public void Initialize() => cheats.TryAdd(SwitchButtonPrefix, new(SwitchButtonPrefix, ChangeCheatsState, CheatState.Off));

    public void RegisterCheatAction(string name, Action action)
    {
        if (cheats.TryGetValue(name, out var cheat))
            cheat.RegisterClickAction(action);
        else
            cheats.Add(name, new(name, action));
        Refresh();
    }

    public void RegisterCheatToggle(string name, Action<bool> action, CheatState initState)
    {
        if (cheats.TryGetValue(name, out var cheat))
            cheat.RegisterToggleAction(action);
        else
            cheats.Add(name, new(name, action, initState));
        Refresh();
    }

    public void ClearCheatCallbacks(string name)
    {
        if (cheats.TryGetValue(name, out var cheat))
            cheat.ClearCallbacks();
    }

    /// <summary>Unfolds the list, or folds it.</summary>
    public void ChangeCheatsState(bool isOpen)
    {
        isHidden = !isOpen;
        Refresh();
    }

    public void SetDebugConsoleOpened() => SetOpened(true);

    public void SetDebugConsoleHidden() => SetOpened(false);

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        isDebugConsoleOpened |= DebugConsole.console_open;
    }

    protected override void OnEnabled()
    {
        DebugConsole.OnShow += SetDebugConsoleOpened;
        DebugConsole.OnHide += SetDebugConsoleHidden;
        Session.ScreenChanged += Refresh;
    }

    protected override void OnDisabled()
    {
        DebugConsole.OnShow -= SetDebugConsoleOpened;
        DebugConsole.OnHide -= SetDebugConsoleHidden;
        Session.ScreenChanged -= Refresh;
    }

    private void SetOpened(bool isOpened)
    {
        isDebugConsoleOpened = isOpened;
        Refresh();
    }

    private void Refresh()
    {
        panel?.Destroy(); // at the end of the step: this may be the work of one of its buttons
        panel = null;
        if (!isAllowed || !isDebugConsoleOpened)
            return;
        panel = Node.AddCanvas("Cheats", Order);
        var screen = Session.Screen.Size;
        var height = MathF.Min(screen.Y * (1 - BottomPadding) / CheatsCount, screen.Y * MostHeight);
        var place = new Vector2(screen.X * (1 - Width), screen.Y * BottomPadding);
        foreach (var (_, cheat) in cheats.Skip(1))
        {
            if (!isHidden)
                AddButton(cheat, place, new(screen.X * Width, height));
            place.Y += height;
        }
        AddButton(cheats[SwitchButtonPrefix], place, new(screen.X * Width, height));
    }

    private void AddButton(Cheat cheat, Vector2 corner, Vector2 size)
    {
        var node = panel!.AddUi(cheat.Name, size, corner, Vector2.Zero, Vector2.Zero);
        node.AddUiFill("Box", 2).Add(new UiImage { Color = Color.Hex("#3B2A4AD9"), Radius = 12 });
        node.AddUiFill("Name", 6).Add(new Label { Text = cheat.Name, Size = 28, MinSize = 12, Weight = 100, Color = Color.White, HasTags = false });
        node.Add(new UiButton()).Clicked += () =>
        {
            cheat.Activate();
            Refresh();
        };
    }
}
