namespace Velkora.Game.Config;

/// <summary>Reads the properties that conditions refer to. Each value is a text, a bool or a number.</summary>
public static class ConditionalClauseManager
{
    static readonly Dictionary<PlayerStatusProp, Func<PlayerStatus, object>> playerStatusPropertiesDictionary = new()
    {
        [PlayerStatusProp.CollectDataBlock] = player => player.CollectDataBlock,
        [PlayerStatusProp.PlayerName] = player => player.PlayerName,
        [PlayerStatusProp.Id] = player => player.Id,
        [PlayerStatusProp.FrameAvatar] = player => player.FrameAvatar,
        [PlayerStatusProp.Avatar] = player => player.Avatar,
        [PlayerStatusProp.Frame] = player => player.Frame,
        [PlayerStatusProp.Token] = player => player.Token,
        [PlayerStatusProp.WsToken] = player => player.WsToken,
        [PlayerStatusProp.Country] = player => player.Country,
        [PlayerStatusProp.Level] = player => player.Level,
        [PlayerStatusProp.AbTestVersion] = player => player.AbTestVersion,
        [PlayerStatusProp.FixContent] = player => player.FixContent,
        [PlayerStatusProp.Cp] = player => player.Cp,
        [PlayerStatusProp.Cup] = player => player.Cup,
        [PlayerStatusProp.Coin] = player => player.Coin,
        [PlayerStatusProp.IsActive] = player => player.IsActive,
        [PlayerStatusProp.FirstSignInTime] = player => player.FirstSignInTime,
        [PlayerStatusProp.FirstTryWin] = player => player.FirstTryWin,
        [PlayerStatusProp.AccountType] = player => player.AccountType,
        [PlayerStatusProp.IapTotal] = player => player.IapTotal,
        [PlayerStatusProp.IapCount] = player => player.IapCount,
        [PlayerStatusProp.FirstIapLevel] = player => player.FirstIapLevel,
        [PlayerStatusProp.InAppType] = player => player.InAppType,
        [PlayerStatusProp.IsNoneIAP] = player => player.IsNoneIAP,
        [PlayerStatusProp.IsPredictIAP] = player => player.IsPredictIAP,
        [PlayerStatusProp.IsCampaignPlayer] = player => player.IsCampaignPlayer,
        [PlayerStatusProp.TotalBuyMove] = player => player.TotalBuyMove,
        [PlayerStatusProp.StartBundleBought] = player => player.StartBundleBought,
        [PlayerStatusProp.HasRename] = player => player.HasRename,
        [PlayerStatusProp.WelcomeBackClaimed] = player => player.WelcomeBackClaimed,
        [PlayerStatusProp.AverageSessionCountLast3Day] = player => player.AverageSessionCountLast3Day,
        [PlayerStatusProp.CampainName] = player => player.CampainName,
        [PlayerStatusProp.Adid] = player => player.Adid,
        [PlayerStatusProp.FbRef] = player => player.FbRef,
        [PlayerStatusProp.BannerImpression] = player => player.BannerImpression,
    };

    /// <summary>
    /// Returns the function that reads a property. Returns null if the player's record doesn't have the property, and for any
    /// other type of record.
    /// </summary>
    public static Func<T, object>? GetPropertyInfo<T>(int index) =>
        playerStatusPropertiesDictionary.GetValueOrDefault((PlayerStatusProp)index) as Func<T, object>;
}
