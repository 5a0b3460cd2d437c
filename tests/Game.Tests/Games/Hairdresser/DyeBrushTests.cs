using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class DyeBrushTests : GameTest
{
    private readonly DyeBrush brush;

    public DyeBrushTests()
    {
        OpenStage(ActivityName.Professions_Hairdresser, "Styling", HairdresserScene.Build);
        brush = Session.Scene.AllBelow<DyeBrush>(inactiveToo: true).Single();
        Session.StepFor(2);
        Tap(RobotTouch.OnScreen(Session.Scene.AllBelow<IdleRotateAnimation>().Single(static thing => thing.Get<AnimatableButton>() != null).Node)); // the box with colours
        Session.StepFor(1);
    }

    /// <summary>Orange dye on orange hair changes nothing that one can see, but whoever paints with it must get on.</summary>
    [Fact]
    public void PaintingHairInItsOwnColourIsWorkToo()
    {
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

    /// <summary>Many children tap a pot as if their finger were the brush. Who has taken a bow since then strokes the hair as it is.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnceAPotIsTappedAFingerPaints(bool takesABow)
    {
        var (dye, pot) = brush.Pots.First(pot => pot.Key != brush.Salon.NaturalColor);
        Tap(OnScreen(pot.Node.WorldPosition));
        Session.StepFor(1);
        if (takesABow)
            Tap(RobotTouch.OnScreen(Session.Scene.AllBelow<DragToTargetDecoration>().First().Node));
        Session.StepFor(1);
        var strand = brush.Salon.FrontLocks[0];
        Drag(OnScreen(strand.PlaceAt(0.3f)), OnScreen(strand.PlaceAt(0.6f)));
        Assert.Equal(takesABow ? brush.Salon.NaturalColor : dye, strand.HairColor);
    }

    private Vector2 OnScreen(Vector3 place) => Session.MainCamera!.WorldToScreen(place);
}
