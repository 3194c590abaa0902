using System.Globalization;
using System.Runtime.CompilerServices;

namespace Velkora.Tests;

/// <summary>The tests write numbers like the programs: in one way, whatever this computer's language.</summary>
static class Culture
{
    [ModuleInitializer]
    internal static void Set() => CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
