using System.Globalization;
using System.Runtime.InteropServices;

namespace Velkora.Backend;

/// <summary>Runs the backend on its own, so that several games can connect to it.</summary>
static class Program
{
    const int DefaultPort = 7433;

    static readonly string help = $"""
        The backend of Velkora 3D. It accepts connections from this machine only. Press Ctrl+C to stop it.

        Usage: Velkora.Backend [options]

          --port N     listen on this port instead of {DefaultPort}, or on any free one with 0
          --data DIR   keep accounts, saves and scores in this folder
          --help       show this help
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
        (ushort port, string folder) = (DefaultPort, Path.Combine(home, "Velkora 3D Backend"));
        foreach (string[] option in arguments.Chunk(2))
        {
            string name = option[0];
            if (name is not ("--port" or "--data")) throw new FormatException($"Unknown option {name}. Use --help to see them all.");
            if (option is not [_, not "" and var value]) throw new FormatException($"{name} needs a value.");
            if (name == "--data") folder = Path.GetFullPath(value);
            else if (!ushort.TryParse(value, out port)) throw new FormatException($"{value} isn't a valid value for {name}.");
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
        Console.WriteLine($"The backend is running. To play on it, start the game with --server {server.Address}");
        end.Wait();

        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            end.Set();
        }
    }
}
