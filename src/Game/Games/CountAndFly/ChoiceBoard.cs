namespace Activities.CountAndFly;

/// <summary>Hangs below a vehicle and offers up to three numbers.</summary>
public sealed class ChoiceBoard : Component
{
    private const float Between = 1.66f;
    private const float NumbersBelow = 1.38f;
    private const float AppearSeconds = 0.5f;
    private const float PulsePause = 0.8f;

    private Routine? pulsing;

    public required IReadOnlyList<CountAndFlyEquationObject> Equations { get; init; }

    public bool IsOpen { get; private set; }

    /// <summary>It was tapped and is gone.</summary>
    public event Action<CountAndFlyEquationObject>? OnClicked;

    /// <param name="at">Where its ropes are fixed.</param>
    public static ChoiceBoard Add(Node parent, Vector2 at, IReadOnlyList<int> numbers, SimpleColorType color, bool hangs, int order)
    {
        var node = parent.Add("Board", at.WithZ(0));
        var picture = node.Add("Picture", new(0, (4 - 128) / 100f, 0));
        string[] groups = hangs ? ["ropes", "board"] : ["board"];
        picture.AddParts(new DrawingName($"games/CountAndFly/tray-{numbers.Count}"), order, groups);
        var choices = numbers.Select((number, i) =>
        {
            var choice = CountAndFlyEquationObject.Add(node, $"Choice {number}", new((i - (numbers.Count - 1) / 2f) * Between, -NumbersBelow), color, order + 1, touchable: true);
            choice.TryChangerNumberValue(number);
            return choice;
        }).ToArray();
        return node.Add(new ChoiceBoard { Equations = choices });
    }

    /// <summary>Hidden until it is time.</summary>
    protected override void OnCreated()
    {
        foreach (var choice in Equations)
            choice.OnClick += () => Choose(choice);
        Node.Scale = Vector3.Zero;
    }

    public void SetEquationsActivity(bool active)
    {
        IsOpen = active;
        Node.ScaleTo(active ? 1 : 0, active ? AppearSeconds : AppearSeconds / 2, active ? Ease.OutBack : Ease.InBack).Play();
        if (!active)
            pulsing?.Stop();
    }

    /// <summary>One after the other, until one is chosen.</summary>
    public void StartPulsingEquations()
    {
        pulsing?.Stop();
        pulsing = Run(Pulse());
    }

    private void Choose(CountAndFlyEquationObject choice)
    {
        if (!IsOpen)
            return;
        IsOpen = false; // one at a time
        pulsing?.Stop();
        choice.StartShrinkTween(() => OnClicked?.Invoke(choice));
    }

    private IEnumerator<Wait?> Pulse()
    {
        while (IsOpen)
        {
            foreach (var choice in Equations)
            {
                choice.Pulse();
                yield return Yielder.WaitForSeconds(PulsePause);
            }
            yield return Yielder.WaitForSeconds(PulsePause);
        }
    }
}
