namespace Zudadezadar.Gameplay.Shared;

/// <summary>Dresses figures for their work.</summary>
public static class Costumes
{
    /// <summary>Puts a piece over one of the figure's own, with which it moves from then on.</summary>
    /// <param name="piece">Drawn on a sheet as large as the figure's, where it belongs.</param>
    /// <param name="place">Where it belongs on that sheet, if it is drawn by itself.</param>
    public static SkeletonRenderer PutOn(this SkeletonRenderer figure, string slot, DrawingName piece, Rect? place = null)
    {
        var skeleton = figure.Skeleton;
        var index = skeleton.Figure.SlotIndex(slot);
        if (!skeleton.Skin.TryFind(index, slot, out var own))
            skeleton.Figure.DefaultSkin.TryFind(index, slot, out own);
        var sprite = figure.Session.Get<Drawings>().Sprite(piece);
        var cloth = new PlaceAttachment(place ?? new(0, 0, sprite.Size.X, sprite.Size.Y), sprite);
        var dressed = new Skin($"{skeleton.Skin.Name} with {piece.Path}");
        dressed.Add(skeleton.Skin);
        dressed.Set(index, slot, own == null ? cloth : new StackedAttachment(own, cloth));
        skeleton.SetSkin(dressed);
        return figure;
    }
}
