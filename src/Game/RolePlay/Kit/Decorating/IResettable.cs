namespace Zudadezadar.Gameplay.Shared;

/// <summary>Goes back to what it was before the child began.</summary>
public interface IResettable
{
    void ResetObject();
}
