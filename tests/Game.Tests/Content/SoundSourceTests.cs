using Wumbles.Workshop.Sound;
using Wumbles.Workshop.Sound.Effects;
using Wumbles.Workshop.Sound.Music;
using Wumbles.Workshop.Sound.Voice;

namespace Wumbles.Game.Tests.Content;

public class SoundSourceTests
{
    [Fact]
    public void RecordingsMatchTheirSources()
    {
        var outdated = VoiceCommand.Outdated()
            .Concat(new Ledger("sounds").Outdated(SoundsCommand.Recipes()))
            .Concat(new Ledger("music").Outdated(MusicCommand.Recipes()));
        Assert.True(!outdated.Any(), $"Run: dotnet run --project tools/Workshop -- all, and voice --model FOLDER. It makes {string.Join(", ", outdated)}");
    }

    [Fact]
    public void NothingClipsStartsLateOrClicks() => Assert.Empty(CheckCommand.Faulty());

    [Fact]
    public void ABarThatDoesNotAddUpIsNamed()
    {
        var error = Assert.Throws<FormatException>(() => Score.Parse("chords\n  C | F\ncelesta\n  c5:4 e5 | f5:4 a5:3"));
        Assert.Contains("Bar 2 has 7 eighths, not 8", error.Message, StringComparison.Ordinal);
    }
}
