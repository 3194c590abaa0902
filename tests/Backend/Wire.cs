namespace Velkora.Backend.Tests;

/// <summary>Every request with its exact text, and the text of its reply's payload. ' stands for ".</summary>
static class Wire
{
    const string Team = "{'a':2,'c':4,'lv':6,'n':'N','sc':1,'des':'D','s':3,'cTi':5000000000,'pub':true,'cId':7,'cc':'de'}";
    const string Line = "{'cc':'de','a':1,'k':'K','n':'N','t':'T','ti':5000000000}";

    static readonly ClientInfo client = new("1.25", "Desk");
    static readonly DateTime early = new(2026, 3, 9), late = new(2026, 12, 24);

    public static readonly (RequestBase Request, string Text, string? Payload)[] Frames =
    [
        (new PingReq(), "{'c':'b'}", "{'ti':1}"),
        (new LoginReq("K", null!, 1, "I", "de"), "{'c':'c','k':'K','n':'','a':1,'i':'I','cc':'de'}", "{'n':'Zoë'}"),
        (new LogoutReq(), "{'c':'d'}", null),
        (new SaveGameReq("{\"c\":1}"), @"{'c':'0','d':'{\'c\':1}'}", "{'lS':5000000000}"),
        (new LoadGameReq(), "{'c':'1'}", "{'d':'D'}"),
        (new ReadConfigReq(), "{'c':'2'}", "{}"),
        (new PushProfileReq("N", 1, 2, 3, 4, 5, 6, 7, 8, 9),
            "{'c':'3','n':'N','a':1,'lv':2,'cp':3,'ftw':4,'hm':5,'hr':6,'ccp':7,'pS':8,'cup':9}", null),
        (new PushProfileReq(1, 2, 3), "{'c':'3','n':'','a':1,'lv':2,'cp':3,'ftw':0,'hm':0,'hr':0,'ccp':0,'pS':0,'cup':0}", null),
        (new ReadLeaderboardReq("de"), "{'c':'4','cc':'de'}",
            "{'rk':1,'arr':[{'cc':'de','id':'K','sc':2,'a':3,'ti':4,'lv':5,'cp':6,'n':'N','cA':7,'cId':8,'cN':'C','cup':9}],'cc':'de'}"),
        (new ReadProfileReq("K"), "{'c':'5','k':'K'}",
            "{'cc':'de','id':'K','sc':1,'a':2,'ti':3,'lv':5,'cp':7,'n':'N','cA':8,'cId':9,'cN':'C',"
            + "'rk':4,'rkC':6,'ftw':10,'hm':11,'hr':12,'ccp':13,'pS':14,'cup':15}"),
        (new FetchAddFriendSentReq(1, 2), "{'c':'6','si':1,'li':2}",
            "{'arr':[{'tCC':'de','ti':1,'tK':'K','tN':'N','rId':'R','tA':2}],'tt':3}"),
        (new FetchAddFriendReceivedReq(1, 2), "{'c':'7','si':1,'li':2}",
            "{'arr':[{'fCC':'de','ti':1,'fK':'K','fN':'N','rId':'R','fA':2}],'tt':3}"),
        (new DeleteFriendInviteReq("R"), "{'c':'8','rId':'R'}", null),
        (new AcceptFriendInviteReq("R"), "{'c':'9','rId':'R'}", null),
        (new FetchFriendReq(), "{'c':'`'}", "{'arr':[{'cc':'de','a':1,'k':'K','n':'N','lo':'L','lv':5000000000,'ol':true}]}"),
        (new DeleteFriendReq("K"), "{'c':'~','k':'K'}", null),
        (new AddFriendReq("K"), "{'c':'h','tK':'K'}", null),
        (new ChatReq(1, "T"), "{'c':'!','ty':1,'t':'T'}", null),
        (new ChatPrivateReq("K", "T"), "{'c':'$','tK':'K','t':'T'}", null),
        (new ChatAdminReq("T", "", "Me"), "{'c':'ay','tK':'Me','t':'T'}", null),
        (new SubcribeChatReq(2), "{'c':'%','ty':2}", "{'arr':[" + Line + "],'ty':2}"),
        (new UnsubscribeChatReq(), "{'c':'^'}", null),
        (new FetchChatAdminReq("K", "Me"), "{'c':'a0','tK':'K'}", "{'arr':[" + Line + "]}"),
        (new CreateClanReq("N", 1, "D", true, 2), "{'c':'(','n':'N','a':1,'des':'D','pub':true,'lv':2}", null),
        (new EditClanReq("N", 1, "D", false, 2), "{'c':')','n':'N','a':1,'des':'D','pub':false,'lv':2}", null),
        (new DeleteClanReq(), "{'c':'-'}", null),
        (new SearchClanReq("N"), "{'c':'_','n':'N'}", "{'arr':[" + Team + "]}"),
        (new FetchRandomClanReq(1), "{'c':'=','lv':1}", "{'arr':[" + Team + "]}"),
        (new ReadClanInfoReq(1), "{'c':'+','cId':1}",
            "{'mb':[{'cc':'de','a':1,'k':'K','n':'N','lo':2,'mT':3,'lv':4,'ol':true,'cup':5}],'cl':" + Team + ",'rk':6}"),
        (new AskJoinClanReq(1), "{'c':'[','cId':1}", null),
        (new ApproveRejectJoinReq("R", 1), "{'c':']','rId':'R','apv':1}", null),
        (new LeaveClanReq(), "{'c':'{'}", null),
        (new KickMemberReq("K"), "{'c':'}','tK':'K'}", null),
        (new FetchAskJoinClanReq(1, 2), "{'c':'|','si':1,'li':2}",
            "{'arr':[{'cc':'de','a':1,'k':'K','n':'N','ti':2,'lv':3,'rId':'R'}],'tt':4}"),
        (new FetchSentJoinClanReq(1, 2), "{'c':',','si':1,'li':2}",
            "{'arr':[{'a':1,'c':3,'lv':4,'n':'N','sc':5,'des':'D','s':6,'cTi':8,'pub':true,'cId':9,'st':2,'rId':'R','ti':7}],'tt':10}"),
        (new CancelJoinClanReq("R"), "{'c':'.','rId':'R'}", null),
        (new ChangeLeaderReq("K"), "{'c':'/','tK':'K'}", null),
        (new AskLiveReq(), "{'c':'<'}", null),
        (new FetchAskLiveReq(), "{'c':'>'}",
            "{'arr':[{'cc':'de','a':1,'k':'K','n':'N','ti':2,'lv':4,'rId':'R','avl':true,'sz':3,'co':5}],'nA':5000000000}"),
        (new HelpLiveReq("R"), "{'c':'?','rId':'R'}", null),
        (new FetchHelpedLiveReq(), "{'c':'aa'}", "{'arr':[{'cc':'de','a':1,'k':'K','n':'N','ti':2,'lv':3,'rId':'R'}]}"),
        (new ClaimLiveReq("R"), "{'c':'ab','rId':'R'}", null),
        (new ReadTopClanReq(), "{'c':'ac'}", "{'arr':[" + Team + "],'cc':''}"),
        (new ReadTopClanCountryReq("de"), "{'c':'ac','cc':'de'}", "{'arr':[],'cc':'de'}"),
        (new ReadTopWeeklyScoreReq(1), "{'c':'ad','wk':1}",
            "{'arr':[{'cc':'de','id':'K','sc':5,'a':1,'ti':7,'lv':2,'cp':4,'n':'N','cA':8,'cId':9,'cN':'C','cl':true,'gr':3,'wk':6}],"
            + "'rk':10}"),
        (new JoinRoyalLeagueReq(1), "{'c':'ao','lv':1}",
            "{'arr':[{'cc':'de','id':'K','sc':5,'a':1,'ti':6,'lv':2,'cp':4,'n':'N','cA':8,'cId':9,'cN':'C','cl':true,'gr':3,'lg':7}],"
            + "'rk':10}"),
        (new ScoreRoyalLeagueReq(-1), "{'c':'ap','v':-1}", "{'rk':1}"),
        (new ClaimRoyalLeagueReq(), "{'c':'aq'}", null),
        (new ChangeAssetReq(1, 2, "D"), "{'c':'r','tId':1,'cr':2,'des':'D'}", null),
        (new SetAssetReq(1, "D"), "{'c':'u','tId':1,'des':'D'}", null),
        (new ReadAssetReq(), "{'c':'w'}", null),
    ];

