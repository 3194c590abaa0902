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

    /// <summary>When all lives are back.</summary>
    public int RestoreEndTime { get => rT; set => rT = value; }

    /// <summary>When unlimited lives end.</summary>
    public int InfinityEndTime { get => iT; set => iT = value; }

    [AllowNull] public List<LifePlayer> LiveList { get => lL; set => lL = value is { Count: > 0 } ? value : lL; }

    public void UpdateData(int number, int restoreEndTime, int infinityEndTime) =>
        (n, rT, iT, lL) = (number, restoreEndTime, infinityEndTime, []);
}

/// <summary>Someone who has sent a life.</summary>
public sealed class LifePlayer(int avatarId, string name)
{
    public int a = avatarId;
    public string n = name;

    public LifePlayer() : this(0, "") { }

    public int AvatarId => a;
    public string Name => n;
}
