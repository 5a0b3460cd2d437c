using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>Sheets for the kitchen table.</summary>
public sealed class ViewPrintableWorksheets : BaseView
{
    private const string SUCCESS_TITLE = "<jump>Shared!</jump>";
    private const string FAILED_TITLE = "<swing>Uh oh!</swing>";

    private readonly List<PrintableSelectionButton> spawnedPrintableButtons = [];
    private bool isDownloading;

    public required IReadOnlyList<PrintableData> PrintableWorksheets { get; init; }

    /// <summary>Builds one sheet's button in the list.</summary>
    public required Func<Node, PrintableSelectionButton> PrintableSelectionButtonTemplate { get; init; }

    public required Node SpawnTransform { get; init; }

    public required MessageWindow MessageWindow { get; init; }

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        foreach (var worksheet in PrintableWorksheets)
        {
            var button = PrintableSelectionButtonTemplate(SpawnTransform);
            button.Initialize(worksheet);
            button.OnPrintableSelected += Download;
            spawnedPrintableButtons.Add(button);
        }
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        spawnedPrintableButtons.ForEach(static button => button.IsInteractive = true);
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        spawnedPrintableButtons.ForEach(static button => button.IsInteractive = false);
    }

    private void Download(PrintableSelectionButton button, PrintableData worksheet)
    {
        if (isDownloading)
            return;
        isDownloading = true;
        FileDownloader.StartFileDownload(worksheet.Url, (success, message) =>
        {
            isDownloading = false;
            if (success)
            {
                button.ShowSaved();
                AudioController.TryPlayGenericSoundByName(GenericSoundName.Sparkles01);
            }
            MessageWindow.ShowMessage(success ? SUCCESS_TITLE : FAILED_TITLE, message);
        });
    }
}
