using Wumbles.Workshop;
using Wumbles.Workshop.Drawings;

namespace Wumbles.Game.Tests.Content;

public class ArtTests
{
    [Fact]
    public void EveryDrawingHasItsNameInCode()
    {
        var committed = File.ReadAllText(Path.Combine(Project.Root, "src/Game/Content/Art.cs"));
        Assert.True(DrawingNames.Write(Path.Combine(Project.Root, "content/art")) == committed,
            "Drawings were added, moved or removed. Run: dotnet run --project tools/Workshop -- names");
    }
}
