namespace Velkora.Game.Config;

/// <summary>
/// How texts are compared: four ways and their opposites, which ignore case, then the same eight again with matching case.
/// </summary>
public enum StringOp
{
    Exacts, Contains, StartsWith, EndsWith,
    NotExact, NotContains, NotStartsWith, NotEndsWith,
    MatchCaseExacts, MatchCaseContains, MatchCaseStartsWith, MatchCaseEndsWith,
    MatchCaseNotExact, MatchCaseNotContains, MatchCaseNotStartsWith, MatchCaseNotEndsWith,
}
