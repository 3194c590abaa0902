namespace Velkora.Services.Review;

/// <summary>
/// An app store's own dialog that asks the player for a review. The store never tells whether it was shown, or what the player did.
/// </summary>
public interface IReviewClient
{
    ReviewOperation RequestReviewFlow();

    /// <param name="reviewInfo">The result of <see cref="RequestReviewFlow"/>.</param>
    ReviewOperation LaunchReviewFlow(object? reviewInfo);
}

public enum ReviewErrorCode { NoError, ErrorRequestingFlow, ErrorLaunchingFlow, PlayStoreNotFound }

/// <summary>A request to the store. Routines can wait for it.</summary>
public sealed class ReviewOperation : IWait
{
    public bool IsDone { get; set; }
    public ReviewErrorCode Error { get; set; }
    public object? ReviewInfo { get; set; }
}
