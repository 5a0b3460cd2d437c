namespace Cutscenes;

/// <summary>A cutscene that shows what the game has drawn by lot.</summary>
public interface IDataInjector<in T>
{
    void InjectData(T data);
}
