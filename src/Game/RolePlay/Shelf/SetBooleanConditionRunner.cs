namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hands on whether the conditions are met, or only one of both answers.</summary>
public sealed class SetBooleanConditionRunner : IConditionFunctionalityRunner
{
    public BooleanTransferDataSetter? ConditionMetDataSetter { get; init; }

    public BooleanTransferDataSetter? ConditionNotMetDataSetter { get; init; }

    public void Run(bool conditionMet) => (conditionMet ? ConditionMetDataSetter : ConditionNotMetDataSetter)?.SetData();
}
