using Velkora.Services.Review;

namespace Velkora.Game.App;

/// <summary>Asks the store to show its review dialog. Errors are only logged, and the player doesn't see them.</summary>
public sealed class WQReviewManager : InstantiateSingleton<WQReviewManager>
{
    public void RequestReview() => StartRoutine(Review(ExternalServices.Instance.Review));

    IEnumerator Review(IReviewClient store)
    {
        var request = store.RequestReviewFlow();
        yield return request;
        if (request.Error != ReviewErrorCode.NoError)
        {
            Runtime.Log.Error($"RequestReviewFlow failed with error: {request.Error}");
            yield break;
        }
        var launch = store.LaunchReviewFlow(request.ReviewInfo);
        yield return launch;
        if (launch.Error != ReviewErrorCode.NoError) Runtime.Log.Error($"LaunchReviewFlow failed with error: {launch.Error}");
    }
}
