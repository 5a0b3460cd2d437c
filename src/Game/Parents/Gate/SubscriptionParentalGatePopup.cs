namespace Subscription.ParentalGate;

/// <summary>Lets through whoever types a year of birth that makes them a grown-up.</summary>
public sealed class SubscriptionParentalGatePopup : SubscriptionPopup
{
    private const int YearLength = 4;

    private int currentYear;
    private string inputYear = "";

    public required BackgroundOverlay BackgroundOverlay { get; init; }

    public required ParentalGateInputDisplayController InputDisplayController { get; init; }

    public int MinimumAge { get; init; } = 18;

    public int MaximumAge { get; init; } = 120;

    /// <summary>Those who wait for this showing.</summary>
    public event Action<bool>? OnCompleted;

    public override void Initialize()
    {
        base.Initialize();
        // The configuration's date counts more than the device's: that one can be set by anybody.
        var date = AppConfig.info?.updated_readable;
        var year = string.IsNullOrWhiteSpace(date) ? Session.Clock.Calendar().LocalDateTime.Year : SystemUtils.DateTimeParse(date).Year;
        currentYear = Math.Max(year, GeneratorConstants.BUILD_YEAR); // with an older one, grown-ups would be refused
        ShowInput("");
    }

    public override void Show()
    {
        if (IsClosing)
        {
            OnClosed += ShowAgain;
            return;
        }
        ShowInput("");
        base.Show();
        BackgroundOverlay.EnableOverlay(DURATION_SECONDS);
    }

    /// <summary>Whoever waits gets no answer.</summary>
    public override void Close()
    {
        if (!FullyOpened || IsClosing)
            return;
        OnCompleted = null;
        BackgroundOverlay.DisableOverlay(DURATION_SECONDS);
        base.Close();
    }

    public void AppendNumber(int number)
    {
        if (inputYear.Length >= YearLength)
            return;
        ShowInput($"{inputYear}{number}");
        if (inputYear.Length == YearLength)
            CloseParentalGate();
    }

    public void RemoveLastCharacter()
    {
        if (inputYear.Length is > 0 and < YearLength)
            ShowInput(inputYear[..^1]);
    }

    private void ShowAgain()
    {
        OnClosed -= ShowAgain;
        Show();
    }

    private void CloseParentalGate()
    {
        var age = currentYear - int.Parse(inputYear, System.Globalization.CultureInfo.InvariantCulture);
        var passed = age >= MinimumAge && age <= MaximumAge;
        SubscriptionAnalyticsTracker.ParentalGateEvent(passed);
        var completed = OnCompleted;
        Close(); // first: whoever is answered may ask again at once
        completed?.Invoke(passed);
    }

    private void ShowInput(string text)
    {
        inputYear = text;
        InputDisplayController.DisplayInput(text);
    }
}
