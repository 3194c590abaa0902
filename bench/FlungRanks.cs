using Velkora.Game;

namespace Velkora.Bench;

/// <summary>Measures a ranking of a hundred players while it is flung down and up again without a break.</summary>
static class FlungRanks
{
    const int FramesPerFling = 45, FramesHeld = 6, FlingsPerDirection = 3;

    public static void Measure()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        var page = game.Runtime.Scenes.Active.Add(new SceneObject("Page", transform: new RectTransform())).Add<Canvas>().Rect;
        page.AddShape(new PageBackground(BackgroundGradients.Page), Place.Fill());
        var list = page.AddRanking(new RankItemManager { itemTemplate = RankItem.Build }, Place.Fill(40, 340, 40, 220));
        list.SetData([.. Enumerable.Range(1, 100).Select(Entry)]);
        using var renderer = new OffscreenRenderer(game.Runtime);
        renderer.Show("drawn, 100 ranks flung", 810, () => Fling(game));
    }

    static RankItemData Entry(int rank) => new()
    {
        rank = rank,
        playerName = $"Player {rank}",
        clanName = "Night Owls",
        avatarId = MenuSpriteManager.Instance!.GetRandomFrameAvatar(),
        score = 5000 - 43 * rank,
        hasPrize = rank <= 10,
        isFocus = rank == 57,
        pinned = rank == 57,
    };

    /// <summary>Runs one frame of a finger flinging whatever is under it.</summary>
    public static void Fling(HeadlessHost game, bool sideways = false)
    {
        var (fling, frame) = Math.DivRem(game.Runtime.Clock.Frame, FramesPerFling);
        float direction = fling / FlingsPerDirection % 2 == 0 ? -1 : 1;
        var phase = frame == 0 ? PointerPhase.Down : frame < FramesHeld ? PointerPhase.Move : PointerPhase.Up;
        var finger = new Vector2(270, 500) + (sideways ? Vector2.UnitX : Vector2.UnitY) * direction * 40 * frame;
        if (frame <= FramesHeld) game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, finger));
        game.Step();
    }
}
