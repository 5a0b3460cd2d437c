/*
 * Lists the snapshots of one storage and lets them be saved, sorted, reset and refreshed. The work
 * is done by the static GameSnapshotController, which answers through callbacks and events; the
 * tab listens to its messages and deletions only while shown. Rows live just as long: OnShown asks
 * for them and OnHidden destroys them. Online storage also gets a login form, and its list waits
 * for a session token.
 */
using static Wumbles.DevTools.GameSnapshotController;

namespace Wumbles.DevTools;

/// <summary>Keeps the app's whole state under a name, and brings it back.</summary>
public sealed class ContentSavedData(SnapshotStorageType storage_type) : ConsoleTab
{
    private const float UploadSeconds = 1;

    private enum SortByParameter
    {
        Name = 0,
        Date = 1,
    }

    private enum SortByOrder
    {
        ASC = 0,
        DSC = 1,
    }

    private readonly List<SavedDataSnapshotEntry> entries = [];
    private Label info_text = null!;
    private Dropdown sort_parameter_dropdown = null!;
    private Dropdown sort_order_dropdown = null!;
    private CreateSnapshotPopup create_snapshot_popup = null!;
    private ConfirmationDialogPopup popup = null!;

    /// <summary>
    /// Read from the rows, so it is empty while the tab is hidden or the list hasn't arrived.
    /// </summary>
    public IEnumerable<GameSnapshot> Snapshots => entries.Select(static entry => entry.GetSnapshot());

    public void CreateSnapshotEntries() => GetSnapshots(storage_type, snapshots =>
    {
        // Cleared when the answer comes and not when it is asked for, so two overlapping refreshes
        // don't list everything twice.
        DestroySnapshotEntries();
        if (!IsActiveAndEnabled)
            return; // closed while the service thought about it
        foreach (var snapshot in snapshots)
            entries.Add(SavedDataSnapshotEntry.Add(List, this, snapshot));
        Sort();
    });

    /// <summary>Asks before something is lost.</summary>
    public ConfirmationDialogPopup GetPopup() => popup;

    protected override void Build()
    {
        Tools.AddButton("Save Snapshot", () => create_snapshot_popup.Present());
        Tools.AddButton("Refresh", OnRefreshEntriesClicked, 80);
        Tools.AddButton("Reset Data", OnResetClicked, 90);
        sort_parameter_dropdown = Tools.AddDropdown(Enum.GetNames<SortByParameter>(), (int)SortByParameter.Date);
        sort_order_dropdown = Tools.AddDropdown(Enum.GetNames<SortByOrder>(), (int)SortByOrder.DSC);
        info_text = Tools.AddCell("", 400);
        // Subscribed after both dropdowns exist, because Sort reads the two of them.
        sort_parameter_dropdown.Changed += _ => OnSortByChanged();
        sort_order_dropdown.Changed += _ => OnSortByChanged();
        popup = ConsoleDialog.Add(Node, new ConfirmationDialogPopup());
        create_snapshot_popup = ConsoleDialog.Add(Node, new CreateSnapshotPopup());
        create_snapshot_popup.ConfirmedEvent += OnSaveSnapshot;
        if (storage_type != SnapshotStorageType.Online)
            return;
        var login_screen = ConsoleDialog.Add(Node, new LoginForm());
        // Loads the list that OnShown skipped for want of a session token.
        login_screen.LoggedInEvent += CreateSnapshotEntries;
        login_screen.Show();
        FailedCommunicatingWithServerEvent += () => SetInfoText("Failed communicating with server.", ConsoleParts.Red);
    }

    protected override void OnShown()
    {
        // The events are static and so shared by every tab of this kind; each += here needs its -=
        // in OnHidden, or the handler would run once more for each time the tab was shown.
        MessageEvent += OnReceivedMessage;
        OnSnapshotDeletedEvent += OnSnapshotDeleted;
        if (storage_type == SnapshotStorageType.Local || HasSessionToken())
            CreateSnapshotEntries();
    }

    protected override void OnHidden()
    {
        MessageEvent -= OnReceivedMessage;
        OnSnapshotDeletedEvent -= OnSnapshotDeleted;
        DestroySnapshotEntries();
    }

    private void DestroySnapshotEntries()
    {
        foreach (var entry in entries)
            entry.Node.Destroy();
        entries.Clear();
    }

    private void Sort()
    {
        // Multiplying by -1 turns the comparison round: with DSC a later date, which compares as
        // 1, becomes -1 and goes first.
        var direction = sort_order_dropdown.Value == (int)SortByOrder.ASC ? 1 : -1;
        // List.Sort is not stable, so snapshots with equal names or dates may change places.
        entries.Sort((a, b) => direction * (sort_parameter_dropdown.Value == (int)SortByParameter.Name
            ? System.Globalization.CultureInfo.CurrentCulture.CompareInfo.Compare(a.GetSnapshot().name, b.GetSnapshot().name)
            : a.GetSnapshot().creation_date.CompareTo(b.GetSnapshot().creation_date)));
        foreach (var entry in entries)
            entry.Node.Index = int.MaxValue;
    }

    private void OnSortByChanged() => Sort();

    private void OnSaveSnapshot(string _name)
    {
        ResetInfoText();
        CreateSnapshot(_name.Trim(), storage_type);
        // A local snapshot is listed at once. For other storage CreateSnapshot returns nothing to
        // wait on here, so the list is asked for after a fixed second.
        if (storage_type == SnapshotStorageType.Local)
            CreateSnapshotEntries();
        else
            Run(ShowUploaded());
    }

    private IEnumerator<Wait?> ShowUploaded()
    {
        yield return Wait.RealSeconds(UploadSeconds);
        CreateSnapshotEntries();
    }

    private void OnRefreshEntriesClicked()
    {
        ResetInfoText();
        CreateSnapshotEntries();
    }

    private void OnResetClicked()
    {
        ResetInfoText();
        ResetSavedData();
    }

    private void OnSnapshotDeleted(GameSnapshot snapshot)
    {
        // Deletions in the other storages are reported here too.
        if (snapshot.storage_type != storage_type)
            return;
        // The refresh that follows leaves this text standing; only the buttons' handlers and
        // saving reset it.
        SetInfoText($"Deleted '{snapshot.name}' snapshot", ConsoleParts.Green);
        CreateSnapshotEntries();
    }

    private void OnReceivedMessage(Message message) => SetInfoText(message.text, message.GetTextColor());

    private void ResetInfoText() => SetInfoText("", Color.White);

    private void SetInfoText(string _message, Color _color) => (info_text.Text, info_text.Color) = (_message, _color);
}
