using Wumbles.Workshop;
using Wumbles.Workshop.Drawings;

namespace Wumbles.Game.Tests.Content;

public class ArtTests
{
    [Fact]
    public void EveryDrawingAndPaintHasItsNameInCode()
    {
        Assert.True(DrawingNames.Write(Path.Combine(Project.Root, "content/art")).SequenceEqual(DrawingNames.Committed()),
            "Drawings or paints were added, changed or removed. Run: dotnet run --project tools/Workshop -- names");
    }

    [Fact]
    public void StretchingDrawingsBringTheirMargins()
    {
        using var session = new Session(new() { ContentFolder = Path.Combine(Project.Root, "content") });
        var drawings = session.Get<Drawings>();
        Assert.Equal(new Vector4(100), drawings.Sprite(Art.Ui.PanelRound).Border);
        Assert.Equal(Vector4.Zero, drawings.Sprite(Art.Ui.ButtonHome).Border);
    }
}
