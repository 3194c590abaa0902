using SkiaSharp;

namespace Velkora.Game.Tests.Ui;

public sealed class KitTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly List<string> calls = [];
    readonly RectTransform screen;

    public KitTests() => screen = game.Host.AddScreen();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(7, 2, "0/5", "excess finish")]
    [InlineData(5, 0, "0/5", "excess finish")]
    [InlineData(3, 0, "3/5", "finish")]
    public void A_bar_that_gets_full_is_emptied(int value, int excess, string text, string called)
    {
        var bar = screen.AddProgress(new ProgressControl());
        bar.SetProgressAnim(0, 100, _ => calls.Add("replaced"), null, null);
        Assert.Equal(excess, bar.SetProgressAnim(value, 5, _ => { }, () => calls.Add("excess"), () => calls.Add("finish")));
        game.Run(1.1f);
        Assert.Equal((text, called), (bar.valueTxt!.Text, string.Join(' ', calls)));
    }

    [Fact]
    public void A_chain_of_bars_stops_at_the_first_unfinished_one_and_reports_its_marks_in_order()
    {
        var bar = screen.AddProgress(new ProgressControl());
        List<ProgressSequence> steps = [new() { value = 5, maxValue = 5 }, new() { value = 3, maxValue = 5 }];
        bar.PlayProgressSequenceAnim(steps, step => calls.Add($"full {step}"), () => calls.Add("finish"));
        game.Run(3);
        Assert.Equal((1, "3/5"), (bar.sequenceCounter, bar.valueTxt!.Text));
        bar.ShowProgressCustomRange(5, 15, [0, 10, 20], [0, 0.5f, 1], i => calls.Add($"passed {i}"), i => calls.Add($"reached {i}"), null);
        game.Run(3);
        Assert.Equal(["full 0", "passed 0", "reached 1"], calls);
        Assert.Equal((0.75f, 1), (bar.NormValue, ProgressControl.ConvertToRange(25, [0, 20], [0, 0.5f])));
    }

    [Fact]
    public void Tabs_show_one_page_and_recognise_a_second_tap()
    {
        var strip = screen.AddTabs(Place.Top(108), "", "");
        strip.tabContents = [new("First"), new("Second")];
        game.Step();
        game.Tap(strip.tabs[1].Get<Button>()!);
        strip.ActiveDefaultTab(5);
        Assert.Equal([false, true], strip.tabContents.Select(content => content.Active));
        Assert.Equal(["Invalid tabIndex 5"], game.Host.Messages());

        var group = screen.Add(new TabGroup { tabActive = Plates.Tab });
        var plate = ((RectTransform)group.Transform).AddShape(Plates.Card);
        var tab = plate.Object.Add(new TabButton { tabGroup = group });
        tab.OnTabDeselected.Add(() => calls.Add("deselected"));
        group.OnItemSelectedByIndex.Add((index, isDouble) => calls.Add($"{index} {isDouble}"));
        group.OnTabSellected(tab);
        group.OnTabSellected(tab);
        Assert.Equal(["0 False", "deselected", "0 True"], calls);
        Assert.Same(Plates.Tab, plate.Look);
    }

    [Theory]
    [InlineData(-30, 0)]
    [InlineData(-150, 1)]
    [InlineData(150, 0)]
    public void A_pager_snaps_to_a_page(float drag, int page)
    {
        var pager = screen.AddPager(400, place: Place.Fill());
        pager.AddPage();
        pager.AddPage();
        game.Step();
        Drag(pager, new(drag, 0));
        Assert.Equal((page, page), (pager.Page, pager.Position));
    }

    [Theory]
    [InlineData(-150, -100, 1, false)]
    [InlineData(-100, -150, 0, true)]
    public void A_pager_in_a_list_takes_sideways_drags_and_leaves_the_others_to_the_list(float x, float y, int page, bool scrolls)
    {
        var list = screen.Add(Place.Fill(), new ScrollView());
        list.Content = list.Rect.Add(Place.Top(5000));
        var pager = list.Content.AddPager(800, place: Place.Top(800));
        pager.AddPage();
        pager.AddPage();
        game.Step();
        Drag(pager, new(x, y));
        Assert.Equal((page, scrolls), (pager.Position, list.Offset.Y > 200));
    }

    [Fact]
    public void A_countdown_ends_once()
    {
        var countdown = screen.AddCountdown();
        countdown.Ended.Add(() => calls.Add(countdown.Text.Text));
        game.Run(1);
        countdown.CountTo(AsynDateTime.GoogleNow.AddSeconds(2));
        Assert.Equal("00:02", countdown.Text.Text);
        game.Run(5);
        Assert.Equal(["Finished"], calls);
    }

    [Fact]
    public void Every_prize_has_a_picture_and_the_first_entry_of_a_table_counts()
    {
        var sprites = MenuSpriteManager.Instance!;
        Assert.All(Enum.GetValues<PrizeID>().Where(id => id != PrizeID.None), id => Assert.NotNull(ItemIDtoSprite.Instance.GetSprite(id)));
        Assert.DoesNotContain(null, sprites.AvatarSpriteList.Concat(sprites.FrameSpriteList));
        Assert.Equal((null, null), (sprites.GetAvatarIconSprite(-1), sprites.GetClanIconSprite(sprites.spriteRefs.Count)));
        var table = new ItemIDtoSprite { spriteIDs = [new() { scale = 2 }, new() { scale = 3 }] };
        Assert.Equal((2, 1), (table.GetScale(PrizeID.Coin), table.GetScale(PrizeID.Chest)));
    }

    [Fact]
    public void An_avatar_from_the_web_is_made_small_and_fetched_once()
    {
        using var wide = new SKBitmap(300, 150);
        byte[] file = wide.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        game.Host.Http.Answer = call => new(200, call.Address.EndsWith("face") ? file : [1, 2]);
        var sprites = MenuSpriteManager.Instance!;
        List<Picture> fetched = [];
        foreach (string name in (string[])["face", "rubbish"]) sprites.LoadAvatarUrl($"https://example.org/{name}", fetched.Add);
        game.Run(0.1f);
        Assert.Same(sprites.LoadAvatarUrl("https://example.org/face", fetched.Add), Assert.Single(fetched));
        Assert.Equal(new(100, 50), fetched[0].Size);
        Assert.Single(game.Host.Messages(), text => text.StartsWith("Error load image: "));
    }

    [Fact]
    public void A_bomb_burns_dissolves_and_comes_back()
    {
        EffectMaterial fuse = new(), body = new();
        new DissolveControl { mat = body, minValue = -0.1f, maxValue = 1.1f }.setFill(0.5f);
        Assert.Equal(0.5f, body[EffectMaterial.Fill], 0.001f);
        var sparks = screen.Add(new ParticleEmitter());
        var bomb = screen.Add(new BombController { explosionPS = sparks, fuseMat = fuse, plateMat = new(), mainMat = body });
        game.Press(Key.Q);
        game.Until(() => body[EffectMaterial.Fill] == 1.6f, seconds: 6);
        game.Until(() => !bomb.running, seconds: 2);
        Assert.Equal((1.6f, -0.15f), (fuse[EffectMaterial.Fill], body[EffectMaterial.Fill]));
    }

    void Drag(Element element, Vector2 way)
    {
        var from = element.WindowCenter;
        foreach (var (phase, at) in new[] { (PointerPhase.Down, from), (PointerPhase.Move, from + way), (PointerPhase.Up, from + way) })
            game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, at));
        game.Run(0.5f);
    }
}
