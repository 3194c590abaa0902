namespace Velkora.Game.LevelFlow;

/// <summary>What the player has chosen for the level that is about to begin.</summary>
public sealed class StartLevelData
{
    public int level;
    public LevelMark type;
    public ItemID selectedPet;
    public List<ItemID> selectedBoosters = [];

    public void AddSelectedBooster(ItemID booster)
    {
        if (!selectedBoosters.Contains(booster)) selectedBoosters.Add(booster);
    }

    public void RemoveSelectedBooster(ItemID booster) => selectedBoosters.Remove(booster);
}
