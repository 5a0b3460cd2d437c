/*
 * Checks that a curve laid through fixed knots can be walked by distance, that its length follows
 * a transform, and that knots in one place cause no trouble. The shared hill is only read, so the
 * tests can't disturb one another.
 */
namespace Wumbles.Engine.Tests;

public sealed class SplineTests
{
    private static readonly Spline hill = Spline.Through(new(0, 0), new(1, 0.2f), new(4, 3), new(9, 0));

    [Fact]
    public void EqualDistancesMakeEqualSteps()
    {
        const int Steps = 40;
        var last = hill.At(0);
        for (var i = 1; i <= Steps; i++)
        {
            // Multiplied before dividing, so the last step asks for exactly the full length and
            // has to land on the last knot.
            var place = hill.AtDistance(hill.Length * i / Steps);
            Assert.Equal(hill.Length / Steps, Vector2.Distance(last, place), 0.01f);
            last = place;
        }
        Assert.Equal(new Vector2(9, 0), last);
    }

    [Fact]
    public void ALengthMeasuredInTheWorldFindsTheSamePlace()
    {
        // Scale comes first, then the move: the knot (4, 3) goes to (17, 8).
        var inWorld = hill.Transform(Matrix3x2.CreateScale(3, 1) * Matrix3x2.CreateTranslation(5, 5));
        var half = inWorld.ParameterAt(inWorld.Length / 2);
        Assert.Equal(0, Vector2.Distance(inWorld.At(half), hill.At(half) * new Vector2(3, 1) + new Vector2(5, 5)), 0.001f);
        // Stretching only X lengthens flat parts more than steep ones, so halfway lies at another
        // parameter than on the unstretched hill.
        Assert.NotEqual(hill.ParameterAt(hill.Length / 2), half, 0.001f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void AWayWithoutLengthHasAPlaceAllTheSame(int knots)
    {
        var spline = Spline.Through([.. Enumerable.Repeat(new Vector2(2, 1), knots)]);
        Assert.Equal(0, spline.Length, 0.001f);
        // 5 lies far beyond a length of 0 and still gives the one place there is.
        Assert.Equal(knots == 0 ? default : new Vector2(2, 1), spline.AtDistance(5));
        Assert.Equal(default, spline.DirectionAt(0.5f));
    }
}
