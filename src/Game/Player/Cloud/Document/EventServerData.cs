namespace Velkora.Game.Player;

/// <summary>The fields that every timed event's section of the cloud save starts with.</summary>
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
