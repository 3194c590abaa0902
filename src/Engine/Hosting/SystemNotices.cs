using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>The small messages that the desktop shows beside all windows. A service that hangs blocks the caller for 25 s.</summary>
public static unsafe partial class SystemNotices
{
    /// <summary>Gives the number by which the desktop knows it, or 0 where nothing shows any.</summary>
    /// <param name="icon">A PNG picture.</param>
    public static uint Show(string title, string body, byte[] icon)
    {
        if (OperatingSystem.IsWindows()) SetHeaderIcon(icon);
        if (OperatingSystem.IsLinux()) body = body.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");
        using var picture = SKImage.FromEncodedData(icon);
        using var surface = new IconSurface(picture);
        return SDL_ShowNotification(title, body, surface.Handle, actions: 0, count: 0);
    }

    public static void Remove(uint number) => SDL_RemoveNotification(number);

    /// <summary>Shows it in a box of Windows itself, even where SDL is missing, and waits until that is closed.</summary>
    public static void ShowBox(string title, string text) => MessageBoxW(owner: 0, text, title, kind: 0);

    /// <summary>Windows shows nothing without one, and takes it only from a file.</summary>
    static void SetHeaderIcon(byte[] icon)
    {
        string file = Path.Combine(Path.GetTempPath(), $"{AppDomain.CurrentDomain.FriendlyName}-notice.png");
        File.WriteAllBytes(file, icon);
        SDL_SetStringProperty(SDL_GetGlobalProperties(), "SDL.notification.header_icon", file);
    }

    // SDL has these two, but its binding lacks them.
    [LibraryImport("SDL3", StringMarshalling = StringMarshalling.Utf8)]
    private static partial uint SDL_ShowNotification(string title, string message, SDL_Surface* image, nint actions, int count);

    [LibraryImport("SDL3")]
    private static partial byte SDL_RemoveNotification(uint notification);

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);
}
