namespace Velkora.Game.LevelFlow;

/// <summary>The overlay that covers the game while an ad loads.</summary>
public sealed class AdsLoading : Component
{
    /// <summary>The notice for an interstitial, which the player didn't ask for.</summary>
    public required SceneObject interAdsObj;
    public required Button btnClose;

    public static AdsLoading Build(SceneObject app)
    {
        var view = Covers.Add(app, "AdsLoading", ScreenOrder.AdWait, out var cover);
        view.AddTurningScrews(place: Place.Middle(420, 112));
        var notice = view.AddColumn(10, place: Place.Middle(900, 330, y: -270));
        notice.AddPicture("film", 220);
        notice.AddText("ads_text_break", Lettering.Title);
        var close = view.AddCloseButton(Place.On(Spot.TopRight, 104, 104, 36, 44));
        return cover.Add(new AdsLoading { interAdsObj = notice.Object, btnClose = close });
    }

    public void Show(bool isShown, bool isForInterstitial)
    {
        btnClose.Object.Active = false;
        interAdsObj.Active = isForInterstitial;
        Object.Active = isShown;
    }
}
