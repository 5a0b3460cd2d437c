namespace Activities.VuzaDadaraz;

/// <param name="Name">What is on it, such as "stars".</param>
public record SockDesign(string Name)
{
    public DrawingName NormalSockSprite => new($"games/VuzaDadaraz/sock-{Name}");
}
