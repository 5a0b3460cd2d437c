namespace Wumbles.Ads;

/// <summary>The name of a place for ads, as the configuration knows it.</summary>
public sealed record AdLocationKeyword(string keyword)
{
    public string getKeyword() => keyword;
}
