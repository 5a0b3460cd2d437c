/*
 * Builds a shelf from a sliding board, two arrows, pages of slots and a chest. Add puts it
 * together once; from then on the chest calls Toggle, an arrow calls TurnTo, and OnStep closes a
 * shelf that nobody touches. The field page names the one page that is active, and IsOpen steers
 * the board and what IsOver and SlotsInView answer. Opening and turning both end in HopOut.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// A shelf at the lower edge of the window with things to take out, and the chest from which they hop onto it. It belongs to the
/// world, so that they come out in front of it.
/// </summary>
public sealed class Tray : Component
{
    private const int Slots = 11;
    private const float FirstSlot = 184, SlotStep = 117, SlotY = 994;
    private const float UpperEdge = 858, RightEdge = 1510;
    private const float ClosedBoard = -2.2f;
    private const float SecondsOpen = 20; // without a touch

    private readonly List<Node> pages = [];
    private int page;
    private float idle;
    private Tween boardTween;

    public required Town Town { get; init; }

    public required Node Board { get; init; }

    public ToyChest Chest { get; private set; } = null!;

    /// <summary>A slot from which something could be taken, for hints and robots.</summary>
    public IEnumerable<TraySlot> SlotsInView => IsOpen ? pages[page].AllBelow<TraySlot>() : [];

    public bool IsOpen { get; private set; }

    /// <summary>
    /// Runs inside the constructor of Town, before Town.Tray is set, so nothing here may read that
    /// property. Scene, Eye and Library are ready by then.
    /// </summary>
    public static Tray Add(Town town)
    {
        var node = town.Scene.Add("Tray");
        node.Add(new TreeRenderer { Order = Town.InTray });
        node.Add(new WindowEdge { Eye = town.Eye, Side = -1 });
        var board = node.Add("Board", new(0, ClosedBoard, 0));
        board.Active = false;
        board.Put(ShelfBoard, 771, 942); // toys and town look alike
        board.Put(Shelf, 771, 1024).Add(new BoxCollider { Offset = new(0, -0.25f), Size = new(14.7f, 0.6f) });
        var tray = node.Add(new Tray { Town = town, Board = board });
        tray.Chest = ToyChest.Add(town, node, tray.Toggle);
        tray.AddArrow(88, -1);
        tray.AddArrow(1454, 1);
        // The last page takes the rest: 25 kinds make pages of 11, 11 and 3. There must be at
        // least one kind, because opening reads pages[0].
        foreach (var kinds in town.Library.Kinds.Chunk(Slots))
            tray.AddPage(kinds);
        return tray;
    }

    /// <summary>What is let go here goes back into the chest.</summary>
    public bool IsOver(Vector3 place)
    {
        const float Reach = 1.5f;
        var here = Node.ToLocal(place);
        // The surroundings of the chest count even while the shelf is closed; the board counts
        // only while it is open.
        return Vector2.Distance(place.XY(), Chest.Middle.XY()) < Reach || (IsOpen && here.Y < Props.At(0, UpperEdge).Y && here.X < Props.At(RightEdge, 0).X);
    }

    protected override void OnStep()
    {
        idle = Session.Input.Touches.Count > 0 ? 0 : idle + Time.Delta;
        if (IsOpen && idle > SecondsOpen)
            Toggle();
    }

    private void Toggle()
    {
        Session.Input.IgnoreSecondTap();
        IsOpen = !IsOpen;
        Town.IsShelfOpen = IsOpen;
        Chest.Clap();
        Chest.IsEmpty = IsOpen;
        // The board must be active on its way down, too. The callback reads IsOpen only at the
        // end, so a board opened again meanwhile stays on.
        Board.Active = true;
        if (IsOpen)
            HopOut();
        Board.MoveYTo(IsOpen ? 0 : ClosedBoard, 0.3f, IsOpen ? Ease.OutBack : Ease.InBack).Play(ref boardTween, () => Board.Active = IsOpen);
    }

    private void AddArrow(float x, int step)
    {
        var arrow = Board.Put(TrayArrow, x, 1022, 0.74f, order: 1);
        arrow.Get<SpriteRenderer>()!.FlipX = step > 0;
        arrow.Add(new BoxCollider { Size = new(1.4f, 1.5f) });
        // Adding pages.Count keeps the remainder from going negative: with 3 pages, a step back
        // from page 0 gives (0 - 1 + 3) % 3 = 2.
        arrow.Add(new AnimatableButton()).OnClick += () => TurnTo((page + step + pages.Count) % pages.Count);
    }

    private void AddPage(SandboxItemKind[] kinds)
    {
        var node = Board.Add("Page");
        node.Active = pages.Count == 0;
        for (var i = 0; i < kinds.Length; i++)
        {
            var slot = TraySlot.Add(Town, node, kinds[i], SlotPlace(i), order: 1);
            slot.Node.Add(new BoxCollider { Offset = new(0, 0.35f), Size = new(SlotStep / Sprite.PixelsPerUnit, 1.9f) });
        }
        pages.Add(node);
    }

    private static Vector3 SlotPlace(int index) => Props.At(FirstSlot + SlotStep * index, SlotY);

    private void TurnTo(int next)
    {
        // Switching the page off makes its slots let go of what a finger still holds, in
        // TraySlot.OnDisabled.
        pages[page].Active = false;
        page = next;
        pages[page].Active = true;
        HopOut();
    }

    // Out of the chest, one after the other.
    private void HopOut()
    {
        const float Between = 0.05f;
        var slots = pages[page].Children;
        for (var i = 0; i < slots.Count; i++)
        {
            var (slot, place) = (slots[i], SlotPlace(i));
            slot.Scale = default;
            slot.Position = Chest.Node.Position + new Vector3(0, 1.6f, 0);
            // The last slot goes first: of 11, it waits 0.05 seconds and the first one 0.55. The
            // target is a function because the board may still be sliding.
            Motion.Sequence(Motion.Pause(Between * (slots.Count - i)), Motion.Together(slot.ScaleTo(1, 0.3f, Ease.OutBack), slot.HopTo(() => Board.ToWorld(place), 1.2f, 0.4f, Ease.Linear))).Play();
        }
    }
}
