namespace Activities.VadoZurez;

/// <param name="Group">As the character's drawing names it.</param>
/// <param name="ObjectSprite">As it looks in its place.</param>
/// <param name="FoundSprite">As it lies in the maze: what is flat is seen a little from above.</param>
public sealed record AssemblyObjectData(string Group, DrawingName ObjectSprite, DrawingName FoundSprite)
{
    public string Kind => KindOf(Group);

    /// <summary>Legs and wheels fit wherever one belongs.</summary>
    public static string KindOf(string group) => group.StartsWith("leg", StringComparison.Ordinal) ? "leg" : group.StartsWith("wheel", StringComparison.Ordinal) ? "wheel" : group;
}
