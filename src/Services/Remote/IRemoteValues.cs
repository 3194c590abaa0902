namespace Velkora.Services.Remote;

public enum FetchStatus { Success, Failure, Pending }

/// <summary>
/// Values that can be changed from afar, without a new version of the game. All callbacks come between two frames.
/// </summary>
public interface IRemoteValues
{
    /// <summary>How the last fetch ended.</summary>
    FetchStatus LastFetch { get; }

    /// <summary>Says what holds for each key, from now on, as long as nothing else is activated.</summary>
    void SetDefaults(IReadOnlyDictionary<string, object> defaults, Action done);

    /// <summary>Asks the server for its values, which change nothing yet. It ends in any case.</summary>
    void Fetch(Action done);

    /// <summary>Lets the fetched values hold, in this run and the next ones.</summary>
    void Activate(Action done);

    /// <summary>The value of a key now, as it was written. Keys that nobody knows are empty.</summary>
    string Text(string key);
}
