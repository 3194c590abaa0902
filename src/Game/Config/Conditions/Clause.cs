namespace Velkora.Game.Config;

/// <summary>A node of a formula. On layer 0 it joins comparisons, and above that clauses of the other kind.</summary>
public abstract class Clause<T> : IChecked
{
    /// <summary>The layer.</summary>
    public int l;

    public List<Condition<T>> C = [];

    protected bool IsLeaf => l < 1;
    protected abstract bool HasClauses { get; }

    public IEnumerable<string> Faults()
    {
        if (IsLeaf && HasClauses) yield return "l: on layer 0 only C counts, and the clauses in it are passed over";
        if (!IsLeaf && C.Count > 0) yield return "l: above layer 0 the comparisons in C are passed over";
    }
}

/// <summary>Holds when all that is in it does, and so also when it is empty.</summary>
public sealed class AndClause<T> : Clause<T>
{
    public List<OrClause<T>> A = [];

    public AndClause() { }

    /// <summary>A form to fill in, with one entry on each layer.</summary>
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

/// <summary>Holds when anything in it does, and so never when it is empty.</summary>
public sealed class OrClause<T> : Clause<T>
{
    public List<AndClause<T>> O = [];

    public OrClause() { }

    /// <summary>A form to fill in, with one entry on each layer.</summary>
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
