/*
 * Shows one article and hands it to its listeners when clicked. Setting CachedData fills the
 * picture and the texts together, and Click passes on that same object, so what is shown is what
 * opens.
 */
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Buttons;

public sealed class NewsArticleButton : AnimatableButton
{
    private NewsArticleData? cachedData;

    public required UiImage Thumbnail { get; init; }

    public required Label DateText { get; init; }

    public required Label ReadTimeText { get; init; }

    public required Label TitleText { get; init; }

    public required Label DescriptionText { get; init; }

    public event Action<NewsArticleData>? OnArticleSelected;

    /// <summary>Null leaves the button empty.</summary>
    public NewsArticleData? CachedData
    {
        get => cachedData;
        set
        {
            cachedData = value;
            Thumbnail.Sprite = value?.GetThumbnail;
            DateText.Text = value?.Date ?? "";
            ReadTimeText.Text = value?.ReadTimeDescription ?? "";
            TitleText.Text = value?.Title ?? "";
            DescriptionText.Text = value?.Description ?? "";
        }
    }

    public override void Click()
    {
        base.Click();
        // An empty button still runs the base's click, but tells nobody.
        if (cachedData != null)
            OnArticleSelected?.Invoke(cachedData);
    }
}
