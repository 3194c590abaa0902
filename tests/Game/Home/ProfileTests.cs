using SkiaSharp;
using Velkora.Game.Home;
using Velkora.Game.Teams;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Home;

public sealed class ProfileTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(level: 3);

    public ProfileTests() => game.UntilOnline();

    static PlayerStatus Player => PlayerStatus.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_picture_and_name_only_apply_once_they_are_confirmed()
    {
        var home = game.GoHome();
        game.Tap(game.Runtime.Scenes.Find<UserInfo>()!.avatarBtn);
        var popup = TryOn(avatar: 5, frame: 2);
        game.Tap(popup.btnClose!);
        Assert.Equal(0, Player.FrameAvatar);

        TryOn(avatar: 3, frame: 1);
        game.Tap("avatar_popup_button_rename");
        game.Tap("name_popup_button_ok");
        Assert.Equal(["text_popup_text_havenotname"], game.Toasts());
        game.Tap(InputNamePopup.Existing!.inputField);
        game.Paste("ねじ Captain\nof all the Nuts");
        game.Tap("name_popup_button_ok");
        game.Tap("avatar_popup_button_save");
        game.Until(() => popup.DoneHidden);
        game.Tap(EditProfilePopup.Existing!.btnClose!);
        game.Until(() => home.IsShowing);
        var face = game.Runtime.Scenes.Find<UserInfo>()!.avatarIcon.icon.Picture;
        Assert.Equal(MenuSpriteManager.Instance!.GetAvatarIconSprite(3), face);

        game.Restart();
        Assert.Equal((1003, "ねじ Captain of a", true), (Player.FrameAvatar, Player.PlayerName, Player.HasRename));

        EditAvatarPopup TryOn(int avatar, int frame)
        {
            game.Tap("profile_popup_button_edit");
            var shown = game.Await<EditAvatarPopup>();
            Assert.Equal((0, 0), (shown.picker.selectedAvatarIndex, shown.picker.selectedFrameIndex));
            game.Tap(shown.picker.avatarGroup.Children[avatar].Object.Get<Button>()!);
            game.Tap("avatar_popup_button_frame");
            game.Step();
            game.Tap(shown.picker.frameGroup.Children[frame].Object.Get<Button>()!);
            return shown;
        }
    }

    [Fact]
    public void The_profile_popup_shows_the_player_who_was_requested_last()
    {
        var asked = new AwaitedReply(new ReadLeaderboardReq(""), Connection.MaxRequestTime);
        game.Until(() => asked.IsDone);
        var (first, second) = ((ReadLeaderboardRes)asked.Reply).d.arr is [var one, var other, ..] ? (one, other) : default;
        var popup = PlayerInfoPopup.Create();
        game.Backend.World.Switches.Hold();
        popup.Show(first.id);
        popup.Show(second.id);
        game.Run(0.5f);
        Assert.Equal(("........", true), (popup.card.Name.Text, popup.objLoading.Active));
        game.Backend.World.Switches.Release();
        game.Until(() => !popup.objLoading.Active);
        Assert.Equal((second.id, PlainName.Of(second.n), $"{second.lv}"),
            (popup.PlayerData!.id, popup.card.Name.Text, popup.card.Level.Text));

        popup.ShowFakeProfile("fakeId_3", "", 1002, addLevel: 7);
        game.Until(() => !popup.objLoading.Active);
        Assert.Equal(("Unnamed", "7"), (popup.card.Name.Text, popup.card.Level.Text));

        game.Backend.World.Switches.Hold();
        popup.Show(first.id);
        game.Until(() => !popup.objLoading.Active, seconds: RequestGate.TimeoutSeconds + 1);
        Assert.Equal(["text_popup_text_problemwithinternet"], game.Toasts());
        Assert.Equal((true, "..."), (popup.isShowed, popup.card.Level.Text));
    }

    [Theory]
    [InlineData("https://pictures.example/me", 64, true)]
    [InlineData("https://pictures.example/me", 4000, false)]
    [InlineData("https://pictures.example/me", 0, false)]
    [InlineData("http://pictures.example/me", 64, false)]
    [InlineData("file:///etc/hostname", 64, false)]
    public void A_picture_from_the_web_is_only_shown_and_kept_if_it_is_safe(string address, int width, bool isTaken)
    {
        using var pixels = new SKBitmap(Math.Max(1, width), 8);
        byte[] bytes = width > 0 ? pixels.Encode(SKEncodedImageFormat.Png, 100).ToArray() : [1, 2, 3];
        var backend = game.Host.Http.Answer;
        game.Host.Http.Answer = call => call.Address == address ? new(200, bytes) : backend(call);
        var (shown, next) = (MainAvatar(), MainAvatar());
        shown.SetAvatar(address);
        game.Run(0.2f);
        next.SetAvatar("");
        Assert.All([shown, next], avatar => Assert.Equal(isTaken ? new Vector2(width, 8) : null, avatar.icon.Picture?.Size));
        Assert.Equal(!isTaken, game.Host.Messages().Exists(line => line.StartsWith("Error load image: ")));

        static AvatarIcon MainAvatar()
        {
            var avatar = PopupManager.Instance!.canvas.Rect.AddAvatar(100);
            avatar.isMainAvatar = true;
            return avatar;
        }
    }
}
