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

/// <summary>Hands on whether the conditions are met, or only one of both answers.</summary>
public sealed class SetBooleanConditionRunner : IConditionFunctionalityRunner
{
    public BooleanTransferDataSetter? ConditionMetDataSetter { get; init; }

    public BooleanTransferDataSetter? ConditionNotMetDataSetter { get; init; }

    public void Run(bool conditionMet) => (conditionMet ? ConditionMetDataSetter : ConditionNotMetDataSetter)?.SetData();
}
