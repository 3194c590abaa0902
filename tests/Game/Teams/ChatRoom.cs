using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Game.Tests.Ui;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

/// <summary>A player who is online, with the chat on the screen. They lead a closed team, whose other member is Bo.</summary>
public abstract class ChatRoom : IDisposable
{
    protected const int WorldChannel = 0, TeamChannel = 2;

    private protected readonly RunningGame game = OnlineGame.Launch();
    private protected readonly Mate bo;
    protected readonly ChatTab chat;

    protected ChatRoom()
    {
        Team.CreateClan("Our team", "Hello", isPublic: false, requiredLevel: 1);
        Settle();
        bo = Applicant("Bo");
        chat = ChatTab.Build(game.Host.AddScreen().Add(Place.Fill()));
        chat.Show();
        Settle();
        View(MsgType.JoinClan).OnConfirmJoinRequest();
        Team.ReadClanInfo();
        Settle();
    }

    protected static ClanStatus Team => ClanStatus.Instance;
    protected static LifeObj Lives => PlayerStatus.Instance.lifeInfo;
    protected MessageItemManager List => chat.GetMessageManager((ChatDataType)chat.selectingTabIndex)!;
    protected List<MessageItemData> Lines => [.. List.Datas.Cast<MessageItemData>()];

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Settle() => game.Run(0.4f);

    protected void Reopen()
    {
        chat.Object.Active = false;
        chat.Object.Active = true;
        chat.Show();
        Settle();
    }

    /// <summary>Returns the lowest message of this type on the screen.</summary>
    protected MessageItem View(MsgType type) =>
        List.msgItems.Where(view => view.msgData.msgType == type).MaxBy(view => Lines.IndexOf(view.msgData))!;

    private protected Mate Applicant(string name)
    {
        var mate = new Mate(game, name);
        mate.Do(new AskJoinClanReq(Team.Id));
        return mate;
    }
}
