namespace Velkora.Game.Config;

/// <summary>The structure of a formula, layer by layer from its root.</summary>
public enum ClauseType { AndOr, OrAnd, AndOrAnd, OrAndOr }

/// <summary>A formula of "and" and "or" that is evaluated for a record. A new, empty one is true for every record.</summary>
public class ConditionalClause<T> : IChecked
{
    /// <summary>Determines which of the two roots is used.</summary>
    public ClauseType t;

    public OrClause<T> O = new();
    public AndClause<T> A = new();

    bool BeginsWithAnd => t is ClauseType.AndOr or ClauseType.AndOrAnd;

    public bool CheckClause(T? record) => Enum.IsDefined(t) && (BeginsWithAnd ? A.CheckAndClause(record) : O.CheckOrClause(record));

    /// <summary>Replaces the formula with a form of its type to fill in.</summary>
    public void Init()
    {
        int layer = t is ClauseType.AndOr or ClauseType.OrAnd ? 1 : 2;
        A = BeginsWithAnd ? new(layer) : new();
        O = BeginsWithAnd ? new() : new(layer);
    }

    public IEnumerable<string> Faults()
    {
        bool hasAnd = A.C.Count + A.A.Count > 0, hasOr = O.C.Count + O.O.Count > 0;
        if (BeginsWithAnd && hasOr && !hasAnd) yield return $"t: with {(int)t} only A counts, but the conditions are in O";
        if (!BeginsWithAnd && hasAnd && !hasOr) yield return $"t: with {(int)t} only O counts, but the conditions are in A";
    }
}

/// <summary>Decides which players an A/B test or a segment is for.</summary>
public sealed class PlayerStatusCondition : ConditionalClause<PlayerStatus>;
