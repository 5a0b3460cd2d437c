namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Its tip flies off at the cut.</summary>
public sealed class Nail : ToolTargetBase
{
    public required NailFallingAnimation NailFallingAnimation { get; init; }

    public bool IsCutted => IsCompleted;

    public void CutNail()
    {
        if (IsCutted)
        {
            Log.Warning($"Nail {Node.Name} is already cutted.");
            return;
        }
        NailFallingAnimation.PlayAnimation();
        TargetComplete();
    }
}
