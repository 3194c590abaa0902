using Velkora.Protocol;

namespace Velkora.Game.Director;

// The player's rank, from A to E. It doesn't change any level; only analytics and the league use it.
partial class PipelineDataManager
{
    [Stored] UserSkillLevel _userSkillLevel = UserSkillLevel.A_Kem, _fixedUserSkillLevel = UserSkillLevel.A_Kem;

    public UserSkillLevel UserSkillLevel { get => _userSkillLevel; set => Keep(ref _userSkillLevel, value); }

    /// <summary>The rank as it was at the last of the early milestones.</summary>
    public UserSkillLevel FixedUserSkillLevel { get => _fixedUserSkillLevel; set => Keep(ref _fixedUserSkillLevel, value); }

    public static UserSkillLevel ScoreToRank(float score) => score switch
    {
        >= 9 => UserSkillLevel.E_XuatSac,
        >= 8 => UserSkillLevel.D_Gioi,
        >= 6.5f => UserSkillLevel.C_Kha,
        >= 5 => UserSkillLevel.B_TrungBinh,
        _ => UserSkillLevel.A_Kem,
    };

    public static float RankToScore(UserSkillLevel rank) => rank switch
    {
        UserSkillLevel.A_Kem => 3,
        UserSkillLevel.B_TrungBinh => 5,
        UserSkillLevel.C_Kha => 7,
        UserSkillLevel.D_Gioi => 9,
        UserSkillLevel.E_XuatSac => 10,
        _ => 0,
    };

    public override void OnLoaded()
    {
        if (_userSkillLevel == 0) _userSkillLevel = UserSkillLevel.A_Kem;
    }

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null)
    {
        if (ServerDataSave.CanPushServer) ErrorReporting.Guard(() =>
        {
            ServerDataSave.ServerData!.PipelineData.skill = (int)UserSkillLevel;
            ServerDataSave.PushServerData();
        });
    }

    public override void ReadServer(Action? OnReadDone = null) =>
        ErrorReporting.Guard(() => UserSkillLevel = (UserSkillLevel)ServerDataSave.ServerData!.PipelineData.skill);

    public void ForceDownRank() => ForceRank(UserSkillLevel - 1);
    public void ForceUpRank() => ForceRank(UserSkillLevel + 1);

    static void Keep(ref UserSkillLevel rank, UserSkillLevel value)
    {
        rank = (UserSkillLevel)Math.Clamp((int)value, (int)UserSkillLevel.A_Kem, (int)UserSkillLevel.E_XuatSac);
        Save();
    }

    void ForceRank(UserSkillLevel rank)
    {
        UserSkillLevel = rank;
        ClearThangThuaData();
    }
}
