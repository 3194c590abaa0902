namespace Velkora.Protocol;

/// <summary>The outcome of a POST request.</summary>
public enum HttpResStatus
{
    UNKNOWN = -1,
    SUCCESS,
    ERROR,
    USER_NOT_FOUND,
    TOKEN_INVALID,
    AUTHENTICATION_FAIL,
    VERSION_OUTDATED,
    FORBIDDEN,
    USER_EXISTED,
    ACTION_INVALID,
    SERVER_MAINTAIN,
    OTHER_ACCOUNT_EXISTED,
}
