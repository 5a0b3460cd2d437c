namespace Zudadezadar.Gameplay.Shared;

/// <summary>Leaves a stage out. One tap does, so it looks like a thing for grown-ups: small, grey and still.</summary>
public sealed class MilestoneSkipButton : Component
{
    public CustomButtonUI CustomButton => field ??= Get<CustomButtonUI>()!;

    public static MilestoneSkipButton Add(Node canvas) =>
        CustomButtonUI.Add(canvas, "Skip", Art.Ui.ButtonSkip, new(84, 84), at: new(-72, -72), anchor: new(1, 1)).Node.Add(new MilestoneSkipButton());
}
