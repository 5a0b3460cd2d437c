using System.Text.RegularExpressions;
using Activities;
using Audio;
using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Content;

public sealed partial class RecordingTests : IDisposable
{
    private readonly Session session = new(new() { ContentFolder = Path.Combine(Project.Root, "content") });

    public void Dispose() => session.Dispose();

    [Fact]
    public void EveryWordAndGreetingThatGamesCanAskForIsRecorded()
    {
        var words = typeof(AbstractVoiceOversDataset).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(AbstractVoiceOversDataset)) && !type.IsAbstract && type != typeof(TeethCleaningToolsVoiceOversDataset))
            .SelectMany(type => Enum.GetNames(NamesIn(type)).Select(name => $"voice/{DatasetEnding().Replace(type.Name, "")}/{name}"));
        var greeted = Enum.GetValues<ActivityName>().Where(name => name != ActivityName.None);
        Assert.Empty(words.Where(key => !key.EndsWith("/None", StringComparison.Ordinal) && SoundClip.Recordings(key).Count == 0)
            .Concat(greeted.Where(name => BaseNarratorData.Recorded(name, "Introduction").Count == 0).Select(name => $"{name}/Introduction")));
    }

    [Fact]
    public void EveryRecordingNamedInCodeExists()
    {
        var named = Directory.GetFiles(Path.Combine(Project.Root, "src/Game"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(File.ReadLines).Where(line => !line.TrimStart().StartsWith("//", StringComparison.Ordinal))
            .SelectMany(line => Key().Matches(line)).Select(match => match.Groups[1].Value).Distinct().ToArray();
        Assert.NotEmpty(named);
        Assert.DoesNotContain(named, key => SoundClip.Recordings(key).Count == 0);
    }

    private static Type NamesIn(Type dataset)
    {
        while (!dataset.IsGenericType)
            dataset = dataset.BaseType!;
        return dataset.GenericTypeArguments[0];
    }

    [GeneratedRegex("VoiceOvers?Dataset$")]
    private static partial Regex DatasetEnding();

    [GeneratedRegex("(?<!\\$)\"((?:voice|sounds|music)/[^\"{]*[^\"{/])\"")]
    private static partial Regex Key();
}
