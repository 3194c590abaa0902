using Velkora.Game.Home;
using Velkora.Game.Teams;
using Velkora.Services.Links;

namespace Velkora.Content.Gallery;

static class AccountExhibits
{
    [Exhibit("settings")]
    public static void Settings(Stand stand)
    {
        StartAtHome(stand);
        SettingOptions.Instance.VibrateOn = false;
        SettingPopup.Open();
    }

    [Exhibit("no-mail")]
    public static void HelpWithoutMail(Stand stand)
    {
        Settings(stand);
        ((RecordingLinks)ExternalServices.Instance.Links).HasProgram = false;
        HelpMail.Open();
    }

    [Exhibit("language")]
    public static void Language(Stand stand)
    {
        Settings(stand);
        SettingPopup.Existing!.OnLanguageClick();
    }

    [Exhibit("redeem")]
    public static void Redeem(Stand stand)
    {
        Settings(stand);
        SettingPopup.Existing!.OnRedeemClick();
        RedeemPopup.Existing!.txtInputCode.Text = "WELCOME50";
    }

    [Exhibit("profile")]
    public static void Profile(Stand stand)
    {
        StartAtHome(stand);
        EditProfilePopup.Instance!.ShowPopup();
    }

    [Exhibit("avatar", 0)]
    [Exhibit("avatar-frame", 1)]
    public static void Look(Stand stand, int tab)
    {
        Profile(stand);
        EditProfilePopup.Existing!.OnEditProfileClick();
        var picker = EditAvatarPopup.Existing!.picker;
        picker.SelectAvatar(9);
        picker.SelectFrame(2 + tab);
        picker.tabGroup.ActiveDefaultTab(tab);
    }

    [Exhibit("name")]
    public static void Name(Stand stand)
    {
        Profile(stand);
        stand.Game.Run(0.5f);
        InputNamePopup.RenamePlayer();
        InputNamePopup.Existing!.inputField.Text = "Captain Nut";
    }

    [Exhibit("feedback", 3, "I love the toys! Could the duck get a friend to swim with?")]
    [Exhibit("feedback-empty", 0, "")]
    public static void Feedback(Stand stand, int stars, string comment)
    {
        StartAtHome(stand);
        var popup = FeedbackPopup.Instance!;
        popup.ShowPopup();
        popup.SetRatingScore(stars);
        popup.inputFeedback.Text = comment;
    }

    [Exhibit("player", true)]
    [Exhibit("player-loading", false)]
    public static void Player(Stand stand, bool isAnswered)
    {
        StartAtHome(stand);
        if (!isAnswered) stand.Game.Backend.World.Switches.Hold();
        PlayerInfoPopup.Create().Show("simulated-250");
    }

    static void StartAtHome(Stand stand)
    {
        var game = stand.Start(level: 128, coins: 2450);
        game.UntilOnline();
        var player = PlayerStatus.Instance;
        (player.PlayerName, player.Frame, player.FirstTryWin) = ("Captain Nut", 2, 96);
        game.GoHome();
        game.Run(1);
    }
}
