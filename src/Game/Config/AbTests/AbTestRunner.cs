namespace Velkora.Game.Config;

/// <summary>Finds the A/B tests that the player takes part in, and assigns the values of their variants.</summary>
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

    /// <summary>Reports the first start of the game. Waits until now so that the event can include the player's A/B tests.</summary>
    void ReportFirstOpen()
    {
        if (Runtime.Preferences.Has(FirstOpenSent)) return;
        WQAnalytic.i_firstOpen();
        Runtime.Preferences.Set(FirstOpenSent, 1);
    }
}
