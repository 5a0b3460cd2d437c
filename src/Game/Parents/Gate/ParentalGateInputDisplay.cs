namespace Subscription.ParentalGate;

/// <summary>The boxes for the digits.</summary>
public sealed class ParentalGateInputDisplayController(IReadOnlyList<ParentalGateInputDisplayView> views)
{
    public void DisplayInput(string text)
    {
        for (var i = 0; i < views.Count; i++)
            views[i].DisplayInput(i < text.Length ? text[i].ToString() : "");
    }
}

/// <summary>One box: a dot until its digit is typed.</summary>
public sealed class ParentalGateInputDisplayView(UiImage dot, Label label)
{
    public void DisplayInput(string character)
    {
        dot.Node.Active = character.Length == 0;
        label.Text = character;
    }
}
