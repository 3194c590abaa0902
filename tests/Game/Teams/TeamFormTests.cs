using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

public sealed class TeamFormTests : AtTeamPage
{
    ClanFormFields Form => Shown<ClanForm>().fields;

    public TeamFormTests() => Tap("team_tab_create");

    [Fact]
    public void The_first_mistake_is_reported_and_nothing_is_sent()
    {
        (int Coins, string Name, string Slogan, int Level, string Toast)[] cases =
        [
            (899, "", "", 51, "notenoughcoin"),
            (900, "", "Hi", 51, "plsfillallrequired"),
            (900, "ab", "", 51, "plsfillallrequired"),
            (900, "   ", "Hi", 50, "plsfillallrequired"),
            (900, "abc", " ", 50, "plsfillallrequired"),
            (900, "ab", "Hi", 51, "yourlevelmusthigher"),
            (900, "ab", "Hi", 50, "plsenterclanname"),
            (900, " ab ", "Hi", 50, "plsenterclanname"),
        ];
        foreach (var (coins, name, slogan, level, toast) in cases)
        {
            Me.SetCoin("Test", coins);
            Fill(name, slogan, level);
            Tap("team_button_create");
            AssertToast(toast);
        }
        Assert.Empty(game.Sent(WSCommand.CREATE_CLAN));
    }

    [Fact]
    public void A_new_team_is_paid_for_once_and_only_after_it_was_confirmed()
    {
        Fill("abc", "Hi", 50);
        game.Backend.World.Switches.NextState = ResponeState.UNSUCCESS;
        Shown<ClanCreate>().OnCreateClanClick();
        Settle();
        AssertToast("unsuccess");

        Tap("team_button_icon");
        Tap(ClanIconPopup.Existing!.IconItems[4]);
        Tap("info_popup_button_ok");
        game.HoldReplies();
        Tap("team_button_create", "team_button_create");
        Assert.Equal((2000, 2), (Me.Coin, game.Sent(WSCommand.CREATE_CLAN).Count));
        game.Backend.World.Switches.Release();
        Settle();
        Assert.Equal((1100, TeamTab.MyTeam, "abc"), (Me.Coin, page.SelectedTab(), Shown<MyTeam>().header.clanNameTxt.Text));
        Assert.Equal((true, 4, false, 50), (Clan.IsLeader, Clan.Icon, Clan.IsPublic, Clan.RequiredLevel));
    }

    [Fact]
    public void Editing_needs_a_change_and_discards_whatever_was_not_sent()
    {
        game.CreateTeam(waitsForOthers: false);
        Tap("team_button_edit");
        Assert.Equal([TeamTab.Chat, TeamTab.Edit, TeamTab.Join, TeamTab.Lives], Offered(page));
        Fill("Another", "Hi", 1);
        Tap("team_tab_join", "team_tab_myteam", "team_button_edit", "team_button_icon", "info_popup_button_ok", "team_button_save");
        AssertToast("plsmakechange");
        Form.clanNameInput.Text += " ";
        Tap("team_button_save");
        AssertToast("plsmakechange");

        game.DoubleClick(Form.teamType.btnNext);
        Tap("team_button_icon");
        Tap(ClanIconPopup.Existing!.IconItems[4]);
        Tap("info_popup_button_ok", "team_button_icon", "info_popup_button_ok", "team_button_save");
        Assert.Equal((1100, 4, TeamTab.MyTeam), (Me.Coin, Clan.Icon, page.SelectedTab()));
        Assert.Equal(("Rocket Crew", "Closed"), (Clan.ClanName, Shown<MyTeam>().header.typeTxt.Text));
    }

    [Fact]
    public void The_level_changes_while_a_button_is_held_and_anything_but_a_number_becomes_one()
    {
        var level = Form.requiredLevel;
        Tap(level.btnPrev);
        Assert.Equal(1, level.RequiredLevel);
        game.Runtime.Input.Feed(new PointerEvent(0, PointerPhase.Down, level.btnNext.WindowCenter));
        game.Run(level.btnNext.interval * 3.5f);
        game.Runtime.Input.Feed(new PointerEvent(0, PointerPhase.Up, level.btnNext.WindowCenter));
        game.Run(1);
        Assert.Equal((5, "5"), (level.RequiredLevel, level.inputRequiredLevel.Text));

        Tap(level.inputRequiredLevel);
        game.Paste("x");
        Assert.Equal((1, "1"), (level.RequiredLevel, level.inputRequiredLevel.Text));
        game.Paste("25");
        Assert.Equal(25, level.RequiredLevel);
    }

    [Fact]
    public void Tab_cycles_through_the_fields_and_typing_replaces_the_old_text()
    {
        Fill("", "Old", 7);
        Tap(Form.clanNameInput);
        game.Paste("abc");
        foreach (string words in new[] { "Hi", "25", "Bolts" })
        {
            game.Press(Key.Tab);
            game.Paste(words);
        }
        game.Runtime.Input.Feed(new KeyEvent(Key.Tab, WithShift: true));
        game.Paste("30");
        Assert.Equal(("Bolts", "Hi", 30), (Form.clanNameInput.Text, Form.clanSloganInput.Text, Form.requiredLevel.RequiredLevel));
    }

    [Fact]
    public void Enter_moves_through_the_fields_and_never_sends_the_form()
    {
        game.Press(Key.Tab);
        foreach (string words in new[] { "Bolts", "Hi", "25" })
        {
            game.Paste(words);
            game.Press(Key.Enter);
        }
        Settle();
        game.Press(Key.Enter);
        Settle();
        Assert.Equal(2000, Me.Coin);
        Tap(Form.teamType.btnNext);
        Tap("team_button_create");
        Assert.Equal(("Bolts", "Hi", 25, true), (Clan.ClanName, Clan.Slogan, Clan.RequiredLevel, Clan.IsPublic));
    }

    [Fact]
    public void Enter_sends_nothing_from_beneath_a_popup()
    {
        Fill("Bolts", "Hi", 25);
        Tap(Form.requiredLevel.inputRequiredLevel);
        ConfirmPopup.Instance!.Show("Title", "Text", null);
        Settle();
        game.Press(Key.Enter);
        Settle();
        Assert.Equal(2000, Me.Coin);
    }

    void Fill(string name, string slogan, int level) =>
        (Form.clanNameInput.Text, Form.clanSloganInput.Text, Form.requiredLevel.inputRequiredLevel.Text) = (name, slogan, $"{level}");
}
