namespace Velkora.Game.Tests.Ui;

public sealed class EffectTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly RectTransform root, panel;
    readonly SceneObject thing;

    public EffectTests()
    {
        root = game.Host.AddScreen();
        panel = root.Add(Place.Middle(400, 400), "Panel");
        thing = panel.AddShape(Plates.Card, Place.Fill()).Object;
        game.Step();
    }

    static EffectManager Effects => EffectManager.Instance!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_object_that_bounces_twice_returns_to_its_size_with_stars_for_only_one_bounce()
    {
        thing.Transform.LocalScale = new(2);
        Effects.PlayClickEffect(thing, withParticle: true);
        game.Run(0.05f);
        Assert.True(thing.Transform.LocalScale.X < 2);
        Effects.PlayClickEffect(thing, withParticle: true);
        Assert.Single(thing.AllBelow<ParticleEmitter>());
        game.Run(0.2f);
        Assert.Equal(new Vector3(2), thing.Transform.LocalScale);
        game.Run(1);
        Assert.Empty(thing.AllBelow<ParticleEmitter>());
    }

    [Fact]
    public void A_panel_shrinks_away_as_a_picture_and_grows_when_it_comes_back()
    {
        var effect = panel.Object.Add<ScaleupEffect>();
        game.Run(0.5f);
        Assert.Equal(1, panel.LocalScale.X);

        panel.Object.Active = false;
        game.Run(0.1f);
        Assert.InRange(Assert.Single(root.Object.AllBelow<Ghost>()).Transform.LocalScale.X, 0.1f, 0.9f);
        panel.Object.Active = true;
        Assert.Equal(0.3f, panel.LocalScale.X);
        game.Step();
        Assert.Empty(root.Object.AllBelow<Ghost>());
        game.Run(0.5f);
        Assert.Equal(1, panel.LocalScale.X);

        root.Object.Active = false;
        root.Object.Active = true;
        Assert.Equal((1, true), (panel.LocalScale.X, effect.disableByOther));
    }

    [Fact]
    public void Objects_fade_out_and_in_with_everything_that_can_fade()
    {
        int ended = 0;
        var plain = panel.Add(Place.Fill());
        var group = thing.Add<CanvasGroup>();
        Effects.PlayFadeOutEffect(plain.Object, 0.2f, Ease.Linear, () => ended++);
        Effects.PlayFadeOutEffect(thing, 0.2f, Ease.Linear, () => ended++);
        game.Run(0.3f);
        Assert.Equal((2, 0.3f, 0, 0), (ended, plain.LocalScale.X, group.Alpha, thing.Get<Shape>()!.Tint.A));
        Effects.PlayFadeInEffect(thing, 1, 0.2f, Ease.Linear, () => ended++);
        game.Run(0.3f);
        Assert.Equal((3, 1, 1, 1), (ended, thing.Transform.LocalScale.X, group.Alpha, thing.Get<Shape>()!.Tint.A));
    }
}
