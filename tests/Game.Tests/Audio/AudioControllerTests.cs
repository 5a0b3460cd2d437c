using Audio;

namespace Wumbles.Game.Tests;

public sealed class AudioControllerTests : GameTest
{
    private readonly SoundClip pop = SoundClip.Silence("pop", 0.5f);
    private readonly float[] buffer = new float[1600];

    public AudioControllerTests() => AudioController.Add(Session.Kept);

    private static SoundClip Tone(string name, float seconds)
    {
        var samples = new float[(int)(seconds * SoundMixer.SampleRate)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = 0.5f * MathF.Sin(i * 200 * 2 * MathF.PI / SoundMixer.SampleRate);
        return SoundClip.FromSamples(name, samples);
    }

    /// <summary>How loud the last of these seconds was.</summary>
    private float Hear(float seconds)
    {
        for (var left = (int)(seconds * 60); left > 0; left--)
        {
            Session.Step();
            Session.Get<SoundMixer>().Fill(buffer);
        }
        return buffer.Max();
    }

    [Fact]
    public void ASoundEndsOnceAndItsObjectServesAgain()
    {
        var ended = 0;
        var sound = AudioController.TryPlaySound(pop)!;
        sound.OnSoundEndedCustom += _ => ended++;
        Session.StepFor(0.6f);
        Assert.Equal(1, ended);
        Assert.Same(sound, AudioController.TryPlaySound(pop));
        Session.StepFor(0.6f);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void ASoundGoesWithItsObject()
    {
        var bubble = Session.Scene.Add("Bubble");
        Session.Step();
        var sound = AudioController.TryPlaySoundOnObject(pop, bubble, loop: true)!;
        Session.Step();
        Assert.True(sound.IsPlaying);
        bubble.Active = false;
        Session.StepFor(0.1f);
        Assert.True(sound.IsInPool);
        Assert.Null(AudioController.TryPlaySoundOnObject(pop, bubble));

        bubble.Active = true;
        sound = AudioController.TryPlaySoundOnObject(pop, bubble, loop: true)!;
        bubble.DestroyNow();
        Assert.False(sound.IsPlaying);
        Assert.NotSame(sound, AudioController.TryPlaySound(pop));
    }

    /// <summary>A hidden bubble's end may end all others, too.</summary>
    [Fact]
    public void TheEndOfAHiddenSoundMayEndOthers()
    {
        var bubble = Session.Scene.Add("Bubble");
        Session.Step();
        var others = new[] { AudioController.TryPlaySound(Tone("one", 1))!, AudioController.TryPlaySound(Tone("two", 1))! };
        AudioController.TryPlaySoundOnObject(pop, bubble)!.OnSoundEndedCustom += _ => Array.ForEach(others, static sound => sound.StopSound());
        bubble.Active = false;
        Session.Step();
        Assert.All(others, static sound => Assert.True(sound.IsInPool));
        Assert.Empty(Errors);
    }

    [Fact]
    public void MusicFollowsItsSwitch()
    {
        var tune = Tone("tune", 1);
        AudioController.IsMusicEnabled = false;
        AudioController.TryPlayBackgroundMusic(tune);
        Assert.Equal(0, Hear(1), 0.001f);
        AudioController.IsMusicEnabled = true;
        Assert.InRange(Hear(1), 0.1f, 1);
        AudioController.IsMusicEnabled = false;
        Hear(1);
        AudioController.TryPlayBackgroundMusic(tune); // the next scene asks for the same piece
        Assert.Equal(0, Hear(1), 0.001f);
    }

    [Fact]
    public void MusicComesBackAfterTheLoadingScreen()
    {
        var tune = Tone("tune", 1);
        AudioController.TryPlayBackgroundMusic(tune);
        Hear(0.5f);
        AudioController.TryFadeAllAudioSources();
        AudioController.TryPlayBackgroundMusic(tune);
        Assert.InRange(Hear(1), 0.1f, 1);
        AudioController.TryFadeAllAudioSources();
        AudioController.TryPlayBackgroundMusic(Tone("other", 1));
        Assert.InRange(Hear(1), 0.1f, 1);
    }

    [Fact]
    public void TheSecondLayerJoinsAfterTheIntroduction()
    {
        AudioController.TryPlayBackgroundAndAdditionalMusic(Tone("intro", 0.5f), Tone("main", 1), Tone("layer", 1));
        var alone = Hear(0.4f);
        Assert.InRange(Hear(0.5f), alone * 1.5f, 1);
    }

    [Fact]
    public void SoundsThatWereSwitchedOffKeepTime()
    {
        AudioController.IsVFXEnabled = false;
        var ended = false;
        var sound = AudioController.TryPlaySound(Tone("tone", 0.5f))!;
        sound.OnSoundEndedCustom += _ => ended = true;
        Assert.Equal(0, Hear(0.4f), 0.001f);
        Assert.False(ended);
        Hear(0.2f);
        Assert.True(ended);
        var loop = AudioController.TryPlaySound(Tone("loop", 0.5f), loop: true, volume: 0.4f)!;
        AudioController.IsVFXEnabled = true;
        Assert.InRange(Hear(0.5f), 0.1f, 0.3f);
        Assert.Equal(0.4f, loop.CurrentVolume);
    }

    [Fact]
    public void TheToggleTurnsEachSwitchOverAtOnce()
    {
        var controller = AudioController.Instance!;
        AudioController.TryPlayBackgroundMusic(Tone("tune", 1));
        AudioController.TryPlaySound(Tone("tone", 1), loop: true);
        Assert.InRange(Hear(0.5f), 0.1f, 1);
        controller.ChangeAudioState();
        Assert.Equal(0, Hear(0.1f), 0.001f);
        AudioController.IsVFXEnabled = true;
        controller.ChangeAudioState();
        Assert.False(AudioController.IsVFXEnabled);
        Assert.True(AudioController.IsMusicEnabled);
        Assert.InRange(Hear(0.1f), 0.1f, 1);
    }

    [Fact]
    public void LoopsOfTheLastSceneEndWithTheNext()
    {
        var old = AudioController.TryPlaySound(pop, loop: true)!;
        Session.Open("Next", _ => { });
        Session.Step();
        var fresh = AudioController.TryPlaySound(pop, loop: true)!;
        AudioController.TryInitialize();
        Session.StepFor(0.5f);
        Assert.False(old.IsPlaying);
        Assert.True(fresh.IsPlaying);
    }

    /// <summary>Whoever has kept a sound can give it back, and who forgets to, has only borrowed it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AKeptSoundGoesBackInTheEnd(bool isGivenBack)
    {
        var sound = AudioController.TryPlaySound(pop)!;
        Session.StepFor(0.1f);
        sound.StopSound(returnToPool: false);
        Assert.NotSame(sound, AudioController.TryPlaySound(pop));
        if (isGivenBack)
            sound.StopSound();
        else
            Session.StepFor(0.45f);
        Assert.True(sound.IsInPool);
    }
}
