namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something that cuts.</summary>
public interface ICutter
{
    event Action? OnCutted;
}
