using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>All that can be put onto a head.</summary>
public sealed class Decorations : ISalonWork
{
    private const int Enough = 2;

    private readonly Salon salon;
    private readonly IReadOnlyList<DragToTargetDecoration> pieces;
    private readonly Node towel;

    public Decorations(Salon salon, IReadOnlyList<DragToTargetDecoration> pieces)
    {
        (this.salon, this.pieces, towel) = (salon, pieces, pieces[0].Node.Parent!);
        foreach (var piece in pieces)
        {
            piece.OnDragStarted += () => Taken?.Invoke(this);
            piece.OnDraggedToTarget += _ => Note();
        }
    }

    public string Line => "Decorate";

    public string DoneLine => "";

    public bool IsFinished { get; private set; }

    public bool IsAtHand => towel.ActiveInTree;

    public (Node Thing, Node Goal) Chance => (Next.Node, FreePlace(Next).Node);

    public event Action<ISalonWork>? Taken;

    public event Action<ISalonWork>? Progressed;

    public event Action<ISalonWork>? Finished;

    private DragToTargetDecoration Next => pieces.First(static piece => !piece.IsDecorationSet);

    private int Worn => pieces.Count(static piece => piece.IsDecorationSet);

    public void Beckon()
    {
        var piece = salon.Scene.Session.Random.Pick(pieces).Node;
        piece.PunchAngles(new(0, 0, 14), 0.6f, 5).Play();
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        var screen = salon.Scene.Session.MainCamera!;
        foreach (var piece in pieces.Where(static piece => !piece.IsDecorationSet))
            touches.Add(RobotTouch.Drag(screen.WorldToScreen(piece.Node.WorldPosition), screen.WorldToScreen(FreePlace(piece).Node.WorldPosition), piece.Node.Name));
    }

    /// <summary>Nobody leaves without.</summary>
    public void PutOnEnough()
    {
        while (Worn < Enough)
            Next.ShowDecoration(FreePlace(Next));
    }

    private static DecorationPlace FreePlace(DragToTargetDecoration piece) => piece.Places.FirstOrDefault(static place => place.IsFree) ?? piece.Places[0];

    private void Note()
    {
        Progressed?.Invoke(this);
        if (IsFinished || Worn < Enough)
            return;
        IsFinished = true;
        Finished?.Invoke(this);
    }
}
