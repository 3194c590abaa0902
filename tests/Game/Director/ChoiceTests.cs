using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Tests.Board;
using static Velkora.Game.Director.AlgorithmCompromise;
using static Velkora.Game.Director.AlgorithmPeriod;

namespace Velkora.Game.Tests.Director;

public sealed class ChoiceTests
{
    /// <summary>
    /// The colours to choose from, each with its score, its layer and the number of screws in the way. "!" can't be solved, and "+"
    /// takes a screw from the free spots.
    /// </summary>
    const string Offer = "N 1 0 0 +, Y 3 0 0, G 13 1 1, R 23 1 2, P 114 2 3, B 14 1 3 !, A 1200 3 6 !";

    const int Any = int.MaxValue, Untouched = 7;

    static readonly ColorMap<int> mostlyYellow = new() { [MyColor.YELLOW] = 9 };

    public delegate MyColor? Selector(ColorMap<Solution> solutions, ref int score);

    public static TheoryData<string, Selector, string> Selections => new()
    {
        { Offer, (all, ref d) => all.GetEasiestUnsolvableNextColor(ref d, 0, Any), "B 14" },
        { Offer, (all, ref d) => all.GetEasiestUnsolvableNextColor(ref d, 15, 20), "- 7" },
        { Offer, (all, ref _) => all.GetEasiestUnsolvableNextColor2(2, 3, 0, 6), "A 7" },
        { Offer, (all, ref d) => all.GetHardestUnsolvableNextColor(ref d, 0, Any), "A 1200" },
        { Offer, (all, ref d) => all.GetRealisticHardestUnsolvableNextColor(ref d, 0, Any, 3, 99), "B 14" },
        { Offer, (all, ref d) => all.GetRealisticEasiestUnsolvableNextColor(ref d, 0, Any, 0, 99), "- 7" },
        { Offer, (all, ref d) => all.GetHardestColor2(ref d, 0, 2, 0, 4), "P 114" },
        { Offer, (all, ref d) => all.ReleaseFreeSpot(ref d), "N 1" },
        { Offer, (all, ref d) => all.GetHardestSolvableNextColor(mostlyYellow, ref d, 10, 30, None), "R 23" },
        { Offer, (all, ref d) => all.GetHardestSolvableNextColor(mostlyYellow, ref d, 15, 20, None), "- 7" },
        { Offer, (all, ref d) => all.GetHardestSolvableNextColor(mostlyYellow, ref d, 15, 20, Harder), "R 23" },
        { Offer, (all, ref d) => all.GetHardestSolvableNextColor(mostlyYellow, ref d, 15, 20, Easier), "G 13" },
        { Offer, (all, ref d) => all.GetHardestSolvableNextColor(mostlyYellow, ref d, 200, 300, Harder), "P 114" },
        { Offer, (all, ref d) => all.GetHardestSolvableNextColor2(mostlyYellow, ref d, 0, 1, 0, -1, None), "- -100" },
        { Offer, (all, ref d) => EasiestSolvable(all, ref d, 10, 30), "G 0" },
        { Offer, (all, ref d) => EasiestSolvable(all, ref d, 200, 300), "P 1" },
        { "R 8 0 0, Y 5 0 0", (all, ref d) => all.GetHardestSolvableNextColor(mostlyYellow, ref d, 0, 10, None), "Y 5" },
        { "R 12 1 0, Y 12 1 0", (all, ref d) => all.GetHardestSolvableNextColor(mostlyYellow, ref d, 0, 20, None), "R 12" },
        { "R -3 0 0 +, Y -100 -1 -1", (all, ref d) => all.ReleaseFreeSpot(ref d), "- 7" },
        { "R -3 0 0 +, Y -100 -1 -1", (all, ref d) => all.GetHardestColor(ref d), "- -1" },
    };

    [Theory, MemberData(nameof(Selections))]
    public void A_selector_picks_its_colour_and_reports_its_score(string offer, Selector select, string expected)
    {
        int score = Untouched;
        Assert.Equal(expected, $"{PaperBoard.Say(select(Solutions(offer), ref score))} {score}");
    }

