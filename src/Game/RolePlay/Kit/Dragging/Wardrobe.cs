namespace Zudadezadar.Gameplay.Shared;

/// <summary>Clothes that a child pulls onto a Wumble, piece by piece.</summary>
public sealed class Wardrobe(Node room, WumbleNPCAnimator wearer, Vector3 wearerPlace, float wearerSize, ActivityName voice)
{
    private static readonly Vector2 foot = new(256, 625); // on the sheet of a Wumble's drawing

    /// <summary>All of it, from its foot: a child aims at the Wumble, not at its head or belly. What is let go just above the head falls on it.</summary>
    private static readonly Vector2[] figure = [new(-2.2f, 0), new(2.2f, 0), new(2.2f, 4.9f), new(0.9f, 7.2f), new(-0.9f, 7.2f), new(-2.2f, 4.9f)];

    private readonly List<(DraggableToTargetObject Piece, Action<SkeletonRenderer> Wear)> clothes = [];

    public IReadOnlyList<DraggableToTargetObject> Pieces => [.. clothes.Select(static each => each.Piece)];

    /// <param name="piece">With a collider.</param>
    /// <param name="body">Where it belongs, on the sheet of the Wumble's drawing.</param>
    /// <param name="outline">Drawn for that place.</param>
    /// <param name="name">"Cap" is what the narrator says with the hand, "CapOn" when it is put on; without the latter, "Cap" is.</param>
    /// <param name="wornSize">Of the piece's drawing on the Wumble, if it hangs in another size: it grows while it is carried.</param>
    public DraggableToTargetObject Add(string name, Node piece, Rect body, DrawingName? outline, Action<SkeletonRenderer> wear, float? wornSize = null)
    {
        piece.Name = name;
        var middle = (body.Center - foot) * new Vector2(1, -1) / Sprite.PixelsPerUnit * wearerSize;
        // Its middle belongs there, though it may hang by its collar.
        var growth = wornSize is { } worn ? worn * wearerSize / piece.Scale.X : 1;
        var hanging = piece.Get<SpriteRenderer>()!.Bounds.Center * piece.Scale.XY() * growth;
        var place = room.Add($"{name} here", wearerPlace + (middle - hanging).WithZ(0));
        place.Add(new PolygonCollider { Points = [.. figure.Select(point => point * wearerSize)], Offset = (wearerPlace - place.Position).XY(), CatchesTouches = false });
        var target = place.Add(new DraggableTarget { Spot = place.Add("Spot", hanging.WithZ(0)) });
        if (outline is { } drawing)
        {
            var picture = place.Put(drawing, 960, 540, wearerSize, wearer.Get<SkeletonRenderer>()!.Order + 1);
            picture.Position = hanging.WithZ(0);
            picture.Add(new DraggableTargetScaleAnimation { Target = target });
            DraggableObjectTargetRendererFader.Add(picture.Get<SpriteRenderer>()!, target);
        }
        piece.Add(new DraggingStartAnimator { Lean = 0.5f, SizeWhenCarried = growth });
        var thing = piece.Add(new DraggableToTargetObject { Target = target, ComesByTap = true });
        clothes.Add((thing, wear));
        return thing;
    }

    public void PutOn(DraggableToTargetObject piece)
    {
        Wear(piece);
        wearer.Node.PunchScale(new(0.1f, -0.1f, 0), 0.4f, 4).Play();
        wearer.PlayReaction(NPCResponseType.GoodChoice);
        var praise = new VoiceoverFunctionality(voice, $"{piece.Node.Name}On");
        (praise.IsRecorded ? praise : new(voice, piece.Node.Name)).Play();
    }

    /// <summary>In this order, whatever is still missing.</summary>
    public void PutOnAll()
    {
        foreach (var (piece, _) in clothes)
        {
            if (piece.Node.Active)
                Wear(piece);
        }
    }

    private void Wear(DraggableToTargetObject piece)
    {
        piece.Node.Active = false;
        clothes.First(each => each.Piece == piece).Wear(wearer.Get<SkeletonRenderer>()!);
    }
}
