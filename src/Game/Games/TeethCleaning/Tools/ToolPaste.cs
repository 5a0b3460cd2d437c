/*
 * Sets up the paste tube and ties it to the brush, so that holding it over the bristles squeezes
 * paste out. PoursWhileHeld does the timing, and the begin and end overrides both lead to Squeeze,
 * which keeps strand, tube picture and sound in step. The brush has to be made first, since it
 * supplies the goal and the spot for the opening.
 */
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Paste comes out for as long as the tube is held over the brush.</summary>
public sealed class ToolPaste : ToolBase
{
    private const float SecondsToSqueeze = 0.9f;

    private AudioObject? squeezing;

    public override ToolType ToolType => ToolType.Toothpaste;

    public required ToolBrush Brush { get; init; }

    public static ToolPaste Add(Node room, ToolBrush brush)
    {
        var picture = AddPicture(room, Toothpaste, new(180, 568));
        picture.Get<SpriteRenderer>()!.Order = Order + 5;
        return picture.Parent!.Add(new ToolPaste { Picture = picture, Tip = picture.Parent, Brush = brush, PositionWhenActive = new(6.6f, -1, 0), RotationWhenActive = -15, ScaleWhenActive = 0.8f });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var pouring = Node.Add(new PoursWhileHeld
        {
            Thing = this,
            Goal = Brush.Bristles,
            Picture = Picture,
            Spout = -Picture.Position.XY(),
            Above = Brush.SpoutOverBristles,
            TippedAngle = 35,
            Seconds = SecondsToSqueeze,
            Gulp = 1,
        });
        InteractWithTool(Brush, pouring);
        // The opening's spot moves along the bristles with the paste's share, so it is read anew
        // at each Poured. With the brush's scale of 1.2 it goes from x -1.38 at share 0 to 1.32 at
        // share 1.
        pouring.Poured += _ => pouring.Above = Brush.SpoutOverBristles;
    }

    protected override bool IsCalledBy(Node? touched) => touched == Brush.Node;

    protected override void BeginInteractingWithAnotherTool() => Squeeze(true);

    protected override void EndCurrentInteraction() => Squeeze(false);

    protected override void OnDisabled()
    {
        base.OnDisabled();
        squeezing?.StopSound();
    }

    private void Squeeze(bool isFlowing)
    {
        Brush.Strand.Active = isFlowing;
        Picture.ScaleTo(new Vector3(isFlowing ? 0.94f : 1, 1, 1), 0.15f, Ease.OutSine).Play();
        // An earlier loop is stopped first, so two never sound at once.
        squeezing?.StopSound(0.1f);
        squeezing = isFlowing ? TeethSounds.Play("PasteSqueeze", loop: true) : null;
    }
}
