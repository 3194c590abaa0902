namespace Velkora.Engine.Tests.Ui;

public sealed class RowListTests : UiTestBase
{
    const float Guess = 200;

    readonly Lines lines;
    readonly RowList list;

    public RowListTests()
    {
        lines = new(new ObjectPool(() =>
        {
            var row = new SceneObject("Row", transform: new RectTransform());
            row.Add(new RowView());
            return row;
        }));
        list = Root.Add(Place.At(0, 0, 400, 500), new RowList { Rows = lines, Spacing = 10 });
    }

    [Fact]
    public void Only_the_rows_in_the_window_exist()
    {
        lines.Heights.AddRange(Enumerable.Repeat(90f, 5000));
        lines.AreKnown = true;
        list.Reload();
        Assert.Equal((0, 4), (list.StartIndex, list.EndIndex));
        Assert.Equal("0 100 400 90", Where(list.Shown[1].Rect));

        list.JumpTo(2500, 0.3f).Ease(Ease.Linear);
        Host.Run(0.5f);
        Assert.Equal((2500, 2504), (list.StartIndex, list.EndIndex));
        Assert.Equal("0 0 400 90", Where(list.Shown[0].Rect));
        Assert.InRange(lines.Built, 5, 12);

        lines.Heights.RemoveRange(3, 4997);
        list.Reload();
        Assert.Equal((0, 2), (list.StartIndex, list.EndIndex));
    }

    [Fact]
    public void A_chat_opens_at_its_end_and_scrolls_up_without_a_jump_though_no_line_was_measured()
    {
        var random = new RandomSource(3);
        for (int i = 0; i < 60; i++) lines.Heights.Add(random.Range(60, 400));
        list.Reload(1);
        Assert.Equal(59, list.EndIndex);
        var last = list.Shown[^1].Rect;
        Assert.Equal(500, Top(last) + last.Size.Y, 0.1f);

        while (list.StartIndex > 0)
        {
            var row = list.Shown[0];
            float before = Top(row.Rect);
            list.Offset -= new Vector2(0, 30);
            int index = row.Index;
            Host.Step();
            if (row.Index == index) Assert.Equal(before + 30, Top(row.Rect), 0.1f);
        }
        list.Offset = Vector2.Zero;
        Host.Step();
        Assert.Equal(0, Top(list.Shown[0].Rect), 0.1f);
    }

    float Top(RectTransform row) => 960 - Root.ToLocal(row.ToWorld(new(row.Max, 0))).Y;

    /// <summary>Rows with given heights, which may only be known once a row has been filled.</summary>
    sealed class Lines(ObjectPool pool) : IRows
    {
        readonly HashSet<int> measured = [];
        readonly HashSet<RowView> rows = [];

        public List<float> Heights { get; } = [];
        public bool AreKnown { get; set; }
        public int Built => rows.Count;
        public int Count => Heights.Count;
        public float LengthOf(int index) => AreKnown || measured.Contains(index) ? Heights[index] : Guess;

        public RowView Fill(RowList list, int index)
        {
            measured.Add(index);
            var row = list.Take(pool);
            rows.Add(row);
            return row;
        }
    }
}
