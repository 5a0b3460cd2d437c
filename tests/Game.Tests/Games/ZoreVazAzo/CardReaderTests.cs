using Activities.ZoreVazAzo;
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Games.ZoreVazAzo;

public sealed class CardReaderTests : GameTest
{
    private readonly CardReader reader;
    private readonly List<string> told = [];

    public CardReaderTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        reader = CardReader.Add(Session.Scene, default, new(1, 3, UseShapes: false, DisplayFullCode: false));
        reader.OnCodeStepProgressed += step => told.Add($"step {step}");
        reader.OnCodeStepProgressFailed += () => told.Add("wrong");
        reader.OnIncorrectCodeEntered += () => told.Add("incorrect");
        reader.OnCorrectCodeEntered += () => told.Add("paid");
        reader.StartActivateCardReader();
        Session.StepFor(2);
    }

    private CardReaderButtonType WrongColor => Enum.GetValues<CardReaderButtonType>().First(type => !reader.GeneratedCode.Contains(type));

    private Sprite?[] Marks => [.. reader.Screen.Node.Children.Select(place => place.Child("Mark")!.Get<SpriteRenderer>()!.Sprite)];

    [Fact]
    public void TheRightCodePaysOnce()
    {
        foreach (var color in reader.GeneratedCode)
            Press(color);
        Press(CardReaderButtonType.Submit);
        Press(CardReaderButtonType.Submit);

        Assert.Equal(["step 1", "step 2", "paid"], told);
    }

    [Fact]
    public void AWrongCodeIsWipedAndTypedAgain()
    {
        Press(reader.GeneratedCode[0]);
        Press(WrongColor);
        Press(CardReaderButtonType.Submit); // too short to be wrong
        Press(reader.GeneratedCode[1]);
        Press(CardReaderButtonType.Submit);
        Press(CardReaderButtonType.Clear);
        foreach (var color in reader.GeneratedCode)
            Press(color);
        Press(CardReaderButtonType.Submit);

        Assert.Equal(["step 1", "wrong", "wrong", "incorrect", "step 2", "paid"], told);
    }

    [Fact]
    public void OneSeesWhichKeysWereWrong()
    {
        Press(reader.GeneratedCode[0]);
        Press(WrongColor);
        Press(reader.GeneratedCode[2]);
        Assert.Equal([null, null, null], Marks);
        Press(CardReaderButtonType.Submit);
        Assert.Equal([Art.Ui.Tick, Art.Games.ZoreVazAzo.KeyClear, Art.Ui.Tick], Marks);
        Press(CardReaderButtonType.Clear);
        Assert.Equal([null, null, null], Marks);
    }

    /// <summary>Who wipes the display doesn't have to find again what was right, but has to press it again.</summary>
    [Fact]
    public void WhatWasFoundStaysInSight()
    {
        var cloud = AddHiddenCloud();
        cloud.Find(2); // in a code with another mistake
        foreach (var count in (int[])[0, 1, 0, 1])
        {
            cloud.MarkRight(count);
            Session.StepFor(1);
        }

        Assert.Equal([true, false, true], cloud.Cards.Select(card => card.Front.Active));
        Assert.Equal([1, 0, 0], cloud.Cards.Select(card => card.Tick.Scale.X));
    }

    [Fact]
    public void TheCodeIsShownOnceMoreBeforeEachKey()
    {
        var cloud = AddHiddenCloud();
        cloud.MarkRight(0);
        Assert.True(cloud.TryRemind());
        Session.StepFor(1);
        Assert.All(cloud.Cards, card => Assert.True(card.Front.Active));
        Assert.False(cloud.TryRemind());
        Session.StepFor(4);
        Assert.All(cloud.Cards, card => Assert.False(card.Front.Active));

        cloud.MarkRight(1);
        Assert.True(cloud.TryRemind());
    }

    private CodeCloud AddHiddenCloud()
    {
        var cloud = CodeCloud.Add(CornerWumble.Add(Session.Scene, WumbleSkins.OrangeFluff), reader.GeneratedCode);
        cloud.ShowAll();
        cloud.HideAll();
        Session.StepFor(1);
        return cloud;
    }

    private void Press(CardReaderButtonType type) => Tap(RobotTouch.OnScreen(reader.Buttons[(int)type].Node));
}
