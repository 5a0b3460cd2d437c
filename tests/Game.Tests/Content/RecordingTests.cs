using System.Text.RegularExpressions;
using Audio;
using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Content;

/// <summary>Whatever a game can ask for has been recorded.</summary>
public sealed partial class RecordingTests : IDisposable
{
    private readonly Session session = new(new() { ContentFolder = Path.Combine(Project.Root, "content") });

    public void Dispose() => session.Dispose();

    [Fact]
    public void EveryWordIsRecorded() => AreRecorded(typeof(AbstractVoiceOversDataset).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(AbstractVoiceOversDataset)) && !type.IsAbstract)
        .SelectMany(type => Enum.GetNames(NamesIn(type)).Where(name => name != "None").Select(name => $"voice/{DatasetEnding().Replace(type.Name, "")}/{name}")));

    [Fact]
    public void EverySharedSoundIsRecorded() =>
        AreRecorded(Enum.GetValues<GenericSoundName>().Where(name => name != GenericSoundName.None).Select(name => $"sounds/{name}"));

    [Fact]
    public void EveryActivityIntroducesItself()
    {
        Assert.Empty(Enum.GetValues<ActivityName>().Where(name => name != ActivityName.None && !Speaks(name, "Introduction") && !Speaks(name, "Part0"))
            .Select(name => $"voice/Activities/{name}/Introduction isn't recorded"));
        Assert.Empty(Complaints);

        static bool Speaks(ActivityName name, string line) => BaseNarratorData.Recorded(name, line).Count > 0;
    }

    [Fact]
    public void EveryRecordingNamedInCodeExists()
    {
        var named = Directory.GetFiles(Path.Combine(Project.Root, "src/Game"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(File.ReadLines).Where(line => !line.TrimStart().StartsWith("//", StringComparison.Ordinal))
            .SelectMany(line => Key().Matches(line)).Select(match => match.Groups[1].Value).Distinct().ToArray();
        Assert.NotEmpty(named);
        AreRecorded(named);
    }

    /// <summary>A line that was only written plays as a pause, with a word in the log.</summary>
    private IEnumerable<string> Complaints => session.LogBook.Latest.Select(entry => entry.Message);

    private void AreRecorded(IEnumerable<string> keys)
    {
        Assert.DoesNotContain(keys, key => SoundClip.Recordings(key).Count == 0);
        Assert.Empty(Complaints);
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
