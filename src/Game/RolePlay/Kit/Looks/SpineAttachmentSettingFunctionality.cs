namespace Zudadezadar.Gameplay.Shared;

/// <summary>A piece that a figure wears in place of its own one.</summary>
/// <param name="Place">Where it belongs on the figure's sheet; all of that if left out.</param>
/// <param name="SkinToAdd">Comes with it.</param>
public sealed record SpineAttachmentSettings(string SlotName, Sprite SpriteToSet, Rect? Place = null, string? SkinToAdd = null);

/// <summary>Dresses figures for their work.</summary>
public static class SpineAttachmentSettingFunctionality
{
    public static void SetAttachment(this SkeletonRenderer figure, SpineAttachmentSettings settings)
    {
        var skin = SpineSkinsHelper.CopySkin(figure.Skeleton);
        if (settings.SkinToAdd != null)
            SpineSkinsHelper.AddSkinByName(figure.Skeleton, skin, settings.SkinToAdd);
        SetSpriteToAttachment(figure, skin, settings);
        figure.Skeleton.SetSkin(skin);
    }

    private static void SetSpriteToAttachment(SkeletonRenderer figure, Skin skin, SpineAttachmentSettings settings)
    {
        var slot = figure.Figure.SlotIndex(settings.SlotName);
        if (slot < 0)
            ConsoleLogger.LogWarning($"Attachment not found {settings.SlotName} in slot {settings.SlotName}", figure);
        else
            skin.Set(slot, settings.SlotName, Place(settings.SpriteToSet, settings.Place));
    }

    /// <summary>Puts a piece over one of the figure's own, with which it moves from then on.</summary>
    /// <param name="piece">Drawn on a sheet as large as the figure's, where it belongs.</param>
    /// <param name="place">Where it belongs on that sheet, if it is drawn by itself.</param>
    public static SkeletonRenderer PutOn(this SkeletonRenderer figure, string slot, DrawingName piece, Rect? place = null) =>
        figure.PutOn(slot, Place(figure.Session.Get<Drawings>().Sprite(piece), place));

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

    private static PlaceAttachment Place(Sprite piece, Rect? place) => new(place ?? new(0, 0, piece.Size.X, piece.Size.Y), piece);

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
