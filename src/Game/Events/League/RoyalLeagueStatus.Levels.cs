using Velkora.Game.Director;

namespace Velkora.Game.Events;

/// <summary>How the level for each round is chosen.</summary>
partial class RoyalLeagueStatus
{
    public int PlayingLevel => playingLevel;
    public int PlayedLevelCount => playedLevel.Count;
    public bool CurrentLevelPlayed => playedLevel.Contains(playingLevel);

    LevelMark MarkOfRound => round % 10 is 5 or 9 ? LevelMark.SuperHard : LevelMark.Hard;

    /// <summary>Returns the round's level, which stays until it is won. None repeats while others of its difficulty are left.</summary>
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
            WQLogger.LogError($"Level {playingLevel} of the league was played already");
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

        WQLogger.Log($"All {mark} levels have been played, and come again");
        playedLevel.RemoveAll(level => level > 0 && HasMark(level, mark));
        if (Unplayed().FindAll(level => HasMark(level, mark)) is [_, ..] again) return again;

        WQLogger.LogError($"There is no {mark} level: any from 1 to {LastLevel} is drawn");
        if (Unplayed().Count == 0) playedLevel.Clear();
        return Unplayed();
    }

    List<int> Unplayed() => [.. Enumerable.Range(1, LastLevel).Except(playedLevel)];
}
