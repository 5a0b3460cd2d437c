/*
 * Builds a tab of small tools and keeps their captions in step with the state behind them. The pop
 * up's switch lives in SavedData, so Init, which is static and needs no tab, can bring the pop up
 * back at start. Game speed lives in Time.Scale, and both the field and the two buttons write to
 * it within the same limits. The hit box marks are nodes this tab adds to other objects' buttons,
 * so it remembers them in hitboxes to take them away again.
 */
using System.Globalization;
using Wumbles.Analytics.Performance;

namespace Wumbles.DevTools;

/// <summary>Small tools: what build this is, how fast the game runs, and where its buttons can be touched.</summary>
public sealed class ContentGeneral : ConsoleTab
{
    private const string SAVED_DATA_KEY = "nobi_perfomance_monitor_enabled";
    private const string ICONS_NAME_PATH = "nobi_debug_icons_names";
    private const float SlowestSpeed = 0.25f;
    private const float FastestSpeed = 5;
    private const float SpeedStep = 0.5f;
    private const float CopiedSeconds = 3;
    private const int PopUpOrder = 9600;

    private static readonly string buildInfo =
        $"Build Generator: '{GeneratorConstants.GENERATOR_NAME}'\nBranch: '{GeneratorConstants.BRANCH_NAME}'\nCommit id: '{GeneratorConstants.COMMIT_ID}'";

    private readonly List<Node> hitboxes = [];
    private Label performanceMonitorEnableButtonText = null!;
    private Label copyInfoText = null!;
    private TextField gameSpeedInput = null!;

    /// <summary>
    /// Only a stored 1 reads as on. Setting it just saves the choice; showing or hiding the pop up
    /// is a separate call, as in OnClick.
    /// </summary>
    public static bool PopUpEnabled
    {
        get => SavedData.GetIntOrDefault(SAVED_DATA_KEY) == 1;
        set => SavedData.SetInt(SAVED_DATA_KEY, value ? 1 : 0);
    }

    private static string PopUpCaption => PopUpEnabled ? "Disable Pop Up" : "Enable Pop Up";

    /// <summary>When the console starts.</summary>
    public static void Init()
    {
        if (PopUpEnabled)
            EnablePopUp("");
        DebugConsole.AddCommand("performance", "Enables performance graph", EnablePopUp, true);
    }

    /// <summary>
    /// The argument is ignored; it is there to fit the command's signature. Showing the pop up this
    /// way leaves the saved choice as it was.
    /// </summary>
    public static void EnablePopUp(string _) => PerformancePopUp.Show(PopUpOrder);

    public static void DisablePopUp() => PerformancePopUp.Hide();

    /// <summary>Marks all that can be clicked on, except for the console.</summary>
    public void TryShowAllButtonsClickArea()
    {
        // Old marks go first, so pressing Show twice doesn't lay one over the other.
        RemoveAllHitboxes();
        // If there is no instance this is null, and then no kept root is left out below.
        var services = Nobiworks.instance?.Node;
        // An area is dropped only if it spans the screen both ways: on a 1080 x 1920 screen one of
        // 1080 x 200 still gets a mark. Distinct is for nodes with several click handlers. ToArray
        // ends the walk through the tree before the loop adds nodes to it.
        var buttons = Session.Kept.Children.Where(child => child != services).Append(Session.Scene)
            .SelectMany(static root => root.AllBelow<IClickHandler>()).OfType<Component>()
            .Where(button => button.IsActiveAndEnabled && button.Node.Rect is { } area && !(area.OnScreen.Width >= Session.Screen.Width && area.OnScreen.Height >= Session.Screen.Height)).Select(static button => button.Node).Distinct().ToArray();
        foreach (var button in buttons)
        {
            var mark = button.AddUiFill("HitBox");
            // The mark must not push the button's own content about, nor take the touches meant
            // for the button.
            mark.Rect!.IgnoresLayout = true;
            mark.Add(new UiImage { Color = ConsoleParts.Red.WithAlpha(0.35f), CatchesTouches = false });
            hitboxes.Add(mark);
        }
    }

    public void RemoveAllHitboxes()
    {
        foreach (var mark in hitboxes)
            mark.Destroy();
        hitboxes.Clear();
    }

