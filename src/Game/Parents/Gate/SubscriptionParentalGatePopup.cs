namespace Subscription.ParentalGate;

/// <summary>Lets through whoever types a year of birth that makes them a grown-up.</summary>
public sealed class SubscriptionParentalGatePopup : SubscriptionPopup
{
    private const int YearLength = 4;

    private int currentYear;
    private string inputYear = "";
    private string typedEarly = "";

    public required BackgroundOverlay BackgroundOverlay { get; init; }

    public required ParentalGateInputDisplayController InputDisplayController { get; init; }

    /// <summary>From 0 to 9. The keyboard presses them too.</summary>
    public required IReadOnlyList<AnimatableButton> DigitKeys { get; init; }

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
        typedEarly = "";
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
        TryCloseParentalGate();
    }

    public void RemoveLastCharacter()
    {
        if (inputYear.Length is > 0 and < YearLength)
            ShowInput(inputYear[..^1]);
    }

    protected override void OnEnabled() => Session.Input.Typed += Type;

    protected override void OnDisabled() => Session.Input.Typed -= Type;

    protected override void OnStep()
    {
        if (typedEarly.Length > 0 && IsInteractive)
        {
            var text = typedEarly;
            typedEarly = "";
            Type(text);
        }
    }

    private void Type(string text)
    {
        if (!FullyOpened)
            typedEarly += text; // who knows what is asked types while it still slides in
        foreach (var letter in text)
        {
            if (char.IsAsciiDigit(letter) && IsInteractive && !IsClosing)
                DigitKeys[letter - '0'].Click();
        }
    }

    private void ShowAgain()
    {
        OnClosed -= ShowAgain;
        Show();
    }

    private void TryCloseParentalGate()
    {
        if (inputYear.Length < YearLength)
            return;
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
