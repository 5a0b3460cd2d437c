/*
 * Plays a looped music clip through the mixer and compares the result with the same file, decoded
 * in one go by NVorbis. The test pulls the sound itself, chunk by chunk, and goes on for two
 * seconds past the clip's end, so that the seam of the loop is compared as well.
 */
using NVorbis;

namespace Wumbles.Game.Tests.Audio;

public class MusicTests : GameTest
{
    /// <summary>Music is decoded while it plays, and only a little of it is kept.</summary>
    [Fact]
    public void SoundsAsItWasRecordedAlsoAfterItsEnd()
    {
        const int Chunk = 4800;
        var clip = SoundClip.Get("music/Menu");
        using var reader = new VorbisReader(Path.Combine(Session.Options.ContentFolder, "music/Menu.ogg"));
        var recorded = new float[clip.Frames * clip.Channels];
        reader.ReadSamples(recorded, 0, recorded.Length);

        var mixer = Session.Get<SoundMixer>();
        mixer.Fill(new float[2]);
        mixer.Volume = 0.5f; // quiet enough that nothing is bent
        new SoundSource { Clip = clip, Loop = true }.Play();
        Session.Step();
        var heard = new float[Chunk * 2];
        // Recorded frames per mixed frame: a clip at half the mixer's rate gives 0.5, so each
        // recorded frame spans two mixed ones.
        var perFrame = (double)clip.SampleRate / SoundMixer.SampleRate;
        for (var frame = 0; frame * perFrame < clip.Frames + 2 * clip.SampleRate; frame += Chunk)
        {
            // Decoding runs beside the test, which pulls faster than real time and so has to wait
            // for it before each chunk.
            Assert.True(SpinWait.SpinUntil(() => clip.IsReady, 5000));
            mixer.Fill(heard);
            if (frame < 5 * Chunk)
                continue; // it fades in
            for (var i = 0; i < Chunk; i += 100)
            {
                var place = (frame + i) * perFrame % clip.Frames;
                var (before, part) = ((int)place, (float)(place % 1));
                // Between two recorded frames the mixer is expected to blend linearly. After the
                // last frame comes frame 0, because the clip loops.
                var wanted = Maths.Lerp(recorded[before * clip.Channels], recorded[(before + 1) % clip.Frames * clip.Channels], part);
                Assert.Equal(wanted / 2, heard[2 * i], 0.01f);
            }
        }
    }
}
