namespace Velkora.Game.Config.Overrides;

/// <summary>The values that the player's A/B tests assign to him. An empty text assigns nothing.</summary>
public class AssignConfigHandler
{
    readonly Dictionary<KeyAssignConfig, string> variableMap = [];

    public static AssignConfigHandler Instance => Runtime.Current.Get<AssignConfigHandler>();

    public virtual string this[KeyAssignConfig key] => variableMap.GetValueOrDefault(key, "");

    /// <summary>Takes back all that was assigned. Before the first time, nothing can be assigned.</summary>
    public void InitVariableMap()
    {
        ClearData();
        foreach (var key in Enum.GetValues<KeyAssignConfig>()) variableMap[key] = "";
    }

    public virtual void ClearData()
    {
        foreach (var key in variableMap.Keys) SetVariable(key, "");
    }

    public void SetVariable(KeyAssignConfig variableName, string value)
    {
        if (variableMap.ContainsKey(variableName)) variableMap[variableName] = value;
    }
}
