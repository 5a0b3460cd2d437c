/*
 * Compares the last pose of each looping clip with its first, bone by bone, and lists the bones
 * that would visibly jump.
 */
namespace Wumbles.Game.Tests.Characters;

public sealed class ClipTests : GameTest
{
    [Theory]
    [InlineData("wumble")]
    [InlineData("blob")]
    [InlineData("blob-egg")]
    [InlineData("universe")]
    [InlineData("robot")]
    [InlineData("jumper")]
    [InlineData("number")]
    public void NothingJerksWhereALoopBeginsAnew(string name)
    {
        var figure = Figures.Get(name);
        var jerks = new List<string>();
        foreach (var clip in figure.Clips.Where(clip => clip.Loops))
        {
            // The end is taken one step before the clip's full length, which is the last pose seen
            // before it starts again.
            var (end, start) = (At(clip, clip.Seconds - Clock.StepSeconds), At(clip, 0));
            for (var i = 0; i < figure.Bones.Count; i++)
            {
                // A bone may differ a little, as one step of ordinary movement lies between the
                // poses.
                if (MathF.Abs(end[i].Angle - start[i].Angle) > 16 || Vector2.Distance(end[i].Move, start[i].Move) > 20 || Vector2.Distance(end[i].Scale, start[i].Scale) > 0.15f)
                    jerks.Add($"{clip}: {start[i]}");
            }
        }
        Assert.Empty(jerks);

        // Each pose gets a skeleton of its own, since the bones returned belong to it and a second
        // pose would overwrite the first.
        IReadOnlyList<Bone> At(Clip clip, float time)
        {
            var skeleton = new Skeleton(figure);
            skeleton.Tracks.Set(0, clip, loop: true).Time = time;
            skeleton.UpdatePose();
            return skeleton.Bones;
        }
    }
}
