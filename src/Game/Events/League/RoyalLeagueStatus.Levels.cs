using Velkora.Game.Director;

namespace Velkora.Game.Events;

// How the level for each round is chosen.
partial class RoyalLeagueStatus
{
    public int PlayingLevel => playingLevel;
    public int PlayedLevelCount => playedLevel.Count;
    public bool CurrentLevelPlayed => playedLevel.Contains(playingLevel);

    LevelMark MarkOfRound => round % 10 is 5 or 9 ? LevelMark.SuperHard : LevelMark.Hard;

    /// <summary>Returns the level for this round, which changes only after a win. None repeats while others as hard are left.</summary>
    public int GetRandomLevel()
    {
        if (playingLevel == None) SetAndSave(ref playingLevel, Runtime.Current.Random.Pick(Candidates(MarkOfRound)));
        return playingLevel;
    }

    public void AddPlayedLevel()
    {
        if (playingLevel <= 0) return;
        if (CurrentLevelPlayed)
        {
            WQLogger.LogError($"League level {playingLevel} has already been played");
            return;
        }
        playedLevel.Add(playingLevel);
        SetAndSave(ref playingLevel, None);
    }

    static bool HasMark(int level, LevelMark mark) =>
        LevelFileManager.Instance.GetLevelAssetReference(LevelSource.Main, level)?.type == mark;

    List<int> Candidates(LevelMark mark)
    {
        if (Unplayed().FindAll(level => HasMark(level, mark)) is [_, ..] fresh) return fresh;

        WQLogger.Log($"All {mark} levels have been played, so they start to repeat");
        playedLevel.RemoveAll(level => level > 0 && HasMark(level, mark));
        if (Unplayed().FindAll(level => HasMark(level, mark)) is [_, ..] again) return again;

        WQLogger.LogError($"There is no {mark} level, so any from 1 to {LastLevel} can be drawn");
        if (Unplayed().Count == 0) playedLevel.Clear();
        return Unplayed();
    }

    List<int> Unplayed() => [.. Enumerable.Range(1, LastLevel).Except(playedLevel)];
}
