using Velkora.Services.Ads;

namespace Velkora.Game.LevelFlow;

/// <summary>Builds the strip that shows a <see cref="HouseBanner"/>.</summary>
public static class HouseBannerStrip
{
    public static SceneObject Build(SceneObject app, HouseBanner banner)
    {
        var root = new RectTransform();
        new SceneObject("HouseBanner", transform: root).Add(new Canvas { Order = ScreenOrder.Banner, FillsWindow = true });
        root.SetParent(app.Transform);
        var strip = root.AddShape(new Plate(banner.Background, 0), Place.Bottom(HouseBanner.UnitsHigh)).Rect;
        strip.Add(Place.Fill(), new Button()).Clicked.Add(banner.Click);
        var ad = strip.AddShape(new PageBackground(BackgroundGradients.Win), Place.View).Rect;
        ad.AddPicture("pages/car", 190, Place.On(Spot.Left, 190, 124, 40));
        ad.AddText("housead_text_banner", Lettering.Heading, Place.Fill(250, 14, 170, 14));
        ad.AddPicture("screw", 104, Place.On(Spot.Right, 104, 104, 44));
        return root.Object;
    }
}
