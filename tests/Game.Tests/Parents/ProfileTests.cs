/*
 * Checks how children's profiles are numbered, named, selected, removed and saved by the static
 * ProfileDataController. The saved text lies in SavedData under one key: some tests read it to see
 * what was written, others plant it before they first ask the controller for a profile, so that it
 * has to cope with what it finds.
 */
namespace Wumbles.Game.Tests.Parents;

public sealed class ProfileTests : GameTest
{
    /// <summary>
    /// Returns the very object that was handed to the controller, so callers can go on editing it
    /// and compare it by reference.
    /// </summary>
    private static ProfileData Add(string name)
    {
        var profile = ProfileDataController.GenerateNewProfileData;
        profile.Name = name;
        ProfileDataController.AddProfile(profile);
        return profile;
    }

    [Fact]
    public void ChildrenOutliveTheRun()
    {
        Session.Clock.Calendar = () => new(2024, 5, 1, 9, 30, 12, TimeSpan.Zero);
        var first = ProfileDataController.CurrentSelectedProfile;
        // With nothing saved, the first look at the selection brings forth a child with the number
        // 1. Its age of -1 and its missing avatar both appear as -1 in the saved text.
        Assert.Equal((1, "Your Child", -1, AvatarType.None), (first.ID, first.Name, first.Age, first.AvatarType));
        var second = Add("little \"star\" 🦊");
        second.Age = 4;
        second.FavoriteGames.Add(global::Activities.SkillCategoryName.Letters);
        ProfileDataController.EditProfile(second);
        ProfileDataController.CurrentSelectedProfile = second;
        Assert.StartsWith("""{"List":[{"ID":1,"Name":"Your Child","Age":-1,"AvatarType":-1,"LastPlayed":"2024-05-01T""",
            SavedData.GetJSON("LumivaProfiles"), StringComparison.Ordinal);
        Assert.EndsWith("""
            "FavoriteGames":[1],"TotalPlayTimeThisDay":0}],"LastCreatedProfileID":2,"SelectedProfileID":2,"IsInitialProfileModified":true}
            """, SavedData.GetJSON("LumivaProfiles"), StringComparison.Ordinal);

        // After this, number, name and age have to come from the saved text and not from the
        // objects above.
        Relaunch();
        var child = ProfileDataController.CurrentSelectedProfile;
        Assert.Equal((2, "Little \"Star\" 🦊", 4), (child.ID, child.Name, child.Age));
    }

    /// <summary>
    /// Letters after the first of a word become small. The dotless ı turns into I, while İ keeps
    /// its dot at the start of a word and becomes i within one.
    /// </summary>
    [Theory]
    [InlineData("MIA lou", "Mia Lou")]
    [InlineData("ışıl", "Işıl")]
    [InlineData("ALİ İREM", "Ali İrem")]
    public void EachWordOfANameHasOneCapital(string typed, string expected) => Assert.Equal(expected, Add(typed).Name);

    [Fact]
    public void RemovingMovesTheSelection()
    {
        var first = ProfileDataController.CurrentSelectedProfile;
        var (second, third) = (Add("b"), Add("c"));
        ProfileDataController.RemoveProfile(second);
        Assert.Same(third, ProfileDataController.CurrentSelectedProfile);
        ProfileDataController.RemoveProfile(third);
        Assert.Same(first, ProfileDataController.CurrentSelectedProfile);
        ProfileDataController.EditProfile(first);
        // Removing the last child brings a new one, numbered 4 since 1 to 3 have been given out.
        // It counts as unmodified, though the one before it was edited.
        ProfileDataController.RemoveProfile(first);
        Assert.Equal(4, ProfileDataController.CurrentSelectedProfile.ID);
        Assert.False(ProfileDataController.ProfileDataWrapper!.IsInitialProfileModified);
    }

    [Fact]
    public void TheNextChildGetsANumberOfItsOwn()
    {
        // The counter of 6 lags behind the child numbered 7. Counting on from it would give 7
        // twice, so the next number has to be 8.
        SavedData.SetJSON("LumivaProfiles", """{"List":[{"ID":7,"Name":"ann"}],"LastCreatedProfileID":6,"SelectedProfileID":7}""");
        Assert.Equal("Ann", ProfileDataController.CurrentSelectedProfile.Name);
        Assert.Equal(8, Add("bee").ID);
        Assert.Equal(2, ProfileDataController.ProfileDataWrapper!.GetCount());
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("{\"List\":[null]}")]
    [InlineData("{\"List\":[{\"ID\":3,\"Name\":")]
    [InlineData("""{"List":[{"ID":-5,"Name":"ann","LastPlayed":"2999-01-01T00:00:00+02:00"}],"SelectedProfileID":9}""")]
    public void ThereIsAlwaysAChild(string saved)
    {
        SavedData.SetJSON("LumivaProfiles", saved);
        var child = ProfileDataController.CurrentSelectedProfile;
        // The selected child must be one from the list itself, even where the list was missing,
        // held only null, or the selected number 9 belonged to nobody.
        Assert.Contains(child, ProfileDataController.ProfileDataWrapper!.List);
        Assert.NotEmpty(child.Name);
        Assert.True(child.LastPlayed.Year < 2999);
    }
}
