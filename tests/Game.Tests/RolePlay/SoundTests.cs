/*
 * Plays silent clips through the players, the audio manager and the steps and states that use
 * them, then looks at which sound objects are playing and how loudly. The constructor adds the
 * audio controller to the part of the session that is kept, so sounds can be followed across a
 * change of scene. Where music itself can't be seen, the tests read the log: setting the volume of
 * a piece that isn't found leaves a warning. Fades and delays need time, so the session is moved
 * on between an order and its check.
 */
using Audio;
using Wumbles.Characters;
using Zudadezadar;

namespace Wumbles.Game.Tests;

/// <summary>What a place lets sound.</summary>
public sealed class SoundTests : GameTest
{
    private readonly SoundClip hum = SoundClip.Silence("hum", 2);

    public SoundTests() => AudioController.Add(Session.Kept);

    /// <summary>
    /// Read afresh at each use, so an object taken from it earlier can be compared with what plays
    /// now.
    /// </summary>
    private static AudioObject[] Heard => [.. AudioController.Sounds.Where(static sound => sound.IsPlaying)];

    [Fact]
    public void ALoopThatIsWantedAgainGoesOn()
    {
        var (sponge, other) = (new AudioPlayerFunctionality([hum], volume: 0.8f), new AudioPlayerFunctionality([hum]));
        sponge.PlayLooped();
        other.PlayLooped();
        // The sounds come in the order in which they were started, so the first belongs to sponge.
        var (begun, others) = (Heard[0], Heard[1]);
        sponge.Stop();
        Session.StepFor(0.2f);
        // Stopping fades: after 0.2 seconds the loop has left its 0.8 but is not silent yet.
        Assert.InRange(begun.CurrentVolume, 0.01f, 0.6f);
        sponge.PlayLooped();
        Session.StepFor(1);
        // The same two objects play as before. Wanting the loop again during its fade brings back
        // the fading sound instead of starting a third.
        Assert.Equal([begun, others], Heard);
        Assert.Equal(0.8f, begun.CurrentVolume, 0.01f);

        sponge.Stop();
        Session.StepFor(1);
        Assert.Equal([others], Heard);
        // This time the fade has run out, so a new sound has to start beside the other one.
        sponge.PlayIfNotPlaying();
        Assert.Equal(2, Heard.Length);
    }

    [Fact]
    public void OneThatHasLeftItsSoundNeverTouchesTheNextOnItsObject()
    {
        var sponge = new AudioPlayerFunctionality([hum]);
        sponge.PlayLooped();
        sponge.Stop();
        Session.StepFor(0.1f);
        // The sound is ended behind the back of its player, in the middle of the fade.
        Heard[0].StopSound();
        var next = AudioController.TryPlaySound(hum, loop: true)!;
        // The player must not take the next sound for its own; a fade on it would show as a volume
        // below 1 or as silence.
        sponge.Stop();
        Session.StepFor(1);
        Assert.Equal((true, 1), (next.IsPlaying, next.CurrentVolume));
    }

    [Fact]
    public void APlacesSoundsEndWithItAndNobodyElses()
    {
        Session.Scene.Add("Sounds").Add(new OnSceneLoadedAudioDisabler());
        Session.Step();
        // Started at the controller and not through the manager, which is why it outlasts the
        // scene while the horn ends.
        var sheet = AudioController.TryPlaySound(SoundClip.Silence("sheet", 5))!;
        AudioManager.PlayAudioClip(SoundClip.Silence("horn", 5));
        Session.Open("Menu", static _ => { });
        Session.StepFor(0.5f);
        Assert.Equal([sheet], Heard);
    }

    [Fact]
    public void EachPieceOfMusicHasItsVolume()
    {
        var (song, birds) = (SoundClip.Silence("song", 9), SoundClip.Silence("birds", 9));
        AudioManager.PlaySoundtrack(song);
        // Without the override the birds join the song, so both can be found by their clips.
        AudioManager.PlaySoundtrack(birds, overrideCurrentlyPlaying: false);
        AudioManager.SetSoundtrackVolume(birds, 0.2f, 0);
        Assert.DoesNotContain(Session.LogBook.Latest, static entry => entry.Type == LogType.Warning);
        // This one takes over from what was playing, so the song is no longer found and the next
        // line leaves the one warning.
        AudioManager.PlaySoundtrack(SoundClip.Silence("march", 9));
        AudioManager.SetSoundtrackVolume(song, 0.2f, 0);
        Assert.Single(Session.LogBook.Latest, static entry => entry.Type == LogType.Warning);
    }

    [Fact]
    public void MusicThatWasStoppedIsOver()
    {
        SoundClip[] music = [SoundClip.Silence("song", 9), SoundClip.Silence("birds", 9)];
        AudioManager.PlaySoundtrack(music[0]);
        AudioManager.PlaySoundtrack(music[1], overrideCurrentlyPlaying: false);
        var step = Session.Scene.Add("Stop").Add(new StopSoundtracksAction());
        Session.Step();
        step.StartAction();
        // Gives the pieces time to end before they are looked for.
        Session.StepFor(1);
        foreach (var piece in music)
            AudioManager.SetSoundtrackVolume(piece, 1, 0); // it would be heard again
        Assert.Equal(["Can't set volume, soundtrack not found: song", "Can't set volume, soundtrack not found: birds"],
            Session.LogBook.Latest.Where(static entry => entry.Type == LogType.Warning).Select(static entry => entry.Message));
    }

    [Fact]
    public void AStateIsHeardAlsoWhenItEndsBeforeItsSound()
    {
        var friend = Session.Scene.Add("Friend");
        var (hop, rest) = (friend.Add(new EmptyState()), friend.Add(new EmptyState()));
        // The delay of 0.5 seconds outlasts the state, which is left after 0.1.
        var player = friend.Add(new StateStartedAudioPlayer { State = hop, AudioToPlay = new([hum]), DelayBeforePlayingAudio = 0.5f });
        var machine = friend.Add(new StateMachine());
        Session.Step();
        machine.StartStateMachine(hop);
        Session.StepFor(0.1f);
        machine.SetState(rest);
        // The player's node is hidden as well, so the waiting sound may depend neither on the
        // state nor on the node.
        player.Node.Active = false;
        Assert.Empty(Heard);
        Session.StepFor(0.5f);
        Assert.Single(Heard);
    }

    [Theory]
    [InlineData(true, "Happy01", 1)]
    [InlineData(true, "Happy02", 0)]
    [InlineData(false, "Happy01", 0)]
    public void AClipIsHeardInItsStateAlone(bool isInState, string clip, int times)
    {
        var figure = Session.Scene.AddBlob("Blob").SkeletonAnimation;
        var hop = figure.Node.Add(new EmptyState());
        figure.Node.Add(new StateSpineAnimationAudioPlayer { State = hop, AudioToPlay = new([hum]), Figure = figure, AnimationName = "Happy01" });
        Session.Step();
        // The state is entered by hand, without a machine. Clip and state both have to fit:
        // Happy02 in the state and Happy01 outside it stay silent.
        if (isInState)
            hop.OnEnter();
        figure.Skeleton.Tracks.Set(0, clip, loop: false);
        Session.StepFor(0.1f);
        Assert.Equal(times, Heard.Length);
    }

    [Fact]
    public void AVoiceWithoutAVolumeIsHeard()
    {
        new AudioPlayerFunctionality([hum], volume: 0).Play();
        // A volume of 0 counts as not given and becomes 1.
        Assert.Equal(1, Heard[0].CurrentVolume);
    }
}
