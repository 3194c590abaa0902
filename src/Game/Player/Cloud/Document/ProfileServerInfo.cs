using System.Diagnostics.CodeAnalysis;

namespace Velkora.Game.Player;

/// <summary>The details of a profile, in the style of the cloud save but not part of it.</summary>
public sealed class ProfileServerInfo
{
    public int pC;
    public int c;
    public int pS;
    public string aU = "";
    public int cb;
    public LifeServerData lD = new();
    public PetServerData pD = new();

    public int PlayCount { get => pC; set => pC = value; }
    public int Coin { get => c; set => c = value; }
    public int PlayingSince { get => pS; set => pS = value; }
    public string AvatarUrl { get => aU; set => aU = value; }
    public int Combo { get => cb; set => cb = value; }
    [AllowNull] public LifeServerData LifeData { get => lD; set => lD = value ?? lD; }
    [AllowNull] public PetServerData PetData { get => pD; set => pD = value ?? pD; }
}

/// <summary>A profile's pets.</summary>
public sealed class PetServerData
{
    public List<PetServerDataItem> pD = [];

    [AllowNull] public List<PetServerDataItem> DataList { get => pD; set => pD = value is { Count: > 0 } ? value : pD; }
}

public sealed class PetServerDataItem(int id, int count, int restoreEndTime)
{
    public int id = id;
    public int c = count;
    public int rE = restoreEndTime;

    public PetServerDataItem() : this(0, 0, 0) { }

    public int Id => id;
    public int Count => c;
    public int RestoreEndTime => rE;
}
