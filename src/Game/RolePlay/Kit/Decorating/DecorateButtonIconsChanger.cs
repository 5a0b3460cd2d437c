/*
 * Swaps the sprites of several renderers whenever the button goes up or down, and lists all their
 * icons through ListPictures, whichever state they belong to.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum IconToSetType
{
    Default = 0,
    Selected = 1,
}

public readonly record struct IconByType(IconToSetType IconType, DrawingName Icon);

/// <summary>A picture and what it can show.</summary>
public readonly record struct RenderingComponents(SpriteRenderer SpriteRenderer, params IReadOnlyList<IconByType> StoredIcons);

/// <summary>Shows other pictures while the button beside it is down.</summary>
public sealed class DecorateButtonIconsChanger : DecorateButtonComponentBase, IUsesPictures
{
    public required IReadOnlyList<RenderingComponents> RenderingComponents { get; init; }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var (_, icon) in RenderingComponents.SelectMany(static picture => picture.StoredIcons))
            needs.Add(icon);
    }

    protected override void DecorateButtonUp() => SetIcons(IconToSetType.Default);

    protected override void DecorateButtonDown() => SetIcons(IconToSetType.Selected);

    private void SetIcons(IconToSetType type)
    {
        // First throws if no icon has the type, so each picture needs both a Default and a
        // Selected one. Of two with the same type, the earlier in the list is shown.
        foreach (var (picture, icons) in RenderingComponents)
            picture.Sprite = icons.First(icon => icon.IconType == type).Icon;
    }
}
