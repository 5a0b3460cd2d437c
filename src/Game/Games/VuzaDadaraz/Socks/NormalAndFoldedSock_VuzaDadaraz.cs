namespace Activities.VuzaDadaraz;

/// <summary>One that comes in pairs.</summary>
public sealed record NormalAndFoldedSock_VuzaDadaraz(string Name) : SockDesign(Name)
{
    public DrawingName FoldedSockSprite => new($"games/VuzaDadaraz/pair-{Name}");
}
