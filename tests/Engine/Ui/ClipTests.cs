namespace Velkora.Engine.Tests.Ui;

public sealed class ClipTests : UiTestBase
{
    [Fact]
    public void A_panel_shows_and_hides_by_its_clips_while_the_game_stands_still()
    {
        var panel = Root.Add(Place.At(100, 100, 400, 400));
        var group = panel.Object.Add(new CanvasGroup());
        var badge = panel.Add(Place.At(0, 0, 50, 50));
        var animator = panel.Object.Add(new Animator(
            new Clip("Show", 0.3f)
                .Scale(panel, Ease.Linear, (0, 0.8f), (0.3f, 1))
                .Fade(group, Ease.Linear, (0, 0), (0.1f, 1))
                .Switch(badge.Object, (0, false), (0.2f, true)),
            new Clip("Hide", 0.2f)
                .Shift(panel, Ease.Linear, (0, Vector2.Zero), (0.2f, new(0, -40)))
                .Fade(group, Ease.Linear, (0, 1), (0.2f, 0))));
        Host.Runtime.Clock.Scale = 0;

        Assert.True(animator.Play("Show"));
        Assert.Equal((0.8f, 0f, false), (panel.LocalScale.X, group.Alpha, badge.Object.Active));
        Host.Run(0.15f);
        Assert.Equal(0.9f, panel.LocalScale.X, 0.02f);
        Assert.Equal((1f, false), (group.Alpha, badge.Object.Active));
        Host.Run(0.5f);
        Assert.Equal((1f, true, false), (panel.LocalScale.X, badge.Object.Active, animator.IsPlaying));

        animator.Play("Hide", from: 0.5f);
        panel.SizeDelta += new Vector2(10, 0);
        Assert.Equal("95 120 410 400", Where(panel));
        animator.Rebind();
        Assert.Equal(("95 100 410 400", 1f), (Where(panel), group.Alpha));
        Assert.False(animator.Play("Dance"));
    }
}
