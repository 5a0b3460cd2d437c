namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something that is put down, and may be taken up and put down again.</summary>
public interface ISpawningToolObject
{
    void OnSpawned();
}
