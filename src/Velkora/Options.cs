using System.Globalization;

namespace Velkora;

/// <summary>The command line asks for something that can't be.</summary>
sealed class OptionException(string message) : Exception(message);

/// <summary>What the command line asks for.</summary>
sealed record Options
{
    public const string Help = """
        Velkora 3D

        Usage: Velkora [options]

          --level N        play this level, with a player of its own who is forgotten at the end
          --language LL    speak this language from now on, such as de or ja
          --data DIR       keep the player's data in this folder
          --server ADDRESS play on the backend at this address, and start none
          --size WxH       open the window with this size in points, such as 540x960
          --seconds N      end by itself after so many seconds
          --picture FILE   write the last frame as a PNG picture when the game ends
          --debug          for testers: F1 opens a panel with levels, cheats and bots
          --help           show this text
        """;

    /// <summary>Windows beyond this size crash some drivers.</summary>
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
                default: throw new OptionException($"There is no option {name}. --help lists them all.");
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
                    ? number : throw new OptionException($"{name} can't be {arguments[i]}.");
        }
        return options;
    }

    /// <summary>The player's token goes there, so it leaves this machine only encrypted.</summary>
    static Uri Address(string text) =>
        Uri.TryCreate(text.Contains("://") ? text : "http://" + text, UriKind.Absolute, out var address)
        && address is ({ Scheme: "https" } or { Scheme: "http", IsLoopback: true }) and { UserInfo: "", Query: "", Fragment: "" }
            ? address
            : throw new OptionException($"--server can't be {text}: it takes an address on this machine, or one with https.");
}
