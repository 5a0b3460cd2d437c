/*
 * Offers one sheet to print and reports a click together with the button itself, so that a
 * listener can call ShowSaved on it later. Initialize must come first, or a click raises no event.
 */
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Buttons;

public sealed class PrintableSelectionButton : AnimatableButton
{
    private PrintableData? printableData;

    public required UiImage IconRenderer { get; init; }

    /// <summary>An arrow until the sheet was saved, then a tick.</summary>
    public required UiImage SavedMark { get; init; }

    public event Action<PrintableSelectionButton, PrintableData>? OnPrintableSelected;

    public void Initialize(PrintableData data)
    {
        printableData = data;
        ButtonText = data.Title;
        IconRenderer.Sprite = data.GetThumbnail;
    }

    public override void Click()
    {
        base.Click();
        if (printableData != null)
            OnPrintableSelected?.Invoke(this, printableData);
    }

    public void ShowSaved()
    {
        SavedMark.Sprite = Art.Ui.Tick;
        // The first child is the arrow from ReadingCards.AddWorksheet.
        SavedMark.Node.Children[0].Active = false;
    }

    public override void ListPictures(PictureNeeds needs)
    {
        base.ListPictures(needs);
        // No image here holds the tick until ShowSaved.
        needs.Add(Art.Ui.Tick);
    }
}
