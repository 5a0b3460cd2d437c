/*
 * Keeps a row of activity cards, sets their order for the day and celebrates the one just played.
 * Initialize comes first: it finds the suggestion button, arranges the cards and connects their
 * clicks. On a new day the cards are shuffled and their node names saved; later that day the saved
 * names bring the order back. HighlightActivityCompletedCard scrolls to a card, animates it and
 * raises OnParticlesRequest, for which other components draw the stars.
 */
using Utility.UI;
using System.Globalization;

namespace Wumbles.Shell;

/// <summary>A row of cards that scrolls sideways. It may lie in another order every day, and celebrates the card just played.</summary>
public sealed class MainMenuRow : Component
{
    private const float CHARGE_DURATION = 0.45f;
    private const float SLAM_DURATION = 0.2f;
    private const float MAX_SCALE = 1.15f;
    private const float MAX_SHAKE_STRENGTH = 7;
    private const float SHAKE_SPEED = 20;
    private const float SCROLL_TO_CARD_DURATION = 1.25f;
    private const float HAPTICS_INTENSITY = 5;
    private const int HAPTICS_DURATION_MS = 150;
    /// <summary>
    /// Second place, behind the first card.
    /// </summary>
    private const int SUGGESTION_BTN_INDEX = 1;
    private const string SAVE_KEY = "Order_Of_Cards";
    private const string LAST_SHUFFLE_DATE_KEY = "Last_Shuffle_Date";
    /// <summary>
    /// A card's node name must not contain it, or it would be read back as two names.
    /// </summary>
    private const char NameSeparator = '|';

    /// <summary>
    /// Holds the listeners of the static event within the session, so that one session's rows don't
    /// call those of another.
    /// </summary>
    private sealed class Listeners
    {
        public Action<UiRect>? OnParticlesRequest;
    }

    private readonly List<ActivityCard> activityCards = [];
    private Tween highlightSequence;
    private VibrationEffect? clickVibration;
    private UiImage? contentImage;
    private GuideToCategoryButton? suggestionButton;

    /// <summary>Only one row of the menu may do so: all would remember their order under the same key.</summary>
    public bool ShuffleCardsOnNextDay { get; init; }

    public required NestedScrollRect ScrollRect { get; init; }

    /// <summary>The cards lie directly below it.</summary>
    public required Node ContentParent { get; init; }

    /// <summary>
    /// The cards are copied into a list of its own, so shuffling leaves the caller's list as it
    /// was.
    /// </summary>
    public required IReadOnlyList<ActivityCard> ActivityCards { get => activityCards; init => activityCards = [.. value]; }

    /// <summary>Asks for a celebration at a card.</summary>
    public static event Action<UiRect> OnParticlesRequest
    {
        add => Session.Current.Get<Listeners>().OnParticlesRequest += value;
        remove => Session.Current.Get<Listeners>().OnParticlesRequest -= value;
    }

    /// <summary>
    /// In UTC, so the new day begins at midnight UTC and not at the child's own midnight.
    /// </summary>
    private static DateTime Today => Session.Current.Clock.Calendar().UtcDateTime.Date;

    public static bool HasShuffledToday => LastShuffleDate.Date == Today;

