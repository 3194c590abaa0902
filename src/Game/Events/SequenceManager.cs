namespace Velkora.Game.Events;

/// <summary>Plays the events' results on the home screen, one after the other. There are none yet.</summary>
public static class SequenceManager
{
    /// <summary>The player may tap on while one of them plays.</summary>
    public static bool Skipable => true;
}
