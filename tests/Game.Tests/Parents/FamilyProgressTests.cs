/*
 * Puts a family's saved data where the game looks for it and checks that the game goes on from
 * there. The constructor reads family.json into a dictionary for comparison and writes the same
 * text as the session's main save file. Tests then open cards or read SavedData and compare the
 * outcome with the dictionary or with names taken from the file.
 */
using Activities.JumpAndSpell;
using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Parents;

/// <summary>What a family has reached in all cards with an earlier version. Names in it are data: a new one would lose a child's work.</summary>
public sealed class FamilyProgressTests : GameTest
{
    private readonly Dictionary<string, string> saved;

    public FamilyProgressTests()
    {
        var text = File.ReadAllText(Path.Combine(Project.Root, "tests/Game.Tests/Parents/family.json"));
        saved = SavedDataText.Read(text);
        // Must be written before a test touches SavedData or the profiles, or the game would start
        // without this family.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Session.Options.DataFolder).FullName, SavedDataFiles.MainName), text);
    }

    [Fact]
    public void EachCardGoesOnAtItsLevel()
    {
        Assert.Equal("Your Child", Assert.Single(ProfileDataController.ProfileDataWrapper!.List).Name);
        // ToDictionary throws on a repeated key, so two cards that shared a level key would fail
        // here.
        var levels = ActivityCatalogue.Make().Select(card => ChildProgress.LevelKey(card.Data.ActivityName)).ToDictionary(key => key, key => SavedData.GetString(key));
        // Compares both ways: a saved level without a card fails, as does a card whose level isn't
        // in the file.
        Assert.Equal(saved.Where(pair => pair.Key.Contains("_Level_", StringComparison.Ordinal)).OrderBy(pair => pair.Key), levels.OrderBy(pair => pair.Key));
    }

    [Theory]
    [InlineData(ActivityName.Tracing_Letters, "B", "C")]
    [InlineData(ActivityName.Tracing_NumbersSingles, "Two", "Three")]
    [InlineData(ActivityName.Tracing_NumbersPairs, "Eleven", "Twelve")]
    [InlineData(ActivityName.RozivedArad, "B", "C")]
    public void WhatWasWrittenIsTicked(ActivityName card, string latest, string next)
    {
        Open(card);
        var progress = Session.Scene.GetBelow<MenuDrivenActivityProgressSaver>()!;
        Assert.True(progress.IsCollectionCompleted(latest));
        Assert.Equal(next, progress.GetNextItemName(latest));
    }

    /// <summary>Who has been there comes again only after all others.</summary>
    [Theory]
    [InlineData(ActivityName.VadoZurez_Dinosaurs)]
    [InlineData(ActivityName.VadoZurez_Food)]
    [InlineData(ActivityName.VadoZurez_Robots)]
    [InlineData(ActivityName.VadoZurez_Toys)]
    [InlineData(ActivityName.VadoZurez_Vehicles)]
    public void MazesShowThoseWhoAreLeft(ActivityName card)
    {
        // VadoZurez_Food gives the key VadoZurez_AvailableCharacters_Food.
        var key = $"VadoZurez_AvailableCharacters_{card.ToString().Split('_')[1]}";
        Open(card);
        // The value has to equal one whole entry, so a list still joined by a bar would fail.
        Assert.Contains(SavedData.GetString(key), saved[key].Split('|')); // one of the two is here now
    }

    [Fact]
    public void AnimalsAreStillKnown()
    {
        foreach (var world in Enum.GetNames<ThemeType>())
            Assert.All(saved[$"JumpAndSpell_AvailableAnimals_{world}"].Split('|'), name => Assert.True(Enum.TryParse<AnimalName>(name, out _), name));
    }

    private void Open(ActivityName card)
    {
        var scene = OpenCard(Session, card, level: 3);
        Assert.True(Session.StepUntil(() => Session.SceneName == scene && Session.Scene.IsAwake, 5));
        Session.StepFor(0.5f);
        Assert.Empty(Errors);
    }
}
