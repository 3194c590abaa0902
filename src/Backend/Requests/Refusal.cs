namespace Velkora.Backend;

/// <summary>Aborts a command and undoes its changes. Sockets receive the state, and POST requests the status.</summary>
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
