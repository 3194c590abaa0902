namespace Velkora.Game.Director;

/// <summary>What it would take to fill a new box of one colour. Only valid for one choice.</summary>
public class Solution
{
    /// <summary>The score of a colour that is out of the question because it already has an open box.</summary>
    public const int Unassigned = -100;

    const int Prepared = 100;

    /// <summary>A pool of unused solutions. They hold no data, so all games on a thread can share them.</summary>
    [ThreadStatic] static Stack<Solution>? spares;

    /// <summary>The screws that the box would take from the model, the shallowest first.</summary>
    public List<SScrew> screws = [];

    public MyColor? color;

    /// <summary>The deepest layer of these screws, and the total weight of their layers.</summary>
    public int maxLayerCount, layerScore;

    /// <summary>The number of other screws that must come out first, and the total weight of their layers.</summary>
    public int preCount, preScore;

    public int difficultyScore;

    /// <summary>Whether the box can be filled before the free spots run out.</summary>
    public bool isSolvable;

    /// <summary>The number of screws that would come from the free spots.</summary>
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

    /// <summary>
    /// Whether the box looks feasible to the player: at least one screw is on <paramref name="minLayer"/> or above, and none is below
    /// <paramref name="maxLayer"/>.
    /// </summary>
    public bool IsRealistic(int minLayer, int maxLayer) =>
        screws.Count == 0 || (screws.Exists(screw => screw.layer <= minLayer) && screws.TrueForAll(screw => screw.layer <= maxLayer));

    void Reset()
    {
        (screws, color, isSolvable, takeFromFree) = ([], null, false, 0);
        maxLayerCount = layerScore = preCount = preScore = -1;
        difficultyScore = Unassigned;
    }
}
