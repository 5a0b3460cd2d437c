/*
 * Offers the answers to a sum and reports the one that is tapped. Init sets the size and hides the
 * board, EnableChoices borrows the numbers and lays them out, and SetEquationsActivity lets the
 * board grow or fold. PulseMenusAndEquations then draws the eye until Choose locks the board, lets
 * the number shrink and raises OnClicked. The vehicle listens there: it has a wrong number
 * removed, or folds the board and gives the numbers back.
 */
using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>Hangs below a vehicle and offers up to three numbers.</summary>
public sealed class ChoiceBoard : Component
{
    public const int Order = 26;

    private const float Between = 1.66f;
    private const float WidthForOne = 3;
    private const float Height = 2.6f; // with a finger's width above and below
    private const float NumbersBelow = 1.38f;
    private const float AnimationDurationEquationsBackground = 0.8f;
    private const float FoldSeconds = 0.25f;
    private const float PulseSeconds = 0.8f; // from one number to the next
    private const float RoundPause = 0.05f;
    private const float StandsBelow = -2.35f; // its lower edge, where it stands on the ground
    private const float ScaleOnGround = 0.95f;

    private static readonly DrawingName[] trays = [Pictures.Tray1, Pictures.Tray2, Pictures.Tray3];

    private readonly List<AnswerNumber> equations = [];
    private Routine? pulseRoutine;
    /// <summary>
    /// Kept so that numbers borrowed later get the same rim.
    /// </summary>
    private SimpleColorType borderColor;
    private float scale;

    public required CountAndFlyObjectFactory ObjectFactory { get; init; }

    public required Node Picture { get; init; }

    public required ScalePulse ScalePulse { get; init; }

    /// <summary>On the ground.</summary>
    public required Node Shadow { get; init; }

    public IReadOnlyList<AnswerNumber> Equations => equations;

    /// <summary>
    /// True from when the board has grown until a number is chosen or the board begins to fold.
    /// </summary>
    public bool CanClickEquations { get; private set; }

    /// <summary>From when it begins to grow.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Shows the right number. Meanwhile no other one lights up.</summary>
    public IHintHandController? Hand { get; set; }

    public event Action<AnswerNumber>? OnClicked;

