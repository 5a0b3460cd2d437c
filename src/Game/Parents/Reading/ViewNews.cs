using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>Something short to read.</summary>
public sealed class ViewNews : BaseView
{
    private readonly List<NewsArticleButton> createdButtons = [];

    public required IReadOnlyList<NewsArticleData> NewsArticles { get; init; }

    /// <summary>Builds one article's button in the list.</summary>
    public required Func<Node, NewsArticleButton> NewsButtonTemplate { get; init; }

    public required Node Content { get; init; }

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        foreach (var article in NewsArticles)
        {
            var button = NewsButtonTemplate(Content);
            button.CachedData = article;
            button.OnArticleSelected += OpenArticle;
            createdButtons.Add(button);
        }
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        createdButtons.ForEach(static button => button.IsInteractive = true);
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        createdButtons.ForEach(static button => button.IsInteractive = false);
    }

    private static void OpenArticle(NewsArticleData article)
    {
        if (article.Url.Contains("://", StringComparison.Ordinal))
            UrlOpener.Show(article.Url);
        else
            UrlOpener.ShowPackaged(article.Url);
    }
}
