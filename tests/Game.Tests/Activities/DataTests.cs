/*
 * Checks the lookups by which activities turn a level, a name or a word into data, and that a
 * failed lookup is reported rather than thrown. Some tests build a small dataset by hand, while
 * others go through the shared ones and make sure that their pictures, sounds and skins exist.
 * Errors, collected by the base class, is part of nearly every result.
 */
using Audio;

namespace Wumbles.Game.Tests;

public sealed class DataTests : GameTest
{
    [Theory]
    [InlineData(4, 3, false)]
    [InlineData(5, 5, false)]
    [InlineData(100, 5, false)]
    [InlineData(1, 3, true)] // below all: the last of the list, with a complaint
    public void TheLevelPicksTheDifficulty(int level, int expected, bool complains)
    {
        var steps = new BaseDifficultyDataset(
            new() { CompletedLevelsThreshold = 5 },
            new() { CompletedLevelsThreshold = 2 },
            new() { CompletedLevelsThreshold = 3, DifficultyRating = DifficultyRating.Hard },
            new() { CompletedLevelsThreshold = 3 });
        // The highest threshold that is not above the level wins, whatever the order of the list:
        // level 4 passes over 5 and takes 3 rather than 2.
        Assert.Equal(expected, steps.GetDifficulty(level)!.CompletedLevelsThreshold);
        Assert.Equal(complains, Errors.Any());
        // Two steps share the threshold 3, and the earlier one in the list is taken.
        Assert.Equal(DifficultyRating.Hard, steps.GetDifficulty(3)!.DifficultyRating);
    }

    [Fact]
    public void ANameIsMadeWhereNoneIsGiven()
    {
        // A space goes before each inner capital and the underscore stays. Making up the name
        // counts as one error.
        Assert.Equal("Count And Fly_ Space", new BaseActivityData { ActivityName = ActivityName.CountAndFly_Space }.DisplayName);
        Assert.Single(Errors);
    }

    [Fact]
    public void AWordBecomesItsLetters()
    {
        // Case does not matter. The space has no letter, so it is left out and reported once.
        Assert.Equal("GIRAFFE", string.Concat(LettersDataset.All.GetLettersData("Gir affe").Select(letter => letter.name)));
        Assert.Single(Errors);
    }

    [Fact]
    public void SharedFoodsAndAnimalsCanBeSeenAndNamed()
    {
        Assert.Equal(38, IngredientsDataset.All.IngredientsCount);
        Assert.All(IngredientsDataset.All.Ingredients, food => Assert.False(food.IngredientSprite!.Picture.IsMissing));
        Assert.All(JumperAnimalsDataset.All.Animals, animal => Assert.False(animal.NameSound!.IsMissing));
        var skins = Figures.Get("jumper").Skins.Select(skin => skin.Name);
        // What Except leaves over are skin paths that the figure does not have.
        Assert.Empty(JumperAnimalsDataset.All.Animals.Select(animal => animal.SkinPath).Except(skins));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AListedWordIsFoundByItsOwnKindOfName()
    {
        var clip = SoundClip.Silence("seven", 1);
        var numbers = new NumberSingleVoiceOversDataset
        {
            VoiceOversData = [new() { VoiceOverName = NumberName.Seven, VoiceOverClips = [clip] }, new() { VoiceOverName = NumberName.Seven }],
        };
        Assert.Same(clip, numbers.TryGetVoiceOverData(NumberName.Seven)!.GetRandomVoiceOverClip());
        Assert.Null(numbers.TryGetVoiceOverData(NumberName.Eight));
        // A name from another enum gives null and its own message, not the one for a missing
        // entry.
        Assert.Null(numbers.TryGetVoiceOverData(ColorName.Red));
        Assert.Equal(["No voiceOver data found for number name: Eight", "Expected voiceOver name to be of type NumberName, but got: Activities.ColorName"], Errors);
    }
}
