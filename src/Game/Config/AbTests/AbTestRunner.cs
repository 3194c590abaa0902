namespace Velkora.Game.Config;

/// <summary>Finds the tests that the player is in, and assigns the values of their sides.</summary>
public sealed class AbTestRunner : InstantiateSingleton<AbTestRunner>
{
    const string FirstOpenSent = "FirstOpenSent";

    public List<BaseUser> allUsers = [];
    public List<BaseABTest> allABTests = [];

    public void RunAbTest()
    {
        var user = new UserDataAbTest();
        allUsers = [user];
        allABTests = AllDataAbTest.Instance.AllABTests;
        foreach (var test in FilterUtils.GetAbTestApprove(user, [.. allABTests]))
            AssignConfigHandler.Instance.Assign(test.myGroup.assignConfig);
        ReportFirstOpen();
    }

    /// <summary>The event waits until now so that it can tell of the player's tests.</summary>
    void ReportFirstOpen()
    {
        if (Runtime.Preferences.Has(FirstOpenSent)) return;
        WQAnalytic.i_firstOpen();
        Runtime.Preferences.Set(FirstOpenSent, 1);
    }
}
