namespace Activities.VuzaDadaraz;

/// <summary>One that comes in pairs.</summary>
public sealed record NormalAndFoldedSock_VuzaDadaraz(string Name) : SockDesign(Name)
{
    public DrawingName FoldedSockSprite => new($"games/VuzaDadaraz/pair-{Name}");

    /// <summary>On a Wumble's foot.</summary>
    public DrawingName WornLeftSprite => new($"games/VuzaDadaraz/worn-{Name}-left");

    public DrawingName WornRightSprite => new($"games/VuzaDadaraz/worn-{Name}-right");
}
