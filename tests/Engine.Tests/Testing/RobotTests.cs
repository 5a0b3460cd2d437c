/*
 * Lets the robot play a scene with a single bell and compares its verdict: null when the end is
 * reached, otherwise a sentence that begins with the fault. The bell offers a tap, counts the
 * clicks that arrive and reports the end after three. Each flaw breaks one link of that chain, so
 * each fault has one cause.
 */
using Wumbles.Engine.Testing;

namespace Wumbles.Engine.Tests.Testing;

public class RobotTests
{
    [Theory]
    [InlineData(Flaw.None, null)]
    [InlineData(Flaw.NeverEnds, "No end after 20 seconds")]
    [InlineData(Flaw.OffersNothing, "Nothing to touch")]
    [InlineData(Flaw.Throws, "The game failed")]
    public void SaysWhetherTheEndIsReached(Flaw flaw, string? fault)
    {
        using var session = new Session();
        session.Open("Bells", scene =>
        {
            scene.Add("Camera").Add(new Camera());
            scene.Add("Bell", new(3, 2, 0)).Add(new Bell { Flaw = flaw });
        });
        session.Step();
        // The limit of 20 seconds comes back in the message expected for NeverEnds.
        var answer = new Robot(session) { Patience = 10 }.Play(limitSeconds: 20);
        if (fault == null)
            Assert.Null(answer);
        else
            Assert.StartsWith(fault, answer);
    }

    /// <summary>
    /// Public, since a public test method has it as a parameter.
    /// </summary>
    public enum Flaw { None, NeverEnds, OffersNothing, Throws }

    /// <summary>To be rung three times.</summary>
    private sealed class Bell : Component, IPickable, IClickHandler, IOffersTouches, IReachesEnd
    {
        private int rung;

        public required Flaw Flaw { get; init; }

        public bool CatchesTouches => true;

        /// <summary>
        /// With NeverEnds the bell can still be touched and rung, so only the time limit can stop
        /// the robot.
        /// </summary>
        public bool HasEnded => rung >= 3 && Flaw != Flaw.NeverEnds;

        /// <summary>
        /// A circle of half a unit around the bell; height doesn't count.
        /// </summary>
        public bool IsUnder(Vector2 point) => Vector2.Distance(point, Node.WorldPosition.XY()) < 0.5f;

        public void OnClicked(PointerEvent pointer)
        {
            // Thrown before the count goes up, so this bell never gets nearer to its end.
            if (Flaw == Flaw.Throws)
                throw new InvalidOperationException("The bell has a crack.");
            rung++;
        }

        public void OfferTouches(List<RobotTouch> touches)
        {
            if (Flaw != Flaw.OffersNothing)
                touches.Add(RobotTouch.Tap(Node));
        }
    }
}