    /// <param name="at">Where its ropes are fixed.</param>
    public static ChoiceBoard Add(Node parent, Vector2 at, CountAndFlyObjectFactory factory)
    {
        var node = parent.Add("Board", at.WithZ(0));
        var shadow = node.Add("Shadow", new(0, StandsBelow, 0));
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(3.2f, 0.5f), Order = Order - 1 });
        var picture = node.Add("Picture", new(0, (4 - 128) / 100f, 0)).AddParts(trays[^1], Order);
        return node.Add(new ChoiceBoard
        {
            ObjectFactory = factory,
            Picture = picture,
            ScalePulse = picture.Add(new ScalePulse { ScaleAmplitude = 0.02f, SelfStart = false }),
            Shadow = shadow,
        });
    }

    /// <summary>Hidden until it is time.</summary>
    /// <param name="size">Of the whole board.</param>
    public void Init(float size, bool hangs)
    {
        scale = size * (hangs ? 1 : ScaleOnGround);
        Node.Scale = Vector3.Zero;
        // Redraw swaps the sprites of the parts and leaves their nodes, so the ropes stay hidden
        // when the tray changes.
        Picture.Part("ropes").Active = hangs;
        Shadow.Active = !hangs;
    }

    public void EnableChoices(int result, (int Lowest, int Highest) validNumberRange, int choiceCount)
    {
        // With choiceCount 3, result 5 and a range of 1 to 10, two of the other nine are drawn,
        // and 5 joins them before the shuffle. A narrow range gives fewer.
        var wrong = CountAndFlyMathUtils.GetDistinctWrongAnswers(choiceCount - 1, validNumberRange.Lowest, validNumberRange.Highest, result);
        TrySetEquations([.. wrong.Append(result).Shuffled()]);
        SetCurrentBorderSprite(borderColor);
        UpdateActiveEquationsAndBackgrounds();
    }

    public void SetCurrentBorderSprite(SimpleColorType color)
    {
        borderColor = color;
        foreach (var choice in equations)
            choice.ChangeColor(color);
    }

    /// <summary>Those that are left lie on a board that is just wide enough.</summary>
    public void UpdateActiveEquationsAndBackgrounds()
    {
        // Remove does not lay out the rest again, so this has to follow it before the board is
        // shown.
        TrySetSpecificEquationBackgroundGoState(equations.Count);
        UpdateEquationPositions();
    }

    public void SetEquationsActivity(bool active, Action? onDone = null)
    {
        IsOpen = active;
        // Taps wait until the board has grown; when it folds they are shut off from the start.
        SetInteractive(false);
        Node.ScaleTo(active ? scale : 0, active ? AnimationDurationEquationsBackground : FoldSeconds, active ? Ease.OutBack : Ease.InBack).Play(() =>
        {
            // Before onDone, so that a caller can start the pulsing from there: Pulse ends at once
            // while CanClickEquations is false.
            SetInteractive(active);
            onDone?.Invoke();
        });
        if (!active)
            PulseMenusAndEquations(false);
    }

    /// <summary>The board breathes, and its numbers light up in turn: now one of them is wanted.</summary>
    public void PulseMenusAndEquations(bool pulse)
    {
        PulseMenus(pulse);
        if (pulse)
            StartPulsingEquations();
        else
            StopEquationPulseRoutine();
    }

    public void Choose(AnswerNumber choice)
    {
        if (!CanClickEquations)
            return;
        SetInteractive(false); // one at a time
        // Must stop before OnClicked: its listener takes numbers out of the list that Pulse is
        // going through, and the foreach would then throw.
        PulseMenusAndEquations(false);
        choice.Shrink(() => OnClicked?.Invoke(choice));
    }

    /// <summary>It was wrong. The others stay.</summary>
    public void Remove(AnswerNumber choice)
    {
        equations.Remove(choice);
        choice.ReturnToFactory();
    }

    public void TryReturnEquationsToFactory()
    {
        foreach (var choice in equations)
            choice.ReturnToFactory();
        equations.Clear();
    }

    private void SetInteractive(bool isInteractive)
    {
        CanClickEquations = isInteractive;
        foreach (var choice in equations)
            choice.IsInteractive = isInteractive;
    }

    private void TrySetEquations(IReadOnlyList<int> numbers)
    {
        // The list must be empty by now: new numbers go to its end, but InitCountAndFlyObjects
        // hands out the values from index 0.
        equations.AddRange(ObjectFactory.GetObjects<AnswerNumber>(EquationObjectType.Equation, Node, numbers.Count));
        InitCountAndFlyObjects(numbers);
    }

    private void InitCountAndFlyObjects(IReadOnlyList<int> numbers)
    {
        for (var i = 0; i < numbers.Count; i++)
            equations[i].Init(this, numbers[i]);
    }

    /// <summary>
    /// The count runs from 1 to 3, with a tray for each. The vehicle has only wrong numbers removed
    /// singly, so the right one keeps it from reaching 0.
    /// </summary>
    private void TrySetSpecificEquationBackgroundGoState(int count) => Picture.Redraw(trays[count - 1]);

    private void UpdateEquationPositions()
    {
        // Centred about the ropes: three lie at -1.66, 0 and 1.66, two at -0.83 and 0.83, one at
        // 0. A lone number gets an area 3 wide.
        for (var i = 0; i < equations.Count; i++)
            equations[i].LieAt(new((i - (equations.Count - 1) / 2f) * Between, -NumbersBelow, 0), new(equations.Count == 1 ? WidthForOne : Between, Height));
    }

    private void PulseMenus(bool pulse)
    {
        if (pulse)
        {
            ScalePulse.StartPulsing();
            return;
        }
        ScalePulse.StopPulsing();
        ScalePulse.ResetSavedScale();
    }

    /// <summary>One after the other, until one is chosen.</summary>
    private void StartPulsingEquations()
    {
        // Else two rounds could run side by side.
        StopEquationPulseRoutine();
        pulseRoutine = Run(Pulse());
    }

    private void StopEquationPulseRoutine() => pulseRoutine?.Stop();

    private IEnumerator<Wait?> Pulse()
    {
        while (CanClickEquations)
        {
            foreach (var choice in equations)
            {
                // Asked before each number, so a hand that appears in mid-round holds up the next
                // one.
                while (Hand is { IsAlive: true })
                    yield return null;
                choice.Pulse();
                yield return Wait.Seconds(PulseSeconds);
            }
            yield return Wait.Seconds(RoundPause);
        }
    }
}
