/*
 * Holds the index of a chosen text and, while open, a separate canvas with a scrolling column of
 * one button per option. Clicking the object toggles that canvas; clicking a row closes it and
 * then sets Value, which updates the caption and raises Changed. The rows are built anew at each
 * opening, from the options and the value of that moment.
 */
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Shows the chosen one of several texts and, when clicked, all of them below it.</summary>
public sealed class Dropdown : Component, IClickHandler
{
    private const float MostRows = 5.5f; // half a row says that there is more

    private Node? list;
    private int value = -1;

    public required IReadOnlyList<string> Options { get; init; }

    /// <summary>Shows what was chosen.</summary>
    public required Label Caption { get; init; }

    public float RowHeight { get; init; } = 72;

    public Color ListColor { get; init; } = Color.White;

    public event Action<int>? Changed;

    public bool IsOpen => list.Exists();

    /// <summary>The chosen one's place in the list; -1 for none.</summary>
    public int Value
    {
        get => value;
        set
        {
            // Without options the upper limit is -1 too, so the result is -1.
            value = Math.Clamp(value, -1, Options.Count - 1);
            if (this.value == value)
                return;
            this.value = value;
            if (value >= 0)
                Caption.Text = Options[value];
            Changed?.Invoke(value);
        }
    }

    public void OnClicked(PointerEvent pointer)
    {
        if (IsOpen)
            Close();
        else
            Open();
    }

    public void Open()
    {
        if (IsOpen || Node.Rect is not { } frame)
            return;
        // On a canvas of its own: nothing may lie over the open list.
        var place = frame.OnScreen;
        // Sizes on the new canvas are in screen units: a frame 72 high that shows 144 high gives
        // 2, and the rows' text doubles with it.
        var zoom = place.Height / frame.Size.Y;
        var height = MathF.Min(Options.Count, MostRows) * RowHeight;
        list = Session.Scene.AddCanvas("options", 10000);
        var cover = list.AddUiFill("around");
        cover.Add(new UiImage { Color = Color.Clear });
        cover.Add(new UiButton()).Clicked += Close;
        // Opens upward if there is no room below: a frame from 300 to 372 with a list 396 high
        // gets top 768, so the list stands on the frame's upper edge.
        var top = place.Y - height >= 0 ? place.Y : place.Top + height;
        var window = list.AddUi("list", new(place.Width, height), new(place.X + place.Width / 2, top - height / 2), Vector2.Zero);
        window.Add(new UiImage { Color = ListColor, Radius = 20 });
        var view = window.AddScroll(new ScrollView { Horizontal = false });
        view.Content!.Add(new ColumnLayout { FitsHeight = true, Stretches = true });
        for (var i = 0; i < Options.Count; i++)
        {
            // The handler needs a copy: a for loop's variable is shared by all its lambdas and
            // would be Options.Count by the time of a click.
            var index = i;
            var row = view.Content.AddUi(Options[i], new(place.Width, RowHeight));
            row.Add(new UiImage { Color = i == value ? Caption.Color.WithAlpha(0.15f) : Color.Clear });
            row.Add(new UiButton()).Clicked += () =>
            {
                // Closed first, so that a handler of Changed can open it again.
                Close();
                Value = index;
            };
            row.AddUiFill("text", 16).Add(new Label { Text = Options[i], Size = Caption.Size * zoom, Weight = Caption.Weight, Color = Caption.Color, MinSize = 12, HasTags = false });
        }
        list.Wake();
    }

    public void Close()
    {
        list?.Destroy();
        list = null;
    }

    /// <summary>
    /// The list hangs on a canvas of its own, not below this object, so it has to be taken away
    /// explicitly.
    /// </summary>
    protected internal override void OnDisabled() => Close();
}
