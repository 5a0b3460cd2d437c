namespace Wumbles.Shell;

/// <summary>A mark for a tab, until somebody takes it back.</summary>
public sealed class CategorySuggestionButton : AnimatableButton
{
    public required BranchName BranchName { get; init; }

    public bool IsSuggestionAvailable
    {
        get => SavedData.GetIntOrDefault(BranchName.ToString()) == 0;
        set => SavedData.SetInt(BranchName.ToString(), value ? 0 : 1);
    }
}
