namespace Activities;

/// <summary>The tabs of the main menu.</summary>
public enum BranchName
{
    Undefined = -1,
    Lumiva = 0,
    Zudadezadar = 1,
    Videos = 2,
    Mindfulness = 3,
}
