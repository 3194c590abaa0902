using Velkora.Protocol;

namespace Velkora.Game.Teams;

public enum FriendRequestType { Sent, Received }

/// <summary>A request to become friends.</summary>
public sealed class FriendRequestData : WQItemDataBase
{
    public FriendRequestType type;
    public string name = "";

    /// <summary>How long ago the request was sent.</summary>
    public TimeSpan time;

    /// <summary>The other player's ID, and the backend's ID of the request.</summary>
    public string id = "", recordId = "";

    public int avatarId;
    public string country = "";

    /// <summary>Returns the requests in a reply, or null if the reply is an error.</summary>
    public static List<FriendRequestData>? AllOf(FriendRequestType type, ResponseBase reply) => (reply.State, type, reply) switch
    {
        (ResponeState.SUCCESS, FriendRequestType.Received, FetchAddFriendReceivedRes received) =>
            received.d.arr.ConvertAll(row => Of(type, row.fK, row.fN, row.fCC, row.rId, row.ti)),
        (ResponeState.SUCCESS, FriendRequestType.Sent, FetchAddFriendSentRes sent) =>
            sent.d.arr.ConvertAll(row => Of(type, row.tK, row.tN, row.tCC, row.rId, row.ti)),
        _ => null,
    };

    /// <param name="made">When the request was sent, in seconds since 2023.</param>
    static FriendRequestData Of(FriendRequestType type, string id, string name, string country, string recordId, long made) => new()
    {
        type = type,
        name = name,
        time = DateTimeUtils.CheckElapsedTime(made),
        id = id,
        recordId = recordId,
        avatarId = 1,
        country = country,
    };
}
