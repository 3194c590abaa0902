using System.Globalization;

namespace Velkora;

/// <summary>Thrown if the command line asks for something impossible.</summary>
sealed class OptionException(string message) : Exception(message);

/// <summary>The options from the command line.</summary>
sealed record Options
{
    public const string Help = """
        Velkora 3D

        Usage: Velkora [options]

          --level N        play this level without touching your save
          --language LL    set the language, such as de or ja
          --data DIR       keep your save in this folder
          --server ADDRESS use the backend at this address instead of starting one
          --size WxH       open the window at this size in points, such as 540x960
          --seconds N      quit after this many seconds
          --picture FILE   save the last frame as a PNG when the game quits
          --debug          let F1 open the debug panel, with levels, cheats and bots
          --help           show this help
        """;

    /// <summary>The largest width or height of the window, in points. Larger ones crash some drivers.</summary>
    const float LargestSide = 8192;

    public string DataFolder { get; private set; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Velkora 3D");

    public string? Language { get; private set; }
    public Uri? Server { get; private set; }
    public int? Level { get; private set; }
    public (int Width, int Height)? Size { get; private set; }
    public float? Seconds { get; private set; }
    public string? Picture { get; private set; }
    public bool IsDebug { get; private set; }
    public bool WantsHelp { get; private set; }

    public static Options Read(string[] arguments)
    {
        var options = new Options();
        for (int i = 0; i < arguments.Length; i++)
        {
            string name = arguments[i];
            switch (name)
            {
                case "--help" or "-h": options.WantsHelp = true; break;
                case "--debug": options.IsDebug = true; break;
                case "--language": options.Language = Value(); break;
                case "--level": options.Level = (int)Number(Value()); break;
                case "--data": options.DataFolder = Path.GetFullPath(Value()); break;
                case "--server": options.Server = Address(Value()); break;
                case "--picture": options.Picture = Path.GetFullPath(Value()); break;
                case "--seconds": options.Seconds = Number(Value()); break;
                case "--size": options.Size = Sides(Value()); break;
                default: throw new OptionException($"Unknown option {name}. Use --help to see them all.");
            }

            string Value() =>
                ++i < arguments.Length && arguments[i] != "" ? arguments[i] : throw new OptionException($"{name} needs a value.");

            (int, int) Sides(string text)
            {
                int cross = text.IndexOf('x');
                return ((int)Number(text[..Math.Max(cross, 0)], LargestSide), (int)Number(text[(cross + 1)..], LargestSide));
            }

            float Number(string text, float most = float.MaxValue) =>
                float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && number > 0 && number <= most
                    ? number : throw new OptionException($"{arguments[i]} isn't a valid value for {name}.");
        }
        return options;
    }

    /// <summary>
    /// Reads the backend's address. The player's token is sent there, so it has to be encrypted once it leaves this machine.
    /// </summary>
    static Uri Address(string text) =>
        Uri.TryCreate(text.Contains("://") ? text : "http://" + text, UriKind.Absolute, out var address)
        && address is ({ Scheme: "https" } or { Scheme: "http", IsLoopback: true }) and { UserInfo: "", Query: "", Fragment: "" }
            ? address
            : throw new OptionException($"{text} isn't a valid value for --server. Use an address on this machine, or one with https.");
}