    /// <summary>
    /// The past has a letter for each earlier choice: "e" left the player an easy box, "h" a hard one that needs no grace.
    /// </summary>
    [Theory]
    [InlineData(Difficulty.Normal, FirstPeriod, "e", 5, "", "Y")]
    [InlineData(Difficulty.Normal, SecondPeriod, "e", 5, "", "R")]
    [InlineData(Difficulty.Normal, SecondPeriod, "hhh", 5, "", "Y")]
    [InlineData(Difficulty.Normal, SecondPeriod, "e", 3, "", "N")]
    [InlineData(Difficulty.Normal, SecondPeriod, "he", 3, "", "Y")]
    [InlineData(Difficulty.Normal, SecondPeriod, "e", 5, "poor moves", "B")]
    [InlineData(Difficulty.Normal, ThirdPeriod, "", 5, "", "Y")]
    [InlineData(Difficulty.Normal, ThirdPeriod, "e", 3, "", "N")]
    [InlineData(Difficulty.Normal, ThirdPeriod, "hhh", 3, "", "G")]
    [InlineData(Difficulty.Normal, FinalPeriod, "h", 5, "", "P")]
    [InlineData(Difficulty.Normal, FinalPeriod, "h", 5, "open box", "B")]
    [InlineData(Difficulty.Normal, FinalPeriod, "e", 2, "open box", "N")]
    [InlineData(Difficulty.Win, SecondPeriod, "e", 5, "poor moves", "Y")]
    [InlineData(Difficulty.Win, ThirdPeriod, "e", 5, "lost", "R")]
    [InlineData(Difficulty.EarlyLevel, FirstPeriod, "e", 2, "", "N")]
    [InlineData(Difficulty.Hard, ThirdPeriod, "e", 5, "lost, open box", "B")]
    [InlineData(Difficulty.Hard, ForthPeriod, "", 5, "lost", "B")]
    [InlineData(Difficulty.Hard, ForthPeriod, "e", 5, "lost, grace", "Y")]
    [InlineData(Difficulty.Hard, ThirdPeriod, "e", 3, "lost, helped", "R")]
    [InlineData(Difficulty.SuperHard, FirstPeriod, "", 5, "", "R")]
    [InlineData(Difficulty.SuperHard, SecondPeriod, "e", 3, "", "G")]
    [InlineData(Difficulty.SuperHard, ThirdPeriod, "e", 2, "", "N")]
    [InlineData(Difficulty.SuperHard, ThirdPeriod, "e", 5, "open box", "AB")]
    public void The_choice_depends_on_difficulty_period_earlier_choices_and_free_spots(
        Difficulty difficulty, AlgorithmPeriod period, string past, int freeSpots, string facts, string possible)
    {
        var seen = new SortedSet<string>();
        for (ulong seed = 0; seed < 10; seed++)
        {
            var board = new Situation(period, freeSpots, facts, new(seed)) { activeColors = mostlyYellow };
            (board.firstReachedLoseCon, board.GracePeriod) = (facts.Contains("lost"), facts.Contains("grace") ? 2 : 0);
            foreach (char step in past) board.StepsDiff.Add(new() { solutions = [new(default, 1, 2, step == 'e' ? 3 : 32, true)] });
            var color = new BoxChoice(board, Solutions(Offer), Strategy.Of(difficulty)!).Make();
            Assert.Equal((past.Length + 1, color), (board.StepsDiff.Count, board.StepsDiff[^1].solutions[^1].solutionColor));
            seen.Add(PaperBoard.Say(color));
        }
        Assert.Equal(possible, string.Concat(seen));
    }

    /// <summary>Makes this selector fit the table. It has no score to report, so its compromise is reported instead.</summary>
    static MyColor? EasiestSolvable(ColorMap<Solution> solutions, ref int report, int min, int max)
    {
        var compromise = Harder;
        var color = solutions.GetEasiestSolvableNextColor(ref compromise, min, max);
        report = (int)compromise;
        return color;
    }

    static ColorMap<Solution> Solutions(string offer)
    {
        var solutions = new ColorMap<Solution>();
        foreach (string[] words in offer.Split(", ").Select(entry => entry.Split(' ')))
            solutions[BoardGame.ColorOf(words[0][0])] = new()
            {
                color = BoardGame.ColorOf(words[0][0]),
                difficultyScore = int.Parse(words[1]),
                maxLayerCount = int.Parse(words[2]),
                screws = [new() { layer = int.Parse(words[2]) }],
                preCount = int.Parse(words[3]),
                isSolvable = words[^1] != "!",
                takeFromFree = words[^1] == "+" ? 1 : 0,
            };
        return solutions;
    }

    sealed class Situation(AlgorithmPeriod period, int freeSpots, string facts, RandomSource random) : BoardState(random)
    {
        public override IReadOnlyList<IBoxPlace> Boxes => facts.Contains("open box") ? [new SBox(MyColor.JADE, 0, BoxState.ACTIVE)] : [];
        public override int freeSpotLeft => freeSpots;
        public override int activeLevelObjectCount => 0;
        public override AlgorithmPeriod CurrentPeriod => period;

        public override ColorMap<int> GetFreeSpotsColor() => [];
        public override ColorMap<int> GetStorageColor() => [];
        public override bool ReachLoseCon() => firstReachedLoseCon && !facts.Contains("helped");
        public override bool DeservesPunishment(Difficulty judgedAs) => facts.Contains("poor moves");

        protected override Solution NewSolution() => new();
    }
}
