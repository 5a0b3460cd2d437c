using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class DyeBrushTests : GameTest
{
    /// <summary>Orange dye on orange hair changes nothing that one can see, but whoever paints with it must get on.</summary>
    [Fact]
    public void PaintingHairInItsOwnColourIsWorkToo()
    {
        Start.Services(Session);
        DataTransferService.Current.Set("Hairdresser guest", 0);
        Session.Open("Hairdresser", HairdresserScene.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == "Hairdresser" && Session.Scene.IsAwake, 5));
        var brush = Session.Scene.AllBelow<DyeBrush>(inactiveToo: true).Single();
        for (var node = brush.Node; node != null; node = node.Parent)
            node.Active = true;
        Session.StepFor(1);
        Session.Input.Press(OnScreen(brush.Pots[brush.Salon.NaturalColor].Node.WorldPosition));
        Session.Step();
        for (var y = -5f; y < 5; y += 0.5f)
        {
            for (var x = -6f; x < 6; x += 0.5f)
            {
                Session.Input.Move(OnScreen(brush.Salon.Guest.WorldPosition + new Vector3(x, y + 5, 0)));
                Session.Step();
            }
        }
        Assert.True(brush.IsFinished);
    }

    private Vector2 OnScreen(Vector3 place) => Session.MainCamera!.WorldToScreen(place);
}
