using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Tells robots what there is to touch. The town has no end, so they may stop when they have found enough.</summary>
public sealed class Explorer : Component, IOffersTouches, IReachesEnd
{
    private const int EnoughForRobots = 15;

    public required Town Town { get; init; }

    bool IReachesEnd.HasEnded => Town.Narrator.Found >= EnoughForRobots;

    public void OfferTouches(List<RobotTouch> touches)
    {
        var middle = Session.Screen.Size / 2;
        foreach (var place in Town.Places)
            touches.Add(RobotTouch.Tap(Town.Eye.WorldToScreen(place.Middle), place.Node.Name));
        foreach (var item in Town.Items)
            touches.Add(RobotTouch.Tap(Town.Eye.WorldToScreen(item.Middle), item.Kind.Name));
        if (!Town.Tray.IsOpen)
            touches.Add(RobotTouch.Tap(Town.Eye.WorldToScreen(Town.Tray.Chest.Middle), "chest"));
        foreach (var slot in Town.Tray.SlotsInView)
            touches.Add(RobotTouch.Drag(RobotTouch.OnScreen(slot.Node), middle + new Vector2(Session.Random.Range(-700, 700), Session.Random.Range(-200, 300)), slot.Kind.Name));
        var push = new Vector2(Session.Random.Range(-600, 600), Session.Random.Range(-200, 200));
        touches.Add(RobotTouch.Drag(middle - push, middle + push, "push"));
        touches.RemoveAll(touch => Session.Pick(touch.From)?.GetAbove<HomeButton>() != null); // lies over what the town brings there
    }
}
