using Activities;
using Audio;
using Utility;
using Wumbles.Engine.Testing;
using Wumbles.Parents;
using Wumbles.Sdk;

namespace Wumbles.Game.Tests.Parents;

public sealed class ParentsAreaTests : ParentsTest
{
    private static string Selected => ProfileDataController.CurrentSelectedProfile.Name;

    private void AddChild(string name, string friend)
    {
        Press("AddChild");
        Write("Name", name);
        Press("Age 4");
        Press(friend);
        Press("Done");
    }

    [Fact]
    public void TwoChildrenHaveTheirOwnLevels()
    {
        OpenMenu();
        OpenArea();
        Assert.True(ScreenOrientationHelper.PortraitMode);
        AddChild("mia", "Raccoon");
        AddChild("Leo", "Kitten");
        Assert.Equal(["Mia", "Leo"], ProfileDataController.ProfileDataWrapper!.List.Select(child => child.Name));
        Press("Back");
        Session.StepFor(1);
        Assert.False(ScreenOrientationHelper.PortraitMode);

        SavedData.SetInt($"{ActivityName.NumbersParty}_Level_2", 7);
        Press("YourChild");
        Press("ProfileButton_Mia");
        Assert.Equal("Mia", Selected);
        Assert.Empty(Errors);

        Relaunch();
        OpenMenu();
        Assert.Equal(("Mia", 4, AvatarType.Raccoon), (Selected, ProfileDataController.CurrentSelectedProfile.Age, ProfileDataController.CurrentSelectedProfile.AvatarType));
        OpenArea();
        Press("ProfileButton_Leo");
        Press("Delete");
        Press("Confirm");
        Assert.Equal("ViewParentsAreaNavigation", Card);
        Assert.Equal("Mia", Selected);
        Assert.False(SavedData.HasKey($"{ActivityName.NumbersParty}_Level_2"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void EveryCardIsCompleteAndLeadsBack()
    {
        OpenMenu();
        OpenArea();
        foreach (var name in (string[])["Printables", "News", "Questions", "Feedback", "Settings", "Sign In"])
        {
            Press(name);
            Assert.NotEqual("ViewParentsAreaNavigation", Card);
            Press("Back");
            Assert.Equal("ViewParentsAreaNavigation", Card);
        }
        Assert.Empty(SceneCheck.Faults(Area.Node));
        Assert.Empty(Errors);
    }

    [Fact]
    public void MusicStaysOff()
    {
        OpenMenu();
        OpenArea();
        Press("Settings");
        Tap(RobotTouch.OnScreen(Area.CurrentCard!.Node.Child("Music")!.Child("Switch")!));
        Assert.Equal((true, false), (AudioController.IsVFXEnabled, AudioController.IsMusicEnabled));
        Relaunch();
        OpenMenu();
        Assert.False(AudioController.IsMusicEnabled);
    }

    [Fact]
    public void EverySheetCanBePrinted()
    {
        var opened = new List<string>();
        OpenMenu();
        NobiURLHandler.Launcher = opened.Add;
        FileDownloader.DownloadsFolder = Path.Combine(Session.Options.DataFolder, "downloads");
        OpenArea();
        Press("Printables");
        Press("Worksheet");
        WaitFor(() => Message.Length > 0);
        Assert.Equal("File 'trace-letters.pdf' was saved to your Downloads folder.", Message);
        Assert.Equal([Path.Combine(FileDownloader.DownloadsFolder, "trace-letters.pdf")], opened);
        Assert.StartsWith("%PDF", File.ReadAllText(opened[0]));
        Assert.DoesNotContain(Library.Worksheets, sheet => !File.Exists(Path.Combine(Session.Options.ContentFolder, sheet.Url)));
    }

    [Fact]
    public void FeedbackIsKeptHereAndNotLost()
    {
        OpenMenu();
        OpenArea();
        Press("Feedback");
        Press("Send");
        Assert.Equal("Please enter a valid email address format.", Message);
        Press("Close");
        Write("Email", "anna@example.com");
        Write("Message", "More <b>socks</b>, please");
        Press("Send");
        WaitFor(() => Message == "This version can't send messages.");
        Assert.Contains("anna@example.com\nMore bsocks/b, please\n", File.ReadAllText(Path.Combine(Session.Options.DataFolder, "engine", "feedback.txt")));
        Press("Close");
        Press("Send");
        Assert.Equal("Please wait a moment before sending another feedback.", Message);
    }

    [Fact]
    public void TheListOfWhatIsLearntKnowsEveryGame()
    {
        Assert.StartsWith("<b>Numbers</b>\nNumbers Party: Counting one by one, and knowing the numeral.\n", Library.Questions().First().Answer, StringComparison.Ordinal);
        Assert.Empty(ActivityCatalogue.Make().Where(activity => activity.Data.Practises.Length == 0).Select(activity => $"{activity.Name}: its data doesn't say what it {nameof(activity.Data.Practises)}"));
    }
}
