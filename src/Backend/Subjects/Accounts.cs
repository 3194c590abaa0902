using System.Security.Cryptography;
using System.Text;

namespace Velkora.Backend;

/// <summary>
/// Decides who can act as which player. Everyone can see a player's ID, so only the token counts, and the database only
/// contains its hash.
/// </summary>
public sealed class Accounts
{
    public const int MinIdLength = 16, MaxIdLength = 64;

    readonly Database store;
    readonly Profiles profiles;
    readonly Saves saves;
    readonly string country;

    internal Accounts(Database store, Profiles profiles, Saves saves, string country) =>
        (this.store, this.profiles, this.saves, this.country) = (store, profiles, saves, country);

    public int Count => (int)store.Number($"SELECT count(*) FROM accounts")!;

    internal SignInResponse QuickPlay(Caller caller, QuickPlayRequest request)
    {
        if (caller.Token != null) Verify(request.id, caller.Token);
        return Welcome(caller, request.id, caller.Token ?? GiveToken(request.id));
    }

    internal SignInResponse SignIn(Caller caller, TokenSignInRequest request)
    {
        Verify(request.id, caller.Token);
        Verify(request.id, request.token);
        return Welcome(caller, request.id, request.token);
    }

    /// <summary>Logs a player in. Anybody who was logged in on this socket before is logged out, even if the token is wrong.</summary>
    internal LoginRes LogIn(Session session, LoginReq request)
    {
        session.PlayerId = "";
        if (!IsTokenOf(request.k, request.i)) throw new Refusal(ResponeState.AUTHEN_FAIL);

        // Only at the first login: later, a device that hasn't restored its player yet would replace the avatar with its own initial one.
        if (IsNew(request.k)) profiles.SetAvatar(request.k, request.a);
        profiles.SetName(request.k, request.n);
        profiles.SetCountry(request.k, request.cc);
        store.Run($"UPDATE accounts SET has_logged_in = 1 WHERE player = {request.k}");
        session.PlayerId = request.k;
        return new() { d = { n = profiles.Get(request.k).Name } };
    }

    internal static LogoutRes LogOut(Session session, LogoutReq request)
    {
        session.PlayerId = "";
        return new();
    }

    internal void Verify(string id, string? token)
    {
        if (token != null && IsTokenOf(id, token)) return;
        throw new Refusal(token == null || profiles.Exists(id) ? HttpResStatus.TOKEN_INVALID : HttpResStatus.USER_NOT_FOUND);
    }

    /// <summary>
    /// Creates a new token. Until the first login, the ID is all that is needed to get one, because an earlier reply may have
    /// been lost.
    /// </summary>
    string GiveToken(string id)
    {
        if (!profiles.Exists(id))
        {
            Refusal.Unless(id.Length is >= MinIdLength and <= MaxIdLength && id.All(IsIdCharacter) && !Profiles.IsMadeUp(id));
            profiles.Add(id, $"Player{1001 + Count}", country);
        }
        else if (!IsNew(id)) throw new Refusal(HttpResStatus.TOKEN_INVALID);

        string token = RandomNumberGenerator.GetHexString(48, lowercase: true);
        store.Run($"INSERT OR REPLACE INTO accounts (player, token_hash) VALUES ({id}, {Hash(token)})");
        return token;
    }

    SignInResponse Welcome(Caller caller, string id, string token)
    {
        var player = profiles.Get(id);
        var data = new SignInData
        {
            lastSave = saves.TimeOf(id),
            id = id,
            wsUrls = [caller.SocketAddress],
            name = player.Name,
            seqId = player.Number,
            avatar = player.Avatar,
            token = token,
            isNew = IsNew(id) ? 1 : 0,
            aT = (int)SignInType.QuickPlay,
        };
        return new() { data = data };
    }

    bool IsNew(string id) => store.Number($"SELECT has_logged_in FROM accounts WHERE player = {id}") == 0;

    bool IsTokenOf(string id, string token) => store.Text($"SELECT token_hash FROM accounts WHERE player = {id}") == Hash(token);

    static string Hash(string token) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(token)));

    static bool IsIdCharacter(char letter) => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_';
}
