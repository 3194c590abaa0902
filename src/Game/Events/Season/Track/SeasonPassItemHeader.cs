namespace Velkora.Game.Events;

/// <summary>The start of the track. The names of the lanes lie over it.</summary>
public sealed class SeasonPassItemHeader : WQItemBase
{
    public const float Width = 126;

    public static SeasonPassItemHeader Build()
    {
        var row = Lists.NewRow(SeasonPassItemManager.Height, Width);
        row.AddShape(Plates.TrackProgress,
            Place.On(Spot.Left, Width + SeasonPassItem.NumberOffset + 20, SeasonPassItem.TrackLineWidth, x: -20));
        return row.FinishRow(new SeasonPassItemHeader());
    }
}
