namespace Velkora.Game.Player;

/// <summary>The hours of one day in which the game was opened, and how many times in each.</summary>
public sealed class ReturnGameTime
{
    /// <summary>The day of the year, counted from 1.</summary>
    public int day;

    public List<int> hours = [], counts = [];

    public ReturnGameTime() { }

    public ReturnGameTime(int day, int hour, int count)
    {
        this.day = day;
        AddHour(hour, count);
    }

    public void AddHour(int hour, int count)
    {
        int index = hours.IndexOf(hour);
        if (index >= 0) counts[index] += count;
        else
        {
            hours.Add(hour);
            counts.Add(count);
        }
    }
}
