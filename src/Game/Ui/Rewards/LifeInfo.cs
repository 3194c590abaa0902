namespace Velkora.Game.Ui;

/// <summary>The lives counter, as far as prizes need it. It shows nothing yet.</summary>
public sealed class LifeInfo : FieldCleaner
{
    /// <summary>Where flying lives land.</summary>
    public required Transform liveSpawnTarget;

    /// <summary>Lives are on their way to it.</summary>
    public bool StopUpdate { get; set; }

    public void SetFullLife() => PlayerStatus.Instance.lifeInfo.SetFullLive();
}
