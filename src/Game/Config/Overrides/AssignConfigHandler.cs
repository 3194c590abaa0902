namespace Velkora.Game.Config;

/// <summary>The values that A/B tests have assigned to the player. An empty text means that nothing is assigned.</summary>
public class AssignConfigHandler
{
    readonly Dictionary<KeyAssignConfig, string> variableMap = [];

    public static AssignConfigHandler Instance => Runtime.Current.Get<AssignConfigHandler>();

    /// <summary>The assigned value. The version of the A/B test is saved with the player, so it outlasts the run.</summary>
    public virtual string this[KeyAssignConfig key] =>
        key == KeyAssignConfig.AbTestVersion ? PlayerStatus.Instance.AbTestVersion : variableMap.GetValueOrDefault(key, "");

    /// <summary>Clears all assigned values. Nothing can be assigned until this has been called once.</summary>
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
