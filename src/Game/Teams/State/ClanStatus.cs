namespace Velkora.Game.Teams;

/// <summary>The player's team. The backend manages it, and the device saves the main facts as they were last read.</summary>
public sealed partial class ClanStatus() : StatusBase(FirebaseRemote.TeamUnlockLevel)
{
    public bool clanJoined;
    public string clanName = "";

    /// <summary>The team's ID, or 0 without a team.</summary>
    public int id;

    /// <summary>The team's emblem. Without a team, the one chosen for a new team.</summary>
    public int icon;
    public string slogan = "";

    /// <summary>Whether everyone who asks to join is accepted immediately. Otherwise the leader decides.</summary>
    public bool isPublic;
    public bool isLeader;
    public int memberNum;
    public int score;
    public int rank;
    public int requiredLevel;
    public string activity = "";

    [NotStored] public List<TeamMemberItemData> memberList = [];
    [NotStored] public List<ClanRequestItemData> requestList = [];

    /// <summary>The IDs of the player's open join requests, by team ID.</summary>
    [NotStored] public Dictionary<int, string> requestSentList = [];

    public static ClanStatus Instance => SecuredDataSave<ClanStatus>.Instance;

    public Event<ClanChangeType> OnClanChange { get; } = new();

    public int UnlockLevel { get => unlockLevel; set => SetAndSave(ref unlockLevel, value); }
    public string ClanName { get => clanName; set => SetAndSave(ref clanName, value); }
    public int Id { get => id; set => SetAndSave(ref id, value); }
    public int Icon { get => icon; set => SetAndSave(ref icon, value); }
    public string Slogan { get => slogan; set => SetAndSave(ref slogan, value); }
    public bool IsPublic { get => isPublic; set => SetAndSave(ref isPublic, value); }
    public bool IsLeader { get => isLeader; set => SetAndSave(ref isLeader, value); }
    public int MemberNum { get => memberNum; set => SetAndSave(ref memberNum, value); }
    public int Score { get => score; set => SetAndSave(ref score, value); }
    public int Rank { get => rank; set => SetAndSave(ref rank, value); }
    public int RequiredLevel { get => requiredLevel; set => SetAndSave(ref requiredLevel, value); }
    public string Activity { get => activity; set => SetAndSave(ref activity, value); }
    public List<TeamMemberItemData> MemberList => memberList;

    public bool ClanJoined
    {
        get => clanJoined;
        set
        {
            if (clanJoined == value) return;
            if (value) requestSentList.Clear();
            else ResetClanInfo();
            clanJoined = value;
            Raise(value ? ClanChangeType.MemberJoin : ClanChangeType.MemberLeave);
            Save();
        }
    }

    public override void OnLoaded()
    {
        base.OnLoaded();
        LoadHelp();
    }

    /// <param name="clanId">The team's ID, or 0 for the player's own team.</param>
    public ClanStatusType CheckClan(int clanId)
    {
        if (!IsUnlocked) return ClanStatusType.Locked;
        if (!clanJoined) return requestSentList.ContainsKey(clanId) ? ClanStatusType.WaitingAccept : ClanStatusType.NoClan;
        if (clanId != 0 && clanId != id) return ClanStatusType.IsNotMyClan;
        return isLeader ? ClanStatusType.IsMyClan : ClanStatusType.IsInClan;
    }

    public TeamMemberItemData? FindMember(string userId) => memberList.Find(member => member.id == userId);

    public string? FindRequestSentRecordId(int clanId) => requestSentList.GetValueOrDefault(clanId);

    public string FindRequestRecordId(int clanId) => requestList.Find(request => request.clanId == clanId)?.recordId ?? "";

    public void DeleteSentRequest(int clanId)
    {
        if (requestSentList.Remove(clanId)) Raise(ClanChangeType.CancelRequest);
    }

    /// <summary>Does nothing, because the backend keeps track of the requests that have been sent.</summary>
    public void AddRequestSent() { }

    /// <summary>Applies changes that the backend has accepted, until the team is next read.</summary>
    public void EditClan(string name, int icon, string slogan, bool isPublic, int requiredLevel)
    {
        (clanName, this.icon, this.slogan) = (name, icon, slogan);
        (this.isPublic, this.requiredLevel) = (isPublic, requiredLevel);
        Raise(ClanChangeType.EditClan);
    }

    public void ResetClanInfo()
    {
        clanName = slogan = activity = "";
        memberNum = score = rank = requiredLevel = id = icon = 0;
        isPublic = isLeader = false;
        memberList.Clear();
        CurrentHelpCount = 0;
    }

    protected override void OnLoginSuccess()
    {
        ReadClanInfo();
        LoadRequestSent();
    }

    protected override void OnFirebaseFetchSuccess() => SetAndSave(ref unlockLevel, FirebaseRemote.TeamUnlockLevel);

    void Raise(ClanChangeType change) => OnClanChange.SafeInvoke(change);
}
