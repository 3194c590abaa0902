namespace Velkora.Game.Director;

/// <summary>Picks a colour during one period.</summary>
public delegate MyColor? PeriodStrategy(BoxChoice choice);

/// <summary>
/// The limits for a new box: how deep its screws may be, how many others may be in their way, and how many free spots must be
/// left.
/// </summary>
public readonly record struct BoxLimits(int Layer, int Pre, int FreeLeft);

/// <summary>What sets one difficulty apart from the others. <see cref="BoxChoice"/> is the framework that all of them share.</summary>
public sealed record Strategy
{
    public static readonly Strategy Normal = new()
    {
        PunishesAs = Difficulty.Normal,
        Grace = (2, 3),
        First = choice => choice.EasyPick(),
        Second = choice => choice.AlternateAt10(patience: 5),
        Third = choice => choice.AlternateAt20(rest: new(1, 3, 2), first: new(1, 5, 2), push: new(2, 2, 2)),
        Final = choice => choice.FinalPick(new(2, 4, 1), choice.Trap),
    };

    public static readonly Strategy Hard = Normal with
    {
        ForcesLoss = true,
        Third = choice => choice.AlternateAt20(rest: new(1, 3, 2), first: new(1, 5, 2), push: new(2, 3, 1)),
    };

    public static readonly Strategy SuperHard = Hard with
    {
        Grace = null,
        First = choice => choice.SuperHardOpening(),
        Second = choice => choice.SuperHardMiddle(),
        Third = choice => choice.SuperHardLate(),
        Final = choice => choice.FinalPick(new(2, 4, 1), choice.SuperHardTrap),
    };

    public static readonly Strategy Easy = Normal with
    {
        PunishesAs = Difficulty.Easy,
        Grace = (3, 4),
        Third = choice => choice.AlternateAt20(rest: new(1, 2, 2), first: new(1, 5, 2), push: new(1, 3, 2)),
        Final = choice => choice.FinalPick(new(2, 3, 1), choice.Trap),
    };

    public static readonly Strategy Win = new()
    {
        Grace = (5, 6),
        First = choice => choice.EasyPick(),
        Second = choice => choice.EasyPick(),
        Third = choice => choice.AlternateAt10(patience: 5),
        Forth = choice => choice.AlternateAt20(rest: new(1, 2, 2), first: new(1, 4, 2), push: new(2, 2, 2)),
    };

    public static readonly Strategy EarlyLevel = Win with
    {
        ReleasesFirst = true,
        Third = choice => choice.AlternateAt10(patience: 6),
        Forth = null,
    };

    /// <summary>Whether to force a loss late in the attempt, with boxes that can't be filled.</summary>
    public bool ForcesLoss { get; init; }

    /// <summary>The entry of the punish table that is used to judge poor moves, or null to ignore them.</summary>
    public Difficulty? PunishesAs { get; init; }

    /// <summary>The range for how many easy boxes follow a choice that left the player nothing easy.</summary>
    public (int Least, int Most)? Grace { get; init; }

    /// <summary>Whether releasing a free spot comes before everything else when few are left.</summary>
    public bool ReleasesFirst { get; init; }

    public required PeriodStrategy First { get; init; }
    public required PeriodStrategy Second { get; init; }
    public required PeriodStrategy Third { get; init; }

    /// <summary>How to pick in the fourth and the final period. Where this is null, the previous period continues.</summary>
    public PeriodStrategy? Forth { get; init; }
    public PeriodStrategy? Final { get; init; }

    public static Strategy? Of(Difficulty difficulty) => difficulty switch
    {
        Difficulty.SuperHard => SuperHard,
        Difficulty.Hard => Hard,
        Difficulty.Normal => Normal,
        Difficulty.Easy => Easy,
        Difficulty.Win => Win,
        Difficulty.EarlyLevel => EarlyLevel,
        _ => null,
    };

    public PeriodStrategy In(AlgorithmPeriod period) => period switch
    {
        AlgorithmPeriod.FirstPeriod => First,
        AlgorithmPeriod.SecondPeriod => Second,
        AlgorithmPeriod.ThirdPeriod => Third,
        AlgorithmPeriod.ForthPeriod => Forth ?? Third,
        _ => Final ?? Forth ?? Third,
    };
}
