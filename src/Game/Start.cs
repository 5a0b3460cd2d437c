using SharedServices;
using Utility.UI;
using Wumbles.Shell;
using Wumbles.Shell.Logo;

namespace Wumbles;

/// <summary>How a game begins.</summary>
public static class Start
{
    /// <summary>What every scene may count on and what outlives them all: saved data, sound, scene changes.</summary>
    /// <param name="scenes">Those that can be gone to, if not the game's own.</param>
    public static void Services(Session session, IReadOnlyList<SceneEntry>? scenes = null)
    {
        session.Enter();
        SdkServices.Start(session);
        session.Kept.Add("SavingNotice").Add(new SavingNotice());
        session.Kept.Add("SharedServices").Add(new ServicesInitializer());
        AddMissing(session.Kept, scenes);
        session.Step();
        session.Paused += static isPaused =>
        {
            if (isPaused) // no step will do it, and the battery may end meanwhile
                SavedData.Save();
        };
    }

    internal static void AddMissing(Node kept, IReadOnlyList<SceneEntry>? scenes = null)
    {
        if (AudioController.Instance == null)
            AudioController.Add(kept);
        if (SceneLoader.Instance == null)
            kept.Add("SceneLoader").Add(new SceneLoader { Entries = scenes });
        if (LoadingScreen.Instance == null)
            LoadingScreen.Add(kept);
    }

    /// <summary>The whole game, from its first picture on.</summary>
    /// <param name="withLogo">Off for those who measure or are in a hurry.</param>
    public static void Game(Session session, bool withLogo = true)
    {
        Services(session);
        var first = SceneList.Find(withLogo ? LogoScene.Name : nameof(Activities.Scenes.Bootloader))!;
        session.Open(first.Name, first.Build);
    }
}
