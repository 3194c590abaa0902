namespace Velkora.Engine.Tests.Ui;

public sealed class TextFieldTests : UiTestBase
{
    readonly TextField field;

    public TextFieldTests()
    {
        field = Root.Add(Place.At(100, 100, 400, 100), new TextField { Style = new(40) });
        Host.Step();
        Tap(490, 150);
    }

    PlainTextInput System => (PlainTextInput)Host.Runtime.TextInput;

    void Type(string text)
    {
        Host.Runtime.Input.FeedText(text);
        Host.Step();
    }

    [Fact]
    public void A_name_can_be_typed_corrected_copied_and_undone()
    {
        Host.Runtime.Input.FeedText("Captane");
        Host.Runtime.Input.Feed(new KeyEvent(Key.Backspace));
        Host.Runtime.Input.Feed(new KeyEvent(Key.Backspace));
        Type("in");
        Type(" ");
        Type("Nut");
        Press(Key.Left);
        Press(Key.Backspace);
        Type("🙂");
        Assert.Equal("Captain N🙂t", field.Text);
        Press(Key.Backspace);
        Press(Key.Left, control: true, shift: true);
        Press(Key.X, control: true);
        Assert.Equal(("Captain t", "N"), (field.Text, System.Clipboard));

        Press(Key.A, control: true);
        Type("x");
        Type("y");
        Assert.Equal("xy", field.Text);
        Press(Key.Z, control: true);
        Assert.Equal("Captain t", field.Text);

        System.Clipboard = "two\r\nlines\0";
        Press(Key.End);
        Press(Key.V, control: true);
        Assert.Equal("Captain ttwo lines", field.Text);
    }

    [Theory]
    [InlineData("one two~", "one")]
    [InlineData("one two~~", "")]
    [InlineData("one<<~~!", "one!")]
    [InlineData("sent|two~", "")]
    public void Undo_removes_a_whole_word_or_restores_what_was_deleted(string keys, string left)
    {
        foreach (char key in keys)
            if (key == '~') Press(Key.Z, control: true);
            else if (key == '<') Press(Key.Backspace);
            else if (key == '|') field.Text = "";
            else Type($"{key}");
        Assert.Equal(left, field.Text);
    }

    [Fact]
    public void The_length_counts_letters_as_a_reader_sees_them()
    {
        field.MaxLength = 3;
        field.Accepts = letter => letter != 'q';
        Type("👨‍👩‍👧qนี้abc");
        Assert.Equal("👨‍👩‍👧นี้a", field.Text);
        Press(Key.Backspace);
        Press(Key.Backspace);
        Assert.Equal("👨‍👩‍👧", field.Text);
    }

    [Fact]
    public void The_mouse_sets_the_caret_and_selects()
    {
        field.Text = "Hello there";
        Down(101, 150);
        Move(495, 150);
        Up(495, 150);
        Type("Bye");
        Assert.Equal("Bye", field.Text);

        field.Text = "Hello there";
        Host.Run(1);
        Tap(120, 150);
        Tap(120, 150);
        Press(Key.Delete);
        Assert.Equal(" there", field.Text);
    }

    [Fact]
    public void A_field_begins_with_the_text_it_was_built_with()
    {
        var other = Root.Add(Place.At(100, 300, 400, 100), new TextField { Style = new(40), Text = "Nut" });
        Host.Step();
        Tap(490, 350);
        Type("s");
        Assert.Equal("Nuts", other.Text);
    }

    [Fact]
    public void A_long_text_shows_its_beginning_until_somebody_writes_in_it()
    {
        var other = Root.Add(Place.At(100, 300, 400, 100), new TextField { Style = new(40), Text = new('w', 60) });
        Host.Step();
        Tap(101, 350);
        Type("|");
        Assert.StartsWith("|", other.Text);
    }

    [Fact]
    public void A_long_text_scrolls_with_its_caret()
    {
        Type(new string('w', 60));
        Host.Step();
        Assert.InRange(System.Caret!.Value.Right * 2, 480, 510);
        Press(Key.Home);
        Assert.Equal(100, System.Caret!.Value.Left * 2, 5f);
        Tap(490, 150);
        Type("|");
        Assert.InRange(field.Text.IndexOf('|'), 8, 20);
    }

    [Fact]
    public void A_field_with_several_lines_can_be_written_in_and_moved_through()
    {
        field.IsMultiline = true;
        field.Rect.Size = new(400, 300);
        Type("one");
        Press(Key.Enter);
        Type("three");
        Press(Key.Up);
        Type("!");
        Press(Key.Down);
        Press(Key.Home);
        Type("2 ");
        Press(Key.End);
        Type("?");
        Assert.Equal("one!\n2 three?", field.Text);
    }

    [Fact]
    public void Enter_submits_the_field_while_escape_or_a_tap_elsewhere_leaves_it()
    {
        List<string> heard = [];
        field.FocusChanged.Add(focus => heard.Add(focus ? "on" : "off"));
        field.Submitted.Add(heard.Add);
        Type("hi");
        Press(Key.Enter);
        Press(Key.Escape);
        Assert.Null(System.Caret);
        Type("lost");
        field.Focus();
        Tap(800, 800);
        Assert.Equal(["hi", "off", "on", "off"], heard);
        Assert.Equal("hi", field.Text);
    }
}
