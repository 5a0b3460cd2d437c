namespace Zudadezadar.Gameplay.Shared;

/// <summary>A slot of a palette. It is down while its tool is in use.</summary>
public sealed class DecorateButton : Component, IUsesPictures
{
    public required DrawingName Default { get; init; }

    public required DrawingName Selected { get; init; }

    public bool IsUp { get; private set; } = true;

    public event Action<DecorateButton>? OnClick;

    public void SetUp() => Set(isUp: true);

    public void SetDown() => Set(isUp: false);

    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(Default);
        needs.Add(Selected);
    }

    protected override void OnCreated() => Get<InteractionDetector>()!.OnTouchDown += (_, _) => OnClick?.Invoke(this);

    private void Set(bool isUp)
    {
        IsUp = isUp;
        Get<SpriteRenderer>()!.Sprite = isUp ? Default : Selected;
    }
}
