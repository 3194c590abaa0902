using Velkora.Game.Board;

namespace Velkora.Game.Director;

// What boosters, continues and bought boxes do to the attempt.
partial class ScrewSmartBoxGenerator
{
    /// <summary>So many gentle boxes follow each booster.</summary>
    public const int BoosterGrace = 2;

    /// <summary>Those of this attempt that count towards an easier one.</summary>
    readonly List<ItemID> boostersUsed = [];

    /// <summary>Whoever has spent so much on a hard level isn't made to lose it.</summary>
    public bool UseManySupport()
    {
        if (LevelType is not (LevelType.Hard or LevelType.SuperHard)) return false;
        var (continues, boxes, boosters) = (board.buyMoveCount, board.BuyBoxCount, board.useBoosterCount);
        // With just one bought box the second rule doesn't hold. That is meant.
        bool isMuch = continues + boosters > 5 || (boxes != 1 && boosters > 3) || (continues >= 2 && boosters > 1) || continues >= 3;
        if (isMuch) WQLogger.Log("Too much help was used: no loss will be forced");
        return isMuch;
    }

    /// <summary>The first use of each kind, ever, makes the attempt easy. Later ones may, the more of them the likelier.</summary>
    void OnBoosterUsed(ItemID boosterId)
    {
        if (TutorialManager.TaughtBooster == boosterId) return; // nobody chose it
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

    /// <summary>In percent.</summary>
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
