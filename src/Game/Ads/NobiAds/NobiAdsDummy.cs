namespace Wumbles.Ads;

/// <summary>For a platform without ads: nothing loads, and nothing is told.</summary>
public sealed class NobiAdsDummy : INativeBridge;
