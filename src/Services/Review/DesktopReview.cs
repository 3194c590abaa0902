namespace Velkora.Services.Review;

/// <summary>A desktop has no store, so no sheet shows, as when a store holds it back. The request is noted in the log.</summary>
public sealed class DesktopReview : IReviewClient
{
    /// <summary>How often the sheet was asked for.</summary>
    public int Launches { get; private set; }

    public ReviewOperation RequestReviewFlow() => new() { IsDone = true };

    public ReviewOperation LaunchReviewFlow(object? reviewInfo)
    {
        Launches++;
        Runtime.Current.Log.Info("A review was asked for. There is no store here that could show its sheet.");
        return new() { IsDone = true };
    }
}
