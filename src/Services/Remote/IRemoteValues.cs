namespace Velkora.Services.Remote;

public enum FetchStatus { Success, Failure, Pending }

/// <summary>Values that can be changed remotely, without a new version of the game. All callbacks come between two frames.</summary>
public interface IRemoteValues
{
    /// <summary>The status of the last fetch.</summary>
    FetchStatus LastFetch { get; }

    /// <summary>Sets the values that apply to keys without an activated value.</summary>
    void SetDefaults(IReadOnlyDictionary<string, object> defaults, Action done);

    /// <summary>
    /// Fetches the server's values, which have no effect until they are activated. The callback comes even if that fails.
    /// </summary>
    void Fetch(Action done);

    /// <summary>Applies the fetched values, in this run and later ones.</summary>
    void Activate(Action done);

    /// <summary>Returns the current value of a key, as it was written. For an unknown key, that is an empty string.</summary>
    string Text(string key);
}
