using Velkora.Game.Teams;

namespace Velkora.Game.Tests.Week;

// What the player does on the team's page.
partial class Newcomer
{
    static ClanStatus Team => ClanStatus.Instance;
    static SceneObject TeamPage => MenuTeam.Existing!.Object;

    protected void JoinAnOpenTeam()
    {
        Tap("team_button_find");
        game.Until(() => FirstWithRoom() != null, what: "an open team");
        Tap(FirstWithRoom()!.btnJoin);
        game.Until(() => Team.ClanJoined);

        static ClanSearchItem? FirstWithRoom() => TeamPage.AllBelow<ClanSearchItem>()
            .FirstOrDefault(row => row.ClanData.isPublic && row.ClanData.memberNum < row.ClanData.clanSize);
    }

    protected void Say(string words) => InChat(chat =>
    {
        Tap("chat_button_write");
        Type(chat.inputField.Field, words);
        game.Press(Key.Enter);
        game.Until(() => WordsOn(chat.friendMessageManager).Contains(words), what: "the own line");
    });

    protected void GiveALife(int coins) => InChat(chat =>
    {
        Tap("chat_button_help");
        game.Until(() => Team.HelpCount == 1);
        game.Run(0.2f);
        purse.Earn(coins, chat);
    });

    /// <summary>Asks for a life, and finds the answer in the chat some minutes later.</summary>
    protected void AskForALifeAndTakeIt()
    {
        InChat(_ => Tap("chat_button_ask"));
        game.PassTime(TimeSpan.FromMinutes(5));
        InChat(_ => game.Until(() => Lives.ReceivedNum > 0));

        Tap("team_tab_lives");
        int before = Lives.Number;
        Tap("freelives_item_button_take");
        Assert.Equal(before + 1, Lives.Number);
    }

    protected void LeaveTeam()
    {
        Tap("team_tab_myteam", "team_button_leave", "confirm_popup_button_yes");
        game.Until(() => !Team.ClanJoined);
    }

    protected void CreateTeam(string name, string slogan, int coins)
    {
        Tap("team_tab_create");
        var form = TeamPage.GetBelow<ClanCreate>()!;
        Type(form.fields.clanNameInput, name);
        Type(form.fields.clanSloganInput, slogan);
        purse.Pay(coins, form);
        Tap("team_button_create");
        game.Until(() => Team.IsLeader && Team.ClanName == name);
    }

    void InChat(Action<ChatTab> action)
    {
        Tap("team_tab_chat");
        action(AwaitPopup<TeamPopup>().chatTab);
        Close<TeamPopup>();
    }
}
