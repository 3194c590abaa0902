namespace Velkora.Game.Events;

public sealed record SeasonNumberData(
    int number, bool unlocked, bool isLastIndex, int acquiredKey, int keyNumRequired, int currentSeasonNumber);

/// <summary>A standalone badge for a stage. The track uses <see cref="NumberItemBase"/> instead.</summary>
public sealed class SeasonNumber : Component
{
    public required SpriteChange seasonNumBG;
    public required Label seasonNumTxt;
    public required Slider progress;
    public SeasonNumberData? data;

    public void SetData(SeasonNumberData data)
    {
        this.data = data;
        seasonNumBG.ChangeState(data.unlocked ? 1 : 0);
        seasonNumTxt.Text = $"{data.number}";
        progress.Object.Active = !data.isLastIndex;
        progress.Value = data.number.CompareTo(data.currentSeasonNumber) switch
        {
            < 0 => 1,
            0 => (float)data.acquiredKey / data.keyNumRequired,
            > 0 => 0,
        };
    }
}
