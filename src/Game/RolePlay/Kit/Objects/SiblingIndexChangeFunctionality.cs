namespace Zudadezadar.Gameplay.Shared;

public enum SiblingIndexChangeType
{
    /// <summary>Behind all others.</summary>
    SetAsFirstSibling = 0,

    /// <summary>Before all others.</summary>
    SetAsLastSibling = 1,
    SetSiblingIndex = 2,
    DecreaseIndex = 3,
    IncreaseIndex = 4,
}

/// <summary>Gives an object another place among its siblings, and the old one back.</summary>
public sealed class SiblingIndexChangeFunctionality(Node transformToChange, SiblingIndexChangeType changeType)
{
    private const int NotChanged = -1;

    private int originalSiblingIndex = NotChanged;

    /// <summary>For <see cref="SiblingIndexChangeType.SetSiblingIndex"/>.</summary>
    public int SiblingIndex { get; init; }

    /// <summary>By how many places it goes up or down.</summary>
    public int ChangeAmount { get; init; } = 1;

    public void Apply()
    {
        originalSiblingIndex = transformToChange.Index;
        switch (changeType)
        {
            case SiblingIndexChangeType.SetAsFirstSibling:
                transformToChange.Index = 0;
                break;
            case SiblingIndexChangeType.SetAsLastSibling:
                transformToChange.Index = int.MaxValue;
                break;
            case SiblingIndexChangeType.SetSiblingIndex:
                transformToChange.Index = SiblingIndex;
                break;
            default:
                ChangeIndex(transformToChange, changeType == SiblingIndexChangeType.IncreaseIndex);
                break;
        }
    }

    public void ChangeIndex(Node transform, bool increase)
    {
        if (ChangeAmount <= 0)
        {
            ConsoleLogger.LogWarning($"Can't change sibling index by zero or negative amount for {transform.Name} in SiblingIndexChangeFunctionality");
            return;
        }
        var index = transform.Index + (increase ? ChangeAmount : -ChangeAmount);
        if (index < 0 || index >= transform.Parent?.Children.Count)
        {
            ConsoleLogger.LogWarning("New index is out of bounds in SiblingIndexChangeFunctionality");
            return;
        }
        transform.Index = index;
    }

    /// <summary>Once for each change: later it may have got another place from somebody else.</summary>
    public void SetToOriginalSiblingIndex()
    {
        if (originalSiblingIndex != NotChanged)
            transformToChange.Index = originalSiblingIndex;
        originalSiblingIndex = NotChanged;
    }
}