    public static DateTime LastShuffleDate
    {
        // A missing or unreadable date counts as the earliest one, which makes the row shuffle.
        get => DateTime.TryParse(SavedData.GetString(LAST_SHUFFLE_DATE_KEY), CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;
        set => SavedData.SetString(LAST_SHUFFLE_DATE_KEY, value.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Call it once: a second call would add the click handler again, and one tap would count
    /// twice. The cards need their data and names by then, as the order is saved by name.
    /// </summary>
    public void Initialize(Color tabColor, Action<ActivityCard> onCardClicked)
    {
        // Found before the cards are arranged, because PlaceSuggestion needs it.
        suggestionButton = Node.GetBelow<GuideToCategoryButton>();
        if (ShuffleCardsOnNextDay)
            ArrangeForToday();
        foreach (var card in activityCards)
        {
            card.OnCardClicked += onCardClicked;
            // The tab's colour at alpha 0 can't be seen, but is ready to be faded in.
            card.SetTintColor(tabColor.WithAlpha(0));
            card.ShowText();
        }
        contentImage = ContentParent.Get<UiImage>();
        clickVibration = new VibrationEffect().AddComposition(VibrationEffect.CurvePattern.Thump, HAPTICS_INTENSITY, 0.1, HAPTICS_DURATION_MS).Build();
    }

    public bool ContainsActivityCard(ActivityName name) => Find(name) != null;

    public void EnableInteractivity() => SetInteractivity(true);

    public void DisableInteractivity() => SetInteractivity(false);

    public void ResetToInitPos()
    {
        // A row still gliding would move away from the start again.
        ScrollRect.StopGliding();
        ScrollRect.NormalizedPosition = new(0, 1);
    }

    /// <summary>
    /// Reads ActivityData of the cards, so UpdateCardWithData must have run on them.
    /// </summary>
    private ActivityCard? Find(ActivityName name)
    {
        foreach (var card in activityCards)
        {
            if (card.ActivityData.ActivityName == name)
                return card;
        }
        return null;
    }

    private void SetInteractivity(bool isOn)
    {
        foreach (var card in activityCards)
            card.IsInteractive = isOn;
        // The content's image catches touches between the cards, so it is switched along with
        // them. It is known only after Initialize.
        if (contentImage != null)
            contentImage.CatchesTouches = isOn;
    }

    // ---- Another order every day

    private void ArrangeForToday()
    {
        if (HasShuffledToday)
        {
            RestoreShuffleOrder();
            return;
        }
        LastShuffleDate = Today;
        ShuffleCardsAndSave();
    }

    public void ShuffleCardsAndSave()
    {
        if (activityCards.Count == 0)
        {
            Log.Error("MainMenuRow: activityCards is null or empty in ShuffleCardsAndSave. Cannot shuffle.");
            return;
        }
        // Shuffles the list first and then gives the nodes their places from it, in rising order,
        // so that a later move doesn't disturb an earlier one.
        activityCards.Shuffle();
        for (var i = 0; i < activityCards.Count; i++)
        {
            var card = activityCards[i].Node;
            if (card.Parent == ContentParent)
                card.Index = i;
            else
                Log.Error($"MainMenuRow: ActivityCard '{card.Name}' is not a child of contentParent in ShuffleCardsAndSave.");
        }
        // Comes after the cards have their places, which would otherwise push the button away.
        PlaceSuggestion();
        SavedData.SetString(SAVE_KEY, string.Join(NameSeparator, activityCards.Select(card => card.Node.Name)));
    }

    public void RestoreShuffleOrder()
    {
        var order = SavedData.GetString(SAVE_KEY);
        // Nothing has been remembered although the date is today's: a new order is made and saved.
        if (order.Length == 0)
        {
            Log.Info("No saved order found, shuffling cards...");
            ShuffleCardsAndSave();
            return;
        }
        var index = 0;
        // Moves only the nodes; activityCards keeps its own order, which doesn't matter to Find.
        foreach (var name in order.Split(NameSeparator))
        {
            if (ContentParent.Children.FirstOrDefault(child => child.Name == name) is { } card)
                card.Index = index;
            else
                Log.Warning($"Could not find card named {name} during restore.");
            // Counts missing names too, so the others keep their saved numbers: of A|B|C without
            // B, C still gets 2.
            index++;
        }
        PlaceSuggestion();
    }

    private void PlaceSuggestion()
    {
        // Once the suggestion is used up, the button is left where it is.
        if (suggestionButton is { IsSuggestionAvailable: true })
            suggestionButton.Node.Index = SUGGESTION_BTN_INDEX;
    }

    // ---- The card just played

    /// <summary>Brings it into view, where it swells, trembles, slams down and throws stars.</summary>
    public void HighlightActivityCompletedCard(ActivityName name)
    {
        if (Find(name) is not { } card)
        {
            Log.Warning($"ActivityCard with name {name} not found in MainMenuRow {Node.Name}.");
            return;
        }
        var picture = card.Node;
        // Worked out before anything moves, and used both for the jump and as the end of the
        // scroll.
        var place = GetNormalizedHorizontalPosForElement(card);
        if (LoadingScreen.Instance is { IsLoadingScreenActive: true })
            ScrollRect.HorizontalPosition = place; // seen from the start: a child taps at once, and cards that move away would open another game
        // One celebration at a time: two would pull at the same scroll position.
        highlightSequence.Stop();
        // Scrolls, swells while trembling, slams and pauses: stars and vibration come after 1.25 +
        // 0.45 + 0.2 + 0.12 = 2.02 seconds. The angle is set to 0 in between because the tremble
        // ends at about 6.4, not upright.
        highlightSequence = Motion.Sequence(
            NodeMotions.Between(ScrollRect, SCROLL_TO_CARD_DURATION, Ease.InOutQuad, () => ScrollRect.HorizontalPosition, place, value => ScrollRect.HorizontalPosition = value),
            Motion.Together(
                picture.ScaleTo(MAX_SCALE, CHARGE_DURATION, Ease.InCubic),
                Motion.Value(0, 1, CHARGE_DURATION, Ease.OutCubic, value => Tremble(picture, value), picture)),
            Motion.Call(() => picture.Angle = 0),
            picture.ScaleTo(1, SLAM_DURATION, Ease.OutBounce),
            Motion.Pause(0.12f),
            Motion.Call(() => Session.Get<Listeners>().OnParticlesRequest?.Invoke(picture.Rect!)),
            Motion.Call(() => clickVibration?.Play())).Play();
    }

    private static void Tremble(Node picture, float value)
    {
        // Squaring makes the tremble start gently, then swing wider and faster. At value 0.5 the
        // force is 0.25 and the angle 7 * 0.25 * sin(5), about -1.7.
        var force = value * value;
        picture.Angle = MAX_SHAKE_STRENGTH * MathF.Min(force, 1) * MathF.Sin(SHAKE_SPEED * force);
    }

    /// <summary>Where the card has come to the place of the first one, or as near as the row goes.</summary>
    public float GetNormalizedHorizontalPosForElement(ActivityCard card)
    {
        // How far the row can scroll: content 3000 wide in a viewport of 1800 leaves 1200. A
        // missing part counts as 0.
        var spare = (ScrollRect.Content?.Rect?.Size.X ?? 0) - (ScrollRect.Viewport?.Size.X ?? 0);
        // With 1200 to spare, a card at 600 gives 0.5, and one at 1500 gives 1.25, cut to 1. A row
        // that fits its view stays at 0, which also avoids dividing by zero.
        return spare > 0 ? Math.Clamp(MathF.Abs(card.Node.Rect!.OffsetMin.X) / spare, 0, 1) : 0;
    }
}
