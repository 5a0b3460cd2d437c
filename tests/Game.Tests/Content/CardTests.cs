using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Content;

public class CardTests
{
    [Fact]
    public void EveryActivityHasItsCardAndItsIcon() => Assert.DoesNotContain(
        Enum.GetValues<ActivityName>().Except([ActivityName.None]).SelectMany(name => new[] { $"cards/{name}.svg", $"icons/{name}.svg" }),
        file => !File.Exists(Path.Combine(Project.Root, "content/art", file)));
}
