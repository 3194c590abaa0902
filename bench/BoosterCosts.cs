using Velkora.Game.Board;

namespace Velkora.Bench;

/// <summary>Measures what a frame costs while a booster is at work on the largest toy, from the tap on its button to its end.</summary>
static class BoosterCosts
{
    const int Rounds = 3;

    static ScrewGameManager Board => ScrewGameManager.Instance!;

    public static void Measure()
    {
        PhysicsWorld.WarmUp();
        foreach (var (booster, seconds) in ((ItemID, float)[])
            [(ItemID.DrillBooster, 2), (ItemID.BroomBooster, 2.8f), (ItemID.MagnetBooster, 2.2f), (ItemID.HammerBooster, 2.2f)])
        {
            using var game = LargestToy.Play();
            ReadSounds();
            using var renderer = new OffscreenRenderer(game.Runtime);
            ShowToy(game);
            var frames = new List<double>();
            for (int round = 0; round < Rounds; round++)
            {
                if (booster == ItemID.BroomBooster) FillSpots();
                game.Run(3);
                Board.StartRoutine(Use(booster));
                for (int frame = 0; frame < seconds * 60; frame++) frames.Add(renderer.ProcessorTime(() => game.Step()));
            }
            frames.Sort();
            Figures.Show($"drawn, {booster}", $"{frames.Average():0.0} ms of processor time a frame, "
                + $"95 % within {frames[frames.Count * 95 / 100]:0}, the worst {frames[^1]:0}");
        }
    }

    /// <summary>
    /// Loads all sounds in advance. In a window, a background thread loads each one when it is first played; here, that would count
    /// towards a frame.
    /// </summary>
    static void ReadSounds()
    {
        foreach (var clip in AudioAssistant.Instance!.sounds.SelectMany(sound => sound.clipRefs))
            AddressableUtil.LoadAsset(clip);
    }

    /// <summary>
    /// Draws the toy for a second. In a window, it has been on screen, with all its memory allocated, long before a booster is used.
    /// </summary>
    static void ShowToy(HeadlessHost game)
    {
        for (int frame = 0; frame < 60; frame++) LargestToy.Turn(game);
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Up, default));
    }

    static void FillSpots()
    {
        foreach (var screw in Board.activeScrews.Where(screw => Board.GetMatchingColorBox(screw.ScrewColor) == null).Take(4).ToArray())
            screw.RemoveScrew();
    }

    static IEnumerator Use(ItemID booster)
    {
        Board.StartRoutine(Board.ActiveBooster(booster));
        yield return Wait.Seconds(0.5f);
        if (Board.IsUsingMaget) Board.boxes[0].SelectBox();
        if (Board.IsUsingHammer) Board.UseHammer(Board.activeLevelObjects[^1]);
    }
}
