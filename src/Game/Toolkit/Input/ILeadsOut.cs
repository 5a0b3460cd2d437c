namespace Utility;

/// <summary>Buttons by which a child leaves a scene.</summary>
public interface ILeadsOut
{
    /// <summary>Off from the first click on: the scene is on its way out.</summary>
    bool AreButtonsInteractive { set; }
}
