using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

public sealed class RemoveAdsHomeIcon : OfferIcon
{
    protected override string IdleClip => "idle";
    protected override bool IsOffered => RemoveAdsHandler.CanShowPack;

    public static RemoveAdsHomeIcon Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "no-ads");
        icon.Text.Write("removeads_label_icon");
        icon.Button.Clicked.Add(RemoveAdsPopup.Open);
        var picture = icon.Picture.Transform;
        var animator = Animate(icon, Sway("idle", picture), Hop("collect_1", picture), Shake("collect_2", picture));
        return icon.Root.Object.Add(new RemoveAdsHomeIcon { Animator = animator });
    }

    protected override string ChooseCollectClip(RandomSource random) => $"collect_{random.Range(1, 2)}";

    protected override void OnStart()
    {
        Listen(MenuEvent.OnRemoveAds, Setup);
        Setup();
    }
}
