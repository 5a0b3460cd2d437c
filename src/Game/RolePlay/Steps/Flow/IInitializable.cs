namespace Zudadezadar.Gameplay.Shared;

public interface IInitializable
{
    void Initialize();
}
