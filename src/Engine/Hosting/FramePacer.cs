using System.Diagnostics;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>Starts frames at even intervals, at most sixty a second.</summary>
sealed unsafe class FramePacer
{
    const double MaxFramesPerSecond = 60;

    readonly GlWindow window;
    double frame, due = Now, began = Now;
    bool followsScreen;

    public FramePacer(GlWindow window)
    {
        this.window = window;
        FollowScreen();
    }

    static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    /// <summary>Synchronises frames with the screen where possible, so that each is shown for the same number of refreshes.</summary>
    public void FollowScreen()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window.Handle));
        double rate = mode == null ? 0 : mode->refresh_rate;
        (int refreshes, double frames) = Choose(rate);
        followsScreen = SDL_GL_SetSwapInterval(refreshes) && Math.Abs(frames * refreshes - rate) < 1;
        frame = 1 / (followsScreen ? frames : MaxFramesPerSecond);
    }

    /// <summary>Waits until the next frame may begin, and returns the seconds since the last one began.</summary>
    /// <param name="isPrecise">
    /// Keeps the processor busy for the last moment of the wait, which is worth it only while something moves.
    /// </param>
    public double Next(bool isPrecise)
    {
        double last = began, tolerance = followsScreen ? frame / 8 : 0, now = Now;
        began = due += frame;
        if (due - now > tolerance) Delay((ulong)((due - now) * 1e9), isPrecise);
        else if (now - due > tolerance)
        {
            began = now;
            due = followsScreen ? now : Math.Max(due, now - frame);
        }
        return began - last;
    }

    static void Delay(ulong nanoseconds, bool isPrecise)
    {
        if (isPrecise) SDL_DelayPrecise(nanoseconds);
        else SDL_DelayNS(nanoseconds);
    }

    /// <summary>
    /// Returns the least number of refreshes that each frame stays on a screen with this rate in Hz, and the number of
    /// frames to draw per second.
    /// </summary>
    internal static (int Refreshes, double Frames) Choose(double rate)
    {
        int refreshes = Math.Max(1, (int)Math.Ceiling(rate / (MaxFramesPerSecond + 1)));
        if (rate / refreshes < 48) refreshes = 1;
        return (refreshes, rate > 0 ? Math.Min(rate / refreshes, MaxFramesPerSecond) : MaxFramesPerSecond);
    }
}
