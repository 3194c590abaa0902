using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>Information about this computer. Unless a member says otherwise, anything unknown is 0 or empty.</summary>
public sealed class Machine
{
    public string SystemFamily => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "MacOSX" : "Linux";
    public string SystemVersion => RuntimeInformation.OSDescription;
    public string Name => Environment.MachineName;
    public string Model => $"PC {RuntimeInformation.OSArchitecture}";
    public string Processor => $"{RuntimeInformation.ProcessArchitecture}";
    public int ProcessorCount => Environment.ProcessorCount;
    public int MemoryMegabytes => SDL_GetSystemRAM();

    /// <summary>What draws the window. The interface is "Null" as long as there is no window.</summary>
    public (string Interface, string Name, string Vendor, string Version) Graphics { get; private set; } = ("Null", "", "", "");

    /// <summary>Returns the battery's charge from 0 to 1, or -1 if it is unknown.</summary>
    public unsafe (double Level, string Status) Battery()
    {
        int percent;
        string status = SDL_GetPowerInfo(null, &percent) switch
        {
            SDL_PowerState.SDL_POWERSTATE_ON_BATTERY => "Discharging",
            SDL_PowerState.SDL_POWERSTATE_CHARGING => "Charging",
            SDL_PowerState.SDL_POWERSTATE_CHARGED => "Full",
            _ => "Unknown",
        };
        return (percent < 0 ? -1 : percent / 100.0, status);
    }

    internal void ReadGraphics(GL gl) =>
        Graphics = ("OpenGLCore", gl.GetStringS(StringName.Renderer), gl.GetStringS(StringName.Vendor), gl.GetStringS(StringName.Version));
}
