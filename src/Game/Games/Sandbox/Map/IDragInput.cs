namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Who pulls at something, asked in each step.</summary>
public interface IDragInput
{
    bool TryGetInput(out DragInputData data);
}
