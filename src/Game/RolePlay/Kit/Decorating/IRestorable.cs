namespace Zudadezadar.Gameplay.Shared;

/// <summary>Keeps what its latest reset took away: a small finger presses any button that shines.</summary>
public interface IRestorable
{
    /// <summary>A reset would take nothing away.</summary>
    bool IsEmpty { get; }

    void Restore();

    /// <summary>It is gone for good.</summary>
    void Forget();
}
