using System.ComponentModel;
using System.Diagnostics;

namespace Velkora.Services.Links;

/// <summary>Opens links with the desktop's own launcher. The link is passed as a single argument, and no shell interprets it.</summary>
public sealed class DesktopLinks : ILinks
{
    public bool Open(string link)
    {
        if (Link.Checked(link) is not { } safe) return false;
        try
        {
            using var opener = Process.Start(Opener(safe));
            return opener != null;
        }
        catch (Win32Exception error)
        {
            Runtime.Current.Log.Warning($"This system can't open links: {error.Message}");
            return false;
        }
    }

    static ProcessStartInfo Opener(string link) =>
        OperatingSystem.IsWindows() ? new(Path.Combine(Environment.SystemDirectory, "rundll32.exe"), ["url.dll,FileProtocolHandler", link])
        : new(OperatingSystem.IsMacOS() ? "/usr/bin/open" : "xdg-open", [link]);
}
