namespace Velkora.Protocol;

public sealed class ChangeAssetReq(int transactionId, int crystal, string description) : RequestBase(WSCommand.CHANGE_ASSET)
{
    public int tId = transactionId;
    public int cr = crystal;
    public string des = description;
}

public sealed class SetAssetReq(int transactionId, string description) : RequestBase(WSCommand.SET_ASSET2)
{
    public int tId = transactionId;
    public string des = description;
}

public sealed class ReadAssetReq() : RequestBase(WSCommand.READ_ASSET);
