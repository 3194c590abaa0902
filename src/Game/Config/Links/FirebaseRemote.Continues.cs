using Velkora.Game.LevelFlow;

namespace Velkora.Game.Config;

partial class FirebaseRemote
{
    readonly RemoteRecord<AllContinueOnConfigs> continueOffers = new(
        KeyRemote.ContinueOnConfig, "UpdateAllContinueOnConfig", () => ContinueOnConfig.Instance.allContinueOnConfigs)
    {
        IsEmpty = offers => offers.cl.Count == 0,
    };

    readonly RemoteRecord<AllContinuePackConfigs> continuePacks = new(
        KeyRemote.ContinuePackConfig, "UpdateContinuePackConfig", () => ContinuePackConfig.Instance.allContinuePackConfigs);

    public static AllContinueOnConfigs? allContinueOnConfigs => Instance.continueOffers.Read();
    public static AllContinuePackConfigs? AllContinuePackConfigs => Instance.continuePacks.Read();

    partial class KeyRemote
    {
        public static readonly RemoteValue<string> ContinueOnConfig = new("ContinueOnConfig", "", KeyAssignConfig.ContinueOnConfig);
        public static readonly RemoteValue<string> ContinuePackConfig = new("ContinuePackConfig", "", KeyAssignConfig.ContinuePackConfig);
    }
}
