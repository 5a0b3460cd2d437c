using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>A snapshot in the list, which can be loaded or deleted.</summary>
public sealed class SavedDataSnapshotEntry : Component
{
    private ContentSavedData content = null!;
    private GameSnapshot snapshot = null!;
    private Label label = null!;

    public static SavedDataSnapshotEntry Add(Node list, ContentSavedData _content, GameSnapshot _snapshot) =>
        list.AddRow(_snapshot.name).Add(new SavedDataSnapshotEntry()).Init(_content, _snapshot);

    public static string GetFormattedLabel(GameSnapshot snapshot) => string.Create(CultureInfo.InvariantCulture,
        $"{snapshot.creation_date:yyyy-MM-dd HH:mm:ss} {snapshot.name.Trim(Path.DirectorySeparatorChar, Path.AltDirectorySeparatorChar)}");

    public GameSnapshot GetSnapshot() => snapshot;

    private SavedDataSnapshotEntry Init(ContentSavedData _content, GameSnapshot _snapshot)
    {
        (content, snapshot) = (_content, _snapshot);
        Node.AddButton("Load", OnClickLoad, 70);
        Node.AddButton("Delete", OnClickDelete, 70);
        label = Node.AddCell("", 500);
        UpdateUI();
        return this;
    }

    private void UpdateUI() => label.Text = GetFormattedLabel(snapshot);

    private void OnClickLoad() => GameSnapshotController.Load(snapshot);

    private void OnClickDelete() =>
        content.GetPopup().Present($"Delete '{snapshot.name}' snapshot?", "Cancel", "Delete", null, () => GameSnapshotController.RemoveSnapshot(snapshot));
}
