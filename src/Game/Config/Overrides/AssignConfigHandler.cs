namespace Velkora.Game.Config;

/// <summary>The values that the player's A/B tests assign to them. An empty text assigns nothing.</summary>
public class AssignConfigHandler
{
    readonly Dictionary<KeyAssignConfig, string> variableMap = [];

    public static AssignConfigHandler Instance => Runtime.Current.Get<AssignConfigHandler>();

    /// <summary>What is assigned. The player keeps the test version, beyond this run.</summary>
    public virtual string this[KeyAssignConfig key] =>
        key == KeyAssignConfig.AbTestVersion ? PlayerStatus.Instance.AbTestVersion : variableMap.GetValueOrDefault(key, "");

    /// <summary>Takes back all that was assigned. Before the first time, nothing can be assigned.</summary>
    public void InitVariableMap()
    {
        ClearData();
        foreach (var key in Enum.GetValues<KeyAssignConfig>()) variableMap[key] = "";
    }

    public void ClearData()
    {
        foreach (var key in variableMap.Keys.Where(IsCleared)) SetVariable(key, "");
    }

    public void SetVariable(KeyAssignConfig variableName, string value)
    {
        if (!variableMap.ContainsKey(variableName)) return;
        if (variableName == KeyAssignConfig.AbTestVersion) PlayerStatus.Instance.AbTestVersion = value;
        else variableMap[variableName] = value;
    }

    public void Assign(List<StringPair> pairs) => pairs.ForEach(pair => SetVariable(pair.key, pair.value));

    protected virtual bool IsCleared(KeyAssignConfig key) => true;
}