    public static readonly (string Code, string? Payload)[] Pushes =
    [
        ("&", "{'cc':'de','a':1,'k':'K','n':'N','t':'T','ti':5000000000,'ty':2}"),
        ("*", Line),
        ("az", Line),
        ("ar", null),
    ];

    const string Device = "'platformId':1,'appVer':125,'device':'Desk'";
    const string Account = "{'lastSave':1,'id':'K','wsUrls':['U'],'name':'N','seqId':2,'avatar':3,'token':'I','isNew':1,'aT':4}";
    const string Ranks =
        "{'arr':[{'cc':'de','id':'K','sc':1,'a':3,'ti':4,'lv':5,'cp':6,'n':'N','cA':7,'cId':8,'cN':'C','eId':2}],'rk':9,'sc':10}";

    public static readonly (HttpRequestBase Request, string Text, string? Payload)[] Posts =
    [
        (new PingHttpRequest(), "{'command':'p'}", null),
        (new QuickPlayRequest("K", client), "{'command':'quickPlay'," + Device + ",'id':'K'}", Account),
        (new QuickPlayRequest("K", new("2.1.3", null)),
            "{'command':'quickPlay','platformId':1,'appVer':-1,'device':'UNKNOWN','id':'K'}", Account),
        (new TokenSignInRequest("K", "I", client), "{'command':'login'," + Device + ",'id':'K','token':'I'}", Account),
        (new GoogleRequest("K", "I", client), "{'command':'loginGoogle'," + Device + ",'id':'K','googleToken':'I'}", Account),
        (new SyncGoogleRequest("K", "I", client), "{'command':'syncGoogle'," + Device + ",'id':'K','googleToken':'I'}", Account),
        (new FacebookRequest("K", "I", client), "{'command':'loginFb'," + Device + ",'id':'K','fbToken':'I'}", Account),
        (new LinkGoogleRequest("G", "H", "K", "I"),
            "{'command':'linkGoogle','linkedId':'K','linkedToken':'I','googleId':'G','googleToken':'H'}", Account),
        (new LinkFacebookRequest("F", "G", "K", "I"),
            "{'command':'linkFb','linkedId':'K','linkedToken':'I','fbId':'F','fbToken':'G'}", Account),
        (new PushEventRequest(ClientEventType.WeeklyLeaderboard, "K", 5, late), "{'command':'puEv','eId':4241226,'id':'K','sc':5}", null),
        (new ReadEventRequest(ClientEventType.MechanicCup, "K", early), "{'command':'rTEv','eId':90326,'id':'K'}", Ranks),
        (new ReadRandomProfileRequest(ClientEventType.SurvivalBattle, "K", 20, early),
            "{'command':'rRU','eId':290326,'id':'K','s':20}", Ranks),
    ];

    public static string Quoted(this string text) => text.Replace('\'', '"');
}
