using Activities;
using Activities.CountAndFly;
using Activities.HappyScales;
using Activities.ShoppingList;
using Activities.VadoZurez;
using Activities.ZoreVazAzo;
using Wumbles.Engine.Testing;
using Wumbles.Parents;
using Wumbles.Sdk;
using Wumbles.Shell;

namespace Wumbles.Game.Tests;

/// <summary>Help in whole games, as a child gets it.</summary>
public sealed class IdleHintTests : GameTest
{
    private bool IsHandSeen => Session.Kept.AllBelow<HintHand>().Any(hand => hand is { IsActiveAndEnabled: true, IsAlive: true });

    private void Open(ActivityName name, int level)
    {
        Start.Services(Session);
        HintHandManager.Initialize();
        var data = ActivityCatalogue.Find(name).Data;
        PersistentActivityData.SetCurrentActivityData(data, BranchName.Lumiva);
        SavedData.SetInt($"{name}_Level_{ProfileDataController.CurrentSelectedProfile.ID}", level);
        SceneLoader.LoadScene(data.Scene);
        PlayUntil("the first touch", () => Touches().Count > 0);
    }

    private List<RobotTouch> Touches()
    {
        var touches = new List<RobotTouch>();
        foreach (var part in Session.Scene.AllBelow<IOffersTouches>().Where(part => part is Component { IsActiveAndEnabled: true }))
            part.OfferTouches(touches);
        return touches;
    }

    [Theory]
    [InlineData(ActivityName.VadoZurez_Dinosaurs)]
    [InlineData(ActivityName.TeethCleaning)]
    [InlineData(ActivityName.VuzaDadaraz)]
    public void WhoTouchesNothingSeesTheHandAgainAndAgain(ActivityName name)
    {
        Open(name, 1);
        var (times, wasSeen) = (0, false);
        for (var steps = 40 * Clock.StepsPerSecond; steps > 0; steps--)
        {
            Session.Step();
            times += IsHandSeen && !wasSeen ? 1 : 0;
            wasSeen = IsHandSeen;
        }
        Assert.InRange(times, 4, 7);
    }

    [Theory]
    [InlineData(ActivityName.ShoppingList)]
    [InlineData(ActivityName.ZoreVazAzo)]
    [InlineData(ActivityName.HappyScales)]
    [InlineData(ActivityName.VadoZurez_Dinosaurs)]
    [InlineData(ActivityName.CountAndFly_Space, 5)] // first there must be something to choose again
    public void TwoMistakesBringTheHand(ActivityName name, float seconds = 1)
    {
        Open(name, 9); // where nobody is shown the first step
        Err(name);
        Assert.False(IsHandSeen);
        Err(name);
        Assert.True(Session.StepUntil(() => IsHandSeen, seconds));
    }

    private void Err(ActivityName name)
    {
        switch (name)
        {
            case ActivityName.ShoppingList:
                var shop = Session.Find<ShoppingListActivityManager>()!;
                Tap(shop.ShelvesManager.Items.First(item => item.IsInteractive && !shop.ShoppingList.IsWanted(item.Data.Type) && MathF.Abs(RobotTouch.OnScreen(item.Node).X - 960) < 500).Node);
                break;
            case ActivityName.ZoreVazAzo:
                PlayUntil("the card", () => Session.Find<CardReader>() is { NextButton: not null });
                var reader = Session.Find<CardReader>()!;
                Tap(reader.Buttons[(int)CardReaderButtonType.Clear].Node);
                foreach (var color in reader.GeneratedCode.Reverse())
                    Tap(reader.Buttons[(int)color].Node);
                Tap(reader.Buttons[(int)CardReaderButtonType.Submit].Node);
                break;
            case ActivityName.CountAndFly_Space:
                var flight = Session.Find<CountAndFlyEquationController>()!;
                PlayUntil("the second sum", () => flight.CurrentRowIndex > 0 && flight.Rows[flight.CurrentRowIndex].Result.Board is { IsOpen: true });
                Session.StepFor(0.5f); // the board unfolds
                var sum = flight.Rows[flight.CurrentRowIndex];
                Tap(sum.Result.Board!.Equations.First(choice => choice.IsInteractive && choice.CurrentNumber != sum.Equation.Result).Node);
                break;
            case ActivityName.HappyScales:
                var weighing = Session.Scene.AllBelow<ItemWeighingPart>().First(part => part.InProgress);
                do
                {
                    var thing = weighing.ItemsManager.Items.MaxBy(item => (item.CurrentItemState != WeighItemState.OnScale, item.Weight))!;
                    Tap(Session.MainCamera!.WorldToScreen(thing.Node.WorldPosition + new Vector3(0, 0.6f, 0)));
                    Session.StepFor(0.5f);
                }
                while (weighing.ScaleController.ScalePlates[0].CurrentWeight <= weighing.ScaleController.TargetWeight);
                break;
            default:
                WalkToFinish(Session.Find<CollectingPart>()!);
                break;
        }
    }

    private void Tap(Node node) => Tap(RobotTouch.OnScreen(node));

    /// <summary>Straight past what lies at the end of other paths; who stands there already turns round once.</summary>
    private void WalkToFinish(CollectingPart maze)
    {
        var grid = maze.Maze.Grid;
        var mistakes = maze.MistakesCount;
        var goal = mistakes > 0 ? grid.FindWay(grid.Finish, grid.Start)[2] : grid.Finish;
        Session.Input.Press(RobotTouch.OnScreen(maze.Wumble.Node));
        Assert.True(Session.StepUntil(() =>
        {
            var way = grid.FindWay(MazeTilesManager.CellAt(maze.Wumble.Node.WorldPosition.XY()), goal);
            if (way.Count == 0)
                goal = grid.Finish;
            else
                Session.Input.Move(Session.MainCamera!.WorldToScreen(MazeTilesManager.CenterOf(way[0])));
            return maze.MistakesCount > mistakes;
        }, 60));
        Session.Input.Release(RobotTouch.OnScreen(maze.Wumble.Node));
        Session.StepFor(0.1f);
    }
}
