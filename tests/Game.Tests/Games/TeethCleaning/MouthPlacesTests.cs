/*
 * Checks the picked places for dirt at each difficulty: the right count, the right rows and enough
 * room between them.
 */
using Activities.TeethCleaning;

namespace Wumbles.Game.Tests.Games.TeethCleaning;

public sealed class MouthPlacesTests
{
    [Fact]
    public void EachStepHasAllItsDirtAndNoneHidesAnother()
    {
        using var session = new Session(); // for the shuffle
        foreach (var level in TeethCleaningData.Create().DifficultyDataset!.DifficultyData.Cast<TeethCleaningDifficultyData>())
        {
            Check(level.Bits, [.. MouthPlaces.PickBits(level)], 1.6f);
            Check(level.Germs, [.. MouthPlaces.PickGerms(level)], 1.5f);

            void Check(int count, (Vector2 At, float Scale)[] places, float width)
            {
                Assert.Equal(count, places.Length);
                Assert.Equal(level.OnBothRows, places.Any(place => place.At.Y < -1.5f));
                // Each pair is compared once, as the inner look starts at i + 1. With a width of
                // 1.6, scales of 1 and 0.5 need more than 1.2 between them.
                for (var i = 0; i < count; i++)
                    Assert.All(places.Skip(i + 1), other => Assert.True(Vector2.Distance(places[i].At, other.At) > width * (places[i].Scale + other.Scale) / 2));
            }
        }
    }
}
