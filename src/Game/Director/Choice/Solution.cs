namespace Velkora.Game.Director;

/// <summary>What it would take to fill a new box of one colour. It lasts for one choice.</summary>
public class Solution
{
    /// <summary>The score of a colour that is out of the question, as it has an open box.</summary>
    public const int Unassigned = -100;

    const int Prepared = 100;

    /// <summary>Spares remember nothing, so all games of a thread can share them.</summary>
    [ThreadStatic] static Stack<Solution>? spares;

    /// <summary>Those that the box would take from the model, the shallowest first.</summary>
    public List<SScrew> screws = [];

    public MyColor? color;

    /// <summary>The deepest layer of its screws, and what all their layers weigh.</summary>
    public int maxLayerCount, layerScore;

    /// <summary>How many other screws must come out first, and what their layers weigh.</summary>
    public int preCount, preScore;

    public int difficultyScore;

    /// <summary>It can be filled before the free spots run out.</summary>
    public bool isSolvable;

    /// <summary>The screws that would come from the free spots.</summary>
    public int takeFromFree;

    public Solution() => Reset();

    public bool isValid => difficultyScore > Unassigned;

    static Stack<Solution> Spares => spares ??= [];

    public static void Init()
    {
        while (Spares.Count < Prepared) Spares.Push(new());
    }

    public static IEnumerator IE_Init()
    {
        Init();
        yield break;
    }

    public static Solution Spawn() => Spares.TryPop(out var spare) ? spare : new();

    public void Despawn()
    {
        Reset();
        Spares.Push(this);
    }

    public void AssignSolution(BoardState state, List<SScrew> screwList, int takeFromFree)
    {
        var blockers = screwList.Blockers();
        (screws, this.takeFromFree) = (screwList, takeFromFree);
        if (screws.Count > 0) color = screws[0].screwColor;
        maxLayerCount = screws.Count > 0 ? screws.Max(screw => screw.layer) : 0;
        layerScore = screws.LayerScore();
        (preCount, preScore) = (blockers.Count, blockers.LayerScore());
        difficultyScore = layerScore + preCount - takeFromFree;
        isSolvable = state.CanScrewsBeSolved(screws, saveWithNextBox: true);
    }

    public bool IsSolutionInRange(int minLayer, int maxLayer, int minPre, int maxPre) =>
        minLayer <= maxLayerCount && maxLayerCount <= maxLayer && minPre <= preCount && preCount <= maxPre;

    /// <summary>Whether it looks within reach: one of its screws lies as shallow as the one layer, and none below the other.</summary>
    public bool IsRealistic(int minLayer, int maxLayer) =>
        screws.Count == 0 || (screws.Exists(screw => screw.layer <= minLayer) && screws.TrueForAll(screw => screw.layer <= maxLayer));

    void Reset()
    {
        (screws, color, isSolvable, takeFromFree) = ([], null, false, 0);
        maxLayerCount = layerScore = preCount = preScore = -1;
        difficultyScore = Unassigned;
    }
}
