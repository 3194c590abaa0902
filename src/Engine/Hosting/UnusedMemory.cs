using System.Runtime.InteropServices;
using SkiaSharp;

namespace Velkora.Engine.Hosting;

/// <summary>The memory that holds nothing any more, which .NET and the C library keep for later.</summary>
public static partial class UnusedMemory
{
    /// <summary>Gives it back to the system. That takes about as long as a frame, so it wants a moment when nothing moves.</summary>
    public static void Release()
    {
        SKGraphics.PurgeResourceCache();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux()) return;
        try { Trim(0); }
        catch (TypeLoadException) { } // not every Linux has glibc
    }

    /// <summary>The C library never does it by itself between two blocks that are still in use.</summary>
    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
