namespace Activities.CountAndFly;

/// <summary>Hangs below a vehicle and offers up to three numbers.</summary>
public sealed class ChoiceBoard : Component
{
    private const float Between = 1.66f;
    private const float NumbersBelow = 1.38f;
    private const float AppearSeconds = 0.5f;
    private const float PulsePause = 0.8f;
    private const float StandsBelow = -2.35f; // its lower edge, where it stands on the ground

    private Routine? pulsing;

    public required IReadOnlyList<AnswerNumber> Equations { get; init; }

    /// <summary>Of the whole board.</summary>
    public required float Scale { get; init; }

    public bool CanClickEquations { get; private set; }

    /// <summary>It has reached its place.</summary>
    public event Action<AnswerNumber>? OnClicked;

    /// <param name="at">Where its ropes are fixed.</param>
    public static ChoiceBoard Add(Node parent, Vector2 at, float scale, IReadOnlyList<int> numbers, SimpleColorType color, NumberPlace place, bool hangs, int order)
    {
        var node = parent.Add("Board", at.WithZ(0));
        var picture = node.Add("Picture", new(0, (4 - 128) / 100f, 0));
        if (!hangs)
            node.Add("Shadow", new(0, StandsBelow, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(3.2f, 0.5f), Order = order - 1 });
        string[] groups = hangs ? ["ropes", "board"] : ["board"];
        picture.AddParts(new DrawingName($"games/CountAndFly/tray-{numbers.Count}"), order, groups);
        var choices = numbers.Select((number, i) =>
            AnswerNumber.Add(node, new((i - (numbers.Count - 1) / 2f) * Between, -NumbersBelow), number, color, place, order + 1)).ToArray();
        return node.Add(new ChoiceBoard { Equations = choices, Scale = scale });
    }

    /// <summary>Shows the right number. Meanwhile no other one lights up.</summary>
    public IHintHandController? Hand { get; set; }

    /// <summary>Hidden until it is time.</summary>
    protected override void OnCreated()
    {
        foreach (var choice in Equations)
            choice.OnClick += () => Choose(choice, fromHand: false);
        Node.Scale = Vector3.Zero;
    }

    public void SetEquationsActivity(bool active)
    {
        CanClickEquations = active;
        Node.ScaleTo(active ? Scale : 0, active ? AppearSeconds : AppearSeconds / 2, active ? Ease.OutBack : Ease.InBack).Play();
        if (!active)
            StopEquationPulseRoutine();
    }

    /// <summary>One after the other, until one is chosen.</summary>
    public void StartPulsingEquations()
    {
        StopEquationPulseRoutine();
        pulsing = Run(Pulse());
    }

    public void StopEquationPulseRoutine() => pulsing?.Stop();

    public void Choose(AnswerNumber choice, bool fromHand)
    {
        if (!CanClickEquations)
            return;
        CanClickEquations = false; // one at a time
        StopEquationPulseRoutine();
        foreach (var other in Equations)
            other.IsInteractive = false;
        choice.FlyHome(fromHand, () => OnClicked?.Invoke(choice));
    }

    private IEnumerator<Wait?> Pulse()
    {
        while (CanClickEquations)
        {
            foreach (var choice in Equations)
            {
                while (Hand is { IsAlive: true })
                    yield return null;
                choice.Pulse();
                yield return Wait.Seconds(PulsePause);
            }
            yield return Wait.Seconds(PulsePause);
        }
    }
}
