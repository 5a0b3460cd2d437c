namespace Zudadezadar.Gameplay.Shared;

public interface IStoppable
{
    void Stop();
}
