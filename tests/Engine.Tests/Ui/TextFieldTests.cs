/*
 * Edits one text field through taps, keys and typed text, and checks its text, its focus and the
 * events it raises. Input is only collected until the session steps, so each test ends its typing
 * with Press or a step before it looks. The events list notes what the field reports, in order.
 * The field holds 12 characters and lies in the middle of the screen.
 */
namespace Wumbles.Engine.Tests.Ui;

public sealed class TextFieldTests : IDisposable
{
    private static readonly Vector2 middle = new(960, 540);

    private readonly Session session = new(new() { ContentFolder = TestContent.Folder });
    private readonly TextField field;
    private readonly List<string> events = [];

    public TextFieldTests()
    {
        var node = session.Scene.AddCanvas("ui").AddUi("field", new(500, 90));
        node.Add(new UiImage());
        field = node.Add(new TextField { Placeholder = "Name", MaxLength = 12 });
        field.Submitted += text => events.Add($"submitted {text}");
        field.Overflowed += () => events.Add("full");
        field.Ended += text => events.Add($"ended {text}");
        session.Step();
    }

    public void Dispose() => session.Dispose();

    /// <summary>
    /// Puts all keys into a single step, so their order has to be kept within it. Without keys it
    /// is just a step, which delivers text typed before.
    /// </summary>
    private void Press(params Key[] keys)
    {
        foreach (var key in keys)
            session.Input.PressKey(key);
        session.Step();
    }

    [Fact]
    public void IsEditedWithTheKeyboard()
    {
        session.Tap(middle);
        Assert.True(session.Input.WantsText);
        session.Input.Type("Mola");
        // From the end of "Mola": one left, the "l" is deleted, two more left reach the start. The
        // sign typed next stands before "Moa".
        Press(Key.Left, Key.Backspace, Key.Left, Key.Left);
        session.Input.Type("~");
        Press();
        Assert.Equal("~Moa", field.Text);
        Press(Key.Enter);
        // Enter submits first and then ends the editing; what is typed afterwards goes nowhere.
        Assert.Equal(["submitted ~Moa", "ended ~Moa"], events);
        Assert.False(session.Input.WantsText);
        session.Input.Type("x");
        Press();
        Assert.Equal("~Moa", field.Text);
    }

    [Fact]
    public void CopiesAndReplacesWhatIsSelected()
    {
        field.Text = "Wumble";
        session.Tap(middle); // selects all
        // End drops the selection, so the first paste adds to the text instead of replacing it.
        // That makes exactly 12, and the second paste finds no room and raises Overflowed once.
        Press(Key.Copy, Key.End, Key.Paste, Key.Paste);
        Assert.Equal("WumbleWumble", field.Text);
        Assert.Equal(["full"], events);
        Press(Key.SelectAll, Key.Cut);
        Assert.Equal("", field.Text);
        Assert.Equal("WumbleWumble", session.Get<Clipboard>().Read());
    }

    [Fact]
    public void PastedLinesStayApart()
    {
        session.Get<Clipboard>().Write("Ann\r\nBo\n");
        session.Tap(middle);
        Press(Key.Paste);
        // The two signs of a Windows line break become one space, and the break at the end leaves
        // nothing.
        Assert.Equal("Ann Bo", field.Text);
    }

    [Fact]
    public void InHebrewTheCaretGoesOnToTheLeft()
    {
        session.Tap(middle);
        session.Input.Type("דן");
        // The text runs to the left, so the right arrow goes back towards its beginning and the
        // next letter lands between the two.
        Press(Key.Right);
        session.Input.Type("ו");
        Press();
        Assert.Equal("דון", field.Text);
    }

    [Fact]
    public void NobodyTypesIntoAPrompt()
    {
        // A text equal to the prompt counts as not yet written: the first letter typed replaces
        // all of it, wherever the caret was sent.
        field.Text = field.Prompt = "Your name";
        session.Tap(middle);
        session.Tap(middle); // a second time puts the caret into other texts
        Press(Key.End);
        session.Input.Type("Mola");
        Press();
        Assert.Equal("Mola", field.Text);
    }

    /// <summary>
    /// "Mola Wumble " has 12 characters, so the 4 is dropped. The bear takes two chars and only one
    /// is free after 11, so it is left out whole.
    /// </summary>
    [Theory]
    [InlineData("Mola Wumble 4", "Mola Wumble ")]
    [InlineData("Mola Wumble🐻", "Mola Wumble")] // half a bear is no letter
    public void HoldsNoMoreThanItMay(string typed, string held)
    {
        session.Tap(middle);
        session.Input.Type(typed);
        Press();
        Assert.Equal(held, field.Text);
    }

    [Fact]
    public void APasswordStaysHidden()
    {
        field.IsPassword = true;
        session.Get<Clipboard>().Write("before");
        session.Tap(middle);
        session.Input.Type("secret");
        Press(Key.SelectAll, Key.Copy);
        Assert.Equal("secret", field.Text);
        // Only the label hides the letters, one dot for each; Text keeps the real ones.
        Assert.Equal("••••••", field.Label.Text);
        // Copy must leave the clipboard alone while the text is hidden.
        Assert.Equal("before", session.Get<Clipboard>().Read());
        field.IsPassword = false;
        Assert.Equal("secret", field.Label.Text);
    }

    [Fact]
    public void TabLeadsToTheNextFieldThatNothingCovers()
    {
        var canvas = field.Node.Parent!;
        var covered = Add("covered", -200);
        var next = Add("next", -400);
        // Same size and place as the covered field and added after it, so it lies on top.
        canvas.AddUi("window", new(500, 90), new(0, -200)).Add(new UiImage()).Node.Wake();
        session.Step();
        session.Tap(middle);
        Press(Key.Tab);
        Assert.True(next.IsFocused);
        Assert.False(covered.IsFocused);
        // Back again with Shift, past the covered field in this direction too.
        session.Input.PressKey(Key.Tab, shift: true);
        session.Step();
        Assert.True(field.IsFocused);

        TextField Add(string name, float y)
        {
            var node = canvas.AddUi(name, new(500, 90), new(0, y));
            node.Add(new UiImage());
            return node.Add(new TextField());
        }
    }

    [Fact]
    public void ATouchElsewhereEndsEditing()
    {
        session.Tap(middle);
        session.Input.Type("Bo");
        session.Step();
        // 340 below the middle, while the field reaches only 45. Leaving this way ends the editing
        // but submits nothing.
        session.Tap(new(960, 200));
        Assert.False(field.IsFocused);
        Assert.Equal(["ended Bo"], events);
    }
}
