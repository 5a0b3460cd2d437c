/*
 * Builds one pedestrian crossing on a street: road markings, an officer whose arm holds a
 * two-sided paddle, and two walkers picked at random. The constructor places everything relative
 * to the stop line and hands the nodes to a CrosswalkSituation, whose events then drive the rest.
 * When the situation starts the walkers wave, when the walk starts they shrink into the distance,
 * and when it ends all three react while a line is spoken.
 */
using static Wumbles.Art.Games.Police;
using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Police;

/// <summary>Two friends want to cross, and an officer with a paddle stops the cars until both have left the road.</summary>
public sealed class Crossing
{
    private const int Ground = 7, FarSide = 8;
    private const int NearSide = 72; // before the pedal, should it still be there
    private const float OfficerSize = 0.48f;
    private const float PaddleSize = 1.36f * OfficerSize;
    private const float WalkerSize = 0.47f;
    /// <summary>
    /// About 0.915, the node scale a walker shrinks to on the way over, so that it ends at size
    /// 0.43 instead of 0.47.
    /// </summary>
    private const float FarAway = 0.43f / WalkerSize;
    private const float WalkSeconds = 3;

    /// <summary>Where they wait and where they go, seen from the stop line.</summary>
    private static readonly (float From, float To)[] ways = [(0.95f, 2.65f), (2.3f, 3.95f)];

    /// <summary>Two of each crossing's are there. Who has no bobble hat is a granny, and always comes.</summary>
    private static readonly (WumbleSkins Skin, DrawingName? Hat)[][] looks =
    [
        [(WumbleSkins.BowFluff, BobbleHatLagoon), (WumbleSkins.FlowerFluff, BobbleHatTomato), (WumbleSkins.StarlightFluff, BobbleHatTomato), (WumbleSkins.LemonadeFluff, BobbleHatLagoon)],
        [(WumbleSkins.BowFluff, null), (WumbleSkins.SunnyBear, BobbleHatTomato), (WumbleSkins.StarlightFluff, BobbleHatLagoon)],
    ];

    private readonly Node street;
    private readonly WumbleNPCAnimator officer;
    private readonly WumbleNPCAnimator[] walkers;

    /// <param name="line">Where cars stop.</param>
    public Crossing(Node street, int number, float line, float carLength)
    {
        // AddWalker reads this field, so it has to be set before the walkers are made.
        this.street = street;
        // Put takes drawing pixels while line is in world units, 100 pixels each from the middle
        // at 960: a line at 2 gives 1160.
        street.Put(StopLine, 960 + 100 * line, 846, order: 5);
        street.Put(Crosswalk, 960 + 100 * (line + 2.85f), 846, order: 5);
        officer = street.AddWumbleNpc("Officer", number == 0 ? WumbleSkins.BubbleFluff : WumbleSkins.CloverFluff, Props.At(0, 700) with { X = line + 0.15f }, 6.4f * OfficerSize, FarSide);
        Patrol.Dress(officer.Get<SkeletonRenderer>()!);
        officer.Node.PutShadow(default, 2.4f, Ground);
        var paddle = street.Add("Paddle", officer.Node.Position + new Vector3(0.9f, 1.7f, 0));
        paddle.Scale = new(PaddleSize);
        officer.Node.Add("Paw with the paddle").Add(new HoldingArm
        {
            Wumble = officer.SpineController,
            Thing = paddle,
            Order = FarSide + 1,
            Home = new(442, 279),
            HomeAngle = -4,
            MostSwing = 14, // or it would hide who has just crossed
            Sleeve = Patrol.Sleeve,
        });
        // False sorts before true, so a look without a hat comes first and survives Take; the
        // second shuffle then leaves open which of the two places it gets. With number 1 that is
        // the granny and one of two others, with number 0 any two of four. Other numbers have no
        // entry in looks.
        var pair = looks[number].Shuffled().OrderBy(static look => look.Hat != null).Take(ways.Length).Shuffled().ToArray();
        walkers = [.. ways.Select((way, i) => AddWalker(pair[i], line + way.From))];
        // The stop position lies a car's length and 0.6 before the line: with the line at 10 and a
        // car of 4 that is 5.4. Walker i is paired with the end of way i, so both arrays must keep
        // the same order.
        Situation = street.Add("Crossing").Add(new CrosswalkSituation
        {
            StopPosition = street.Add("Line", new(line - carLength - 0.6f, 0, 0)),
            Pedestrians = [.. walkers.Select((walker, i) => (walker.Node, street.Add("Pavement", Props.At(0, 704) with { X = line + ways[i].To })))],
            StopSign = AddSide(SignStop),
            GoSign = AddSide(SignGo),
        });
        Situation.OnSituationStarted += _ => WaveToTheDriver();
        Situation.OnWalkStarted += WalkAcross;
        Situation.OnSituationEnded += () => Thank(number == 0 ? "CrossingGo" : "CrossingThanks");

        Node AddSide(DrawingName drawing)
        {
            // Both sides hang on the paddle at its origin with the same order, so they cover the
            // same spot. The order is one above the officer's arm.
            var side = paddle.Put(drawing, 960, 540, 1, FarSide + 2, new(120, 322));
            side.Position = default;
            return side;
        }
    }

    public CrosswalkSituation Situation { get; }

    private WumbleNPCAnimator AddWalker((WumbleSkins Skin, DrawingName? Hat) look, float x)
    {
        var walker = street.AddWumbleNpc("Walker", look.Skin, Props.At(0, 985) with { X = x }, 6.4f * WalkerSize, NearSide);
        var figure = walker.Get<SkeletonRenderer>()!;
        if (look.Hat is { } hat)
            figure.TakeOff("tuft").TakeOff("top").PutOn("cap", hat, new(0, -4, 512, 240)).PutOn("belly", SatchelStraps, new(0, 364, 512, 250));
        else
            Mechanic.Garage.DressGranny(figure);
        walker.Node.PutShadow(default, 1.9f, Ground);
        return walker;
    }

    private void WaveToTheDriver()
    {
        foreach (var walker in walkers)
            walker.SpineController.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: true);
    }

    private void WalkAcross()
    {
        Patrol.Say("Crossing"); // the car may be quicker than the narrator
        foreach (var walker in walkers)
        {
            // Only size and depth change here, not the place. After half the walk, 1.5 seconds,
            // the order drops from 72 to 8, which puts the walker behind the paddle.
            walker.PlayWalkRightAnimation();
            Motion.Together(
                walker.Node.ScaleTo(FarAway, WalkSeconds, Ease.Linear),
                Motion.Sequence(Motion.Pause(WalkSeconds / 2), Motion.Call(() => walker.Get<SkeletonRenderer>()!.Order = FarSide))).Play();
        }
    }

    private void Thank(string line)
    {
        Patrol.Say(line, forcePlay: true);
        officer.PlayReaction(NPCResponseType.GoodChoice);
        // Idling afterwards is switched off because the callback starts the looping wave as soon
        // as the reaction is over.
        foreach (var walker in walkers)
            walker.PlayReaction(NPCResponseType.Success, onReactionFinished: () => walker.SpineController.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: true), idleAfterPlaying: false);
    }
}
