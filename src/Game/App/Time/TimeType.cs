namespace Velkora.Game.App.Time;

public enum TimeType { Second, Minute, Hour, Day, Month, Year }
