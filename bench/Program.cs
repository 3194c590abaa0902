using System.Globalization;
using Velkora.Bench;

// Measures how the game performs on this machine: dotnet run --project bench [-- NAME...]
CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
if (args is [InWindow.Command, var which, var data])
{
    InWindow.Play(which, data);
    return;
}

(string Name, Action Measure)[] all =
[
    ("start", Start.Measure),
    ("window", InWindow.Measure),
    (LongSession.Name, LongSession.Measure),
    ("backend", BackendCosts.Measure),
    ("listeners", ListenerCosts.Measure),
    ("away", BackendOutage.Measure),
    ("events", EventCosts.Measure),
    ("toy", Frames.OfLargestToy),
    ("levels", LevelCosts.Measure),
    ("director", DirectorCosts.Measure),
    ("boosters", BoosterCosts.Measure),
    ("popup", Frames.OfPopup),
    ("home", HomeCosts.Measure),
    ("icons", HomeIcons.Measure),
    ("leaderboard", LeaderboardCosts.Measure),
    ("win", WinCosts.Measure),
    ("survival", SurvivalCosts.Measure),
    ("ranks", FlungRanks.Measure),
    ("chat", FlungChat.Measure),
    ("shop", FlungShop.Measure),
    ("season", FlungTrack.Measure),
    ("crowds", Frames.OfCrowds),
];
foreach (var (name, measure) in all)
    if (args.Length == 0 || args.Contains(name)) measure();