    protected override void Build()
    {
        List.AddText(buildInfo);
        copyInfoText = List.AddRow().AddButton("Copy Info", () => Run(CopyInfo())).Caption;

        var speed = List.AddRow();
        speed.AddCell("Game speed", 90);
        speed.AddButton("-", DecreaseGameSpeed, 30);
        gameSpeedInput = speed.AddField("", 70);
        // Written in the invariant culture because ChangeGameSpeed reads it back that way.
        gameSpeedInput.Text = Time.Scale.ToString(CultureInfo.InvariantCulture);
        gameSpeedInput.Ended += ChangeGameSpeed;
        speed.AddButton("+", IncreaseGameSpeed, 30);

        var performance = List.AddRow();
        performance.AddCell("Performance", 90);
        performanceMonitorEnableButtonText = performance.AddButton(PopUpCaption, OnClick, 130).Caption;

        var icons = List.AddRow();
        icons.AddCell("App icon", 90);
        var alternativeIconsDropdown = icons.AddDropdown(["Default", .. LoadTextureNames()], width: 160);
        icons.AddButton("Apply", () => NobiLogger.Log(
            $"[AlternateIconManager] Native call to set icon '{alternativeIconsDropdown.Options[alternativeIconsDropdown.Value]}' triggered. (This only works on iOS devices)."));

        var buttons = List.AddRow();
        buttons.AddCell("Hit boxes", 90);
        buttons.AddButton("Show", TryShowAllButtonsClickArea, 70);
        buttons.AddButton("Remove", RemoveAllHitboxes, 70);
    }

    protected override void OnShown()
    {
        // The saved choice is read again, and the copy caption reset, so a tab reopened within the
        // three seconds of CopyInfo doesn't still say "Copied!".
        performanceMonitorEnableButtonText.Text = PopUpCaption;
        copyInfoText.Text = "Copy Info";
    }

    private void OnClick()
    {
        PopUpEnabled = !PopUpEnabled;
        if (PopUpEnabled)
            EnablePopUp("");
        else
            DisablePopUp();
        performanceMonitorEnableButtonText.Text = PopUpCaption;
    }

    private IEnumerator<Wait?> CopyInfo()
    {
        copyInfoText.Text = "Copied!";
        Session.Get<Clipboard>().Write(buildInfo);
        yield return Wait.Seconds(CopiedSeconds);
        copyInfoText.Text = "Copy Info";
    }

    private void ChangeGameSpeed(string value)
    {
        // NaN has to be turned away here because Math.Clamp would let it through. A comma counts
        // as a thousands separator, so "1,5" reads as 15 and ends up as 5. Unreadable input leaves
        // the speed alone.
        if (!float.TryParse(value, CultureInfo.InvariantCulture, out var speed) || float.IsNaN(speed))
            return;
        Time.Scale = Math.Clamp(speed, SlowestSpeed, FastestSpeed);
        // Puts the speed really in force in place of what was typed, such as 5 for 20.
        gameSpeedInput.Text = Time.Scale.ToString(CultureInfo.InvariantCulture);
    }

    private void IncreaseGameSpeed() => UpdateGameSpeed(SpeedStep);

    private void DecreaseGameSpeed() => UpdateGameSpeed(-SpeedStep);

    /// <summary>
    /// Steps count from the clamped value: from 1 two presses of "-" give 0.50 and 0.25, and "+"
    /// then gives 0.75, not 0.50.
    /// </summary>
    private void UpdateGameSpeed(float change)
    {
        Time.Scale = Math.Clamp(Time.Scale + change, SlowestSpeed, FastestSpeed);
        gameSpeedInput.Text = Time.Scale.ToString("0.00", CultureInfo.InvariantCulture);
    }

    private string[] LoadTextureNames()
    {
        var path = Path.Combine(Session.Options.ContentFolder, "config", ICONS_NAME_PATH + ".txt");
        // A Windows line end splits into an empty piece, which is dropped like blank lines.
        // Without the file the dropdown has just "Default".
        return File.Exists(path) ? File.ReadAllText(path).Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries) : [];
    }
}
