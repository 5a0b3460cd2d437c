namespace Wumbles.Engine.Tests;

public sealed class SoundTests : IDisposable
{
    private const int FramesAStep = SoundMixer.SampleRate / Clock.StepsPerSecond;

    private readonly DirectoryInfo content = Directory.CreateTempSubdirectory("wumbles-sound-");
    private readonly List<string> log = [];
    private readonly Session session;
    private readonly SoundMixer mixer;

    public SoundTests()
    {
        session = new Session(new() { ContentFolder = content.FullName });
        session.LogBook.Sink = entry => log.Add(entry.Message);
        mixer = session.Get<SoundMixer>();
    }

    public void Dispose()
    {
        session.Dispose();
        content.Delete(true);
    }

    private static SoundClip Tone(string name, float seconds, float hertz, int rate = SoundMixer.SampleRate)
    {
        var samples = new float[(int)(seconds * rate)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = 0.5f * MathF.Sin(i * hertz * 2 * MathF.PI / rate);
        return SoundClip.FromSamples(name, samples, 1, rate);
    }

    /// <summary>Steps and listens, as a window with a loudspeaker does.</summary>
    private float[] Listen(int steps, Action? eachStep = null)
    {
        var heard = new float[steps * FramesAStep * 2];
        for (var i = 0; i < steps; i++)
        {
            eachStep?.Invoke();
            session.Step();
            mixer.Fill(heard.AsSpan(i * FramesAStep * 2, FramesAStep * 2));
        }
        return heard;
    }

    private static float BiggestJump(float[] heard)
    {
        var jump = 0f;
        for (var i = 2; i < heard.Length; i++)
            jump = MathF.Max(jump, MathF.Abs(heard[i] - heard[i - 2]));
        return jump;
    }

    [Theory]
    [InlineData(1, 30)]
    [InlineData(2, 15)]
    [InlineData(0.5f, 60)]
    public void EndsByTheClockWithoutALoudspeaker(float pitch, int steps)
    {
        var source = new SoundSource { Clip = SoundClip.Silence("pause", 0.5f), Pitch = pitch };
        source.Play();
        session.Step(); // the step in which it starts
        session.StepFor((steps - 1) / 60f);
        Assert.True(source.IsPlaying);
        session.Step();
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ReadsAFileAndPlaysIt(bool isBeginningShared)
    {
        Directory.CreateDirectory(Path.Combine(content.FullName, "sounds"));
        var bytes = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "tone.ogg"));
        var sound = isBeginningShared ? bytes.AsSpan().LastIndexOf("OggS"u8) : 0;
        File.WriteAllBytes(Path.Combine(content.FullName, "beginning.ogg"), bytes[..sound]);
        File.WriteAllBytes(Path.Combine(content.FullName, "sounds", "tone.ogg"), bytes[sound..]);
        var clip = SoundClip.Get("sounds/tone");
        Assert.Equal(0.5f, clip.Length, 0.001f);
        Assert.Equal(["sounds/tone"], SoundClip.KeysBelow("sounds"));

        Listen(1);
        mixer.Prepare(clip);
        Assert.True(SpinWait.SpinUntil(() => clip.IsReady, TimeSpan.FromMinutes(1)));
        var source = new SoundSource { Clip = clip };
        source.Play();
        var heard = Listen(40);
        Assert.InRange(heard.Max(), 0.4f, 0.6f);
        Assert.Equal(0, heard[^1]);
        Assert.Empty(log);

        session.Open("Next", _ => { });
        session.Step();
        Assert.False(clip.IsReady); // its samples went with the scene
    }

    [Fact]
    public void AMissingLineIsAPause()
    {
        Directory.CreateDirectory(Path.Combine(content.FullName, "voice", "Feedback"));
        File.WriteAllText(Path.Combine(content.FullName, "voice", "Feedback", "lines.tsv"), "Positive-1\tWell done, that was wonderful!\n");

        var long1 = SoundClip.Get("voice/Feedback/Positive-1");
        var short1 = SoundClip.Get("voice/AlphabetWord/IceCream");
        SoundClip.Get("voice/AlphabetWord/IceCream");
        Assert.Equal(["Well done, that was wonderful!", "Ice cream"], [long1.Text, short1.Text]);
        Assert.InRange(long1.Length, 1.5f, 4);
        Assert.InRange(short1.Length, 0.6f, 1.5f);
        Assert.Equal(2, log.Count);
    }

