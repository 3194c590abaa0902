using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>The result of a plan: its row in the table, followed by its faults and everything that was left out.</summary>
public sealed class Report(Plan plan)
{
    public const string Head =
        "level                  mark      plates swing screws/plan colours shells/plan covered/plan triangles first try  "
        + $"{Handling.Head}  disassembly";

    static readonly Vector3 firstView = Vector3.Normalize(new(0.45f, 0.26f, 0.85f));

    readonly List<string> remarks = [];
    string figures = "";

    public Plan Plan => plan;
    public bool HasFaults { get; private set; }
    public int FirstTryWins { get; private set; }

    public IEnumerable<string> Lines =>
        [$"{plan.Number,3} {plan.Name,-18} {plan.Mark,-9} {figures}", .. remarks.Select(remark => $"      {remark}")];

    public void Note(string text) => remarks.Add(text);

    public void Fault(string text)
    {
        HasFaults = true;
        Note($"FAULT: {text}");
    }

    public void Measure(LevelData level)
    {
        var (graph, toy) = (ScrewGraph.Of(level.model), level.model.Build());
        int screws = toy.Screws.Count, swinging = toy.Plates.Count(plate => plate.DoesRotate);
        var (disassembly, handling) = (Disassembly.Of(level.model, graph), Handling.Of(level.model, graph));
        float covered = (float)graph.Blockers.Count(blockers => blockers.Length > 0) / screws;
        FirstTryWins = Trials.FirstTryWins(graph, level, plan.Number);
        figures = $"{toy.Plates.Count,6} {swinging,5} {screws,6}/{plan.Screws,-4} {level.model.Colors().Distinct().Count(),7} "
            + $"{disassembly.Shells,6}/{plan.Shells,-4} {100 * covered,7:0}/{100 * plan.Covered,-4:0} {ToyCheck.Triangles(toy),9} "
            + $"{FirstTryWins,7} %  {handling}  {disassembly}";
        if (!plan.IsOnCurve(screws, covered)) Note("its number of screws, or the share that is covered, is off the plan");
        if (toy.Screws.Where((screw, i) => graph.Blockers[i].Length == 0 && Vector3.Dot(screw.Up, firstView) > 0.3f).Count() < 8)
            Note("fewer than eight free screws show at the start");
        if (5 * level.model.parts.Where(part => part is not Block { IsBorrowed: true }).Sum(ScrewsOn) < screws)
            Note("less than a fifth of the screws are on its own bodies");
        if (swinging < 2) Note("fewer than two plates swing");
        foreach (string complaint in handling.Complaints) Note(complaint);
    }

    static int ScrewsOn(PartRecipe part) => part.plates.Sum(plate => plate.screws.Length);
}
