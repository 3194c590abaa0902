namespace Velkora.Game.Ui;

public static class SpawnChestFX
{
    /// <summary>Lets the player feel a chest hit the ground.</summary>
    public static void OnChestLand() => VibrateManager.HapticVerySoft();
}
