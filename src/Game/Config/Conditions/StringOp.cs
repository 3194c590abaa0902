namespace Velkora.Game.Config;

/// <summary>How a text is compared: four ways, their opposites, and the same eight with regard to capital letters.</summary>
public enum StringOp
{
    Exacts, Contains, StartsWith, EndsWith,
    NotExact, NotContains, NotStartsWith, NotEndsWith,
    MatchCaseExacts, MatchCaseContains, MatchCaseStartsWith, MatchCaseEndsWith,
    MatchCaseNotExact, MatchCaseNotContains, MatchCaseNotStartsWith, MatchCaseNotEndsWith,
}
