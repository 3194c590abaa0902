namespace Velkora.Game.Config;

/// <summary>A node of a formula. On layer 0 it contains comparisons, and on higher layers it contains clauses of the other kind.</summary>
public abstract class Clause<T> : IChecked
{
    /// <summary>The layer, counted from 0 for the lowest one.</summary>
    public int l;

    public List<Condition<T>> C = [];

    protected bool IsLeaf => l < 1;
    protected abstract bool HasClauses { get; }

    public IEnumerable<string> Faults()
    {
        if (IsLeaf && HasClauses) yield return "l: on layer 0 only C counts, so the clauses in it are ignored";
        if (!IsLeaf && C.Count > 0) yield return "l: above layer 0 the comparisons in C are ignored";
    }
}

/// <summary>True if everything in it is true, and therefore also if it is empty.</summary>
public sealed class AndClause<T> : Clause<T>
{
    public List<OrClause<T>> A = [];

    public AndClause() { }

    /// <summary>Creates a form to fill in, with one entry on each layer.</summary>
    public AndClause(int layer)
    {
        l = layer;
        if (IsLeaf) C.Add(new());
        else A.Add(new(layer - 1));
    }

    protected override bool HasClauses => A.Count > 0;

    public bool CheckAndClause(T? record) =>
        IsLeaf ? C.All(condition => condition.CheckCondition(record)) : A.All(clause => clause.CheckOrClause(record));
}

/// <summary>True if anything in it is true, and therefore never if it is empty.</summary>
public sealed class OrClause<T> : Clause<T>
{
    public List<AndClause<T>> O = [];

    public OrClause() { }

    /// <summary>Creates a form to fill in, with one entry on each layer.</summary>
    public OrClause(int layer)
    {
        l = layer;
        if (IsLeaf) C.Add(new());
        else O.Add(new(layer - 1));
    }

    protected override bool HasClauses => O.Count > 0;

    public bool CheckOrClause(T? record) =>
        IsLeaf ? C.Any(condition => condition.CheckCondition(record)) : O.Any(clause => clause.CheckAndClause(record));
}
