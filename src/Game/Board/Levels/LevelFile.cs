namespace Velkora.Game.Board;

/// <summary>Reads a level: its shapes once, the rest anew for each attempt, which uses it up.</summary>
public static class LevelFile
{
    public static Template Load(string file)
    {
        byte[] text = Runtime.Current.Content.Bytes(file);
        var toy = Json.Read<LevelData>(text).model.Build();
        return new(file, () => LevelModel.Build(toy, Json.Read<LevelData>(text)));
    }
}
