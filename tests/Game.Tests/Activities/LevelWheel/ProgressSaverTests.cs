/*
 * Checks which item a menu offers next and how progress is kept between runs. Build makes a new
 * saver over the same three items each time, so whatever a later saver knows must have come
 * through SavedData. Some tests write the stored text themselves before Build, to start from
 * older, complete or damaged progress.
 */
namespace Wumbles.Game.Tests.Activities.LevelWheel;

public sealed class ProgressSaverTests : GameTest
{
    private MenuDrivenActivityProgressSaver Build()
    {
        var saver = Session.Scene.Add("Saver").Add(new MenuDrivenActivityProgressSaver());
        saver.SetData("Tracing", ["A", "B", "C"]);
        return saver;
    }

    [Theory]
    [InlineData("", "A", "B")]
    [InlineData("AC", "C", "B")]
    [InlineData("BC", "C", "A")]
    [InlineData("AB", "?", "C")]
    [InlineData("ABC", "B", "C")]
    [InlineData("ABC", "C", "A")]
    public void TheNextOneIsTheNextUnfinishedOne(string finished, string last, string expected)
    {
        // The search begins after the last item and goes round: with A and C finished, C leads
        // past A to B. When all are finished it is simply the next one, so C leads to A.
        var saver = Build();
        foreach (var name in finished)
            saver.SaveCollectionCompletion($"{name}");
        Assert.Equal(expected, saver.GetNextItemName(last));
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhoHasFinishedAllIsNotSentToWhatIsAddedLater()
    {
        // C has no entry, yet the stored allCompleted flag holds: after A comes B, although B is
        // finished and C is not.
        SavedData.SetJSON("Tracing_ProgressJson_1", """{"progressDataEntries":[{"name":"A","finishCount":1},{"name":"B","finishCount":1}],"allCompleted":true}""");
        Assert.Equal("B", Build().GetNextItemName("A"));
    }

    [Fact]
    public void ProgressOutlivesTheScene()
    {
        var saver = Build();
        Assert.Equal("A", saver.GetLastOpenedCollection());
        saver.SaveCollectionOpening("C");
        saver.SaveCollectionCompletion("A");
        // Finishing A again raises its count to 2 and adds no second entry.
        saver.SaveCollectionCompletion("A");
        saver.SaveCollectionCompletion("C");
        Assert.Equal("""{"progressDataEntries":[{"name":"A","finishCount":2},{"name":"C","finishCount":1}],"allCompleted":false}""", SavedData.GetJSON("Tracing_ProgressJson_1"));
        // A new saver with nothing handed over, so its answers come from what was stored.
        var next = Build();
        Assert.Equal("C", next.GetLastOpenedCollection());
        Assert.Equal([true, false, true], "ABC".Select(name => next.IsCollectionCompleted($"{name}")));
        Assert.True(next.IsCollectionCompletedByIndex(0));
    }

    [Fact]
    public void TheFirstChildTakesOverWhatWasKeptForAll()
    {
        // These keys lack the profile number that the saver's own keys end with, as in
        // Tracing_ProgressJson_1.
        SavedData.SetString("Tracing_LastOpenedCollection", "C");
        SavedData.SetJSON("Tracing_ProgressJson", """{"progressDataEntries":[{"name":"B","finishCount":1}]}""");
        var second = ProfileDataController.GenerateNewProfileData;
        ProfileDataController.AddProfile(second);
        // The second profile asks first and must find nothing. That must not use up the old values
        // either, as the first profile still gets them afterwards.
        ProfileDataController.CurrentSelectedProfile = second;
        Assert.Equal("A", Build().GetLastOpenedCollection());
        ProfileDataController.CurrentSelectedProfile = ProfileDataController.ProfileDataWrapper!.List[0];
        Assert.Equal("C", Build().GetLastOpenedCollection());
        Assert.True(Build().IsCollectionCompleted("B"));
    }

    [Fact]
    public void DamagedProgressStartsOver()
    {
        SavedData.SetJSON("Tracing_ProgressJson", "{\"progressData");
        // Nothing counts as finished, so B follows A. The damage is reported as one error and does
        // not stop the saver.
        Assert.Equal("B", Build().GetNextItemName("A"));
        Assert.Single(Errors);
    }
}
