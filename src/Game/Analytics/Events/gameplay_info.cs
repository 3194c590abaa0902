namespace Velkora.Game.Analytics;

/// <summary>
/// The figures of the current attempt at a level. Those that this game doesn't have still keep their places in the texts.
/// </summary>
public sealed partial class gameplay_info : ClassSingleton<gameplay_info>
{
    public GameResult result;

    /// <summary>The level, and the player's lives and coins at its start.</summary>
    public int level, live, gold;

    /// <summary>Coins won, earlier attempts, continues bought, seconds played.</summary>
    public int goldWin, retryCount, buyMoveCount, playDuration;

    public int progressId, powerupBoxLevel;

    /// <summary>The number of screws at the start. <see cref="init_color"/> has their colours, packed into a 64-bit word.</summary>
    public int max_dp;
    public long init_color;

    /// <summary>The number of screws left at the end.</summary>
    public int dp_lose;

    public int dp_buy1, dp_buy2, dp_buy3, dp_buy4, level_score, max_move, use_move;

    /// <summary>The player's skill, as a letter.</summary>
    public string pipeline = "";

    public string gameType = "";

    /// <summary>How many times the player held a piece to look through it.</summary>
    public int soiCount;

    public int startBomb, startDisco, useBroomCount, useDrillCount, useMagnetCount, useHammerCount;
    public string makeEasyPlayReason = "";

    /// <summary>The second and the first part of the details passed to <see cref="WQAnalytic.g_gamePlayed"/>.</summary>
    public string dppAfterMoves = "", boosterOnBoardCount = "";

    public int BTBattery, BTFlyer, EWEnergy;

    /// <summary>How the attempt began: "home" or "restart".</summary>
    public string play_type = "home";

    public string mode = "normal";
    public int total_duration;

    /// <summary>Returns the event parameter "gameplay_info_1". The other numbers work the same way, but 4 and 6 are never sent.</summary>
    public string ToInfo1() => string.Join('_', Letter, level, live, gold, goldWin, retryCount, buyMoveCount, playDuration,
        progressId, powerupBoxLevel, max_dp, dp_lose);

    public string ToInfo2() => string.Join('_', dp_buy1, dp_buy2, dp_buy3, dp_buy4, level_score, max_move, use_move, 0, pipeline,
        gameType, soiCount, startBomb, startDisco, useBroomCount, useDrillCount, useMagnetCount, useHammerCount);

    public string ToInfo3() => boosterOnBoardCount;
    public string ToInfo4() => makeEasyPlayReason;
    public string ToInfo5() => dppAfterMoves;
    public string ToInfo6() => string.Join('_', BTBattery, BTFlyer, EWEnergy);

    public override string ToString() => System.Text.Json.Nodes.JsonNode.Parse(Json.Write(this))!.ToString();

    string Letter => result switch
    {
        GameResult.Win => "W",
        GameResult.Lose => "L",
        GameResult.Quit => "Q",
        GameResult.None => "R",
        _ => "",
    };

    void Reset(PlayerStatus player)
    {
        result = GameResult.None;
        (level, live, gold, retryCount) = (player.Level, player.lifeInfo.Number, player.Coin, player.LoseStreak);
        (max_dp, init_color) = (ScrewsLeft ?? -1, 0);
        (pipeline, gameType) = (SkillLetter, "M");
        goldWin = buyMoveCount = playDuration = progressId = powerupBoxLevel = max_move = use_move = 0;
        soiCount = startBomb = startDisco = useBroomCount = useDrillCount = useMagnetCount = useHammerCount = 0;
        dp_lose = dp_buy1 = dp_buy2 = dp_buy3 = dp_buy4 = level_score = BTBattery = BTFlyer = EWEnergy = -1;
        makeEasyPlayReason = dppAfterMoves = boosterOnBoardCount = "";
    }
}
