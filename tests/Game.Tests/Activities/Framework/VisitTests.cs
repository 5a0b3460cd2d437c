/*
 * Plays a small trial activity in a full session, from loading through success, restart and the
 * way back to the menu, and compares its pace with and without a voice. Open starts the services
 * with two scenes of the test's own, loads the trial and waits until it can be played. A Robot
 * then plays it to the end. The session is a field because the silence test replaces it midway,
 * and the helpers work on whichever one is current.
 */
using Audio;
using Wumbles.Playground;

namespace Wumbles.Game.Tests;

/// <summary>One child, one activity, from the loading sheet to the next level.</summary>
public sealed class VisitTests : IDisposable
{
    private const Scenes Trial = (Scenes)1000;

    private readonly DirectoryInfo content = Directory.CreateTempSubdirectory("wumbles-mute-");
    private Session session = new();

    public void Dispose()
    {
        session.Dispose();
        // The session goes first, as it may be using this folder. Deleting removes the links in it
        // but not the folders they point to.
        content.Delete(true);
    }

    private TrialActivity Activity => session.Find<TrialActivity>()!;

    private void Open()
    {
        Start.Services(session, [new("Trial", TrialScene.Build, Trial), new(Scenes.MainMenu, scene => scene.Add("Menu"))]);
        HintHandManager.Initialize();
        SceneLoader.LoadScene(Trial);
        WaitForGame();
    }

    /// <summary>
    /// An activity that has just been won is still initialized. Without asking for HasEnded: false,
    /// the wait would be over before the next level had come.
    /// </summary>
    private void WaitForGame() => Assert.True(session.StepUntil(() => session.Find<TrialActivity>() is { IsInitialized: true, HasEnded: false }, 10));

    private void Click(Func<BaseActivityUI, AnimatableButton?> button)
    {
        // The interface is looked up for each click, since a restart loads the scene again. Time
        // passes between press and release so that the game sees both.
        var place = RobotTouch.OnScreen(button(session.Find<BaseActivityUI>()!)!.Node);
        session.Input.Press(place);
        session.StepFor(0.1f);
        session.Input.Release(place);
        session.StepFor(0.1f);
    }

    [Fact]
    public void ASuccessRaisesTheLevelAndTheGameGoesOn()
    {
        Open();
        Assert.Null(new Robot(session).Play(60));
        var key = ChildProgress.LevelKey(ActivityName.None);
        // Read right after the robot stops, so the new level must have been saved by then.
        Assert.Equal(2, SavedData.GetInt(key, 0)); // nobody has to wait for the end of the celebration
        session.StepFor(0.6f);
        Assert.Equal(1, session.Find<BaseActivityUI>()!.ProgressBarFill!.Fill, 0.01f);
        WaitForGame();
        Assert.Equal("Level 2", session.Find<BaseActivityUI>()!.LevelText!.Text);
        Assert.Equal(2, SavedData.GetInt(key, 0));

        Click(ui => ui.RestartButton);
        // The restart has to be seen first, or WaitForGame would be content with the game that is
        // being left.
        Assert.True(session.StepUntil(() => !Activity.IsInitialized, 5));
        WaitForGame();
        Assert.Equal(2, Activity.CurrentLevel);

        Click(ui => ui.MenuButton);
        Assert.True(session.StepUntil(() => session.SceneName == "MainMenu", 5));
        Assert.Equal(2, SavedData.GetInt(key, 0));
        Assert.Empty(GameTest.ErrorsOf(session));
    }

    public enum Silence { SoundsOff, NoRecordings }

    [Theory]
    [InlineData(Silence.SoundsOff)]
    [InlineData(Silence.NoRecordings)]
    public void WithoutAVoiceTheGameKeepsItsPace(Silence silence)
    {
        // The first run, with sound and recordings, sets the measure for the silent one.
        var seconds = Play();
        var files = session.Options.ContentFolder;
        session.Dispose();
        if (silence == Silence.NoRecordings)
        {
            // The other folders are linked as they are. From the voice folder only the tables are
            // copied, in the same subfolders, so the lines are listed but have no recordings.
            foreach (var folder in Directory.GetDirectories(files).Where(folder => Path.GetFileName(folder) != "voice"))
                Directory.CreateSymbolicLink(Path.Combine(content.FullName, Path.GetFileName(folder)), folder);
            foreach (var table in Directory.GetFiles(Path.Combine(files, "voice"), "lines.tsv", SearchOption.AllDirectories))
            {
                var copy = Path.Combine(content.FullName, Path.GetRelativePath(files, table));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(table, copy);
            }
            files = content.FullName;
        }
        session = new Session(new() { ContentFolder = files });
        // The sounds are switched off after loading and before the time is taken. Without
        // recordings they stay on, so only the missing files cause the silence.
        var silent = Play(() => AudioController.IsVFXEnabled = silence != Silence.SoundsOff);
        // If the run with a voice took 40 s, the silent one may take 30 to 60 s.
        Assert.InRange(silent, seconds * 0.75f, seconds * 1.5f);
    }

    private double Play(Action? prepare = null)
    {
        Open();
        prepare?.Invoke();
        // Loading is left out of the measured time.
        var start = session.Clock.Now;
        Assert.Null(new Robot(session).Play(60));
        return session.Clock.Now - start;
    }
}
