namespace Velkora.Backend;

/// <summary>
/// Aborts a request and undoes its changes. The reply contains <see cref="State"/> on a socket, and <see cref="Status"/> to a POST
/// request.
/// </summary>
sealed class Refusal : Exception
{
    public Refusal(ResponeState state) => State = state;

    public Refusal(HttpResStatus status) => Status = status;

    public ResponeState State { get; } = ResponeState.ERROR;
    public HttpResStatus Status { get; } = HttpResStatus.ERROR;

    public static Refusal Malformed() => new(ResponeState.INVALID_PARAM);

    public static void Unless(bool isWellFormed)
    {
        if (!isWellFormed) throw Malformed();
    }

    public static void If(bool isRefused, ResponeState state)
    {
        if (isRefused) throw new Refusal(state);
    }
}
