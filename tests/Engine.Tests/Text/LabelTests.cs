/*
 * Lays out labels with the game's real fonts and checks lines, sizes, tags, links, writing from
 * the right, and the cost of drawing. Most tests only set a label's properties and read the
 * results straight back, without a step between. Those that draw let the session step once before
 * they fill a draw list. Widths depend on the font, so they are mostly compared with ranges.
 */
using Wumbles.Engine.Testing;

namespace Wumbles.Engine.Tests.Text;

public sealed class LabelTests : IDisposable
{
    private readonly Session session = new(new() { ContentFolder = TestContent.Folder });
    private readonly Node canvas;

    public LabelTests() => canvas = session.Scene.AddCanvas("ui");

    public void Dispose() => session.Dispose();

    private Label Add(string text, Vector2 size, float letters = 40) =>
        canvas.AddUi("label", size).Add(new Label { Text = text, Size = letters });

    [Fact]
    public void BreaksLinesAtSpacesAndGrowsDownwards()
    {
        var label = Add("Seven hungry Wumbles", new(300, 300));
        Assert.Equal(2, label.LineCount);
        Assert.InRange(label.TextBounds.Width, 100, 300);
        label.Wraps = false;
        Assert.Equal(1, label.LineCount);
        Assert.True(label.TextBounds.Width > 300);
        label.Text = "One\nTwo\n\nFour";
        Assert.Equal(4, label.LineCount);
        // The empty third line counts too: four lines of 40 * 1.2 = 48 make 192. The 2 asks for
        // two equal decimal places, not for a distance of 2.
        Assert.Equal(4 * 40 * 1.2f, label.PreferredHeight, 2);
    }

    [Fact]
    public void ShrinksUntilItFits()
    {
        // A single word has no space to break at, so only smaller letters can bring it into a
        // width of 120.
        var label = Add("Hippopotamus", new(120, 60), 100);
        label.MinSize = 10;
        Assert.True(label.TextBounds.Width <= 121);
        Assert.InRange(label.ShownSize, 12, 40);
        Assert.Equal(1, label.LineCount);
        label.Text = "Hi";
        // The short text grows again, now held by the height: 60 / 1.2 = 50 is the largest size
        // whose line fits.
        Assert.InRange(label.ShownSize, 40, 50);
    }

    /// <summary>
    /// A bare &lt;/&gt; closes the innermost open tag, an unknown tag stays as text, and a closing
    /// tag that was never opened vanishes.
    /// </summary>
    [Theory]
    [InlineData("<color=#FF0000>a</color>b", "ab")]
    [InlineData("<jump><sketchy>Loading</></>", "Loading")]
    [InlineData("1 < 2 > 0 <unknown>", "1 < 2 > 0 <unknown>")]
    [InlineData("a<br>b</b>", "a\nb")]
    public void ReadsTagsAndLeavesOtherTextAlone(string text, string plain) =>
        Assert.Equal(plain, Add(text, new(500, 100)).PlainText);

    [Fact]
    public void FindsTheLinkUnderAFinger()
    {
        var label = Add("Read the <link=terms>terms</link> here", new(900, 100));
        // The label lies in the middle of a screen of 1920 by 1080. The link is a little to the
        // right of it, since "Read the" is longer than "here".
        var middle = new Vector2(960, 540);
        Assert.Equal("terms", label.LinkAt(middle + new Vector2(30, 0)));
        Assert.Null(label.LinkAt(middle - new Vector2(150, 0)));
        // 60 up is outside the label, which reaches only 50 from its middle.
        Assert.Null(label.LinkAt(middle + new Vector2(30, 60)));
    }

