namespace Velkora.Game.Player;

/// <summary>What the section of every timed event begins with.</summary>
public class EventServerData
{
    public int fC;
    public int s;
    public int eT;
    public int wCE;

    public int FinishedCount { get => fC; set => fC = value; }
    public int State { get => s; set => s = value; }
    public int EndTime { get => eT; set => eT = value; }
    public int WinCountPerEvent { get => wCE; set => wCE = value; }

    public void UpdateData(int finishedCount, int state, int endTime, int winCountPerEvent) =>
        (fC, s, eT, wCE) = (finishedCount, state, endTime, winCountPerEvent);
}
