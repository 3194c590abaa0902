using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Events;

/// <summary>The base of the battle tests: a player who is online, on a Thursday at noon.</summary>
public abstract class BattleGame : IDisposable
{
    protected const string Join = "survivalstart_button_join", Continue = "start_popup_button_continue";

    protected readonly RunningGame game;

    protected BattleGame(int level = 17)
    {
        game = RunningGame.Start(level, coins: 0);
        game.UntilOnline();
    }

    protected static SurvivalBattleStatus Battle => SurvivalBattleStatus.Instance;
    protected static SurvivalBattlePopup Board => SurvivalBattlePopup.Existing!;
    protected static PlayerStatus Player => PlayerStatus.Instance;

    /// <summary>The name of the topmost popup, without what all of the battle's popups have in common.</summary>
    protected static string Top => PopupManager.Instance!.popupStacks.LastOrDefault()?.Name.Replace("SurvivalBattle", "") switch
    {
        null => "",
        "Popup" => "Board",
        var name => name[..^"Popup".Length],
    };

    public void Dispose() => game.Dispose();

    /// <summary>Returns the time from joining the battle until this many hours after its time limit.</summary>
    protected static TimeSpan TimeLimit(float hoursLate) => TimeSpan.FromHours(SurvivalBattleStatus.EntryHours + hoursLate);

    /// <summary>Returns one detail of each of the battle's reports with this name.</summary>
    protected static IEnumerable<string> Reported(string name, string detail) =>
        ((RecordingAnalytics)ExternalServices.Instance.Analytics).Events
            .Where(report => report.Name == name && report.Parameters.Any(each => $"{each.Value}".StartsWith("Lava")))
            .Select(report => $"{report.Parameters.Single(each => each.Name == detail).Value}");

    protected void ShowWinScreen()
    {
        GameManager.Instance!.OnGameResult(isWon: true);
        game.Until(() => WinPopup.Existing is { DoneShow: true });
        game.Run(0.5f);
    }

    /// <summary>Continues from the win screen, and closes the board if it appears.</summary>
    protected void LeaveWinScreen()
    {
        var won = ScrewGameManager.Instance!;
        game.Tap("win_popup_button_continue");
        game.Until(() => won.IsDestroyed || Top == "Board");
        if (Top == "Board") Close();
        game.Until(() => won.IsDestroyed && !SceneLoader.Instance!.IsLoading);
        game.Run(2);
    }

    protected void TapIcon()
    {
        game.Tap(game.BattleIcon().btnShow);
        game.Run(0.6f);
    }

    protected void Close()
    {
        game.Run(0.4f);
        game.Press(Key.Escape);
        game.Run(0.8f);
    }
}
