namespace Zudadezadar.Gameplay.Shared;

/// <summary>Leaves a stage out. One tap does, so it looks like a thing for grown-ups: small, grey and still.</summary>
public sealed class MilestoneSkipButton : Component
{
    public CustomButtonUI CustomButton => field ??= Get<CustomButtonUI>()!;

    /// <summary>Off for moments that nobody should skip.</summary>
    public bool IsSkipAllowed
    {
        get;
        set
        {
            field = value;
            Update();
        }
    } = true;

    /// <summary>While a skip goes on. Small children drum: that leaves out one stage, not all of them.</summary>
    public bool IsResting
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    public static MilestoneSkipButton Add(Node canvas) =>
        CustomButtonUI.Add(canvas, "Skip", Art.Ui.ButtonSkip, new(84, 84), at: new(-72, -72), anchor: new(1, 1)).Node.Add(new MilestoneSkipButton());

    private void Update() => CustomButton.SetButtonInteractable(IsSkipAllowed && !IsResting);
}