    [Theory]
    [InlineData("")]
    [InlineData("OggS but nothing else that makes sense")]
    public void ABrokenFileIsReportedOnceAndStaysSilent(string bytes)
    {
        File.WriteAllText(Path.Combine(content.FullName, "broken.ogg"), bytes);
        var clip = SoundClip.Get("broken");
        Assert.Same(clip, SoundClip.Get("broken"));
        Assert.Contains("broken.ogg", Assert.Single(log), StringComparison.Ordinal);
        new SoundSource { Clip = clip }.Play();
        Assert.Equal(0, Listen(60).Max());
    }

    [Fact]
    public void StartsStopsAndSeamsDoNotClick()
    {
        // 440 Hz at half volume moves by at most 0.03 from one sample to the next; a click would be far more.
        var loop = new SoundSource { Clip = Tone("loop", 0.25f, 440), Loop = true };
        loop.Play();
        var heard = Listen(40);
        loop.Volume = 0.2f;
        heard = [.. heard, .. Listen(10)];
        loop.Stop();
        heard = [.. heard, .. Listen(10)];
        Assert.InRange(heard.Max(), 0.45f, 0.55f);
        Assert.InRange(BiggestJump(heard), 0.02f, 0.04f);
        Assert.Equal(0, heard[^1]);
    }

    [Fact]
    public void LoopsScheduledTogetherStayTogether()
    {
        Listen(60); // the loudspeaker has been on for a while
        var one = new SoundSource { Clip = Tone("one", 0.3f, 200), Loop = true };
        // The same wave upside down: any difference in time would be heard.
        var samples = new float[(int)(0.3f * SoundMixer.SampleRate)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = -0.5f * MathF.Sin(i * 200 * 2 * MathF.PI / SoundMixer.SampleRate);
        var other = new SoundSource { Clip = SoundClip.FromSamples("other", samples), Loop = true };
        var at = mixer.Now + 0.03;
        one.PlayAt(at);
        other.PlayAt(at);
        Assert.InRange(Listen(120).Max(), 0, 0.001f);
        other.Volume = 0;
        Assert.InRange(Listen(10).Max(), 0.4f, 0.6f);
    }

    [Fact]
    public void AnIntroductionRunsIntoItsLoopWithoutAGap()
    {
        Listen(60);
        // 0.1 s holds 20 whole waves: together they must sound like one.
        var music = new SoundSource { Clip = Tone("intro", 0.1f, 200) };
        var loop = Tone("loop", 0.3f, 200);
        music.Play();
        music.Then(loop);
        var heard = Listen(10);
        Assert.Same(loop, music.Clip);
        var layer = new SoundSource { Clip = Tone("layer", 0.3f, 200), Loop = true };
        layer.PlayWith(music);
        heard = [.. heard, .. Listen(60)];
        Assert.InRange(BiggestJump(heard), 0.01f, 0.03f);
        Assert.InRange(heard[^20000..].Max(), 0.9f, 1); // in step, two of 0.5 add up, bent a little by the limiter
    }

    [Fact]
    public void ManyLoudSoundsStayWithinBounds()
    {
        for (var i = 0; i < 12; i++)
            new SoundSource { Clip = Tone("loud", 0.5f, 300 + i) }.Play();
        Assert.InRange(Listen(20).Max(), 0.8f, 1);
    }

    [Fact]
    public void FadesWithDistanceAndLeansToItsSide()
    {
        session.Scene.Add("Camera").Add(new Camera());
        var place = session.Scene.Add("Place", at: new(5, 0, 0));
        var source = new SoundSource { Clip = Tone("tone", 1, 440), Loop = true, Place = place };
        source.Play();
        var near = Listen(20);
        var left = near.Where((_, i) => i % 2 == 0).Max();
        var right = near.Where((_, i) => i % 2 == 1).Max();
        Assert.InRange(left, right * 0.5f, right * 0.9f);
        place.X = 12;
        Listen(20);
        Assert.InRange(Listen(10).Max(), 0, 0.001f);
    }

    [Fact]
    public void AllocatesNothingOnceItRuns()
    {
        var buffer = new float[FramesAStep * 2];
        long Measure()
        {
            var before = 0L;
            for (var i = 0; i < 110; i++)
            {
                if (i == 10)
                    before = GC.GetAllocatedBytesForCurrentThread();
                session.Step();
                mixer.Fill(buffer);
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Measure();
        for (var i = 0; i < 8; i++)
            new SoundSource { Clip = Tone("tone", 0.2f, 440), Loop = true, Group = mixer.Group("Music") }.Play();
        Measure();
        Assert.Equal(0, Measure());
    }
}
