namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Goes along with a lock, and so does a bow on it. If the hair is cut off above, the bow hops to the ear.</summary>
public sealed class LockHook : Component
{
    private const float Share = 0.6f; // from the root

    private float length = 1;

    public required HairLock Strand { get; init; }

    /// <summary>For what hangs here.</summary>
    public required DecorationPlace Place { get; init; }

    public required DecorationPlace Ear { get; init; }

    protected override void OnStep()
    {
        Node.WorldPosition = Strand.PlaceAt(Share);
        if (Strand.Length < length * Share && Place.Piece is { } piece)
        {
            piece.HideDecoration();
            if (Ear.Piece == null)
                piece.ShowDecoration(Ear);
        }
        length = Strand.Length;
    }
}
