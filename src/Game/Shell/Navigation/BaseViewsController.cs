/*
 * Leads through a list of cards by index, with a stack of earlier indices for the way back.
 * OnCreated initializes the cards and hands them this controller's methods, so their buttons call
 * TryShowNextView and TryShowPreviousView. Nearly everything ends in ShowView(int, bool), which
 * sends the current card off, updates stack and index, and centres the new card; a negative index
 * closes instead. Once centred, a card that wasn't focused yet calls back into HandleViewCentered.
 */
using Wumbles.Engine.Testing;

namespace MVC_PortraitNavigation.Base;

/// <summary>
/// Shows one card of a list at a time and remembers the way back. The next card lies in place at once, and the one
/// before slides off it.
/// </summary>
public abstract class BaseViewsController : Component, IOffersTouches
{
    /// <summary>
    /// Holds -1 at the bottom when the cards were opened from the closed state. Opening card 0 and
    /// going on to 1 gives -1, 0; going back twice shows card 0 and then closes.
    /// </summary>
    private readonly Stack<int> previousViews = new();
    private BaseView? currentCard;
    private int currentViewIndex = -1;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<BaseView> Views { get; set; } = [];

    /// <summary>Where a card goes on the way back.</summary>
    public Direction CardHideDirection { get; init; } = Direction.Left;

    /// <summary>Where a card goes when the next one comes.</summary>
    public Direction CardAppearDirection { get; init; } = Direction.Right;

    public event Action? OnOpen;

    public event Action? OnClose;

    /// <summary>The card's place in the list, or -1 when closed.</summary>
    public event Action<int>? CardChanged;

    public BaseView? CurrentCard => currentCard;

    /// <summary>
    /// When closed the index is -1, so the next card is the first one.
    /// </summary>
    public BaseView? NextCard => currentViewIndex + 1 < Views.Count ? Views[currentViewIndex + 1] : null;

    public virtual bool CanShowNextCard => NextCard != null;

    protected override void OnCreated() => InitializeViews();

    protected virtual void InitializeViews()
    {
        foreach (var view in Views)
            view.XLocalPosition = view.Width;
        foreach (var view in Views)
        {
            view.Initialize(TryShowNextView, TryShowPreviousView, HandleViewCentered);
            view.Node.Active = false;
        }
    }

    public virtual void TryOpen(bool success)
    {
        if (!success)
            return;
        OnOpen?.Invoke();
        ShowView(0, false);
    }

    /// <summary>
    /// Only raises the event. The card is sent off and the index set to -1 by ShowView, which calls
    /// this at the end of the way back.
    /// </summary>
    public virtual void Close() => OnClose?.Invoke();

    public void ShowView(int targetIndex, bool isPrevious)
    {
        // Checked before anything changes, so a wrong index leaves the current card standing.
        if (targetIndex >= Views.Count)
        {
            Log.Error($"Target index '{targetIndex}' is out of bounds.");
            return;
        }
        HideCurrentView(isPrevious ? CardHideDirection : CardAppearDirection);
        // Going back must not push, or the two cards would lead to each other for ever.
        if (!isPrevious)
            previousViews.Push(currentViewIndex);
        currentViewIndex = targetIndex;
        if (targetIndex < 0)
        {
            CardChanged?.Invoke(-1);
            Close();
            return;
        }
        currentCard = Views[targetIndex];
        currentCard.Node.Active = true;
        currentCard.Node.Index = 0; // behind the one that leaves
        // Listeners hear of the new index before the card is centred, and so before
        // HandleViewCentered.
        CardChanged?.Invoke(targetIndex);
        currentCard.CenterViewInstantly();
    }

    public virtual void ShowView<T>(T view) where T : BaseView => ShowFound(IndexOf(candidate => candidate == view), typeof(T).Name);

    public virtual void ShowView<T>() where T : BaseView => ShowFound(IndexOf(static candidate => candidate is T), typeof(T).Name);

    public bool TryGetView<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? view) where T : BaseView
    {
        view = Views.OfType<T>().FirstOrDefault();
        return view != null;
    }

    public virtual void TryShowNextView()
    {
        if (CanShowNextCard)
            ShowView(currentViewIndex + 1, false);
    }

    /// <summary>
    /// An empty history gives -1 as well, so the way back closes instead of failing.
    /// </summary>
    public virtual void TryShowPreviousView() => ShowView(previousViews.TryPop(out var index) ? index : -1, true);

    public virtual void ClearViewsHistory() => previousViews.Clear();

    /// <summary>What lies between is done, and nobody should come by it again.</summary>
    protected void LeadBackToFirstView()
    {
        // The -1 at the bottom goes too. Going back then shows card 0, and once more finds the
        // stack empty and closes.
        previousViews.Clear();
        previousViews.Push(0);
    }

    public void HideCurrentView(Direction direction)
    {
        if (currentCard == null)
            return;
        Session.Input.IgnoreSecondTap();
        currentCard.HideView(direction);
        // Forgotten at once, though it is still sliding: a second call finds nothing to hide, and
        // no touches are offered until the next card is set.
        currentCard = null;
    }

    protected virtual void HandleViewCentered()
    {
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (currentCard == null)
            return;
        foreach (var button in Node.AllBelow<AnimatableButton>())
        {
            // Back buttons and overlays are left out, so the touches offered here don't lead out
            // of the cards by those ways.
            if (button is not (BackButton or BackgroundOverlay) && button.IsInteractive && button.Node.CanBeTouched())
                touches.Add(RobotTouch.Tap(button.Node));
        }
    }

    private void ShowFound(int index, string name)
    {
        if (index < 0)
            Log.Error($"View of type {name} not found in the list.");
        else if (index == currentViewIndex)
            Log.Info("Trying to show the same view again.");
        else
            ShowView(index, false);
    }

    private int IndexOf(Func<BaseView, bool> isMeant)
    {
        for (var i = 0; i < Views.Count; i++)
        {
            // The first match wins, so of several cards of one type the type alone finds only the
            // earliest.
            if (isMeant(Views[i]))
                return i;
        }
        return -1;
    }
}
