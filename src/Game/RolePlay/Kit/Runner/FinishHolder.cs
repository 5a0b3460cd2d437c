namespace Zudadezadar.Gameplay.Shared;

/// <summary>What stands at the end of a run.</summary>
public sealed class FinishHolder(Node finishObject)
{
    public Node FinishObject { get; } = finishObject;

    public void HideFinish() => FinishObject.Active = false;

    /// <summary>Where it stands.</summary>
    public void ShowFinish() => FinishObject.Active = true;

    public void ShowFinish(float x)
    {
        FinishObject.WorldPosition = FinishObject.WorldPosition with { X = x };
        ShowFinish();
    }

    public void MoveToFinish(Node transformToMove, float distanceFromFinish) =>
        transformToMove.WorldPosition = transformToMove.WorldPosition with { X = FinishObject.WorldPosition.X - distanceFromFinish };
}
