namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something in a palette. Only the tool in use answers fingers, so several may share one area.</summary>
public interface IDecorationTool
{
    void StartTool();

    void StopTool();

    /// <summary>Takes away what was made with it.</summary>
    void ResetTool();
}
