using Activities;
using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Content;

public class CardTests
{
    [Fact]
    public void EveryActivityHasItsCardItsIconAndItsColour()
    {
        var art = Path.Combine(Project.Root, "content/art");
        var colours = File.ReadLines(Path.Combine(art, "cards/colours.tsv")).Select(line => line.Split('\t')[0]).ToHashSet();
        var missing = Enum.GetValues<ActivityName>().Where(name => name != ActivityName.None).Where(name =>
            !File.Exists(Path.Combine(art, $"cards/{name}.svg")) || !File.Exists(Path.Combine(art, $"icons/{name}.svg")) || !colours.Contains(name.ToString()));
        Assert.Empty(missing);
    }
}
