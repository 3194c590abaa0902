namespace Velkora.Game.LevelFlow;

/// <summary>When the starter pack is offered. Its contents are in <see cref="ShopConfig"/>.</summary>
public sealed class StarterPackConfig : RemoteAsset<StarterPackConfigContent>
{
    public StarterPackConfigContent c = new();

    public static StarterPackConfig Instance => ResourceManager.Get<StarterPackConfig>();
    public static StarterPackConfigContent Content => FirebaseRemote.StarterPackConfig ?? Instance.c;

    protected override ref StarterPackConfigContent Record => ref c;
}

public sealed class StarterPackConfigContent
{
    public int cT, sL;

    /// <summary>The minutes that must pass before the pack pops up again.</summary>
    public int CooldownTime => cT;

    public int ShowLevel => sL;
}
