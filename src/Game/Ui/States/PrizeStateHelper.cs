namespace Velkora.Game.Ui;

/// <summary>Shows what kind of prize a row has.</summary>
public sealed class PrizeStateHelper : Component
{
    /// <summary>The looks of a prize, in the order in which <see cref="prizeState"/> has them.</summary>
    public enum PrizeVisualType { Coin, Booster, Multiple }

    public GameObjectChange? prizeState;
    public PrizeData[]? configuredPrizeData;

    public void Setup(GameObjectChange targetPrizeState) => prizeState = targetPrizeState;

    public void SetConfiguredPrizeData(PrizeData[]? prizeData) => configuredPrizeData = prizeData;

    public void Apply(bool hasPrize, PrizeData[]? prizeData)
    {
        configuredPrizeData = prizeData;
        ApplyTo(prizeState, hasPrize, prizeData);
    }

    public static void ApplyTo(GameObjectChange? targetPrizeState, bool hasPrize, PrizeData[]? prizeData)
    {
        if (targetPrizeState == null) return;
        targetPrizeState.Object.Active = hasPrize;
        if (prizeData is { Length: > 0 }) targetPrizeState.ChangeState((int)ResolveVisualType(prizeData));
    }

    public static PrizeVisualType ResolveVisualType(PrizeData[] prizeData) =>
        prizeData.Length != 1 ? PrizeVisualType.Multiple : prizeData[0].IsCoinPrize ? PrizeVisualType.Coin : PrizeVisualType.Booster;
}
