namespace Wumbles.Ads;

/// <summary>Where ads lie: over the game and the sheet that hides it meanwhile, under what developers look at.</summary>
internal static class AdCanvas
{
    public const int Order = 2100;

    /// <summary>Over the scene, under windows and loading screens.</summary>
    public const int PanelOrder = 50;
}
