/*
 * Sets up the mouthwash bottle and ties it to the cup, so that holding it over the cup fills that.
 * A PoursWhileHeld component does the timing, while the overrides here show the pouring with the
 * bottle's picture, a stream and a looping sound. The cup must exist first, as the stream hangs in
 * its parent and its collider is the goal.
 */
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Pours for as long as it is held over the cup.</summary>
public sealed class ToolMouthWash : ToolBase
{
    private const float SecondsToFill = 1.25f;
    private const float StreamSeconds = 0.12f;
    private const float StreamWidth = 0.62f;

    private Node stream = null!;
    private AudioObject? pouring;

    public override ToolType ToolType => ToolType.Mouthwash;

    public required ToolMouthWashCup Cup { get; init; }

    public static ToolMouthWash Add(Node room, ToolMouthWashCup cup)
    {
        var picture = AddPicture(room, Mouthwash, new(170, 618));
        picture.Get<SpriteRenderer>()!.Order = Order + 4;
        var bottle = picture.Parent!;
        bottle.Add(new LaterPictures { Sprites = [MouthwashPouring, MouthwashStream] });
        return bottle.Add(new ToolMouthWash
        {
            Picture = picture,
            Cup = cup,
            Tip = bottle.Add("Tip", new(0, 5.28f, 0)),
            PositionWhenActive = new(-7.1f, -4.32f, 0),
            ScaleWhenActive = 0.84f,
            ShadowWidth = 3.6f,
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The stream belongs to the cup's parent, not to the bottle, so it stays upright while the
        // bottle tips. With the cup at y -4.32 its node comes to -0.12.
        stream = Cup.Node.Parent!.Add("Stream", Cup.PositionWhenActive + new Vector3(-0.04f, 4.2f, 0));
        // Its middle lies below the node, so scaling the node's height from 0 to 1 lets it grow
        // downwards. Inside + 2 draws it over the cup's back and liquid.
        stream.Add("Liquid", new(0, -2.02f, 0)).Add(new SpriteRenderer { Sprite = MouthwashStream, Order = ToolMouthWashCup.Inside + 2 });
        stream.Scale = new(StreamWidth, 0, 1);
        InteractWithTool(Cup, Node.Add(new PoursWhileHeld
        {
            Thing = this,
            Goal = Cup.Above,
            Picture = Picture,
            Spout = new(0, 2.3f),
            Above = new(-0.26f, 0.92f),
            TippedAngle = -112,
            Seconds = SecondsToFill,
            Gulp = 1,
        }));
    }

    protected override bool IsCalledBy(Node? touched) => touched == Cup.Node;

    protected override void BeginInteractingWithAnotherTool()
    {
        Picture.Get<SpriteRenderer>()!.Sprite = MouthwashPouring; // what is in it stays level
        stream.ScaleTo(new Vector3(StreamWidth, 1, 1), StreamSeconds, Ease.OutSine).Play();
        pouring = TeethSounds.Play("PourClip", loop: true);
    }

    protected override void EndCurrentInteraction()
    {
        Picture.Get<SpriteRenderer>()!.Sprite = Mouthwash;
        stream.ScaleTo(new Vector3(StreamWidth, 0, 1), StreamSeconds, Ease.OutSine).Play();
        EndPouring();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The clip loops, so a bottle disabled in mid-pour must stop it here.
        EndPouring();
    }

    private void EndPouring() => pouring?.StopSound(0.2f);
}
