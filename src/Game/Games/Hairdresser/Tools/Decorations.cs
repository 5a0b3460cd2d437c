using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>All that can be put into the hair. A hat needs all the room.</summary>
public sealed class Decorations : ISalonWork
{
    private const int Enough = 2;

    private static readonly Vector2[] goodSpots = [new(360, 150), new(150, 170)];

    private readonly Salon salon;
    private readonly IReadOnlyList<HairDecoration> pieces;

    public Decorations(Salon salon, IReadOnlyList<HairDecoration> pieces)
    {
        (this.salon, this.pieces) = (salon, pieces);
        foreach (var piece in pieces)
        {
            piece.OnDragStarted += () => Taken?.Invoke(this);
            piece.PutOn += MakeRoom;
        }
    }

    public string Line => "Decorate";

    public string DoneLine => "";

    public bool IsFinished { get; private set; }

    public (Node Thing, Node Goal) Chance => (pieces.First(static piece => !piece.IsWorn).Node, salon.Head.Child("Cap")!);

    public event Action<ISalonWork>? Taken;

    public event Action<ISalonWork>? Progressed;

    public event Action<ISalonWork>? Finished;

    public void Beckon()
    {
        var piece = salon.Scene.Session.Random.Pick(pieces).Node;
        piece.PunchAngles(new(0, 0, 14), 0.6f, 5).Play();
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        var screen = salon.Scene.Session.MainCamera!;
        foreach (var piece in pieces.Where(static piece => !piece.IsWorn && !piece.IsHat))
            touches.Add(RobotTouch.Drag(screen.WorldToScreen(piece.Node.WorldPosition), screen.WorldToScreen(salon.Head.ToWorld(Salon.OnSheet(goodSpots[pieces.Count(static piece => piece.IsWorn) % Enough]))), piece.Node.Name));
    }

    /// <summary>Nobody leaves without.</summary>
    public void PutOnEnough()
    {
        foreach (var piece in pieces.Where(static piece => !piece.IsHat))
        {
            if (pieces.Count(static piece => piece.IsWorn) < Enough && !piece.IsWorn)
                piece.Wear(salon.Head.ToWorld(Salon.OnSheet(goodSpots[pieces.Count(static piece => piece.IsWorn)])));
        }
    }

    private void MakeRoom(HairDecoration put)
    {
        foreach (var other in pieces)
        {
            if (other != put && other.IsWorn && (put.IsHat || other.IsHat))
                other.FlyHome();
        }
        Progressed?.Invoke(this);
        if (IsFinished || pieces.Count(static piece => piece.IsWorn) < Enough && !put.IsHat)
            return;
        IsFinished = true;
        Finished?.Invoke(this);
    }
}
