/*
 * Fills the gallery's section on panels that size themselves and on buttons that lead somewhere.
 * Add places the fields, and each helper builds its nodes first and then adds the component that
 * refers to them. The links lead nowhere here: their callbacks change a text or a mark in the same
 * field. The counter alone reaches beyond its field, with a spectator on the scene that watches
 * the buttons of the page.
 */
using MainMap;
using static Wumbles.Playground.ToolkitGalleryScene;

namespace Wumbles.Playground;

/// <summary>Panels that fit their content, and buttons that know where they lead.</summary>
internal static class ToolkitGalleryPanels
{
    private const float Width = 423;
    private static readonly Color ink = Color.Hex("#3B2A4A");

    public static void Add(ToolkitGalleryPage page, Node scene)
    {
        page.Section("Panels and links", Art.Ui.PillSky);
        AddNote(page.Add("AdjustRectToText", 882).Ui);
        AddStack(page.Add("SimpleVerticalLayout", Width).Ui);
        AddLink(page.Add("ActivityLinkButton", Width).Ui);
        AddSuggestion(page.Add("CategorySuggestionButton", Width).Ui);
        AddCounter(page.Add("EventSpectator", Width).Ui, scene);
        // The callback ignores its result, as the popup is what is to be seen.
        AddButton(page.Add("AssetLoaderPopup", Width).Ui, "Load a pack").OnClick += () => AssetLoaderPopup.LoadBundle("Toys", static _ => { });
    }

    /// <summary>
    /// Returns the button component and not its node, so that the caller can attach to OnClick at
    /// once.
    /// </summary>
    private static AnimatableButton AddButton(Node ui, string text)
    {
        var button = ui.AddUi("Button", new(330, 120)).Add(new UiImage { Sprite = Art.Ui.PillCream }).Node;
        button.AddUiFill("Text").Add(new Label { Text = text, Size = 44, Weight = 120, Color = ink });
        return button.Add(new AnimatableButton());
    }

    private static void AddNote(Node ui)
    {
        var paper = ui.AddUi("Note", new(780, 100));
        paper.Add(new UiImage { Color = Color.White, Radius = 24 });
        var field = paper.Add(new TextField { HasLines = true, Placeholder = "Write some lines" });
        // MinHeight equals the paper's first height, so it does not jump when empty. The limit of
        // 260 keeps it inside the field's 320.
        paper.Add(new AdjustRectToText { InputField = field, MinHeight = 100, MaxHeight = 260, Padding = 40 });
    }

    private static void AddStack(Node ui)
    {
        // The pivot is the middle of the upper edge, so the stack grows downwards from a fixed
        // top. It starts with no height, which the layout supplies: three slices need 10 + 3 * 70
        // + 2 * 10 + 10 = 250.
        var stack = ui.AddUi("Stack", new(300, 0), new(0, 130), pivot: new(0.5f, 1));
        stack.Add(new UiImage { Color = Color.Hex("#E8CBA6"), Radius = 20 });
        stack.Add(new SimpleVerticalLayout { Spacing = 10, TopPadding = 10, BotPadding = 10 });
        DrawingName[] foods = [Art.Foods.Bread, Art.Foods.Cheese, Art.Foods.Lettuce];
        var slices = foods.Select(food => stack.AddImage(food.Path, food, size: new(80, 70)).Node).ToArray();
        // Switches the middle slice off and on, which makes the layout close and reopen the space.
        stack.Add(new Every(1.2f, () => slices[1].Active = !slices[1].Active));
    }

    private static void AddLink(Node ui)
    {
        var button = ui.AddUi("Link", new(330, 260));
        var plate = button.AddUi("Plate", new(250, 190), new(0, 30)).Add(new UiImage { Radius = 30 });
        var icon = button.AddImage("Icon", Art.ItemStar, new(0, 30), new(170, 170));
        var name = button.AddUi("Name", new(330, 60), new(0, -100)).Add(new Label { Size = 38, Weight = 120 });
        var link = button.Add(new ActivityLinkButton { IconImage = icon, ActivityNameText = name });
        // Takes the second entry, so the catalogue needs at least two. It is set before the
        // plate's colour is read from it.
        link.LinkedActivity = ActivityCatalogue.Make()[1].Data;
        plate.Color = link.LinkedActivity.AccentColor;
        // The callback only writes the activity's name with an exclamation mark, so the gallery
        // stays open.
        link.Initialize(activity => name.Text = $"{activity.DisplayName}!");
    }

    private static void AddSuggestion(Node ui)
    {
        var tab = ui.AddImage("Tab", Art.Ui.PlateSky, size: new(200, 200)).Node;
        var mark = tab.AddImage("Mark", Art.ItemStar, new(-10, -10), new(90, 90), Vector2.One);
        // The star overlaps the tab's upper right corner; a touch there must still reach the
        // button.
        mark.CatchesTouches = false;
        var button = tab.Add(new CategorySuggestionButton { BranchName = BranchName.Mindfulness });
        // Read from the right: the flag is flipped, and its new value also shows or hides the
        // mark. The line below sets the mark once to match the flag's first value.
        button.OnClick += () => mark.Node.Active = button.IsSuggestionAvailable = !button.IsSuggestionAvailable;
        mark.Node.Active = button.IsSuggestionAvailable;
    }

    /// <summary>Counts what is pressed and scrolled on this page.</summary>
    private static void AddCounter(Node ui, Node scene)
    {
        var number = ui.AddUiFill("Number").Add(new Label { Text = "0", Size = 120, Weight = 140, Color = ink });
        var spectator = scene.Add(new EventSpectator());
        // Each observed event raises this value, and its change handler writes the label, so the
        // spectator knows nothing of the text.
        var count = new Observable<int>(0);
        count.OnValueChanged += value => number.Text = $"{value}";
        // With an interval this long the action cannot come round a second time, so observing is
        // not begun twice and no press counts double. Leaving it to the timer also keeps the
        // collecting out of the building of the page.
        ui.Add(new Every(float.MaxValue, () =>
        {
            spectator.CollectButtonsInScene();
            spectator.BeginObserving(_ => count.Value++);
        }));
    }
}
