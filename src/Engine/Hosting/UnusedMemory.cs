using System.Runtime.InteropServices;
using SkiaSharp;

namespace Velkora.Engine.Hosting;

/// <summary>Unused memory that .NET and the C library hold on to for later.</summary>
public static partial class UnusedMemory
{
    /// <summary>Returns the memory to the system. This takes about as long as a frame, so call it while nothing is moving.</summary>
    public static void Release()
    {
        SKGraphics.PurgeResourceCache();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux()) return;
        try { Trim(0); }
        catch (TypeLoadException) { } // not every Linux has glibc
    }

    /// <summary>Also releases memory between blocks that are still in use, which the C library never does on its own.</summary>
    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
