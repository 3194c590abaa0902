using Velkora.Game.Board;

namespace Velkora.Game.Director;

// How boosters, continues and bought boxes affect the attempt.
partial class ScrewSmartBoxGenerator
{
    /// <summary>The number of easy boxes that follow each booster.</summary>
    public const int BoosterGrace = 2;

    /// <summary>The boosters used in this attempt that make it more likely to become easy.</summary>
    readonly List<ItemID> boostersUsed = [];

    /// <summary>Whether the player has used so much help on a hard level that no loss may be forced.</summary>
    public bool UseManySupport()
    {
        if (LevelType is not (LevelType.Hard or LevelType.SuperHard)) return false;
        var (continues, boxes, boosters) = (board.buyMoveCount, board.BuyBoxCount, board.useBoosterCount);
        // The second condition deliberately doesn't apply when exactly one box was bought.
        bool isMuch = continues + boosters > 5 || (boxes != 1 && boosters > 3) || (continues >= 2 && boosters > 1) || continues >= 3;
        if (isMuch) WQLogger.Log("Too much help was used: no loss will be forced");
        return isMuch;
    }

    /// <summary>
    /// Reacts to the use of a booster. A player's first ever use of each kind makes the attempt easy. Later uses may do so, too, and
    /// each one makes that more likely.
    /// </summary>
    void OnBoosterUsed(ItemID boosterId)
    {
        if (TutorialManager.TaughtBooster == boosterId) return; // the player didn't choose to use it
        if (Difficulty is Difficulty.Hard or Difficulty.Normal)
        {
            if (MarkFirstUse(boosterId))
            {
                Director.difficulty = Difficulty.Easy;
                return;
            }
            if (boosterId is >= ItemID.DrillBooster and <= ItemID.OpenBox) boostersUsed.Add(boosterId);
            if (CanBeSaved && Director.Random.Range(0, 99) < SaveChance) Director.difficulty = Difficulty.Easy;
        }
        Director.GracePeriod += BoosterGrace;
    }

    bool CanBeSaved => Director.difficultyConfig is not { } band || band.ds == 0 || TargetRetry < band.ds;

    /// <summary>The chance that a booster makes the attempt easy, in percent.</summary>
    int SaveChance => boostersUsed.Sum(booster => FirebaseRemote.allBoosterSaveConfig[booster]);

    static bool MarkFirstUse(ItemID booster)
    {
        var player = PlayerStatus.Instance;
        switch (booster)
        {
            case ItemID.DrillBooster when !player.FirstUseDrill: player.FirstUseDrill = true; break;
            case ItemID.BroomBooster when !player.FirstUseBroom: player.FirstUseBroom = true; break;
            case ItemID.MagnetBooster when !player.FirstUseMagnet: player.FirstUseMagnet = true; break;
            case ItemID.HammerBooster when !player.FirstUseHammer: player.FirstUseHammer = true; break;
            case ItemID.OpenBox when !player.FirstUnlockBox: player.FirstUnlockBox = true; break;
            default: return false;
        }
        return true;
    }
}
