using System.Runtime.CompilerServices;
using Velkora.Game;
using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;
using Velkora.Services.Analytics;
using Velkora.Services.Attribution;
using Velkora.Services.Links;
using Velkora.Services.Notifications;
using Velkora.Services.Store;

namespace Velkora.Harness;

/// <summary>
/// The whole game without a window, for tests and exhibits, with everything that a player can do to it. It starts with a new player and a
/// backend of its own. When it is disposed, it rethrows the first exception that either of them has logged, unless the log has been read
/// since.
/// </summary>
public sealed class RunningGame : IDisposable
{
    /// <summary>How long <see cref="Until"/> waits by default.</summary>
    const float TimeoutSeconds = 30;

    readonly DirectoryInfo data = Directory.CreateTempSubdirectory("velkora-");
    readonly string? content;
    Action<HeadlessHost>? arrange;
    bool hasScenes;

    RunningGame(Action<HeadlessHost>? arrange, string? content)
    {
        this.arrange = arrange;
        this.content = content;
        Host = NewHost();
    }

    /// <summary>The device that the game runs on. A restart replaces it.</summary>
    public HeadlessHost Host { get; private set; }

    public Runtime Runtime => Host.Runtime;

    public string DataFolder => data.FullName;

    /// <summary>
    /// The built-in backend, which survives a restart. To play against another one, make that serve the host while arranging the start.
    /// </summary>
    public MemoryBackend Backend { get; } = new();

    /// <summary>The ad network, which shows nothing until it is told to.</summary>
    public ScriptedAds Ads => (ScriptedAds)ExternalServices.Instance.Ads;

    /// <summary>The store, whose question can be answered here without a tap.</summary>
    public TestStore Store => (TestStore)ExternalServices.Instance.Store;

    /// <summary>
    /// The notifications that the desktop is showing. It only gets those that fall due while the game is in the background.
    /// </summary>
    public IReadOnlyList<Notification> Notifications => ((RecordingNotifications)ExternalServices.Instance.Notifications).Shown;

    /// <summary>Starts the game as the program does, and waits until the player can begin.</summary>
    /// <param name="coins">Replaces the coins that a new player gets.</param>
    /// <param name="arrange">Sets up the environment before each start: the clock, the window, servers and services.</param>
    /// <param name="lessons">
    /// Whether boosters and events that are new at this level are taught. Otherwise, the player knows them all.
    /// </param>
    /// <param name="offers">Whether the starter pack and the removal of ads are offered when they are due.</param>
    /// <param name="content">The content folder. By default, it is the one beside the program, where tests have frozen records.</param>
    public static RunningGame Start(int level = 1, int? coins = null, Action<HeadlessHost>? arrange = null,
        bool lessons = false, bool offers = false, string? content = null)
    {
        return Begin(arrange, content, game =>
        {
            if (level != 1) PlayerStatus.Instance.SetLevel(level);
            if (level != 1 && !lessons) SkipBoosterLessons();
            if (!lessons) SkipEventLessons();
            if (!offers) SkipOffers();
            if (coins != null) PlayerStatus.Instance.SetCoin("Start", coins.Value);
            game.OpenFirstScene();
        });
    }

    /// <summary>Builds only what lives as long as the game: no scene is open, and no frame has run.</summary>
    public static RunningGame Launch(Action<HeadlessHost>? arrange = null) => Begin(arrange, content: null, _ => { });

    /// <summary>Closes the game and starts it again in the same way, with everything that it has saved.</summary>
    /// <param name="after">How long the game stays closed.</param>
    /// <param name="arrange">Sets up the environment from now on, if it has changed.</param>
    /// <param name="meanwhile">What happens to its files while it is closed.</param>
    public void Restart(TimeSpan after = default, Action<HeadlessHost>? arrange = null, Action? meanwhile = null)
    {
        var (before, pace) = (Host.Device, Host.Pace);
        Host.Dispose();
        meanwhile?.Invoke();
        this.arrange = arrange ?? this.arrange;
        Host = NewHost();
        Host.Pace = pace;
        KeepTime();
        Arrange();
        if (arrange == null) KeepTime(); // the old callback may have set the time of the first start
        AppScene.Build();
        if (hasScenes) OpenFirstScene();

        void KeepTime() => (Host.Device.UtcNow, Host.Device.UtcOffset) = (before.UtcNow + after, before.UtcOffset);
    }

    public void Step() => Host.Step();

    /// <summary>Lets this many seconds pass, frame by frame.</summary>
    public void Run(float seconds) => Host.Run(seconds);

    /// <summary>
    /// Lets seconds or days pass. Up to a minute is played frame by frame. Anything longer passes at once, as for a player who looks
    /// away, except for its last second, which is played so that the timers notice.
    /// </summary>
    public void PassTime(TimeSpan span)
    {
        var played = span.TotalMinutes <= 1 ? span : TimeSpan.FromSeconds(1);
        var end = Host.Device.UtcNow + span;
        Host.Device.Advance(span - played);
        Runtime.RunFrame((span - played).TotalSeconds);
        Run((float)played.TotalSeconds);
        Host.Device.Advance(end - Host.Device.UtcNow); // frames don't add up to it exactly
        Runtime.RunFrame(0);
    }

    /// <summary>Runs frames until the condition is met, and throws if that takes too long.</summary>
    public void Until(Func<bool> condition, float seconds = TimeoutSeconds, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (double end = Runtime.Clock.RealTime + seconds; !condition(); Step())
            if (Runtime.Clock.RealTime >= end) throw new TimeoutException($"Waited {seconds} s for {what}, but saw {OnScreen()}");
    }

