/*
 * Plays one guest's part at the party through tweens and timed sequences. The constructor prepares
 * a hidden piece of cake, the arm that holds it and a touch area on the face. Which side of the
 * middle the seat is on decides where the guest leans, which arm it uses and from where it bites.
 * Lean and SitAt move the same node and share one tween, and Eat marks the guest as served, after
 * which Watch leaves it alone.
 */
using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>A friend at the table: blows out a flame, watches whoever eats, and gets a share of the cake.</summary>
public sealed class PartyGuest
{
    /// <summary>
    /// Longer than the sequence in Eat, which takes 1.9: 0.8 until it chews, three times 0.3 for
    /// the shrinking piece, and 0.2 at the end.
    /// </summary>
    public const float EatingSeconds = 2.2f;

    private const float LeanSeconds = 0.25f;
    private const int Emotion = (int)SpineAnimationTrack.Emotion;

    private readonly AudioPlayerFunctionality biting = "characters/Eat";
    private readonly Bakery bakery;
    private readonly WumbleNPCAnimator wumble;
    private readonly Node piece;
    private readonly HoldingArm arm;
    /// <summary>
    /// Where it comes to rest. Leaning and the piece's way to the mouth are reckoned from here, so
    /// SitAt changes it before the hop.
    /// </summary>
    private Vector3 seat;
    private Tween leaning;
    private bool isServed;

    public PartyGuest(Bakery bakery, WumbleNPCAnimator wumble, Vector3 seat)
    {
        (this.bakery, this.wumble, this.seat) = (bakery, wumble, seat);
        piece = bakery.PartyTable.Add("Piece");
        piece.AddParts(bakery.HasCocoa ? CakePieceCocoa : CakePiece, Bakery.Inside).Part("icing").Get<SpriteRenderer>()!.Color = bakery.Icing.Color;
        piece.Add(arm = new HoldingArm { Wumble = wumble.SpineController, Thing = piece, Grip = new(0, -0.4f), IsLeft = !IsOnLeft, Order = Bakery.Back, LetsGo = true });
        piece.Active = false;
        var face = wumble.Node.Add("Face", new(0, 2.7f, 0)); // what one sees of it behind the table
        face.Add(new BoxCollider { Size = new(3, 3.2f) });
        Face = face.Add(new InteractionDetector());
    }

    public Node Node => wumble.Node;

    /// <summary>Here it is asked to the cake.</summary>
    public InteractionDetector Face { get; }

    private bool IsOnLeft => seat.X < 0;

    /// <summary>
    /// The sign of the way to the middle: from a seat at -4 the guest leans to -3.5, from one at 4
    /// to 3.5.
    /// </summary>
    private float ToCake => IsOnLeft ? 1 : -1;

    /// <summary>Comes up behind the table.</summary>
    public void Come(float delay)
    {
        Node.Active = true;
        // Put below its seat at once, so that it waits there during the delay.
        Node.Position = seat + new Vector3(0, -6, 0);
        Node.MoveTo(seat, 0.6f, Ease.OutBack).Play(delay);
    }

    public void SitAt(Vector3 place)
    {
        seat = place;
        Node.HopTo(place, 0.5f, 0.45f, Ease.InOutSine).Play(ref leaning);
    }

    public void Blow(Flame flame)
    {
        Lean();
        wumble.ForceSimpleIdleAnimation();
        wumble.SpineController.TryPlayAnimation(Emotion, "Blow", loop: false, wumble.PlayRandomIdleAnimation);
        // The lean takes 0.25, so after 0.35 the guest is bent forward and the mouth is measured
        // there. The flame goes out at 0.5, before the guest starts back at 0.6.
        Motion.Sequence(Motion.Pause(0.35f), Motion.Call(() =>
        {
            var mouth = Node.WorldPosition + new Vector3(ToCake * 0.7f, 2.5f, 0);
            bakery.Blow(mouth, (flame.Node.WorldPosition - mouth) * 0.8f, 0.45f);
            AudioController.TryPlaySound(SoundClip.Find("sounds/Baker/Flour"), volume: 0.7f, pitch: 1.4f);
        }), Motion.Pause(0.15f), Motion.Call(() => flame.GoOut(IsOnLeft))).Play();
    }

    public void Eat(SharedCake cake)
    {
        // Set before anything moves, so that a call of Watch during the meal can't change its
        // face.
        isServed = true;
        // Ends what Watch began, or it would go on looking at another's piece.
        wumble.StopFollowingWithBone();
        wumble.ForceSimpleIdleAnimation();
        wumble.SpineController.TryPlayAnimation(Emotion, "OpenWide", loop: true);
        Lean();
        Motion.Sequence(
            Motion.Pause(LeanSeconds),
            Motion.Call(() => Fetch(cake)),
            Motion.Pause(0.2f),
            Motion.Call(() => arm.LetsGo = false), // before that the cake would hide all but its fingers
            Motion.Pause(0.35f),
            Motion.Call(Chew),
            Chewed(0.85f),
            Chewed(0.6f),
            Chewed(0.15f),
            Motion.Call(() => arm.LetsGo = true),
            Motion.Pause(0.2f)).Play(() =>
            {
                piece.Active = false;
                wumble.PlayRandomIdleAnimation();
                Face.SetDetectionAllowed(false); // whoever has eaten can be tickled again
            });
    }

    /// <summary>And can hardly wait.</summary>
    public void Watch(PartyGuest other)
    {
        if (isServed)
            return;
        wumble.BeginFollowingWithBone(other.piece);
        wumble.SpineController.TryPlayAnimation(Emotion, "OpenWide", loop: true);
    }

    public void Rejoice() => wumble.PlayReaction(NPCResponseType.Success);

    /// <summary>
    /// There in 0.25, a rest of 0.35 and back in 0.3. It ends at the seat, upright.
    /// </summary>
    private void Lean() => Motion.Sequence(
        Motion.Together(Node.MoveTo(seat + new Vector3(ToCake * 0.5f, -0.15f, 0), LeanSeconds, Ease.OutSine), Node.TurnTo(-6 * ToCake, LeanSeconds, Ease.OutSine)),
        Motion.Pause(0.35f),
        Motion.Together(Node.MoveTo(seat, 0.3f, Ease.InOutSine), Node.TurnTo(0, 0.3f, Ease.InOutSine))).Play(ref leaning);

    private void Fetch(SharedCake cake)
    {
        // Takes a share out of the cake's queue for this side. Each side has two, and a third bite
        // there would throw.
        var bite = cake.Bite(IsOnLeft);
        ParticlesPlayer.PlayParticlesSimple(cake.Crumbs, bite);
        biting.Play();
        (piece.Active, piece.WorldPosition, piece.Scale) = (true, bite, new(1.1f));
        piece.HopTo(() => seat + new Vector3(ToCake * 0.55f, 1.75f, 0), 0.4f, 0.45f, Ease.InOutSine).Play();
    }

    private void Chew()
    {
        wumble.Get<SkeletonRenderer>()!.PutOn("nose", bakery.HasCocoa ? CrumbsFaceCocoa : CrumbsFace); // the cheeks get fat while it chews
        wumble.SpineController.TryPlayAnimation(Emotion, "Chew", loop: true);
    }

    /// <summary>
    /// Shrinks the piece to this scale, not by it: from 1.1 to 0.85, 0.6 and 0.15.
    /// </summary>
    private Motion Chewed(float left) => Motion.Sequence(Motion.Pause(0.2f), piece.ScaleTo(left, 0.1f, Ease.OutSine));
}
