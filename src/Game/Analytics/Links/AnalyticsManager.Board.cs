using Velkora.Services.Analytics;
using static Velkora.Game.Board.ScrewGameManager;

namespace Velkora.Game.Analytics;

partial class AnalyticsManager
{
    /// <summary>The current state of the board. <see cref="AnalyticsBitConst"/> has the layout of its packed values.</summary>
    static EventParameter[] BoardParameters =>
    [
        new("curr_screw", GetCurrScrewCount()), new("max_screw", Attempt.max_dp),
        new("curr_free_slot", GetCurrFreeSlotCount()), new("max_free_slot", GetMaxFreeSlotCount()),
        new("init_screw_color", Attempt.init_color), new("curr_screw_color", GetScrewData()),
        new("free_slot_status", GetFreeSlotData()), new("pot_status", GetPotData()), new("screw_storage", GetScrewStorageData()),
    ];
}
