namespace Velkora.Engine.Tests.Hosting;

public class FramePacerTests
{
    [Theory]
    [InlineData(59.94, 1, 59.94)]
    [InlineData(60, 1, 60)]
    [InlineData(120, 2, 60)]
    [InlineData(144, 3, 48)]
    [InlineData(165, 3, 55)]
    [InlineData(30, 1, 30)]
    [InlineData(75, 1, 60)]     // every second refresh would be too few
    [InlineData(0, 1, 60)]      // the refresh rate is unknown
    public void Every_frame_lasts_equally_many_refreshes_if_that_leaves_enough_frames(
        double rate, int refreshes, double frames) =>
        Assert.Equal((refreshes, frames), FramePacer.Choose(rate));
}
