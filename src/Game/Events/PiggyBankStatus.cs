namespace Velkora.Game.Events;

/// <summary>What the piggy bank keeps of the player. It isn't open yet.</summary>
public sealed class PiggyBankStatus : StatusBase
{
    /// <summary>The most coins that it holds.</summary>
    public int capacity = 1000;

    public static PiggyBankStatus Instance => SecuredDataSave<PiggyBankStatus>.Instance;
}
