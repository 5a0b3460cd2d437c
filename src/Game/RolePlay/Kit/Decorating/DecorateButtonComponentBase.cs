namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows whether the button beside it is down.</summary>
public abstract class DecorateButtonComponentBase : Component
{
    protected override void OnCreated()
    {
        var decorateButton = Get<DecorateButton>()!;
        decorateButton.OnSetUp += DecorateButtonUp;
        decorateButton.OnSetDown += DecorateButtonDown;
    }

    protected abstract void DecorateButtonUp();

    protected abstract void DecorateButtonDown();
}

/// <summary>A picture and what it shows.</summary>
public readonly record struct RenderingComponents(SpriteRenderer SpriteRenderer, DrawingName Default, DrawingName Selected);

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

public sealed class DecorateButtonAnimator : DecorateButtonComponentBase
{
    public const string OnUpTrigger = nameof(OnUpTrigger);
    public const string OnDownTrigger = nameof(OnDownTrigger);

    public required Animator Animator { get; init; }

    protected override void DecorateButtonUp() => Animator.SetTrigger(OnUpTrigger);

    protected override void DecorateButtonDown() => Animator.SetTrigger(OnDownTrigger);
}
