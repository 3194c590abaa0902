using System.Diagnostics;

namespace Velkora.Tests;

/// <summary>Uses the desktop's mouse on this program's own window, in steps for a routine.</summary>
static class RealMouse
{
    public static IEnumerator Click(Vector2 at) => Mouse(at, "click 1");

    public static IEnumerator Drag(Vector2 way) =>
        Mouse(new(100, 620), $"mousedown 1 {string.Concat(Enumerable.Repeat($"sleep 0.03 {Step(way / 10)} ", 10))} sleep 0.5 mouseup 1");

    public static IEnumerator Mouse(Vector2 at, string action)
    {
        string window = $"search --onlyvisible --all --pid {Environment.ProcessId} --name .";
        using var hand = Process.Start("xdotool", $"{window} mousemove --window %1 {at.X:0} {at.Y:0} {action}");
        while (!hand.HasExited) yield return null;
        yield return Wait.RealSeconds(0.15f);
    }

    static string Step(Vector2 way) => $"mousemove_relative {way.X:0} {way.Y:0}";
}
