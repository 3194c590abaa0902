namespace Velkora.Protocol;

/// <summary>The outcome of a socket request.</summary>
public enum ResponeState
{
    SUCCESS,
    ERROR,
    LOGIN_REQUIRE,
    USER_NOT_ONLINE,
    RESTRICT_ACTION,
    INVALID_PARAM,
    DUPLICATE_TRANS,
    AUTHEN_FAIL,
    PERMISSION_DENIED,
    UNSUCCESS,
    REACHED_LIMIT,
}
