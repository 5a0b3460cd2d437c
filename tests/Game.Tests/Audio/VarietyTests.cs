/*
 * Checks how one of several recordings is chosen so that the same one is not heard too often. Pick
 * and PickRested only choose; it is Note that records a clip as heard, and the tests call it
 * themselves.
 */
using Audio;

namespace Wumbles.Game.Tests;

public sealed class VarietyTests : GameTest
{
    private readonly SoundClip[] ways = [.. Enumerable.Range(1, 3).Select(static i => SoundClip.Silence($"way {i}", 1))];

    private Variety Variety => Session.Get<Variety>();

    [Fact]
    public void RecordingsTakeTurnsAlsoWhenSomeAreNeverHeard()
    {
        var heard = new List<SoundClip>();
        for (var i = 0; i < 12; i++)
        {
            var chosen = Variety.Pick(ways)!;
            Session.StepFor(1);
            // Every fourth choice is not noted, so of twelve picks nine are heard. These must form
            // three rounds of three different clips, as if the unheard picks had not happened.
            if (i % 4 == 3)
                continue; // somebody was speaking
            Variety.Note(chosen);
            heard.Add(chosen);
        }
        Assert.All(heard.Chunk(3), three => Assert.Equal(3, three.Distinct().Count()));
    }

    [Fact]
    public void ARemarkRestsForMinutesAndComesBack()
    {
        Variety.Note(ways[0]);
        Assert.Null(Variety.PickRested([ways[0]]));
        // The other two clips have not been heard, so there is still something to choose.
        Assert.NotNull(Variety.PickRested(ways));
        Session.StepFor(17 * 60);
        Assert.NotNull(Variety.PickRested([ways[0]]));
    }

    [Fact]
    public void WhatOneChildHasHeardIsNewToTheNext()
    {
        Variety.Note(ways[0]);
        Session.StepFor(1);
        Assert.True(Variety.IsKnown(ways));
        var sibling = ProfileDataController.GenerateNewProfileData;
        ProfileDataController.AddProfile(sibling);
        // What was heard belongs to the selected profile, so switching it is enough to make the
        // clips new again.
        ProfileDataController.CurrentSelectedProfile = sibling;
        Assert.False(Variety.IsKnown(ways));
    }
}
