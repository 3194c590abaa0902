using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using static Velkora.Game.Events.SurvivalBattlePopup;

namespace Velkora.Game.Events;

/// <summary>The survival battle's icon. It opens the invitation or the board. On the win screen, the board then counts the win.</summary>
public sealed class SurvivalBattleInfo : InfoBase
{
    const string Smoulder = "smoulder", Erupt = "erupt";

    public required Button btnShow;
    public required Animator survivalIcon;

    static SurvivalBattleStatus Battle => SurvivalBattleStatus.Instance;

    /// <summary>Whether a tap opens the board. This includes a waiting prize, which appears when the board is closed.</summary>
    static bool LeadsToBoard => Battle is { IsClaimable: true } or { HasJoined: true, IsFinished: false };

    public static SurvivalBattleInfo Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "volcano");
        var volcano = icon.Picture.Transform;
        icon.Motion.Add(new Clip(Smoulder, 2) { Loops = true }.Scale(volcano, Motions.Sine, (0, 1), (1, 1.03f), (2, 1)));
        icon.Motion.Add(new Clip(Erupt, 0.9f)
            .Scale(volcano, Motions.Sine, (0, 1), (0.4f, 0.9f), (0.55f, 1.18f), (0.9f, 1))
            .Turn(volcano, Motions.Sine, (0, 0), (0.1f, 4), (0.2f, -4), (0.3f, 5), (0.4f, -5), (0.55f, 0)));
        return icon.Finish(new SurvivalBattleInfo { btnShow = icon.Button, survivalIcon = icon.Motion }, hasTeaser: true);
    }

    public override void SetStatus(EventStatus status)
    {
        base.SetStatus(status);
        btnShow.Clicked.AddOnce(ShowLavaQuest);
    }

    public void ShowLavaQuest()
    {
        if (!Connection.IsNetworkOpen) NoInternetPopup.ShowPopup(hideToHome: true);
        else if (HomeManager.Instance != null) HomeManager.MakeRoomFor(OpenAtHome);
        else OpenAfterWin();
    }

    /// <summary>Does nothing, because <see cref="AnimationLoop"/> animates the icon.</summary>
    protected override void PlayIconIdleAnimation() { }

    protected override IEnumerator AnimationLoop()
    {
        while (true)
        {
            survivalIcon.Play(Smoulder);
            yield return Wait.Seconds(Runtime.CosmeticRandom.Range(3f, 6f));
            survivalIcon.Play(Erupt);
            yield return Wait.Seconds(survivalIcon.Current!.Length);
        }
    }

    static void OpenAtHome()
    {
        EventManager.Instance!.CheckEventStart(); // a new battle may have begun since the home screen opened
        if (LeadsToBoard) Open(State.None, "home_screen", "user_click");
        else SurvivalBattleJoinPopup.Open();
    }

    static void OpenAfterWin()
    {
        if (!LeadsToBoard) SurvivalBattleJoinPopup.Open();
        else if (Battle.IsActionWinAni || Battle.IsClaimable)
            Open(State.None, "lose_screen", "auto_show"); // analytics expect this name, although the level was won
        else
        {
            Battle.IsActionWinAni = true;
            Open(State.Win, "win_screen", "auto_show");
        }
    }
}