    /// <summary>Waits until the player is logged in, and the game and the backend have settled whose progress counts.</summary>
    public void UntilOnline()
    {
        Until(() => SignInManager.Instance!.IsLoggedIn, what: "the login");
        Run(0.2f);
    }

    /// <summary>Leaves the level at no cost, and waits until home has slid in.</summary>
    public HomeManager GoHome()
    {
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        Until(() => SceneLoader.Instance.IsMenuScene && HomeManager.Existing is { IsShowing: true }, what: "home");
        Step();
        return HomeManager.Existing!;
    }

    /// <summary>Whether a popup of this type is open and not already closing. Doesn't create one.</summary>
    public bool Shows<TPopup>() where TPopup : BasePopup => PopupManager.Instance!.popupStacks.Exists(popup => popup is TPopup);

    /// <summary>Waits until a popup of this type is fully open, so that its controls take taps.</summary>
    public TPopup Await<TPopup>() where TPopup : BasePopup
    {
        Until(() => Open() is { DoneShow: true }, what: typeof(TPopup).Name);
        return Open()!;

        static TPopup? Open() => PopupManager.Instance!.popupStacks.OfType<TPopup>().LastOrDefault();
    }

    /// <summary>Waits until a finger can reach the button with this text, and returns it.</summary>
    public Button AwaitButton(string textKey)
    {
        Until(() => BoardPlay.FindButton(textKey) != null, what: $"a button \"{textKey}\" that can be tapped");
        return BoardPlay.FindButton(textKey)!;
    }

    /// <summary>Taps the button with this text, as soon as a finger can reach it.</summary>
    public void Tap(string textKey) => Host.Tap(AwaitButton(textKey));

    /// <summary>Taps the centre of an element now, or whatever covers it there.</summary>
    public void Tap(Element element) => Host.Tap(element);

    /// <summary>Clicks an element twice, as many people do everywhere, even where a single click is enough.</summary>
    /// <param name="pause">The seconds between the two clicks.</param>
    public void DoubleClick(Element element, float pause = 0.2f)
    {
        var place = element.WindowCenter;
        Host.Tap(place);
        Run(pause);
        Host.Tap(place);
        Run(0.5f);
    }

    public void Drag(Vector2 from, Vector2 to)
    {
        const int Frames = 10;
        Feed(PointerPhase.Down, from);
        for (int frame = 1; frame <= Frames; frame++) Feed(PointerPhase.Move, Vector2.Lerp(from, to, (float)frame / Frames));
        Feed(PointerPhase.Up, to);

        void Feed(PointerPhase phase, Vector2 at)
        {
            Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, at));
            Step();
        }
    }

    public void Press(Key key)
    {
        Runtime.Input.Feed(new KeyEvent(key));
        Step();
    }

    /// <summary>Pastes into the text field that has the focus.</summary>
    public void Paste(string text)
    {
        Runtime.TextInput.Clipboard = text;
        Runtime.Input.Feed(new KeyEvent(Key.V, WithControl: true));
        Step();
    }

    /// <summary>Returns the text keys of the visible toasts.</summary>
    public string[] Toasts() => [.. Texts().Where(text => text.Object.GetAbove<TextPopup>() != null).Select(text => text.key)];

    /// <summary>Returns all active texts, whether they can be seen or are covered.</summary>
    public IEnumerable<LocalizedText> Texts() =>
        Runtime.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<LocalizedText>());

    public void Dispose()
    {
        try { Host.Dispose(); }
        finally
        {
            data.Delete(recursive: true);
            Backend.Dispose();
        }
    }

    /// <summary>Starts a game. If that fails, disposes it, so that the exception it has logged is thrown as the cause.</summary>
    static RunningGame Begin(Action<HeadlessHost>? arrange, string? content, Action<RunningGame> open)
    {
        var game = new RunningGame(arrange, content);
        try
        {
            game.Arrange();
            AppScene.Build();
            open(game);
            return game;
        }
        catch
        {
            game.Dispose();
            throw;
        }
    }

    static void SkipBoosterLessons()
    {
        for (var booster = ItemID.DrillBooster; booster <= ItemID.HammerBooster; booster++)
            BoosterStatus.Instance.GetBoosterData(booster).UnlockShowed = true;
    }

    static void SkipEventLessons()
    {
        PlayerStatus.Instance.ShowTutPiggyBank = true;
        DailyTaskStatus.Instance.UnlockShowed = true;
    }

    static void SkipOffers()
    {
        RemoveAdsData.Instance.FirstWatched = true;
        StarterPackData.Instance.LastShowTime = DateTime.MaxValue;
    }

    /// <summary>Describes the scene and its popups, from the bottom up.</summary>
    static string OnScreen()
    {
        var popups = PopupManager.Existing?.popupStacks.Select(popup => popup.Name) ?? [];
        return string.Join(" under ", popups.Prepend($"{SceneLoader.Existing?.curScene}"));
    }

    HeadlessHost NewHost() => new(data: DataFolder, content: content);

    void Arrange()
    {
        ExternalServices.Instance.Analytics = new RecordingAnalytics();
        ExternalServices.Instance.Attribution = new RecordingAttribution();
        ExternalServices.Instance.Links = new RecordingLinks();
        ExternalServices.Instance.Ads = new ScriptedAds();
        Backend.Serve(Host);
        arrange?.Invoke(Host);
    }

    void OpenFirstScene()
    {
        hasScenes = true;
        SceneLoader.Instance!.Init();
        Until(() => IsOpen() || Shows<InfoPopup>(), what: "the first scene, or a notice that keeps the player out");
        Run(1); // for everything that is still sliding in

        static bool IsOpen() => !SceneLoader.Instance!.IsLoading && UIManager.Existing is not { UIShowCompleted: false };
    }
}
