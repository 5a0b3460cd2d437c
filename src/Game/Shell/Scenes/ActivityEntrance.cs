using Utility.UI;

namespace Wumbles.Shell;

/// <summary>The way into an activity, from whatever menu.</summary>
internal static class ActivityEntrance
{
    private const float LoadingSeconds = 2;

    /// <param name="branch">Where the child finds it again afterwards.</param>
    /// <param name="icon">The hole of the loading screen.</param>
    public static void Open(BaseActivityData data, BranchName branch, Sprite? icon)
    {
        // Several activities share a scene: without this, it would start with what was played before.
        PersistentActivityData.SetCurrentActivityData(data, branch);
        Rehearsal.Begin(Session.Current, data.Scene);
        if (!LoadingScreen.TryShowLoadingScreen(icon, data.AccentColor, data.AudioData.TransitionInSound, Load, LoadingSeconds))
            Load();

        void Load() => SceneLoader.LoadScene(data.Scene);
    }
}
