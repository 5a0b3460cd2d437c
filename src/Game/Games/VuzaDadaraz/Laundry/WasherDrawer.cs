/*
 * Slides the front of the washer's detergent drawer down and up, and shows the tray only while it
 * is out. Front and tray are separate children of the washer: the tray stays in place, and the
 * front, at the higher order, covers it.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>The washer's drawer for the detergent. One looks into it while it is open.</summary>
public sealed class WasherDrawer : Component
{
    private const float Way = 0.58f;
    private const float MoveSeconds = 0.3f;

    public required Node Tray { get; init; }

    public required SpriteRenderer Soap { get; init; }

    public static WasherDrawer Add(Node washer)
    {
        var tray = washer.Add("Tray", new(-1.54f, -1.1f, 0));
        tray.Add(new SpriteRenderer { Sprite = WasherTray, Order = 14 });
        var soap = tray.Add("Soap").Add(new SpriteRenderer { Sprite = WasherTraySoap, Order = 15, Alpha = 0 });
        tray.Active = false;
        var drawer = washer.Add("Drawer", new(-1.54f, -0.96f, 0));
        drawer.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.VuzaDadaraz.WasherDrawer, Order = 18 });
        return drawer.Add(new WasherDrawer { Tray = tray, Soap = soap });
    }

    /// <summary>
    /// Reckoned from where the front is now: -0.96 goes to -1.54, and DrawerClose adds the 0.58
    /// again. Calls must therefore alternate, each after the last move has ended.
    /// </summary>
    public void DrawerOpen()
    {
        Tray.Active = true;
        Node.MoveYTo(Node.Y - Way, MoveSeconds, Ease.OutBack).Play();
    }

    public void DrawerClose() => Node.MoveYTo(Node.Y + Way, MoveSeconds, Ease.OutSine).Play(onDone: () => Tray.Active = false);
}
