namespace Velkora.Game.Player;

/// <summary>The ids of the A/B tests that are running for the player (r), and of those that have ended for them (j).</summary>
public sealed class AbTestServerData()
{
    public List<int> r = [];
    public List<int> j = [];
    public string grId = "";

    public AbTestServerData(List<int> running, List<int> joined) : this() => (r, j) = (running, joined);

    public string MyGroupIDs { get => grId; set => grId = value; }

    public void AddRunning(int id) => AddOnce(r, id);
    public void AddJoined(int id) => AddOnce(j, id);
    public void RemoveRunning(int id) => r.Remove(id);
    public void RemoveJoined(int id) => j.Remove(id);
    public void Clear() => (r, j) = ([], []);

    static void AddOnce(List<int> ids, int id)
    {
        if (!ids.Contains(id)) ids.Add(id);
    }
}
