using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

public sealed class StarterPackHomeIcon : OfferIcon
{
    protected override string IdleClip => "Idle";
    protected override bool IsOffered => StarterPackHandler.IsOffered;

    public static StarterPackHomeIcon Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "chest-gold");
        icon.Text.Write("starter_label_icon");
        icon.Button.Clicked.Add(ShowPopup);
        var picture = icon.Picture.Transform;
        var animator = Animate(icon, Sway("Idle", picture), Hop("collect", picture));
        return icon.Root.Object.Add(new StarterPackHomeIcon { Animator = animator });
    }

    /// <summary>Opens the starter pack as soon as no popup is open, without checking or restarting its cooldown.</summary>
    public static void ShowPopup() => PopupManager.Instance!.WaitShowPopup(PopupID.StarterPackPopup, id =>
    {
        if (id == PopupID.StarterPackPopup) StarterPackPopup.Open();
    });

    protected override string ChooseCollectClip(RandomSource random) => "collect";

    protected override void OnStart()
    {
        Listen(Project.OnStarterBought, Setup);
        Listen(MenuEvent.HomeAnimationIn, StarterPackHandler.CheckShowStarterPack);
        Setup();
    }
}
