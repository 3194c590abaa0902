using Velkora.Game;
using Velkora.Game.Teams;
using Velkora.Protocol;

namespace Velkora.Bench;

/// <summary>
/// Measures a full chat, with short and long messages and requests for lives, while it is flung up and down in front of the home
/// screen.
/// </summary>
static class FlungChat
{
    const string Words = "Did anyone get the windmill open? The last plate drives me mad, and I have tried it from every side. ";

    public static void Measure()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Run(3);
        var popup = TeamPopup.Create();
        popup.Show();
        var chat = popup.chatTab;
        chat.msgTabs.ActiveDefaultTab((int)ChatDataType.Global);
        game.Run(3);
        chat.globalMessageManager.SetData([.. Enumerable.Range(0, 70).Select(Line)]);
        using var renderer = new OffscreenRenderer(game.Runtime);
        renderer.Show("drawn, full chat flung", 810, () => FlungRanks.Fling(game));
    }

    static MessageItemData Line(int number) => new()
    {
        msgType = number % 7 == 3 ? MsgType.Help : MsgType.Text,
        source = number % 4 == 0 ? MessageSource.FromUser : MessageSource.FromOther,
        avatarId = MenuSpriteManager.Instance!.GetRandomFrameAvatar(),
        playerName = $"Player {number}",
        time = MessageItem.GetCurrentTimeMilliseconds() - number * 200_000L,
        message = (Words + Words)[..(number % 10 == 0 ? MessageEntry.MaxTextLength : 10 + number * 37 % 70)],
        lives = number % 5,
    };
}
