using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>A snapshot that can be loaded or deleted.</summary>
public sealed class SavedDataSnapshotEntry : Component
{
    private ConfirmationDialogPopup confirmation_popup = null!;

    public GameSnapshot Snapshot { get; private set; } = null!;

    public void Init(GameSnapshot _snapshot, ConfirmationDialogPopup _confirmation_popup)
    {
        (Snapshot, confirmation_popup) = (_snapshot, _confirmation_popup);
        Node.AddButton("Load", OnClickLoad, 70);
        Node.AddButton("Delete", OnClickDelete, 70);
        Node.AddCell(GetFormattedLabel(Snapshot), 500);
    }

    public static string GetFormattedLabel(GameSnapshot snapshot) => string.Create(CultureInfo.InvariantCulture,
        $"{snapshot.creation_date:yyyy-MM-dd HH:mm:ss} {snapshot.name.Trim(Path.DirectorySeparatorChar, Path.AltDirectorySeparatorChar)}");

    private void OnClickLoad() => GameSnapshotController.Load(Snapshot);

    private void OnClickDelete() => confirmation_popup.Present(
        $"Delete '{Snapshot.name}' snapshot?", "Cancel", "Delete", null, () => GameSnapshotController.RemoveSnapshot(Snapshot));
}
