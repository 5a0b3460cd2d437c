/*
 * Lets a selectable button carry the age it stands for.
 */
namespace MVC_PortraitNavigation.ParentalArea.Buttons;

public sealed class AgeSelectionButton : SelectableButton
{
    public required int Age { get; init; }
}
