using Velkora.Game.Tests.Analytics;
using Velkora.Game.Tests.Events;
using Velkora.Game.Tests.LevelFlow;
using Velkora.Game.Tests.Player;

namespace Velkora.Game.Tests;

/// <summary>What the tests do when they are started as a <see cref="KilledProgram"/>.</summary>
static class KilledPrograms
{
    static void Main(string[] arguments)
    {
        Action<string> work = arguments[1] switch
        {
            nameof(RewardJournalTests.WinRewards) => RewardJournalTests.WinRewards,
            nameof(KilledWriterTests.WriteChunks) => KilledWriterTests.WriteChunks,
            nameof(StoreTests.BuyPacks) => StoreTests.BuyPacks,
            nameof(SeasonPassTests.ClaimSeasons) => SeasonPassTests.ClaimSeasons,
            var unknown => throw new ArgumentException($"There is no work \"{unknown}\"."),
        };
        work(arguments[0]);
    }
}
