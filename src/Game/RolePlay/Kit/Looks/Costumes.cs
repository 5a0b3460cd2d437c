namespace Zudadezadar.Gameplay.Shared;

/// <summary>Dresses figures for their work.</summary>
public static class Costumes
{
    /// <summary>Puts a piece over one of the figure's own, with which it moves from then on.</summary>
    /// <param name="piece">Drawn on a sheet as large as the figure's, where it belongs.</param>
    /// <param name="place">Where it belongs on that sheet, if it is drawn by itself.</param>
    public static SkeletonRenderer PutOn(this SkeletonRenderer figure, string slot, DrawingName piece, Rect? place = null)
    {
        var sprite = figure.Session.Get<Drawings>().Sprite(piece);
        return figure.PutOn(slot, new PlaceAttachment(place ?? new(0, 0, sprite.Size.X, sprite.Size.Y), sprite));
    }

    /// <inheritdoc cref="PutOn(SkeletonRenderer, string, DrawingName, Rect?)"/>
    public static SkeletonRenderer PutOn(this SkeletonRenderer figure, string slot, Attachment piece)
    {
        var skeleton = figure.Skeleton;
        var index = skeleton.Figure.SlotIndex(slot);
        if (!skeleton.Skin.TryFind(index, slot, out var own))
            skeleton.Figure.DefaultSkin.TryFind(index, slot, out own);
        return figure.Change(slot, own == null ? piece : new StackedAttachment(own, piece));
    }

    /// <summary>Hides one of the figure's own pieces, such as the tuft under a hat.</summary>
    public static SkeletonRenderer TakeOff(this SkeletonRenderer figure, string slot) => figure.Change(slot, new PlaceAttachment(default));

    private static SkeletonRenderer Change(this SkeletonRenderer figure, string slot, Attachment piece)
    {
        var skeleton = figure.Skeleton;
        var dressed = new Skin($"{skeleton.Skin.Name}, {slot} changed");
        dressed.Add(skeleton.Skin);
        dressed.Set(skeleton.Figure.SlotIndex(slot), slot, piece);
        skeleton.SetSkin(dressed);
        return figure;
    }
}
