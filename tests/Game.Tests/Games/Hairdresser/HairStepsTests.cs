/*
 * Builds a salon with a milestone of its own and lets the robot play it, to see that brushing and
 * cutting keep to the locks they were given. The script brushes the chosen locks, cuts them,
 * tangles all the hair and then waits. The test and the script share local variables: the scene
 * callback fills in the locks and the mark, and steps of the script set the two flags.
 */
using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class HairStepsTests : GameTest
{
    /// <summary>A story may ask for certain locks, one thing after the other. The scissors leave all others alone.</summary>
    [Fact]
    public void AStoryAsksForChosenLocks()
    {
        Start.Services(Session);
        IReadOnlyList<HairLock> hair = [], chosen = [];
        var (isBrushed, isDone, mark) = (false, false, (Node)null!);
        Session.Open("Salon", scene =>
        {
            var salon = new Salon(scene, new RolePlayScript(scene, HairdresserScene.CreateData()));
            (hair, chosen) = (salon.FrontLocks, [.. salon.FrontLocks.Where(static strand => strand.Drawing.Name.StartsWith("side-outer", StringComparison.Ordinal))]);
            mark = scene.Add("Mark");
            // isBrushed is taken between brushing and cutting because the tangling later brings
            // Combed back to 0. The long wait at the end keeps the milestone open while the test
            // looks at the result.
            salon.Script.AddMilestone("Chosen")
                .Then(new HairBrushToPoseAction { Brush = AddTool(new HairBrushTool { Salon = salon, Line = "Brush", TipInDrawing = new(160, 184), Sound = "Hairdresser/Brush" }, Art.Games.Hairdresser.Brush, 300), Locks = chosen, Pose = HairPose.Styled })
                .Then(() => isBrushed = chosen.All(static strand => (strand.Poses[HairPose.Combed], strand.Poses[HairPose.Styled]) == (1, 1)))
                .Then(new HaircutAction { ScissorsTool = AddTool(new HairScissorsTool { Salon = salon, Line = "Cut", TipInDrawing = new(200, 130), Sound = "Hairdresser/Scissors" }, Art.Games.Hairdresser.ScissorsShort, 1620), HairGroupsToCut = [new(chosen, mark) { BoneIndexToCut = 2 }] })
                .Then(new HairChangePoseAction { Locks = hair, Pose = HairPose.Tangled })
                .Then(() => isDone = true)
                .Wait(100);

            T AddTool<T>(T tool, DrawingName drawing, float x) where T : SalonTool => salon.Things.Put(drawing, x, 960, 0.42f, Salon.Tool).Add(tool);
        });
        // All is true for an empty list, so without the count this would be fulfilled before the
        // callback has filled in the locks.
        PlayUntil("a new hairdo", () => chosen.Count > 0 && chosen.All(static strand => strand.Length < 0.75f));
        Assert.True(isBrushed);
        // Uncut hair has length 1, so any touch of the scissors on another lock would show here.
        Assert.All(hair.Except(chosen), static strand => Assert.Equal(1, strand.Length));
        Assert.True(Session.StepUntil(() => isDone, 3));
        Assert.False(mark.Active);
        // Tangling is asked for all hair, so the locks that were never brushed must end at 0 as
        // well, and their controllers must still be running.
        Assert.All(hair, static strand => Assert.Equal((0, true), (strand.Poses[HairPose.Combed], strand.Controller.IsWorking)));
        Assert.Empty(Errors);
    }
}
