using Activities.ShakeThePattern;

namespace Wumbles.Game.Tests.Games.ShakeThePattern;

public sealed class GameplayControllerTests : GameTest
{
    [Fact]
    public void EveryWishCanBePouredAndStripesComeBackFromTheThirdDrinkOn()
    {
        var flavours = MapData.Beach.SlushieSpriteParticlePairData.SlushieSpriteParticlePairs;
        var repeats = new int[5];
        for (var visit = 0; visit < 200; visit++)
        {
            var rounds = new GameplayController(flavours);
            HashSet<SlushieSpriteParticlePair> seen = [];
            for (var drink = 0; drink < repeats.Length; drink++, rounds.HardRestart())
            {
                Assert.Equal(3, rounds.DesiredSlushiePairs.Count);
                Assert.All(rounds.DesiredSlushiePairs, slushie => Assert.Contains(slushie, rounds.TypeSlushieData.Values));
                if (rounds.DesiredSlushiePairs.Distinct().Count() < 3)
                    repeats[drink]++;
                if (drink < 3)
                    Assert.All(rounds.TypeSlushieData.Values, flavour => Assert.True(seen.Add(flavour))); // none again before all have come
            }
        }
        Assert.Equal([true, true, false, false, false], repeats.Select(count => count == 0));
    }

    /// <summary>They are found by their names while playing.</summary>
    [Fact]
    public void EveryFlavourIsDrawn() => Assert.All(
        MapData.Beach.SlushieSpriteParticlePairData.SlushieSpriteParticlePairs.SelectMany(flavour => flavour.AllSprites),
        sprite => Assert.False(sprite.Picture.IsMissing));

    [Fact]
    public void NobodyComesAgainBeforeAllHaveBeenThere()
    {
        var guests = Enumerable.Range(0, MapData.Beach.ValidWumbleSkins.Count).Select(_ => MapData.Beach.GetRandomValidWumbleSkin());
        Assert.Equal(MapData.Beach.ValidWumbleSkins.Order(), guests.Order());
    }
}
