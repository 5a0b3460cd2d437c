namespace Zudadezadar.Gameplay.Shared;

public sealed class DecorateButtonIconsChanger : DecorateButtonComponentBase, IUsesPictures
{
    public required IReadOnlyList<RenderingComponents> RenderingComponents { get; init; }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var (_, normal, selected) in RenderingComponents)
        {
            needs.Add(normal);
            needs.Add(selected);
        }
    }

    protected override void DecorateButtonUp()
    {
        foreach (var (picture, normal, _) in RenderingComponents)
            picture.Sprite = normal;
    }

    protected override void DecorateButtonDown()
    {
        foreach (var (picture, _, selected) in RenderingComponents)
            picture.Sprite = selected;
    }
}
