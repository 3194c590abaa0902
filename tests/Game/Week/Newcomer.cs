using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;
using Velkora.Services.Analytics;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Week;

/// <summary>
/// A player who opens the game for the first time, with its own ads, store and files. They only tap what a finger can reach, and wait
/// in vain if a popup comes that they don't expect. This file has what they do on every screen.
/// </summary>
public abstract partial class Newcomer : IDisposable
{
    protected static readonly DateTime monday = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Where to tap if any place will do to continue.</summary>
    static readonly Vector2 anywhere = new(40, 200);

    protected readonly RunningGame game;
    private protected readonly Purse purse = new(coins: 100);
    private protected readonly TestFolder testFolder = new();

    protected Newcomer()
    {
        ChangeRemoteFile("");
        game = RunningGame.Start(lessons: true, offers: true, arrange: host =>
        {
            host.Device.UtcNow = monday.AddHours(10);
            var services = ExternalServices.Instance;
            services.Ads = new HouseAds();
            services.Analytics = new EventFile(host.Runtime.DataFolder!);
            services.RemoteValues = new LocalRemoteValues { Server = () => LocalRemoteValues.Read(File.ReadAllText(RemoteFile)) };
        });
    }

    protected static PlayerStatus Me => PlayerStatus.Instance;
    protected DateTime Now => game.Host.Device.UtcNow;

    string RemoteFile => Path.Combine(testFolder, LocalRemoteValues.File);

    public void Dispose()
    {
        game.Dispose();
        testFolder.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Returns all words and numbers on a part of the screen.</summary>
    protected static string[] WordsOn(Component part) => [.. part.Object.AllBelow<Label>().Select(label => label.Text)];

    /// <summary>Replaces the file of remote values with the usual one, except for this entry.</summary>
    protected void ChangeRemoteFile(string entry)
    {
        var values = LocalRemoteValues.Read(new ContentFiles(ContentFiles.DefaultFolder).Text(LocalRemoteValues.File));
        foreach (var (key, value) in LocalRemoteValues.Read($"{{{entry}}}")) values[key] = value;
        File.WriteAllText(RemoteFile, Json.Write(values));
    }

    protected void Tap(params string[] textKeys)
    {
        foreach (string key in textKeys) Tap(game.AwaitButton(key));
    }

    /// <summary>Taps a button, once it has come to rest within reach.</summary>
    protected void Tap(Button button)
    {
        Vector2? before = null;
        game.Until(() => before == (before = button.WindowCenter) && BoardPlay.IsInReach(button), what: $"the button {button.Name}");
        game.Tap(button);
    }

    protected void Type(TextField field, string words)
    {
        game.Tap(field);
        game.Runtime.Input.Feed(new KeyEvent(Key.A, WithControl: true));
        game.Paste(words);
    }

    protected TPopup AwaitPopup<TPopup>() where TPopup : BasePopup
    {
        game.Until(() => Topmost() is TPopup { DoneShow: true }, what: typeof(TPopup).Name);
        return (TPopup)Topmost()!;

        static BasePopup? Topmost() => PopupManager.Instance!.popupStacks.LastOrDefault();
    }

    protected void Close<TPopup>() where TPopup : BasePopup
    {
        var popup = AwaitPopup<TPopup>();
        Tap(popup.btnClose!);
        game.Until(() => !popup.isShowed, what: $"the end of the {typeof(TPopup).Name}");
    }

    /// <summary>Watches an ad for as long as it asks.</summary>
    protected void WatchAd()
    {
        game.Until(() => game.Runtime.Scenes.Find<HouseAdScreen>() != null, what: "an ad");
        Tap(game.Runtime.Scenes.Find<HouseAdScreen>()!.Close);
    }

    protected void Buy(Button button, string price)
    {
        Assert.Contains(price, string.Join(' ', WordsOn(button)));
        Tap(button);
        Tap("teststore_button_buy");
    }

    /// <summary>Lets time pass with the game open.</summary>
    protected void WaitUntil(DateTime time) => game.PassTime(time - Now);

    protected void Restart(DateTime? at = null, Action? meanwhile = null)
    {
        AssertNoErrors();
        game.Restart(after: at - Now ?? default, meanwhile: meanwhile);
    }

    protected void AssertNoErrors() =>
        Assert.Equal("", string.Join('\n', game.Host.Lines.Where(line => line.Level >= LogLevel.Error || line.Error != null)));
}
