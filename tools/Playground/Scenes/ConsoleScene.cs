using Wumbles.DevTools;

namespace Wumbles.Playground;

/// <summary>The developers' console, open and with some lines in its log.</summary>
internal static class ConsoleScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera { Background = Color.Hex("#8FD3F4") });
        scene.Add("Opener").Add(new Opener());
    }

    private sealed class Opener : Component
    {
        protected override void OnStarted()
        {
            Log.Info("A short line");
            Log.Warning("Something looks odd\nand this is why.");
            Log.Exception(new InvalidOperationException("This one is only here to be seen."));
            DebugConsole.instance!.Show();
            DebugConsole.instance.console.ShowHideButtons();
        }
    }
}
