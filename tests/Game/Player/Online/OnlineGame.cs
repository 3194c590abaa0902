using Velkora.Protocol;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Player;

/// <summary>Lets tests watch and control the connection between a game and its backend.</summary>
static class OnlineGame
{
    extension(RunningGame game)
    {
        public ScriptedSocket Socket => game.Host.Http.Sockets[^1];

        /// <summary>Returns the frames with this code that the game has sent over its socket.</summary>
        public List<string> Sent(string code) => game.Socket.Sent.FindAll(frame => frame.StartsWith($$"""{"c":"{{code}}" """.TrimEnd()));

        /// <summary>The player's level and coins, as the backend has them.</summary>
        public (int Level, int Coins) ServerProgress => game.Backend.Of(PlayerStatus.Instance.Id);

        /// <summary>Stops the backend from answering on the socket, so that only the test does.</summary>
        public void HoldReplies() => game.Backend.World.Switches.Hold();

        public void SendReply(string code, string payload = "{}", ResponeState state = ResponeState.SUCCESS)
        {
            game.Socket.SendToGame($$"""{"c":"{{code}}","s":{{(int)state}},"d":{{payload}}}""");
            game.Step();
        }

        /// <summary>Takes the backend offline, and lets the game notice.</summary>
        public void StopBackend()
        {
            game.Backend.Stop();
            game.Step();
        }
    }

    public static (int Level, int Coins) Of(this MemoryBackend backend, string id) =>
        (backend.World.Profiles.Find(id)!.Level, Json.Read<ServerData>(backend.World.Saves.Of(id)).Coin);

    /// <summary>Starts a game without scenes, and waits until its player is logged in.</summary>
    public static RunningGame Launch()
    {
        var game = RunningGame.Launch();
        game.UntilOnline();
        return game;
    }

    /// <summary>Returns the lost connections that were reported to the analytics.</summary>
    public static IEnumerable<string> ReportedLosses() =>
        from sent in ((RecordingAnalytics)ExternalServices.Instance.Analytics).Events
        where sent.Name == "g_lostConnection"
        select $"{sent.Parameters.First(parameter => parameter.Name == "internet_status").Value}";
}
