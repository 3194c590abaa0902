using System.Globalization;
using SkiaSharp;
using Velkora;
using Velkora.Game;
using Velkora.Game.Director;
using Velkora.Services.Notifications;

const string Icon = "icons/screw";

Terminal.ReportCrashes();
try
{
    var options = Options.Read(args);
    if (options.WantsHelp)
    {
        Terminal.ShowMessage(Console.Out, Options.Help);
        return 0;
    }
    using var backend = new BackendInUse(options); // disposed after the game, because it receives the last saves
    using var game = Start(options, backend.Location);
    backend.Start();
    game.Run();
    if (options.Picture != null) Save(game.Picture(), options.Picture);
    return 0;
}
catch (Exception error) when (error is OptionException or NoWindowException or IOException or UnauthorizedAccessException)
{
    Terminal.ShowMessage(Console.Error, error.Message);
    return 1;
}

static WindowHost Start(Options options, ServerLocation? server)
{
    string language = CultureInfo.CurrentUICulture.Name;
    CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
    CultureInfo.CurrentUICulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;

    var content = new ContentFiles(ContentFiles.DefaultFolder);
    if (!Directory.Exists(content.Folder)) throw new DirectoryNotFoundException($"The game's content is missing: {content.Folder}");
    var chosen = Language(options.Language, content);

    var world = new RuntimeOptions
    {
        Device = new SystemClock(),
        Http = new NetworkHttp { Server = server },
        Seed = (ulong)Random.Shared.NextInt64(),
        Content = content,
        DataFolder = options.Level == null ? options.DataFolder : null,
        Language = language,
        Log = Terminal.Log(),
    };
    var game = new WindowHost(AppSettings.ProductName, options.Size, world, runtime =>
    {
        AnalyticsManager.sb_CanTrack = runtime.DataFolder != null;
        DebugOptions.IsOn = options.IsDebug;
        ExternalServices.Instance.Notifications = new DesktopNotifications(Icon);
        AppScene.Build();
        if (chosen != null) LocalizationManager.Instance.ChangeLaguage(chosen.Value);
        if (options.Level is { } level) PlayerStatus.Instance.SetLevel(CheckedLevel(level));
        SceneLoader.Instance!.Init();
        Task.Run(PhysicsWorld.WarmUp);
        if (options.Seconds is { } seconds) runtime.Routines.Start(QuitAfter(seconds));
    });
    game.SetIcon(game.Runtime.Get<Pictures>()[Icon].Image(128));
    return game;
}

static LanguageSetting? Language(string? code, ContentFiles content)
{
    if (code == null) return null;
    var known = LocalizationManager.Translated(content);
    return LanguageCode.Find(code) is { } language && known.Contains(language) ? language
        : throw new OptionException($"The game isn't available in {code}, only in {string.Join(", ", known.Select(LanguageCode.Of))}.");
}

static int CheckedLevel(int level)
{
    int last = LevelFileManager.Instance.maxLevel;
    return level <= last ? level : throw new OptionException($"There is no level {level}. Choose one from 1 to {last}.");
}

static IEnumerator QuitAfter(float seconds)
{
    yield return Wait.RealSeconds(seconds);
    Runtime.Current.Application.Quit();
}

static void Save(SKBitmap picture, string file)
{
    using var stream = File.Create(file);
    picture.Encode(stream, SKEncodedImageFormat.Png, 100);
}
