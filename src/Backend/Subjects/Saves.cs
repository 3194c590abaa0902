namespace Velkora.Backend;

/// <summary>Each player's saved game: one text, which the backend keeps unread.</summary>
public sealed class Saves
{
    internal const int Longest = 256 << 10;

    readonly Database store;
    readonly IDeviceClock clock;

    internal Saves(Database store, IDeviceClock clock) => (this.store, this.clock) = (store, clock);

    /// <summary>Empty when nothing is stored.</summary>
    public string Of(string id) => store.Text($"SELECT document FROM saves WHERE player = {id}") ?? "";

    internal long TimeOf(string id) => store.Number($"SELECT saved_at FROM saves WHERE player = {id}") ?? 0;

    internal SaveGameRes Save(Session session, SaveGameReq request)
    {
        Refusal.Unless(request.d.Length <= Longest);
        long now = clock.Now();
        store.Run($"""
            INSERT INTO saves (player, saved_at, document) VALUES ({session.PlayerId}, {now}, {request.d})
            ON CONFLICT DO UPDATE SET saved_at = excluded.saved_at, document = excluded.document
            """);
        return new() { d = { lS = now } };
    }

    internal LoadGameRes Load(Session session, LoadGameReq request) => new() { d = { d = Of(session.PlayerId) } };
}
