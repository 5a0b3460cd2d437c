/*
 * Checks when the end screen moves on, by a tap or by itself, and how its fanfare, the praise and
 * the game's music share the time. Show starts the services, adds a camera and opens the screen.
 * The list it returns grows by one entry with each call of the screen's callback, so its length
 * tells how often the screen has ended.
 */
using Audio;

namespace Wumbles.Game.Tests;

public sealed class EndScreenTests : GameTest
{
    [Fact]
    public void ATapGoesOnButNotTheGamesLastOnes()
    {
        var ends = Show();
        for (var i = 0; i < 3; i++)
        {
            Tap(new(200 * i, 0));
            Session.StepFor(0.4f);
        }
        Assert.Empty(ends);
        Session.StepFor(0.5f);
        // By now 0.9 s have passed since the last early tap, so this one counts. The second finds
        // the screen already ended and must not call back again.
        Tap(new(0, 0));
        Tap(new(0, 0));
        Assert.Single(ends);
    }

    [Fact]
    public void ItGoesOnByItself()
    {
        var ends = Show();
        Session.StepFor(3.4f);
        Assert.Empty(ends);
        Session.StepFor(0.2f);
        Assert.Single(ends);
    }

    /// <summary>Behind a voice all else is soft: at once, the praise would drown it.</summary>
    [Fact]
    public void TheFanfareBeginsBeforeThePraise()
    {
        Show();
        var praises = 0;
        NarrationRequests.OnPositiveFeedbackRequest += (_, _) => praises++;
        Session.StepFor(0.6f);
        Assert.Equal((true, 0), (AudioController.Sounds.Any(static sound => sound.IsPlaying), praises));
        Session.StepFor(0.4f);
        Assert.Equal(1, praises);
    }

    /// <summary>They have different keys.</summary>
    [Fact]
    public void TheGamesMusicMakesRoomForTheFanfare()
    {
        Start.Services(Session);
        AudioController.TryPlayBackgroundMusic(SoundClip.Silence("tune", 10));
        Show();
        Session.StepFor(0.5f);
        // The tune is still among the playing sources, so it has been silenced and not stopped.
        Assert.Equal(0, Session.Get<SoundMixer>().Playing.First(static source => source.Clip!.Name == "tune").Volume);
    }

    private List<int> Show()
    {
        Start.Services(Session);
        Session.Scene.Add("Camera").Add(new Camera());
        var screen = EndScreen.Add(Session.Scene);
        Session.Step();
        var ends = new List<int>();
        screen.Show(() => ends.Add(ends.Count));
        return ends;
    }
}
