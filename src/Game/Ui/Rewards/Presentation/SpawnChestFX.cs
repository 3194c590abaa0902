namespace Velkora.Game.Ui;

public static class SpawnChestFX
{
    /// <summary>The hand feels a chest hit the ground.</summary>
    public static void OnChestLand() => VibrateManager.HapticVerySoft();
}
