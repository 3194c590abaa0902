using System.Runtime;
using Velkora.Engine.Drawing.OpenGl;

namespace Velkora.Bench;

/// <summary>Draws a game's frames off screen at 540 × 960, as fast as possible, until it is disposed.</summary>
sealed class OffscreenRenderer : IDisposable
{
    readonly GlWindow window = GlWindow.Offscreen(540, 960);
    readonly GlRenderer renderer;
    readonly Runtime runtime;

    public OffscreenRenderer(Runtime runtime) => (this.runtime = runtime).Renderer = renderer = new GlRenderer(window.Gl);

    /// <param name="frame">Runs one frame of the game.</param>
    public void Show(string what, int frames, Action frame)
    {
        var (clock, processor) = Figures.Cost(frames, () =>
        {
            frame();
            window.Gl.Finish();
        });
        Figures.Show(what, $"{1000 / clock:0} frames a second, {processor:0.0} ms of processor time each");
    }

    /// <summary>
    /// Returns the processor time of one frame on all cores, in milliseconds, without the JIT compiler's background work.
    /// </summary>
    public double ProcessorTime(Action frame)
    {
        var before = Spent();
        frame();
        window.Gl.Finish();
        return (Spent() - before).TotalMilliseconds;

        static TimeSpan Spent() =>
            Environment.CpuUsage.TotalTime - JitInfo.GetCompilationTime() + JitInfo.GetCompilationTime(currentThread: true);
    }

    public void Dispose()
    {
        runtime.Renderer = null;
        renderer.Dispose();
        window.Dispose();
    }
}
