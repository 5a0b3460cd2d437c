using Wumbles.DevTools;

namespace Wumbles.Ads;

/// <summary>Where ads lie: over the game and the sheet that hides it meanwhile, under what developers look at.</summary>
internal static class AdCanvas
{
    private const int OverGame = 2100;

    /// <summary>Whoever asks for one in the console wants to see it.</summary>
    public static int Order => DebugConsole.console_open ? DebugConsole.OrderAbove : OverGame;

    /// <summary>Over the scene, under windows and loading screens.</summary>
    public const int PanelOrder = 50;
}
