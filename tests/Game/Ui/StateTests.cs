namespace Velkora.Game.Tests.Ui;

public sealed class StateTests : IDisposable
{
    static readonly TextStyle title = Lettering.Title with { LineHeight = 2 };

    readonly HeadlessHost host = new();
    readonly RectTransform screen;
    readonly SceneObject[] things;
    readonly Label label;
    readonly Image image;
    readonly Picture[] pictures = [Picture.Drawn(1, 1, _ => { }), Picture.Drawn(1, 1, _ => { })];

    public StateTests()
    {
        screen = host.AddScreen();
        things = [.. "abc".Select(name => screen.Add(Place.Fill(), $"{name}").Object)];
        label = screen.AddLabel("", title);
        image = screen.Add(new Image());
    }

    string Shown => string.Concat(things.Where(thing => thing.Active).Select(thing => thing.Name));

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("Locked", "bc", 0, "call")]
    [InlineData("Disable", "b", 1, "call call")]
    [InlineData("disable", "abc", 0, "call")]
    [InlineData("", "abc", 0, "call")]
    [InlineData(null, "abc", 0, "call")]
    public void A_named_state_changes_everything_that_belongs_to_it(string? state, string shown, int picture, string called)
    {
        var calls = new List<string>();
        var states = screen.Object.Add<StateChangeManager>();
        states.When("Locked|Disable").Hide(things[0]).Call(() => calls.Add("call")).Picture(image, pictures[0]);
        states.When("Disable").Hide(things[2]).Call(() => calls.Add("call")).Picture(image, pictures[1]).Style(label, Lettering.Tiny);
        states.ChangeState(state);
        Assert.Equal((shown, pictures[picture], called), (Shown, image.Picture, string.Join(' ', calls)));
        Assert.Equal(state == "Disable" ? Lettering.Tiny with { Size = title.Size, LineHeight = 2 } : title, label.Style);
    }

    [Theory]
    [InlineData("On", "a")]
    [InlineData("Off", "bc")]
    [InlineData("Else", "")]
    public void A_switch_also_turns_off_everything_the_state_leaves_out(string state, string shown)
    {
        var change = new SwitchGOStateChange { states = [new("On", things[0], things[2]), new("Off|Away", things[1], things[2])] };
        screen.Object.Add(change).ChangeState(state);
        Assert.Equal(shown, Shown);
    }

    [Theory]
    [InlineData(-5, "", "", 0)]
    [InlineData(1, "b", "b", 1)]
    [InlineData(7, "c", "", 0)]
    public void A_number_selects_one_of_several_states(int index, string clamped, string exact, int picture)
    {
        screen.Object.Add(new GameObjectChange { gameObjects = things }).ChangeState(index);
        Assert.Equal(clamped, Shown);
        screen.Object.Add(new ObjectChange { objs = [.. things] }).ChangeState(index);
        Assert.Equal(exact, Shown);
        image.Picture = pictures[0];
        screen.Object.Add(new SpriteChange { image = image, sprites = pictures }).ChangeState(index);
        Assert.Same(pictures[picture], image.Picture);
        screen.Object.Add(new TextChange
        {
            text = label,
            fontAssets = [title, Lettering.Tiny],
            colors = [Color.White, Color.Black],
            fontMaterials = [Lettering.Tiny],
        }).ChangeState(index);
        var smaller = title with { Size = Lettering.Tiny.Size };
        Assert.Equal(index == 1 ? (Color.Black, smaller) : (Color.White, title), (label.Tint, label.Style));
    }

    [Theory]
    [InlineData("Coin", PrizeID.Coin)]
    [InlineData("Booster", PrizeID.DrillBooster)]
    [InlineData("Multiple", PrizeID.Coin, PrizeID.Coin)]
    public void A_row_shows_what_kind_of_prize_it_has(string expected, params PrizeID[] prizes) =>
        Assert.Equal(expected, $"{PrizeStateHelper.ResolveVisualType([.. prizes.Select(id => new PrizeData(id, 1))])}");

    [Fact]
    public void A_switch_only_reports_what_the_player_did()
    {
        var told = new List<bool>();
        var handle = screen.Add(Place.Middle(), new ItemSpriteToogle { normalObj = things[0], disableObj = things[1] });
        var toggle = screen.Add(Place.Middle(200, 100), new ToggleSprite
        {
            background = things[2].Add<ItemSpriteToogle>(),
            handler = handle,
            handlerOnPosition = new(50, 0),
            OnValueChangeDelegate = told.Add,
        });
        host.Step();
        toggle.IsChecked = true;
        host.Run(0.3f);
        Assert.Equal(("ac", new(50, 0)), (Shown, ((RectTransform)handle.Transform).AnchoredPosition));
        host.Tap(toggle);
        Assert.Equal(("bc", false), (Shown, told.Single()));
    }
}
