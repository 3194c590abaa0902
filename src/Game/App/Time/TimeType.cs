namespace Velkora.Game.App;

public enum TimeType { Second, Minute, Hour, Day, Month, Year }
