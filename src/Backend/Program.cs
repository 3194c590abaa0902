using System.Globalization;
using System.Runtime.InteropServices;

namespace Velkora.Backend;

/// <summary>The backend by itself, for several games to meet on.</summary>
static class Program
{
    const int UsualPort = 7433;

    static readonly string help = $"""
        The backend of Velkora 3D. It serves this machine only, until Ctrl+C ends it.

        Usage: Velkora.Backend [options]

          --port N     listen on this port instead of {UsualPort}; 0 takes a free one
          --data DIR   keep accounts, saves and scores in this folder
          --help       show this text
        """;

    static int Main(string[] arguments)
    {
        if (arguments.Any(argument => argument is "--help" or "-h"))
        {
            Console.WriteLine(help);
            return 0;
        }
        try
        {
            var (port, folder) = Read(arguments);
            Serve(port, folder);
            return 0;
        }
        catch (Exception error) when (error is FormatException or IOException)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }

    static (int Port, string Folder) Read(string[] arguments)
    {
        string home = Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        (ushort port, string folder) = (UsualPort, Path.Combine(home, "Velkora 3D Backend"));
        foreach (string[] option in arguments.Chunk(2))
        {
            string name = option[0];
            if (name is not ("--port" or "--data")) throw new FormatException($"There is no option {name}. --help lists them all.");
            if (option is not [_, not "" and var value]) throw new FormatException($"{name} needs a value.");
            if (name == "--data") folder = Path.GetFullPath(value);
            else if (!ushort.TryParse(value, out port)) throw new FormatException($"{name} can't be {value}.");
        }
        return (port, folder);
    }

    static void Serve(int port, string folder)
    {
        var options = new WorldOptions { Folder = folder, Country = Countries.OfThisMachine(), Seed = (ulong)Random.Shared.NextInt64() };
        options.Log.Written += line => Console.Error.WriteLine($"{DateTime.Now:HH:mm:ss} {line.Level}: {line.Text}");
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

        using var end = new ManualResetEventSlim();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var server = new Server(new SystemClock(), options, port);
        server.Start().GetAwaiter().GetResult();
        Console.WriteLine($"Play on it with --server {server.Address}");
        end.Wait();

        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            end.Set();
        }
    }
}
