namespace Velkora.Protocol;

/// <summary>The codes that identify the command of a frame.</summary>
public static class WSCommand
{
    // Login, saves and profiles
    public const string PING = "b";
    public const string LOGIN = "c";
    public const string LOGOUT = "d";
    public const string SAVE_GAME = "0";
    public const string LOAD_GAME = "1";
    public const string READ_CONFIG = "2";
    public const string PUSH_PROFILE = "3";
    public const string READ_PROFILE = "5";

    // Rankings
    public const string READ_LEADERBOARD = "4";
    public const string READ_TOP_CLAN = "ac";
    public const string READ_TOP_WEEKLY_SCORE = "ad";
    public const string JOIN_ROYAL_LEAGUE = "ao";
    public const string SCORE_ROYAL_LEAGUE = "ap";
    public const string CLAIM_ROYAL_LEAGUE = "aq";

    // Friends
    public const string FETCH_SENT_FRIEND_INVITE = "6";
    public const string FETCH_RECEIVED_FRIEND_INVITE = "7";
    public const string DELETE_FRIEND_INVITE = "8";
    public const string ACCEPT_FRIEND_INVITE = "9";
    public const string FETCH_FRIEND = "`";
    public const string DELETE_FRIEND = "~";
    public const string ADD_FRIEND_INVITE = "h";

    // Chat
    public const string CHAT_PUBLIC = "!";
    public const string CHAT_PRIVATE = "$";
    public const string CHAT_ADMIN = "ay";
    public const string SUBCRIBE_CHAT = "%";
    public const string UNSUBCRIBE_CHAT = "^";
    public const string FETCH_CHAT_ADMIN = "a0";

    // Pushed by the server
    public const string NEW_CHAT_PUBLIC = "&";
    public const string NEW_CHAT_PRIVATE = "*";
    public const string NEW_CHAT_ADMIN = "az";
    public const string NOTI_JOIN_CLAN = "ar";

    // Teams
    public const string CREATE_CLAN = "(";
    public const string EDIT_CLAN = ")";
    public const string DELETE_CLAN = "-";
    public const string SEARCH_CLAN = "_";
    public const string FETCH_RANDOM_CLAN = "=";
    public const string READ_CLAN_INFO = "+";
    public const string ASK_JOIN_CLAN = "[";
    public const string APPROVE_REJECT_JOIN_CLAN = "]";
    public const string LEAVE_CLAN = "{";
    public const string KICK_MEMBER_CLAN = "}";
    public const string FETCH_JOIN_CLAN = "|";
    public const string FETCH_SENT_JOIN_CLAN = ",";
    public const string CANCEL_SENT_JOIN_CLAN = ".";
    public const string CHANGE_LEADER_CLAN = "/";

    // Lives
    public const string ASK_LIVE = "<";
    public const string FETCH_ASK_LIVE = ">";
    public const string HELP_LIVE = "?";
    public const string FETCH_HELPED_LIVE = "aa";
    public const string CLAIM_LIVE = "ab";

    // Assets
    public const string CHANGE_ASSET = "r";
    public const string SET_ASSET2 = "u";
    public const string READ_ASSET = "w";

    // Reserved, but without a request or a reply of their own
    public const string ONOFF = "a";
    public const string FORCE_LOGOUT = "e";
    public const string ACCEPT_PVP = "f";
    public const string OP_ACCEPT_PVP = "g";
    public const string SC_CHAT = "i";
    public const string FOLLOW_OTHERS = "j";
    public const string INVITE_PVP = "k";
    public const string SC_INVITE_PVP = "l";
    public const string MEET_OTHERS = "m";
    public const string READ_LIST_FOLLOW = "n";
    public const string SC_READ_LIST_FOLLOW = "o";
    public const string SEARCH_OTHERS = "p";
    public const string SC_SEARCH_OTHERS = "q";
    public const string CHANGE_ASSET2 = "s";
    public const string CHANGE_ASSET3 = "t";
    public const string SET_ASSET4 = "v";
    public const string READ_ASSET2 = "x";
    public const string READ_ASSET3 = "y";
    public const string READ_ASSET_FULL = "z";
    public const string CHAT_COUNTRY = "@";
    public const string CHAT_CLAN = "#";
    public const string JOIN_TEAM_BATTLE = "as";
    public const string SCORE_TEAM_BATTLE = "at";
    public const string CLAIM_TEAM_BATTLE = "au";
    public const string JOIN_TEAM_TREASURE = "av";
    public const string SCORE_TEAM_TREASURE = "aw";
    public const string CLAIM_TEAM_TREASURE = "ax";
}
