using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>Desktop notifications. If the service behind them hangs, it blocks the caller for 25 seconds.</summary>
public static unsafe partial class SystemNotifications
{
    /// <summary>Shows a notification. Returns its ID, or 0 if the desktop doesn't show any.</summary>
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

    /// <summary>Shows a message box of Windows itself, which works even if SDL is missing, and waits until it is closed.</summary>
    public static void ShowMessageBox(string title, string text) => MessageBoxW(owner: 0, text, title, kind: 0);

    /// <summary>Sets the icon without which Windows shows no notification. It has to come from a file.</summary>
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
