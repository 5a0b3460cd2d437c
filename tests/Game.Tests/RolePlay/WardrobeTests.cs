using Wumbles.Characters;

namespace Wumbles.Game.Tests;

public sealed class WardrobeTests : GameTest
{
    private static readonly Vector2 hook = new(1500, 500);

    /// <summary>Whoever pulls boots onto a face means this Wumble, and who taps them wants them on, too.</summary>
    [Theory]
    [InlineData(960, 560, 1)] // onto the face
    [InlineData(860, 760, 1)] // onto the belly
    [InlineData(960, 250, 1)] // just above the head
    [InlineData(1500, 900, 0)] // beside it
    [InlineData(1500, 500, 1)] // a tap
    public void ClothesFindTheirWayFromWhereverTheyTouchTheWumble(float x, float y, int arrivals)
    {
        var room = Session.Scene.Add("Room");
        room.Add(new Camera());
        var place = Props.At(960, 1000);
        var hero = room.AddWumbleNpc("Hero", WumbleSkins.CloverFluff, place, 6.4f, 1);
        var wardrobe = new Wardrobe(room, hero, place, 1, ActivityName.Professions_Police);
        var boots = room.Put(Art.Games.Firefighter.GearBoots, hook.X, hook.Y, order: 2);
        boots.Add(new BoxCollider { Size = new(2, 1.5f) });
        var piece = wardrobe.Add("Boots", boots, new(0, 530, 512, 110), null, static _ => { });
        var step = room.Add("Step").Add(new DragToTargetAction { DraggableToTargetObjects = [piece] });
        var arrived = 0;
        piece.OnDraggedToTarget += _ => arrived++;
        Session.StepFor(0.1f);
        step.StartAction();
        Session.StepFor(0.1f);
        if (new Vector2(x, y) == hook)
            Tap(OnScreen(hook));
        else
            Drag(OnScreen(hook), OnScreen(new(x, y)));
        Session.StepFor(0.8f);
        Assert.Equal(arrivals, arrived);
        Assert.Equal(arrivals == 0, step.IsWorking);
    }

    private Vector2 OnScreen(Vector2 place) => Session.MainCamera!.WorldToScreen(Props.At(place.X, place.Y));
}
