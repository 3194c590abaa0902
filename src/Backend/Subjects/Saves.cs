namespace Velkora.Backend;

/// <summary>The players' saved games. Each is a text that the backend stores without interpreting it.</summary>
public sealed class Saves
{
    internal const int MaxLength = 256 << 10;

    readonly Database store;
    readonly IDeviceClock clock;

    internal Saves(Database store, IDeviceClock clock) => (this.store, this.clock) = (store, clock);

    /// <summary>Returns a player's saved game, or an empty text if there is none.</summary>
    public string Of(string id) => store.Text($"SELECT document FROM saves WHERE player = {id}") ?? "";

    internal long TimeOf(string id) => store.Number($"SELECT saved_at FROM saves WHERE player = {id}") ?? 0;

    internal SaveGameRes Save(Session session, SaveGameReq request)
    {
        Refusal.Unless(request.d.Length <= MaxLength);
        long now = clock.Now();
        store.Run($"""
            INSERT INTO saves (player, saved_at, document) VALUES ({session.PlayerId}, {now}, {request.d})
            ON CONFLICT DO UPDATE SET saved_at = excluded.saved_at, document = excluded.document
            """);
        return new() { d = { lS = now } };
    }

    internal LoadGameRes Load(Session session, LoadGameReq request) => new() { d = { d = Of(session.PlayerId) } };
}
