using Audio;

namespace Wumbles.Game.Tests;

public sealed class HeardAgainTests : GameTest
{
    private const int Games = 2;
    private const int MostTimes = 4;
    private const int PauseSteps = 100; // children are slower than robots

    private readonly List<SoundClip> said = [];
    private readonly Dictionary<SoundSource, SoundClip> open = [];

    public static TheoryData<ActivityName> Cards
    {
        get
        {
            using var session = new Session();
            return [.. ActivityCatalogue.Make().Select(static card => card.Name)];
        }
    }

    /// <summary>What names a thing may come as often as the thing.</summary>
    [Theory]
    [MemberData(nameof(Cards))]
    public void WhoPlaysACardAgainHearsNoSentenceTwiceRunningNorAllTheTime(ActivityName card)
    {
        for (var game = 1; game <= Games; game++)
        {
            var before = Session.Scene;
            if (game == 1)
                OpenCard(Session, card, level: 1);
            else
                SceneLoader.LoadScene(ActivityCatalogue.Find(card).Data.Scene);
            Assert.True(Session.StepUntil(() => Session.Scene != before && Session.Scene.IsAwake, 10));
            var fault = new Robot(Session, game, Listen) { PauseSteps = PauseSteps, TouchesToMistake = 5 }.Play(900);
            Assert.True(fault == null, fault);
        }
        Assert.Empty(said.Zip(said.Skip(1)).Where(static pair => pair.First == pair.Second).Select(static pair => pair.First.Text));
        Assert.Empty(said.GroupBy(static line => line).Where(static times => times.Count() > MostTimes).Select(static times => $"{times.Count()} times: {times.Key.Text}"));
    }

    private void Listen()
    {
        Session.Step();
        foreach (var source in Session.Get<SoundMixer>().Playing)
        {
            if (source.Clip is not { } clip || open.GetValueOrDefault(source) == clip)
                continue;
            open[source] = clip;
            if (source.Group?.Name == nameof(AudioMixerGroupName.Narrator) && clip.Text.Contains(' ', StringComparison.Ordinal) && ".!?".Contains(clip.Text[^1], StringComparison.Ordinal))
                said.Add(clip);
        }
        foreach (var source in open.Keys.Where(static source => !source.IsPlaying).ToArray())
            open.Remove(source);
    }
}
