namespace Velkora.Game.Ui;

/// <summary>The tutorials of the menus. A finished one is remembered by its name.</summary>
public enum TutID
{
    None = -1,
    SlotTut, FullSlotItemTut, FullSlotCountTut, SwipeGoalTut, SeasonPassIntro, SeasonPassDoneClaimIntro, PiggyBankIntro,
    SurvivalBattleIntro,
}

/// <summary>What their steps can point at.</summary>
public enum TutUI { None = -1, MoveDrag, SwipeDrag, SurvivalStart = 20, SurvivalColumn, SurvivalPrize }
