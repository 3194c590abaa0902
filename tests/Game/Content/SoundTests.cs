namespace Velkora.Game.Tests.Content;

public sealed class SoundTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_sound_that_the_game_asks_for_can_be_heard()
    {
        string[] names =
        [
            "Select", "PopupShow", "PrizeOnLand", "SmallPrizeOnLand", "PrizeAppear", "SmallPrizeAppear",
            "CoinSpawn", "CoinCollect", "RewardClaim", "Score", "ScoreRepeat",
            "RemoveScrew", "ScrewInBox", "VelkoraHole", "BoxOn", "BoxOff", "BoxCollect",
            "BoosterCreation", "BonusBoosterCreation", "BoosterHammer", "DrillSound", "BroomSound", "MagnetSound",
            "HardWarning", "LevelLose", "LevelLoseSound", "LevelWinSound",
        ];
        foreach (string name in names)
        {
            AudioAssistant.PlaySound(name);
            game.Run(0.1f);
            Assert.StartsWith($"effects/{name}", game.Host.Audio.Played[^1].Sound.Name);
            AudioAssistant.Instance!.StopSound();
        }
        foreach (string name in new[] { "MenuMusic", "Music1", "Music2", "Music3", "GameMusic1", "GameMusic2" })
            Assert.InRange(AudioAssistant.Instance!.PlayMusic(name), 60, 180);
        Assert.Empty(game.Host.Lines);
    }
}
