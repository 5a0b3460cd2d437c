/*
 * Treats putting on decorations as one piece of salon work and reports it through Taken,
 * Progressed and Finished. The constructor hooks the drag events of each piece; a drop on a target
 * leads to Note, which finishes the work once two pieces are worn. What is free or worn is asked
 * of the manager each time, so no list here can go stale.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>All that can be put onto a head.</summary>
public sealed class Decorations : ISalonWork
{
    private const int Enough = 2;

    private readonly Salon salon;
    private readonly DragToTargetDecorationsManager manager;
    private readonly Node towel;

    /// <summary>
    /// Needs at least one setting, and its piece still lying on the towel, since the towel is found
    /// as the parent of the first one.
    /// </summary>
    public Decorations(Salon salon, DragToTargetDecorationsManager manager)
    {
        (this.salon, this.manager, towel) = (salon, manager, manager.DecorationSettings[0].Decoration.Node.Parent!);
        foreach (var (piece, _) in manager.DecorationSettings)
        {
            piece.OnDragStarted += () => Taken?.Invoke(this);
            piece.OnDraggedToTarget += _ => Note();
        }
    }

    public string Line => "Decorate";

    public string DoneLine => "";

    public bool IsFinished { get; private set; }

    public bool IsAtHand => towel.ActiveInTree;

    /// <summary>
    /// Needs a free piece: Next takes the first of them and throws when all are set.
    /// </summary>
    public (Node Thing, Node Goal) Chance => (Next.Decoration.Node, FreePlace(Next).Node);

    public event Action<ISalonWork>? Taken;

    public event Action<ISalonWork>? Progressed;

    public event Action<ISalonWork>? Finished;

    private IEnumerable<DragToTargetDecorationSettings> Free => manager.DecorationSettings.Where(static piece => !piece.Decoration.IsDecorationSet);

    private DragToTargetDecorationSettings Next => Free.First();

    private bool HasEnough => manager.TryGetActiveDecorations().Count() >= Enough;

    public void Beckon()
    {
        var piece = salon.Scene.Session.Random.Pick(manager.DecorationSettings).Decoration.Node;
        piece.PunchAngles(new(0, 0, 14), 0.6f, 5).Play();
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        var screen = salon.Scene.Session.MainCamera!;
        foreach (var piece in Free)
            touches.Add(RobotTouch.Drag(screen.WorldToScreen(piece.Decoration.Node.WorldPosition), screen.WorldToScreen(FreePlace(piece).Node.WorldPosition), piece.Decoration.Node.Name));
    }

    /// <summary>Nobody leaves without.</summary>
    public void PutOnEnough()
    {
        // Next is looked up anew on each turn, so a piece that was just set isn't picked twice.
        while (!HasEnough)
            Next.Decoration.ShowDecoration(FreePlace(Next));
    }

    /// <summary>
    /// Falls back to the first place when all are taken, so Targets must not be empty.
    /// </summary>
    private static DecorationPlace FreePlace(DragToTargetDecorationSettings piece) => piece.Targets.FirstOrDefault(static place => place.IsFree) ?? piece.Targets[0];

    private void Note()
    {
        Progressed?.Invoke(this);
        if (IsFinished || !HasEnough)
            return;
        // Set before the event, so handlers already see the work as finished. Further pieces still
        // raise Progressed, but not Finished again.
        IsFinished = true;
        Finished?.Invoke(this);
    }
}
