namespace Velkora.Game.Config;

/// <summary>For authors: fictional players to try tests on.</summary>
public sealed class AllUserDataTest
{
    public List<BaseUser> allUsers = [];

    public static AllUserDataTest Instance => ResourceManager.Get<AllUserDataTest>();
}
