namespace Zudadezadar.Gameplay.Shared;

public interface ICondition
{
    bool IsConditionMet();
}
