/*
 * Shows the user's id, lets it be copied and the sampling number be changed, and lists the
 * configured events. Refresh fills the page when it is shown and again when NobiBeaconWrapper
 * reports that it is ready, because the configuration may arrive while the page is open. The event
 * list is added only once.
 */
using System.Globalization;
using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>The console's page of the analytics client: who this user is to it, and which events the service wants.</summary>
public sealed class NobiBeaconTabController : ConsoleTab
{
    private const int MostPercentageLetters = 10;

    private Label userIDText = null!;
    private TextField percentageInputField = null!;
    /// <summary>
    /// Refresh can run many times, and without this mark each pass would add the events again.
    /// </summary>
    private bool eventsAdded;

    protected override void Build()
    {
        userIDText = Tools.AddCell("", 300);
        Tools.AddButton("Copy User ID", OnClickUserId);
        Tools.AddCell("Sampling number", 110);
        percentageInputField = Tools.AddField("0 to 1", 110);
        Tools.AddButton("Apply", SetCurrentValue);
    }

    protected override void OnShown()
    {
        Refresh();
        NobiBeaconWrapper.OnInitialized += Refresh;
    }

    protected override void OnHidden() => NobiBeaconWrapper.OnInitialized -= Refresh;

    /// <summary>
    /// Reading it draws and saves the id if none is there yet.
    /// </summary>
    private static string UserID => NobiBeaconWrapper.UserID.ToString(CultureInfo.InvariantCulture);

    private static string Describe(EventConfig entry)
    {
        var text = string.Create(CultureInfo.InvariantCulture, $"""
            {entry.ev}
            Enabled: {entry.en}
            Maximum times event can be tracked: {(entry.mts <= 0 ? "infinite" : entry.mts)}
            Maximum amount of additional parameters: {entry.mp}
            Percentage of events tracked: {entry.p}

            """);
        return entry.pr.Count == 0 ? text : $"{text}Custom Parameters: \n{string.Concat(entry.pr.Select(pair => $"  '{pair.k}': '{pair.v}'\n"))}";
    }

    private void Refresh()
    {
        userIDText.Text = "User ID: " + UserID;
        var percentage = NobiBeaconWrapper.UserPercentageString;
        // The number may have 12 letters, so 0.1234567891 shows as 0.12345678; Math.Min keeps the
        // cut within a shorter text.
        percentageInputField.Text = percentage[..Math.Min(percentage.Length, MostPercentageLetters)];
        if (eventsAdded || !NobiBeaconWrapper.IsInitialized)
            return;
        eventsAdded = true;
        foreach (var entry in NobiBeaconWrapper.Config!.AllEvents)
            AddEntry(Describe(entry));
    }

    private void OnClickUserId()
    {
        Session.Get<Clipboard>().Write(UserID);
        // Ends a notice still running, whose last step would otherwise take away the new one too
        // early.
        StopRoutines();
        Run(SayCopied());
    }

    private IEnumerator<Wait?> SayCopied()
    {
        userIDText.Text = "User ID copied";
        yield return Wait.RealSeconds(1);
        userIDText.Text = "User ID: " + UserID;
    }

    /// <summary>
    /// The wrapper clamps what is entered: 1.5 is kept as 1.
    /// </summary>
    private void SetCurrentValue() => NobiBeaconWrapper.SetUserEventsPercentage(MathUtils.ParseDouble(percentageInputField.Text, 0));
}
