namespace Velkora.Engine.Tests.Ui;

public sealed class LayoutTests : UiTestBase
{
    static readonly Vector2[] Sizes = [new(100, 40), new(200, 60), new(50, 80)];

    public static TheoryData<LayoutGroup, string> Layouts => new()
    {
        { new Row { Spacing = 10, Alignment = Spot.TopLeft }, "0 0 100 40, 110 0 200 60, 320 0 50 80" },
        { new Row { Padding = new(20, 10), Alignment = Spot.Right }, "130 80 100 40, 230 70 200 60, 430 60 50 80" },
        { new Row { Stretches = true, DividesEvenly = true, Spacing = 40 }, "0 0 140 200, 180 0 140 200, 360 0 140 200" },
        { new Column { Spacing = 5 }, "200 5 100 40, 150 50 200 60, 225 115 50 80" },
        {
            new Grid { Cell = new(90, 70), Spacing = new(10, 10), Columns = 2, Alignment = Spot.TopRight },
            "310 0 90 70, 410 0 90 70, 310 80 90 70"
        },
        { new Grid { Cell = new(240, 70), Alignment = Spot.Bottom }, "10 60 240 70, 250 60 240 70, 10 130 240 70" },
    };

    [Theory, MemberData(nameof(Layouts))]
    public void Groups_lay_out_their_children(LayoutGroup group, string expected)
    {
        var box = Root.Add(Place.At(0, 0, 500, 200), group).Transform;
        foreach (var size in Sizes) ((RectTransform)box).Add(Place.Middle(size.X, size.Y));
        Host.Step();
        Assert.Equal(expected, string.Join(", ", box.Children.Select(child => Where((RectTransform)child))));
    }

    [Fact]
    public void A_bubble_grows_with_its_content_and_with_nothing_else()
    {
        var bubble = Root.Add(Place.At(0, 0, 0, 0), new Column { Padding = new(30, 20), Spacing = 10, Alignment = Spot.TopLeft });
        var place = (RectTransform)bubble.Transform;
        place.Object.Add(new SizeFitter());
        var words = place.Add(new Words { Area = 40000 });
        words.Object.Add(new Sizing { MaxWidth = 400 });
        var bar = place.Add(Place.Middle(100, 50));
        Host.Step();
        Assert.Equal("0 0 460 200", Where(place));
        Assert.Equal("30 130 100 50", Where(bar));

        bar.Object.Active = false;
        words.Area = 20000;
        Host.Step();
        Assert.Equal("0 0 460 90", Where(place));

        bar.Object.Active = true;
        place.Rebuild();
        Assert.Equal("30 80 100 50", Where(bar));

        int before = words.Measured;
        Host.Run(0.1f);
        Assert.Equal(before, words.Measured);
    }

    [Fact]
    public void A_text_takes_as_many_lines_as_it_needs()
    {
        var sheet = (RectTransform)Root.Add(Place.At(0, 0, 300, 0), new Column { Stretches = true }).Transform;
        sheet.Object.Add(new SizeFitter { Width = false });
        var label = sheet.Add(new Label { Style = new(40) { LineHeight = 1.25f }, Fit = TextFit.Wrap, Text = "One" });
        Host.Step();
        Assert.Equal("0 0 300 50", Where(sheet));
        label.Text = "One two three four five six";
        Host.Step();
        Assert.Equal("0 0 300 100", Where(sheet));

        var row = Root.Add(Place.At(0, 500, 600, 100), new Row { Alignment = Spot.Left });
        var name = ((RectTransform)row.Transform).Add(new Label { Style = new(40), Text = "Captain" });
        var star = ((RectTransform)row.Transform).Add(Place.Middle(50, 50));
        Host.Step();
        Assert.InRange(name.Rect.Size.X, 120, 180);
        Assert.Equal($"{name.Rect.Size.X} 525 50 50", Where(star));
    }

    [Fact]
    public void Growing_elements_take_the_space_that_is_left()
    {
        var row = (RectTransform)Root.Add(Place.At(0, 0, 1000, 100), new Row()).Transform;
        row.Add(Place.Middle(100, 100));
        var middle = row.Add(Place.Middle(0, 100));
        middle.Object.Add(new Sizing { GrowX = 1 });
        row.Add(Place.Middle(150, 100));
        var stamp = row.Add(Place.At(7, 8, 0, 0), new Row { Padding = new(20, 10) }).Object.Transform;
        stamp.Object.Add(new Sizing { IgnoresLayout = true });
        stamp.Object.Add(new SizeFitter());
        Host.Step();
        Assert.Equal("100 0 750 100", Where(middle));
        Assert.Equal("7 8 40 20", Where((RectTransform)stamp));

        row.Size = new(600, 100);
        Host.Step();
        Assert.Equal("300 0 350 100", Where(middle));
    }

    /// <summary>Covers the same area whatever its width, as a text does.</summary>
    sealed class Words : Component, IMeasured
    {
        public float Area { get; set { field = value; if (Object != null) LayoutGroup.Changed((RectTransform)Transform); } }
        public int Measured { get; private set; }

        public SizeRequest Measure(int axis)
        {
            Measured++;
            return axis == 0 ? new(0, Area) : new(0, Area / ((RectTransform)Transform).Size.X);
        }
    }
}
