/*
 * Marks the chosen picture by a fade and a move that run together. Add gathers the golden plate
 * and the lines around the part into one list, which SetOutline fades while the whole node rises
 * and grows, or goes back. OnCreated has to note the resting height before either move.
 */
using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>The plate below a picture. While its part is on the car the plate is golden and stands out, and a line runs around that part.</summary>
public sealed class DressupPanelItemOutline : Component
{
    private const float ChangeDuration = 0.3f;
    private const float PlateSize = 0.92f;
    private const float Rise = 0.26f;

    private readonly SpriteFadeFunctionality fading = new() { FadeDuration = ChangeDuration };
    private float restY;
    private Tween moving;

    public required IReadOnlyList<Renderer> Outlines { get; init; }

    /// <param name="part">Of the car.</param>
    public static DressupPanelItemOutline Add(Node plate, int order, DressupItem part)
    {
        plate.Put(PicturePlate, 960, 540, PlateSize, order);
        var gold = plate.Put(PicturePlateOn, 960, 540, PlateSize, order).Get<SpriteRenderer>()!;
        gold.Alpha = 0;
        // The part has hidden its pieces in its constructor, so inactive ones are searched too.
        // ToArray ends the search before the first outline is added, so that adding can't disturb
        // it.
        var lines = part.Pieces.SelectMany(static piece => piece.AllBelow<SpriteRenderer>(inactiveToo: true)).ToArray().Select(static picture => OutlineShaderController.Add(picture));
        return plate.Add(new DressupPanelItemOutline { Outlines = [gold, .. lines] });
    }

    public void Show() => SetOutline(FadeType.FadeIn, Rise, 1.06f);

    public void Hide() => SetOutline(FadeType.FadeOut, 0, 1);

    protected override void OnCreated() => restY = Node.Y;

    private void SetOutline(FadeType fade, float rise, float size)
    {
        fading.SetSettings(new SpriteFadeSettings(Outlines) { FadeType = fade });
        fading.FadeRenderers();
        // Reckoned from restY and not from the present height, so a repeated Show doesn't lift the
        // plate further.
        Motion.Together(Node.MoveYTo(restY + rise, ChangeDuration, Ease.OutBack), Node.ScaleTo(size, ChangeDuration, Ease.OutBack)).Play(ref moving);
    }
}
