namespace Velkora.Game.Analytics;

/// <summary>Reads and writes flags and small numbers within 64-bit words. Invalid calls log an error and change nothing.</summary>
public static class BitwiseOperations
{
    const int LastBit = 63;

    public static bool IsBitSet(long number, int position) => IsValidPosition(position) && (number >> position & 1) == 1;

    public static long SetBit(long number, int position, bool set) =>
        !IsValidPosition(position) ? number : set ? number | 1L << position : number & ~(1L << position);

    /// <summary>Writes the low bits of a number into a range of bits, both ends included.</summary>
    public static long UpdateLong(long toNumber, long number, int fromPosition, int toPosition)
    {
        const string Call = nameof(UpdateLong);
        if (!ValidatePositions(fromPosition, toPosition, LastBit, Call)
            || !ValidateRangeOrder(fromPosition, toPosition, Call)
            || !ValidateBitCount(fromPosition, toPosition, LastBit + 1, Call)) return toNumber;
        long mask = (long)(ulong.MaxValue >> LastBit - (toPosition - fromPosition)) << fromPosition;
        return toNumber & ~mask | number << fromPosition & mask;
    }

    public static bool ValidatePositions(int from, int to, int maxPosition, string callName)
    {
        if (from < 0 || from > maxPosition)
            return Refuse($"ValidatePositions {callName} From Position {from} must be between 0 and {maxPosition}");
        if (to < 0 || to > maxPosition)
            return Refuse($"ValidatePositions {callName} To Position {to} must be between 0 and {maxPosition}");
        return true;
    }

    public static bool ValidateRangeOrder(int from, int to, string callName) =>
        from <= to || Refuse($"ValidateRangeOrder {callName} From {from} must be less than or equal to To {to}");

    public static bool ValidateBitCount(int from, int to, int maxBits, string callName) =>
        to - from + 1 <= maxBits || Refuse($"ValidateRangeOrder {callName} Cannot handle more than {maxBits} bits");

    static bool IsValidPosition(int position) =>
        position is >= 0 and <= LastBit || Refuse($"BitwiseOperations IsBitSet Position must be between 0 and 63. {position}");

    static bool Refuse(string reason)
    {
        Runtime.Current.Log.Error(reason);
        return false;
    }
}
