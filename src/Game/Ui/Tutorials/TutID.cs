namespace Velkora.Game.Ui;

/// <summary>The menu tutorials. The ones that are finished are saved by name.</summary>
public enum TutID
{
    None = -1,
    SlotTut, FullSlotItemTut, FullSlotCountTut, SwipeGoalTut, SeasonPassIntro, SeasonPassDoneClaimIntro, PiggyBankIntro,
    SurvivalBattleIntro,
}

/// <summary>The targets that the steps of tutorials can have.</summary>
public enum TutUI { None = -1, MoveDrag, SwipeDrag, SurvivalStart = 20, SurvivalColumn, SurvivalPrize }
