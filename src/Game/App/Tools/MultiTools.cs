using System.Diagnostics.CodeAnalysis;

namespace Velkora.Game.App;

public static class MultiTools
{
    public static bool InRangeArray<T>(int index, [NotNullWhen(true)] T[]? array) => index >= 0 && index < array?.Length;
}
