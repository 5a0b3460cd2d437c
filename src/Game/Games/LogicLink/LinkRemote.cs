/*
 * Builds the remote control in the Wumble's paws and runs it from the first breath to the throw.
 * Add hangs a holder on the Wumble that follows its belly bone, with the button, both arms and the
 * red face inside, and puts a second picture for the flight directly into the scene. LinkWumble
 * calls EnableRemote to show the holder and DisableRemote to swap it for the flying picture. The
 * click itself is handled by LinkWumble, which listens to Button.
 */
using Activities.Toolkit;

namespace Activities.LogicLink;

/// <summary>The remote control before the Wumble's belly. Its button breathes until it is pressed; then it has done its work and flies off.</summary>
public sealed class LinkRemote : Component
{
    private const float BreathSeconds = 0.9f;
    private const float BreathDepth = 0.05f;
    private const float ThrowSeconds = 0.7f;
    private const float Turns = 1.5f;
    /// <summary>
    /// Goes into the picture, the face and the thrown copy alike; if one missed it, they would no
    /// longer match in size.
    /// </summary>
    private const float DrawingUnits = 0.92f; // how large it is beside the Wumble

    private static readonly Vector3 lap = new(0, 0.52f, 0); // above the belly's joint, in the Wumble's drawing
    private static readonly Vector2 edge = new(1.38f, -0.12f); // where the right paw holds it

    /// <summary>
    /// Seconds of breathing so far, which OnStep turns into the size of the face.
    /// </summary>
    private float age;
    private Tween flight;

    public required AnimatableButton Button { get; init; }

    /// <summary>The red part, over the same one in the picture.</summary>
    public required Node Face { get; init; }

    /// <summary>Alone in the air.</summary>
    public required SpriteRenderer Thrown { get; init; }

    public static LinkRemote Add(Node scene, LinkWumble wumble, int order)
    {
        // World height of the Wumble divided by the height of its drawing in units. A drawing 10
        // units high shown at 6.27 gives 0.627, and with that scale on the holder, places inside
        // it can be given in the drawing's own measure.
        var size = wumble.SkeletonAnimation.Height / (wumble.SkeletonAnimation.Figure.Size.Y / Sprite.PixelsPerUnit);
        var holder = wumble.Node.Add("Remote");
        holder.Scale = new(size);
        holder.Add(new BoneFollower { Figure = wumble.SkeletonAnimation, Bone = "belly", Turns = true });
        var button = holder.Add("Button", lap);
        button.Add(new BoxCollider { Size = new(4.2f, 3.2f) });
        Sprite remote = Art.Games.LogicLink.Remote;
        button.Add(new SpriteRenderer { Sprite = remote, Size = remote.WorldSize * DrawingUnits, Order = order + 1 });
        // Mirrors the grip: the left paw holds at x -1.38, the right one at 1.38.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            holder.Add("Paw").Add(new HoldingArm { Wumble = wumble, Thing = button, Grip = edge * new Vector2(side, 1), IsLeft = side < 0, Order = order });
        var face = button.Add("Face");
        var picture = scene.Session.Get<Drawings>().Sprite(Art.Games.LogicLink.Remote, "face");
        // The offset of the face within the picture is in pixels, so it is turned into units and
        // shrunk like the picture, or the red part would lie beside its twin.
        face.Position = (picture.Offset / Sprite.PixelsPerUnit * DrawingUnits).WithZ(0);
        face.Add(new SpriteRenderer { Sprite = picture, Size = picture.WorldSize * DrawingUnits, Order = order + 1 });
        // A child of the scene and not of the holder, as it has to stay visible when the holder is
        // switched off.
        var thrown = scene.Add("Thrown remote");
        thrown.Active = false;
        return holder.Add(new LinkRemote
        {
            Button = button.Add(new TouchButton { ClickSound = GenericSoundName.ClickStart }),
            Face = face,
            Thrown = thrown.Add(new SpriteRenderer { Sprite = Art.Games.LogicLink.RemotePressed, Order = order + 1 }),
        });
    }

    public void EnableRemote() => Node.Active = true;

    /// <summary>Up and out, turning.</summary>
    public void DisableRemote()
    {
        // Place and size are taken from the world, because the thrown picture does not inherit the
        // holder's scale.
        var (place, size) = (Button.Node.WorldPosition, Node.WorldScale.X * DrawingUnits);
        Node.Active = false;
        ParticlesPlayer.PlayParticlesSimple(LinkEffects.Connection, place);
        var thrown = Thrown.Node;
        thrown.Active = true;
        thrown.Position = place;
        thrown.Scale = new(size);
        var view = Session.MainCamera!.WideView;
        // Leaves through the top of the view, 3.5 to the right, after one and a half turns (-540
        // degrees), and is then hidden.
        Motion.Together(
            thrown.MoveTo(new Vector3(place.X + 3.5f, view.Top + 2, 0), ThrowSeconds, Ease.OutSine),
            thrown.TurnTo(-360 * Turns, ThrowSeconds, Ease.Linear)).Play(ref flight, () => thrown.Active = false);
    }

    protected override void OnStep()
    {
        age += Time.Delta;
        // Goes from 1 up to 1.1 at 0.45 seconds and back to 1 at 0.9. It never falls below 1, so
        // the face keeps covering the red part beneath it.
        Face.Scale = new(1 + BreathDepth * (1 - MathF.Cos(age / BreathSeconds * MathF.Tau)));
    }
}
