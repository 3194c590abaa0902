using System.Diagnostics.CodeAnalysis;

namespace Velkora.Game.Player;

/// <summary>The player's lives.</summary>
public sealed class LifeServerData
{
    public int n;
    public int rT;
    public int iT;
    public List<LifePlayer> lL = [];

    public int Number { get => n; set => n = value; }

    /// <summary>When all lives will be back, in minutes since the start of 2023.</summary>
    public int RestoreEndTime { get => rT; set => rT = value; }

    /// <summary>When unlimited lives end, in minutes since the start of 2023.</summary>
    public int InfinityEndTime { get => iT; set => iT = value; }

    [AllowNull] public List<LifePlayer> LiveList { get => lL; set => lL = value is { Count: > 0 } ? value : lL; }

    public void UpdateData(int number, int restoreEndTime, int infinityEndTime) =>
        (n, rT, iT, lL) = (number, restoreEndTime, infinityEndTime, []);
}

/// <summary>A player who has sent a life.</summary>
public sealed class LifePlayer(int avatarId, string name)
{
    public int a = avatarId;
    public string n = name;

    public LifePlayer() : this(0, "") { }

    public int AvatarId => a;
    public string Name => n;
}
