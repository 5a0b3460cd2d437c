namespace Zudadezadar;

public enum GameObjectState
{
    Active = 0,
    Inactive = 1,
}

/// <summary>How some objects must be: seen, or not.</summary>
public sealed record ConditionCheck(GameObjectState GameObjectRequiredState, params IReadOnlyList<Node> GameObjects)
{
    public bool IsMet() => GameObjects.All(thing => thing.ActiveInTree == (GameObjectRequiredState == GameObjectState.Active));
}

/// <summary>Met if all these objects are as they must be.</summary>
public sealed class GameObjectStateCondition(params IReadOnlyList<ConditionCheck> conditionChecks) : ICondition
{
    public bool IsConditionMet() => conditionChecks.All(static check => check.IsMet());
}
