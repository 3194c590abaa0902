namespace Velkora.Backend;

/// <summary>
/// The messages of the world, of each country and of each team. Players stay subscribed to a kind of channel, because a closed
/// chat doesn't subscribe again on a new socket. They receive the messages of whichever country and team they belong to at the
/// time.
/// </summary>
sealed class Chat(Database store, IDeviceClock clock, Profiles profiles, Presence presence, Sessions sessions)
{
    public const int LinesKept = 100, LinesShown = 50;

    public void Say(Player speaker, ChatReq request)
    {
        var channel = ChatChannel.Of(speaker, request.ty);
        string words = request.t.Sanitize(MessageEntry.MaxTextLength);
        Refusal.Unless(channel.Exists && words != "");
        Refusal.If(Math.Abs(clock.Now() - presence.GetLastMessageTime(speaker.Id)) < Times.Second, ResponeState.RESTRICT_ACTION);
        presence.RecordMessage(speaker.Id);
        Store(channel, speaker, words, clock.Now());
        Broadcast(channel, speaker, words, clock.Now());
    }

    public SubcribeChatRes Subscribe(Player listener, ChatChannel channel)
    {
        store.Run($"INSERT OR IGNORE INTO listeners (kind, player) VALUES ({channel.Kind}, {listener.Id})");
        return new() { d = { arr = Newest(channel), ty = (int)channel.Kind } };
    }

    public List<SubcribeChatItemData> Newest(ChatChannel channel) =>
        store.Rows(row => Row(profiles.Get(row.GetString(0)), row.GetString(1), row.GetInt64(2)), $"""
            SELECT player, words, said_at FROM chat_lines WHERE kind = {channel.Kind} AND place = {channel.Place}
            ORDER BY id DESC LIMIT {LinesShown}
            """);

    public void Store(ChatChannel channel, Player speaker, string words, long at)
    {
        var (kind, place) = channel;
        store.Run($"INSERT INTO chat_lines (kind, place, player, words, said_at) VALUES ({kind}, {place}, {speaker.Id}, {words}, {at})");
        store.Run($"""
            DELETE FROM chat_lines WHERE id IN
                (SELECT id FROM chat_lines WHERE kind = {kind} AND place = {place} ORDER BY id DESC LIMIT -1 OFFSET {LinesKept})
            """);
    }

    public void Broadcast(ChatChannel channel, Player speaker, string words, long at) =>
        sessions.Send(ListenersOf(channel), new NewPublicMessageRes
        {
            c = WSCommand.NEW_CHAT_PUBLIC,
            d = speaker.AddIdentity(new NewPublicMessageDataRes { ty = (int)channel.Kind, t = words, ti = at }),
        });

    public void Close(ChatChannel channel)
    {
        store.Run($"DELETE FROM chat_lines WHERE kind = {channel.Kind} AND place = {channel.Place}");
        store.Run($"DELETE FROM next_lines WHERE kind = {channel.Kind} AND place = {channel.Place}");
    }

    HashSet<string> ListenersOf(ChatChannel channel)
    {
        var (kind, place) = channel;
        return kind switch
        {
            ChannelKind.World => Ids($"SELECT player FROM listeners WHERE kind = {kind}"),
            ChannelKind.Country => Ids($"SELECT id FROM listeners JOIN players ON id = player WHERE kind = {kind} AND country = {place}"),
            _ => Ids($"SELECT player FROM members JOIN listeners USING (player) WHERE kind = {kind} AND team = {place}"),
        };

        HashSet<string> Ids(FormattableString query) => [.. store.Rows(row => row.GetString(0), query)];
    }

    static SubcribeChatItemData Row(Player speaker, string words, long at) =>
        speaker.AddIdentity(new SubcribeChatItemData { t = words, ti = at });
}
