using System.Globalization;
using System.Runtime.CompilerServices;

namespace Velkora.Tests;

/// <summary>Makes the tests write numbers as the programs do: always in the same way, whatever this computer's language.</summary>
static class Culture
{
    [ModuleInitializer]
    internal static void Set() => CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
