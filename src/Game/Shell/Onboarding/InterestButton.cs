/*
 * Dresses a tile by its selection: OnCreated sets the unchosen look, and UpdateSelectionVisuals
 * then swaps the sprites of lip and face, tints the face and grows or shrinks the tick, all from
 * IsSelected alone.
 */
using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell.Onboarding;

/// <summary>A tile that takes on its colour, and a tick, when it is chosen.</summary>
public sealed class InterestButton : SelectableButton
{
    private static readonly Color restColor = Color.Hex("#FFF1DE"); // or cream would vanish on cream

    private Tween tickTween;

    public required DrawingName ChosenPlate { get; init; }

    public required DrawingName Plate { get; init; }

    public required Node Tick { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Starts at nothing, so that the first choice lets the tick grow.
        Tick.Scale = Vector3.Zero;
        PlateButtons.FaceOf(this).Get<UiImage>()!.Color = restColor;
    }

    protected override void UpdateSelectionVisuals()
    {
        var drawings = Session.Get<Drawings>();
        var plate = IsSelected ? ChosenPlate : Plate;
        Node.Child("Lip")!.Get<UiImage>()!.Sprite = drawings.Sprite(plate, "lip");
        var face = PlateButtons.FaceOf(this).Get<UiImage>()!;
        face.Sprite = drawings.Sprite(plate, "face");
        // White leaves the chosen plate's colours as they are drawn.
        face.Color = IsSelected ? Color.White : restColor;
        Tick.ScaleTo(IsSelected ? 1 : 0, 0.25f, IsSelected ? Ease.OutBack : Ease.InBack).Play(ref tickTween);
    }
}
