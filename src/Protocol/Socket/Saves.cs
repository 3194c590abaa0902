namespace Velkora.Protocol;

public sealed class SaveGameReq(string data) : RequestBase(WSCommand.SAVE_GAME)
{
    public string d = data;
}

public sealed class SaveGameRes : ResponseBase<SaveGameDataRes>;

public sealed class SaveGameDataRes
{
    public long lS;

    public long LastSave => lS;
}

public sealed class LoadGameReq() : RequestBase(WSCommand.LOAD_GAME);

public sealed class LoadGameRes : ResponseBase<LoadGameDataRes>;

/// <summary>The player's saved game. The text is empty if there is none.</summary>
public sealed class LoadGameDataRes
{
    public string d = "";

    public string Data => d;
}