    /// <summary>Hebrew and Arabic begin at the right; the numbers and other words among them don't.</summary>
    [Theory]
    [InlineData("Ann 12", "Ann 12")]
    [InlineData("דניאל", "לאינד")]
    [InlineData("דניאל 12.5", "12.5 לאינד")]
    [InlineData("Ann דניאל, מ Bo", "Ann מ ,לאינד Bo")]
    [InlineData("דניאל Bo!", "!Bo לאינד")]
    [InlineData("דן\nAnn", "ןדAnn")]
    public void LettersStandInTheOrderInWhichTheyAreRead(string text, string fromLeft)
    {
        var label = Add(text, new(900, 200));
        label.Align = TextAlign.Left;
        // Sorts the letters as the eye meets them: upper lines first, as Y grows upwards, then
        // from left to right. Line breaks have no shape and are left out, so two lines follow each
        // other directly in the result.
        var places = Enumerable.Range(0, text.Length).Where(i => text[i] != '\n').OrderBy(i => -label.CaretAt(i).Y).ThenBy(Middle);
        Assert.Equal(fromLeft, string.Concat(places.Select(i => text[i])));
        // There and back: a touch just above each caret's foot has to find a caret at the same
        // place. Places are compared rather than indices, so two indices that share a place don't
        // count as a mistake.
        Assert.All(Enumerable.Range(0, text.Length), i => Assert.Equal(label.CaretAt(i), label.CaretAt(label.IndexAt(label.Node.ToWorld((label.CaretAt(i) + new Vector2(0, 5)).WithZ(0)).XY()))));

        // A caret stands where its letter begins, which is the right edge for Hebrew and Arabic.
        // One unit into the letter keeps neighbours apart whose carets meet where the direction
        // changes.
        float Middle(int i) => label.CaretAt(i).X + (label.IsFromRightAt(i + 1) ? -1 : 1);
    }

    [Fact]
    public void ArabicLettersJoin()
    {
        var apart = Add("ه", new(900, 100)).TextBounds.Width;
        // Two different letters of exactly the same width are taken as a sign that both are drawn
        // as the same substitute for a missing letter.
        Assert.SkipWhen(apart == Add("م", new(900, 100)).TextBounds.Width, "No font of this computer has Arabic letters.");
        // Joined letters take other shapes than a lone one, so three together aren't three times
        // as wide.
        Assert.NotEqual(3 * apart, Add("ههه", new(900, 100)).TextBounds.Width, 1f);
        Assert.Equal(Add("لا", new(900, 100)).TextBounds.Width, Add("لا‏", new(900, 100)).TextBounds.Width, 1f); // with a mark that isn't seen
    }

    [Fact]
    public void PaintsInItsColour()
    {
        Add("<color=#FF0000>l</color>", new(100, 100), 200).Weight = 120;
        session.Step();
        var list = new DrawList();
        session.Draw(list);
        using var bitmap = PngPainter.Paint(list, session.Screen);
        var red = 0;
        for (var x = 900; x < 1020; x++)
        {
            // Counts only full red along one row through the stem of the letter; its softened
            // edges don't reach these limits.
            if (bitmap.GetPixel(x, 540) is { Red: > 250, Green: < 5 })
                red++;
        }
        Assert.InRange(red, 20, 26);
    }

    [Fact]
    public void LettersAreNotWrittenAnewForEachSizeOfAnAnimation()
    {
        var label = Add("Pop", new(300, 100));
        session.Step();
        var list = new DrawList();
        var versions = new HashSet<int>();
        for (var scale = 0.05f; scale <= 1; scale += 0.05f)
        {
            label.Node.Scale = new(scale);
            session.Draw(list);
            // The label's command is the last in the list. A picture written anew would show
            // another version, so one version for all scales means that the letters were reused.
            versions.Add(list.Commands[^1].Picture!.Version);
        }
        Assert.Single(versions);
    }

    [Fact]
    public void ATextThatChangesEveryStepStaysCheap()
    {
        var label = Add("0", new(300, 100));
        // Made beforehand, so that the strings themselves don't count as memory used by the label.
        string[] numbers = [.. Enumerable.Range(0, 1000).Select(static number => $"{number}")];
        var list = new DrawList();
        session.Step();
        // The first 500 texts fill caches and let lists grow; only the second 500 are measured.
        Show(0, 500);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Show(500, 1000);
        // Less than 100 bytes for each change. Only this thread is counted, so tests running
        // beside it don't matter.
        Assert.True(GC.GetAllocatedBytesForCurrentThread() - before < 500 * 100);

        void Show(int from, int to)
        {
            for (var i = from; i < to; i++)
            {
                label.Text = numbers[i];
                session.Draw(list);
            }
        }
    }
}
