namespace Velkora.Game.Config;

/// <summary>The layers of a formula, from its root down.</summary>
public enum ClauseType { AndOr, OrAnd, AndOrAnd, OrAndOr }

/// <summary>A formula of "and" and "or" over what a record tells. One that says nothing holds for all.</summary>
public class ConditionalClause<T> : IChecked
{
    /// <summary>Says which of the two roots counts.</summary>
    public ClauseType t;

    public OrClause<T> O = new();
    public AndClause<T> A = new();

    bool BeginsWithAnd => t is ClauseType.AndOr or ClauseType.AndOrAnd;

    public bool CheckClause(T? record) => Enum.IsDefined(t) && (BeginsWithAnd ? A.CheckAndClause(record) : O.CheckOrClause(record));

    /// <summary>Makes it a form of its type to fill in.</summary>
    public void Init()
    {
        int layer = t is ClauseType.AndOr or ClauseType.OrAnd ? 1 : 2;
        A = BeginsWithAnd ? new(layer) : new();
        O = BeginsWithAnd ? new() : new(layer);
    }

    public IEnumerable<string> Faults()
    {
        bool hasAnd = A.C.Count + A.A.Count > 0, hasOr = O.C.Count + O.O.Count > 0;
        if (BeginsWithAnd && hasOr && !hasAnd) yield return $"t: with {(int)t} only A counts, but the formula stands in O";
        if (!BeginsWithAnd && hasAnd && !hasOr) yield return $"t: with {(int)t} only O counts, but the formula stands in A";
    }
}

/// <summary>Whom an A/B test or a segment is for.</summary>
public sealed class PlayerStatusCondition : ConditionalClause<PlayerStatus>;
