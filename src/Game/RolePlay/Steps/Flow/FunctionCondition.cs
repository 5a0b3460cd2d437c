namespace Zudadezadar.Gameplay.Shared;

/// <summary>Any question, asked when its turn comes.</summary>
public sealed class FunctionCondition(Func<bool> isMet) : ICondition
{
    public bool IsConditionMet() => isMet();
}
