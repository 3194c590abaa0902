namespace Velkora.Game.Analytics;

// Converts the way an ad ended into the result of the offer that it belonged to.
public sealed partial class WQAnalytic
{
    public enum ShowResult { Finished, Skipped }
    public enum OfferResult { Declined, Accepted, Ignored, Timeout, UnConditional }
    public enum WatchAdResult { Completed, Cancel, Error }

    public static OfferResult ConvertToOfferResult(ShowResult result) =>
        result is ShowResult.Finished or ShowResult.Skipped ? OfferResult.Accepted : OfferResult.Ignored;

    public static WatchAdResult ConvertToWatchAdResult(ShowResult result) => result switch
    {
        ShowResult.Finished => WatchAdResult.Completed,
        ShowResult.Skipped => WatchAdResult.Cancel,
        _ => WatchAdResult.Error,
    };
}
