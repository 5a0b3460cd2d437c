using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// Stands at the lower edge of the window with things to take out. It belongs to the world, so that they come out in front of it.
/// </summary>
public sealed class Tray : Component
{
    private const int Slots = 11;
    private const float FirstSlot = 246, SlotStep = 142.5f, SlotY = 988;
    private const float ClosedBoard = -2.6f, ClosedTab = -1.65f;
    private const float UpperEdge = 912;

    private readonly List<Node> pages = [];
    private int page;
    private Tween boardTween;
    private Tween tabTween;

    public required Town Town { get; init; }

    public required Node Board { get; init; }

    public required Node Tab { get; init; }

    public bool IsOpen { get; private set; } = true;

    /// <summary>A slot from which something could be taken, for hints and robots.</summary>
    public IEnumerable<TraySlot> SlotsInView => IsOpen ? pages[page].AllBelow<TraySlot>() : [];

    public static Tray Add(Town town)
    {
        var node = town.Scene.Add("Tray");
        node.Add(new TreeRenderer { Order = Town.InTray });
        node.Add(new WindowEdge { Eye = town.Eye, Side = -1 });
        var tab = node.Put(TrayTab, 1770, 884);
        tab.Add(new BoxCollider { Size = new(1.76f, 1.18f) });
        var board = node.Add("Board");
        board.Put(Art.Games.Sandbox.Tray, 960, 997).Add(new BoxCollider { Size = new(17.68f, 1.7f) });
        var tray = node.Add(new Tray { Town = town, Board = board, Tab = tab });
        tab.Add(new AnimatableButton()).OnClick += tray.Toggle;
        tray.AddArrow(136, -1);
        tray.AddArrow(1784, 1);
        foreach (var kinds in town.Library.Kinds.Chunk(Slots))
            tray.AddPage(kinds);
        return tray;
    }

    /// <summary>What is let go here goes back into the tray.</summary>
    public bool IsOver(Vector3 place) => IsOpen && Node.ToLocal(place).Y < Props.At(0, UpperEdge).Y;

    protected override void OnCreated() => Town.IsTrayOpen = IsOpen;

    private void Toggle()
    {
        IsOpen = !IsOpen;
        Town.IsTrayOpen = IsOpen;
        Board.MoveYTo(IsOpen ? 0 : ClosedBoard, 0.4f, IsOpen ? Ease.OutBack : Ease.InBack).Play(ref boardTween);
        Tab.MoveYTo(Props.At(0, 884).Y + (IsOpen ? 0 : ClosedTab), 0.4f, Ease.InOutSine).Play(ref tabTween);
    }

    private void AddArrow(float x, int step)
    {
        var arrow = Board.Put(TrayArrow, x, 986, order: 1);
        arrow.Get<SpriteRenderer>()!.FlipX = step > 0;
        arrow.Add(new BoxCollider { Size = new(1.2f, 1.3f) });
        arrow.Add(new AnimatableButton()).OnClick += () => TurnTo((page + step + pages.Count) % pages.Count);
    }

    private void AddPage(SandboxItemKind[] kinds)
    {
        var node = Board.Add("Page");
        node.Active = pages.Count == 0;
        for (var i = 0; i < kinds.Length; i++)
        {
            var slot = node.Put(Art.Games.Sandbox.TraySlot, FirstSlot + SlotStep * i, SlotY, order: 1);
            if (kinds[i].IsWhite)
                slot.Get<SpriteRenderer>()!.Color = Color.Hex("#CDE9BB");
            var picture = kinds[i].Show(slot, Zudadezadar.Gameplay.Sandbox.TraySlot.SizeInTray);
            picture.Y = -0.46f;
            picture.GetBelow<WumbleNPCAnimator>()?.Mute();
            slot.Add(new BoxCollider { Size = new(1.4f, 1.5f) });
            slot.Add(new TraySlot { Town = Town, Kind = kinds[i], Picture = picture });
        }
        pages.Add(node);
    }

    private void TurnTo(int next)
    {
        pages[page].Active = false;
        page = next;
        pages[page].Active = true;
        var slots = pages[page].Children;
        for (var i = 0; i < slots.Count; i++)
        {
            slots[i].Scale = default;
            Motion.Sequence(Motion.Pause(0.025f * i), slots[i].ScaleTo(1, 0.35f, Ease.OutBack)).Play();
        }
    }
}
