/*
 * Plays through the parents' area as a family would: children and their saved levels, the cards
 * behind the tiles, printing, feedback, settings and questions. A test opens the menu and usually
 * the area, presses buttons by name, and then reads which card is open, which message is shown or
 * what was saved. Relaunch starts the game again to show what outlives it. Tests that would open a
 * file or a mail put a list in place of NobiURLHandler.Launcher, so that they can check the
 * address and nothing opens on the machine.
 */
using Audio;
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Controllers;
using MVC_PortraitNavigation.ParentalArea.Views;

namespace Wumbles.Game.Tests.Parents;

public sealed class ParentsAreaTests : ParentsTest
{
    private static string Selected => ProfileDataController.CurrentSelectedProfile.Name;

    /// <summary>
    /// Needs the area's first card to be open and returns to it. The new child is the one who plays
    /// afterwards, and a name typed as mia is kept as Mia.
    /// </summary>
    private void AddChild(string name, string friend)
    {
        Press("AddChild");
        Assert.DoesNotContain(Area.CurrentCard!.Node.AllBelow<AnimatableButton>(), button => button.Node.Name == "Delete"); // who isn't there yet can't go
        Write("Name", name);
        Press("Age 4");
        Press(friend);
        Press("Done");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TwoChildrenHaveTheirOwnLevels(bool upright)
    {
        OpenMenu();
        OpenArea();
        PullWindow(upright);
        Assert.Equal(upright, ScreenOrientationHelper.PortraitMode);
        AddChild("mia", "Raccoon");
        AddChild("Leo", "Kitten");
        // The child with the default name, who plays before anyone is added, is not in the list
        // any more.
        Assert.Equal(["Mia", "Leo"], ProfileDataController.ProfileDataWrapper!.List.Select(child => child.Name));
        Press("Back");
        Session.StepFor(1);
        Assert.False(ScreenOrientationHelper.PortraitMode);

        // Leo was added last and is playing, so both values are written while he is chosen. They
        // must be gone at the end, when Mia plays and Leo has been deleted.
        SavedData.SetInt($"{ActivityName.NumbersParty}_Level_2", 7);
        SavedData.SetString("Quiz_FullSentences", "A little"); // asked at the first start, about whichever child
        Press("YourChild");
        Press("ProfileButton_Mia");
        Assert.Equal("Mia", Selected);
        Assert.Empty(Errors);

        Relaunch();
        OpenMenu();
        Assert.Equal(("Mia", 4, AvatarType.Raccoon), (Selected, ProfileDataController.CurrentSelectedProfile.Age, ProfileDataController.CurrentSelectedProfile.AvatarType));
        OpenArea();
        // In the side panel of the menu this button chooses who plays; here in the area it opens
        // the child's card. Mia therefore stays chosen while Leo is deleted.
        Press("ProfileButton_Leo");
        Press("Delete");
        Press("Confirm");
        Assert.Equal("ViewParentsAreaNavigation", Card);
        Assert.Equal("Mia", Selected);
        Assert.False(SavedData.HasKey($"{ActivityName.NumbersParty}_Level_2"));
        Assert.False(SavedData.HasKey("Quiz_FullSentences"));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryCardIsCompleteAndLeadsBack(bool upright)
    {
        OpenMenu();
        OpenArea();
        PullWindow(upright);
        foreach (var name in (string[])["Printables", "Tips", "Questions", "Feedback", "Settings", "Sign In"])
        {
            Press(name);
            Assert.NotEqual("ViewParentsAreaNavigation", Card);
            // Buttons inside a scroll view may lie out of sight, so they don't count. The others
            // must be within reach of a finger; those that aren't are turned into text so that a
            // failure names them.
            Assert.Empty(Area.CurrentCard!.Node.AllBelow<AnimatableButton>().Where(button => button.Node.GetAbove<ScrollView>() == null && !button.Node.CanBeTouched()).Select(button => $"{button.Node.Path} is covered"));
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
        // Both are compared, because the switch for music must leave the sound effects on.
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
        // Points the downloads into the test's own data folder, so the real one isn't written to.
        FileDownloader.DownloadsFolder = Path.Combine(Session.Options.DataFolder, "downloads");
        OpenArea();
        Press("Printables");
        Press("Worksheet");
        WaitFor(() => Message.Length > 0);
        Assert.Equal("File 'letters-a-to-f.pdf' was saved to your Downloads folder.", Message);
        // The path handed to the launcher must be that of the saved copy, not of the sheet in the
        // content folder.
        Assert.Equal([Path.Combine(FileDownloader.DownloadsFolder, "letters-a-to-f.pdf")], opened);
        Assert.StartsWith("%PDF", File.ReadAllText(opened[0]));
        // Pressing Worksheet tries one sheet; this looks for the files of the others as well. A
        // sheet's Url is a path below the content folder.
        Assert.DoesNotContain(Library.Worksheets, sheet => !File.Exists(Path.Combine(Session.Options.ContentFolder, sheet.Url)));
    }

    [Fact]
    public void FeedbackIsKeptHereAndNotLost()
    {
        OpenMenu();
        OpenArea();
        Press("Feedback");
        // Nothing has been typed yet, so this is refused and no note is written.
        Press("Send");
        Assert.Equal("Please enter your feedback before sending.", Message);
        Press("Close");
        Write("Message", "More <b>socks</b>, please");
        Press("Send");
        WaitFor(() => Message == "Your note is in feedback.txt.");
        Press("Close");
        var opened = new List<string>();
        NobiURLHandler.Launcher = opened.Add;
        Press("Notes");
        // Angle brackets are dropped and the rest of the tag stays, so <b>socks</b> becomes
        // bsocks/b. An empty line ends the note.
        Assert.EndsWith("\nMore bsocks/b, please\n\n", File.ReadAllText(Assert.Single(opened)));
        // The message may break a long path over several lines, so the breaks are taken out before
        // comparing.
        Assert.EndsWith(opened[0], Message.Replace("\n", "")); // for those whose system opens nothing
        Press("Close");
        // The second note comes too soon after the first and is refused for that.
        Press("Send");
        Assert.Equal("Please wait a moment before sending another feedback.", Message);
    }

    [Fact]
    public void FeedbackGoesByMailWhereOnlyAnAddressIsKnown()
    {
        var opened = new List<string>();
        // Changes a copy of the settings and has to come before OpenMenu, so that the game starts
        // with the address.
        SdkSettings.Current = SdkSettings.Current with { FeedbackAddress = "hello@example.com" };
        OpenMenu();
        NobiURLHandler.Launcher = opened.Add;
        OpenArea();
        Press("Feedback");
        Write("Message", "More socks & hats");
        Press("Send");
        // The ampersand must be escaped as %26; left bare, it would end the body after "More socks
        // ".
        Assert.Equal(["mailto:hello@example.com?subject=Wumbles&body=More%20socks%20%26%20hats"], opened);
    }

    [Fact]
    public void WhatWasTypedStaysWhenTheWindowTurnsOrTheCardIsLeft()
    {
        OpenMenu();
        OpenArea();
        Press("Feedback");
        Write("Message", "More socks");
        // Turns the window there and back, so the text has to survive both layouts as well as
        // leaving the card.
        PullWindow(upright: true);
        PullWindow(upright: false);
        Press("Back");
        Press("Feedback");
        Assert.Equal("More socks", Area.CurrentCard!.Node.AllBelow<TextField>().Last().Text);
    }

    [Fact]
    public void ACardThatLeavesWhileTheWindowTurnsCoversNothing()
    {
        OpenMenu();
        OpenArea();
        PullWindow(upright: true);
        Press("Settings");
        // There is no wait between this tap and the turn, so the card is still on its way out when
        // the layout changes.
        Tap(Place("Back"));
        PullWindow(upright: false);
        Session.StepFor(1);
        // Reaches the Back button of the area's first card, and so leaves the area. If the old
        // card still covered it, the area would stay open.
        Press("Back");
        Assert.Equal("", Card);
    }

    /// <summary>With four children, whose faces and arrows lie where something else comes.</summary>
    [Theory]
    [InlineData(0.05f)]
    [InlineData(0.3f)]
    public void ASecondTapDoesNothingElse(float pause)
    {
        var opened = new List<string>();
        OpenMenu();
        NobiURLHandler.Launcher = opened.Add;
        FileDownloader.DownloadsFolder = Path.Combine(Session.Options.DataFolder, "downloads");
        foreach (var name in (string[])["Ann", "Bo", "Cleo", "Dan"])
        {
            var child = ProfileDataController.GenerateNewProfileData;
            child.Name = name;
            ProfileDataController.AddProfile(child);
            ProfileDataController.EditProfile(child);
        }
        // The list has an entry before the four are added. Taking out the first leaves just the
        // four named above.
        ProfileDataController.RemoveProfile(ProfileDataController.ProfileDataWrapper!.List[0]);
        var panel = Session.Scene.GetBelow<ParentalAreaSidePanel>()!;
        // Read after the removal, as that may change who is chosen.
        var playing = Selected;

        TapTwice("YourChild");
        Assert.True(panel.SidePanelRectTransform.Node.Active);
        // Once the children have moved along, a face may lie where the arrow was. The second tap
        // must not choose that child, so the player has to be the same as before.
        foreach (var arrow in new[] { panel.ChildrenContainer.RightButton, panel.ChildrenContainer.LeftButton })
            TapTwicePlace(RobotTouch.OnScreen(arrow.Node));
        Assert.Equal((true, playing), (panel.SidePanelRectTransform.Node.Active, Selected));
        // The first tap chooses Bo and closes the panel. The second falls on whatever lies beneath
        // it in the menu.
        TapTwice("ProfileButton_Bo");
        Assert.Equal((false, "Bo"), (panel.SidePanelRectTransform.Node.Active, Selected));
        Press("YourChild");
        // A tap beside the panel closes it. The second one at the same place must not start a
        // card, so the scene is still MainMenu.
        TapTwicePlace(new(1500, 400));
        Assert.Equal((false, "Bo", "MainMenu"), (panel.SidePanelRectTransform.Node.Active, Selected, Session.SceneName));

        OpenArea();
        Press("Printables");
        Press("Worksheet");
        WaitFor(() => Message.Length > 0);
        // Closing the message uncovers the sheets. If the second tap pressed one of them, another
        // message would come or a second file would be opened.
        TapTwice("Close");
        Assert.Equal("", Message);
        Assert.Single(opened);

        // The place is worked out once, before the first tap, so the second lands there even if
        // the button has gone.
        void TapTwice(string button) => TapTwicePlace(Place(button));

        void TapTwicePlace(Vector2 place)
        {
            Tap(place);
            Session.StepFor(pause);
            Tap(place);
            Session.StepFor(2);
        }
    }

    [Fact]
    public void TheMenuShowsWhoPlays()
    {
        OpenMenu();
        // The same label is kept and read again after the area has closed, so it has to be updated
        // in place.
        var plate = Session.Scene.GetBelow<YourChildButton>()!.NameText;
        Assert.Equal(ProfileData.DEFAULT_NAME, plate.Text);
        Assert.Equal(ProfileData.DEFAULT_NAME, Selected);
        OpenArea();
        AddChild("mia", "Raccoon");
        Press("Back");
        Assert.Equal("Mia", plate.Text);
    }

    [Fact]
    public void ANameCanBeTypedAtOnceAndEnterLeavesTimeToChooseAFriend()
    {
        OpenMenu();
        OpenArea();
        Press("AddChild");
        Session.StepFor(0.5f);
        // Typed without touching the name field first: it has to have the focus once the card has
        // arrived.
        Session.Input.Type("mia");
        // The first Enter ends the typing but keeps the card open. The second, after a friend is
        // chosen, closes it and saves the child.
        PressKeys(Key.Enter);
        Assert.Equal("ViewEditChild", Card);
        Press("Raccoon");
        PressKeys(Key.Enter);
        Assert.Equal("ViewParentsAreaNavigation", Card);
        Assert.Equal(("Mia", AvatarType.Raccoon), (Selected, ProfileDataController.CurrentSelectedProfile.AvatarType));
    }

    [Fact]
    public void AnAnswerUnfoldsInSight()
    {
        OpenMenu();
        OpenArea();
        Press("Questions");
        var view = Area.CurrentCard!.Node.GetBelow<ScrollView>()!.Viewport!;
        // Takes the last question that can be touched, because its answer has the least room below
        // it and the list must scroll to show it.
        var lowest = Area.CurrentCard.Node.AllBelow<ViewFAQChild>().Last(question => question.Node.CanBeTouched());
        Tap(RobotTouch.OnScreen(lowest.Node));
        Session.StepFor(1.5f);
        Assert.True(lowest.IsOpen);
        // Once open, the question's Y must not be smaller than that of the view, or the end of the
        // answer would be out of sight.
        Assert.True(lowest.RootRect.OnScreen.Y >= view.OnScreen.Y);
    }

    [Fact]
    public void AnAnswerFoldsUpFromAnywhereInIt()
    {
        OpenMenu();
        OpenArea();
        Press("Questions");
        var list = Area.CurrentCard!.Node.GetBelow<ScrollView>()!;
        var question = list.Node.GetBelow<ViewFAQChild>()!;
        Tap(RobotTouch.OnScreen(question.Node));
        Session.StepFor(1.5f);
        // Scrolls the open question by 300 so that the tap comes at another position of the list.
        // The arrow's place is worked out afterwards, and must still be in view for the tap to
        // reach it.
        list.Content!.Y += 300;
        Session.StepFor(0.1f);
        var title = RobotTouch.OnScreen(question.Arrow);
        Assert.True(list.Viewport!.Contains(title));
        Tap(title);
        Assert.False(question.IsOpen);
        // The list gets shorter as the answer folds up; the title must not slip out of view with
        // it.
        Assert.True(list.Viewport.Contains(RobotTouch.OnScreen(question.Arrow)));
    }

    [Fact]
    public void NobodyNeedsAMouse()
    {
        OpenMenu();
        OpenArea();
        // Stops when a card has opened. The limit of eight keeps a focus that never reaches Tips
        // from looping for ever; the check for ViewNews then fails instead.
        for (var i = 0; i < 8 && Area.CurrentCard is ViewParentsAreaNavigation; i++)
        {
            PressKeys(Key.Tab); // children first, then the tiles from left to right
            if (Area.Node.AllBelow<UiImage>().Any(ring => ring.Node is { Name: "FocusRing", Parent.Name: "Tips" }))
                PressKeys(Key.Enter);
        }
        Assert.Equal("ViewNews", Card);
        PressKeys(Key.Escape);
        Press("Sign In");
        PressKeys(Key.Tab);
        // Goes into the field that Tab has just reached; no field is tapped. The next Tab leads to
        // the password and Enter sends both.
        Session.Input.Type("anna@example.com");
        PressKeys(Key.Tab);
        Session.Input.Type("wrong");
        PressKeys(Key.Enter);
        WaitFor(() => Message.Length > 0);
        // The message has to take this Enter and close, without the form behind it being sent
        // again.
        PressKeys(Key.Enter);
        Assert.Equal("", Message);
    }

    /// <summary>
    /// Waits after the key so that a card or the focus has time to arrive before the next one.
    /// </summary>
    private void PressKeys(Key key)
    {
        Session.Input.PressKey(key);
        Session.StepFor(0.7f);
    }

    [Fact]
    public void TheListOfWhatIsLearntKnowsEveryGame()
    {
        OpenMenu();
        OpenArea();
        Press("Questions");
        // Games may practise the same thing, so their texts are made distinct; the labels are not,
        // and a text listed twice would fail. Labels that aren't active count too, since an answer
        // can be folded up.
        Assert.Equal(
            ActivityCatalogue.Make().Select(static activity => activity.Data.Practises).Distinct().Order(),
            Area.CurrentCard!.Node.AllBelow<Label>(inactiveToo: true).Where(static label => label.Node.Name == "Practises").Select(static label => label.Text).Order());
        // A game with an empty text is reported by name, which the comparison above can't do.
        Assert.Empty(ActivityCatalogue.Make().Where(activity => activity.Data.Practises.Length == 0).Select(activity => $"{activity.Name}: its data doesn't say what it {nameof(activity.Data.Practises)}"));
    }
}
