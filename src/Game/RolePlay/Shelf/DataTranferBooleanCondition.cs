namespace Zudadezadar.Gameplay.Shared;

/// <param name="DataGetter">What was never handed on counts as a no.</param>
public sealed record DataTransferBoolChecker(DataTransferGetter<bool> DataGetter, bool RequiredResult = true)
{
    public bool IsMet() => DataGetter.GetData() == RequiredResult;
}

/// <summary>Met if an earlier stage or scene has handed on these answers.</summary>
public sealed class DataTranferBooleanCondition(params IReadOnlyList<DataTransferBoolChecker> dataCheckers) : ICondition
{
    public bool IsConditionMet() => dataCheckers.All(static checker => checker.IsMet());
}
