namespace Velkora.Services.Review;

/// <summary>A store's own sheet that asks the player for a review. Whether it showed, and what came of it, the store never tells.</summary>
public interface IReviewClient
{
    ReviewOperation RequestReviewFlow();

    /// <param name="reviewInfo">What a request has brought.</param>
    ReviewOperation LaunchReviewFlow(object? reviewInfo);
}

public enum ReviewErrorCode { NoError, ErrorRequestingFlow, ErrorLaunchingFlow, PlayStoreNotFound }

/// <summary>A routine can wait for it.</summary>
public sealed class ReviewOperation : IWait
{
    public bool IsDone { get; set; }
    public ReviewErrorCode Error { get; set; }
    public object? ReviewInfo { get; set; }
}
