namespace Velkora.Services.Review;

/// <summary>
/// Shows no review dialog, because a desktop has no app store. To the game,
/// it looks as if a store had held the dialog back. The request is logged.
/// </summary>
public sealed class DesktopReview : IReviewClient
{
    /// <summary>How often the review dialog was requested.</summary>
    public int Launches { get; private set; }

    public ReviewOperation RequestReviewFlow() => new() { IsDone = true };

    public ReviewOperation LaunchReviewFlow(object? reviewInfo)
    {
        Launches++;
        Runtime.Current.Log.Info("The game asked for a review, but there is no store here to show the form.");
        return new() { IsDone = true };
    }
}
