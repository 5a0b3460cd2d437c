namespace Subscription.ParentalGate;

/// <summary>The boxes for the digits.</summary>
public sealed class ParentalGateInputDisplayController(IReadOnlyList<ParentalGateInputDisplayView> views)
{
    public void DisplayInput(string text)
    {
        for (var i = 0; i < views.Count; i++)
            views[i].DisplayInput(i < text.Length ? text[i].ToString() : "");
    }

    public void ShowRefused(bool isRefused)
    {
        foreach (var view in views)
            view.ShowRefused(isRefused);
    }
}

/// <summary>One box: a dot until its digit is typed.</summary>
public sealed class ParentalGateInputDisplayView(UiImage frame, UiImage dot, Label label)
{
    public static readonly Color FrameColor = Color.Hex("#E3C8A4");

    public void ShowRefused(bool isRefused) => frame.Color = isRefused ? Palette.Tangerine : FrameColor;

    public void DisplayInput(string character)
    {
        dot.Node.Active = character.Length == 0;
        label.Text = character;
    }
}
