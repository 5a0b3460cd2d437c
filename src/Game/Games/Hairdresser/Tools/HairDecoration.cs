/*
 * Moves one ornament between the towel and the guest's head by changing its node's parent. A drag
 * puts it back under the towel at the size it will have when worn; letting go leads to Wear if it
 * is over the head, and to FlyHome if not. All these moves play through the one tween in moving.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Sits in the hair where the child lets go of it, and flies home from anywhere else.</summary>
public sealed class HairDecoration : DraggableObject
{
    private static readonly Vector2 hatPlace = new(256, 128);

    private Node towel = null!;
    private Tween moving;
    private Vector3 placeOnTowel;
    private Vector3 sizeOnTowel;

    public required Salon Salon { get; init; }

    /// <summary>Its size on the guest's sheet.</summary>
    public required float SizeOnHead { get; init; }

    /// <summary>There is but one place for it, and no room for others.</summary>
    public bool IsHat { get; init; }

    /// <summary>
    /// The parent is the only record of being worn, so this turns false as soon as a drag starts.
    /// </summary>
    public bool IsWorn => Node.Parent == Salon.Head;

    public event Action<HairDecoration>? PutOn;

    public void FlyHome()
    {
        // Comes first, because the place and size to return to were noted relative to the towel.
        TakeOff();
        Motion.Together(Node.MoveTo(placeOnTowel, 0.5f, Ease.OutSine), Node.ScaleTo(sizeOnTowel, 0.5f, Ease.OutSine)).Play(ref moving);
    }

    public void Wear(Vector3 place)
    {
        Node.SetParent(Salon.Head);
        Node.Get<SpriteRenderer>()!.Order = Salon.OnHair;
        // A hat ignores where it was dropped. Other pieces stay there, with the place turned into
        // the head's local space.
        var spot = IsHat ? Salon.OnSheet(hatPlace) : Salon.Head.ToLocal(place);
        Motion.Together(
            Node.MoveTo(spot, 0.15f, Ease.OutQuad),
            Motion.Sequence(Node.ScaleTo(SizeOnHead * 1.25f, 0.12f, Ease.OutQuad), Node.ScaleTo(SizeOnHead, 0.25f, Ease.OutBack))).Play(ref moving);
        PutOn?.Invoke(this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (towel, placeOnTowel, sizeOnTowel) = (Node.Parent!, Node.Position, Node.Scale);
    }

    protected override void DraggingStarted()
    {
        TakeOff();
        // Under the towel the head's scale is no longer inherited, so it is multiplied in: 0.4 on
        // a head scaled by 1.5 becomes 0.6.
        Node.ScaleTo(SizeOnHead * Salon.Head.Scale.X, 0.15f, Ease.OutBack).Play(ref moving);
        base.DraggingStarted();
    }

    protected override bool TryReturnToStartPosition()
    {
        // Both ways return false; by then FlyHome or Wear has already started the move.
        if (!Salon.IsOnHead(Node.WorldPosition))
        {
            FlyHome();
            return false;
        }
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Node.WorldPosition);
        Wear(Node.WorldPosition);
        return false;
    }

    private void TakeOff()
    {
        Node.SetParent(towel);
        Node.Get<SpriteRenderer>()!.Order = Salon.Tool + 2;
    }
}
