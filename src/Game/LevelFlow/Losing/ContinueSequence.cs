using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

public enum WarningType { Survival, BonusTask, WinStreak }

/// <summary>
/// The sequence of warnings about what the player would lose with the level. Each warning's step is named after its type.
/// </summary>
public sealed class ContinueSequence : Component
{
    /// <summary>The step before the warnings.</summary>
    public const string BaseGame = "BaseGame";

    const int SurvivalLevels = SurvivalBattleStatus.LevelCount;

    public int maxWarningCount = 3;
    public List<WarningType> warningOrder = [WarningType.Survival, WarningType.BonusTask, WarningType.WinStreak];

    public required Label survivalLevelTxt;
    public required StepTrack survivalTrack;
    public required WinStreakPopup winStreakPopup;
    public required BonusTask bonusTask;

    /// <param name="title">
    /// The key of one title for all warnings. Without it, each title asks whether the player wants to give up the thing at stake.
    /// </param>
    public static ContinueSequence Build(StepPictures steps, string? title = null)
    {
        var survival = AddStep(WarningType.Survival, "survival");
        survival.AddPicture("volcano", 310, Place.On(Spot.Top, 310, 310, -100, -14));
        var beside = Place.On(Spot.Top, 220, 130, 170, 80);
        var track = survival.AddStepTrack([.. Enumerable.Repeat("", SurvivalLevels - 1), "trophy"]);
        ((RectTransform)track.Transform).Place = Place.Bottom(130);
        var bonus = BonusTask.BuildWarning(AddStep(WarningType.BonusTask, "bonus"), chestSize: 250);
        var streak = AddStep(WarningType.WinStreak, "streak");
        return steps.States.Object.Add(new ContinueSequence
        {
            survivalLevelTxt = survival.AddLabel("", Lettering.Display with { Size = 104 }, beside),
            survivalTrack = track,
            winStreakPopup = WinStreakPopup.Build(streak, isLoss: true, Place.Bottom(WinStreakPopup.Height), hasFlameAbove: true),
            bonusTask = bonus,
        });

        RectTransform AddStep(WarningType type, string key) =>
            steps.Add(ToStateName(type), title ?? $"warning_popup_title_{key}", $"warning_popup_text_{key}", ShowcaseLook.Loss);
    }

    public static bool CanShowWarning(WarningType type) => type switch
    {
        WarningType.Survival => SurvivalBattleStatus.Instance.HasJoined,
        WarningType.BonusTask =>
            DailyTaskStatus.Instance is { canCollectBonusPrize: false, collectedBonusPrize: false, NumWinStreak: > 0 } tasks
            && tasks.IsOpenBonusTask(),
        WarningType.WinStreak => PlayerStatus.Instance.WinStreak > 0,
        _ => false,
    };

    public static string ToStateName(WarningType type) => Enum.GetName(type) ?? "";

    public static bool TryParseWarningType(string stateName, out WarningType type) =>
        Enum.TryParse(stateName, out type) && ToStateName(type) == stateName;

    public List<string> BuildSequence() => [BaseGame, .. BuildWarningSequence()];

    /// <summary>Returns the warnings that apply now.</summary>
    public List<string> BuildWarningSequence(int? maxCountOverride = null) =>
        [.. warningOrder.Where(CanShowWarning).Take(maxCountOverride ?? maxWarningCount).Select(ToStateName)];

    /// <summary>Returns false if the step isn't a warning.</summary>
    public bool TryPrepareWarningUI(string stateName)
    {
        if (!TryParseWarningType(stateName, out var type)) return false;
        PrepareWarningUI(type);
        return true;
    }

    public void PrepareWarningUI(WarningType type)
    {
        if (type == WarningType.BonusTask) bonusTask.Show();
        if (type == WarningType.WinStreak) winStreakPopup.ShowStreakWithLose();
        if (type != WarningType.Survival) return;
        survivalTrack.StepsReached = SurvivalBattleStatus.Instance.Level;
        survivalLevelTxt.Text = $"{SurvivalBattleStatus.Instance.Level}/{SurvivalLevels}";
    }
}
