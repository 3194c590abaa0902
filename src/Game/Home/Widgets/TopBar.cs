namespace Velkora.Game.Home;

/// <summary>The bar along the top of the screen, with the player's avatar, coins and lives, and a button for the settings.</summary>
public sealed class TopBar : Component
{
    public const float Height = 190;

    public required CoinInfo Coins { get; init; }
    public required LifeInfo Lives { get; init; }
    public required Button Settings { get; init; }

    public static TopBar Build(RectTransform parent)
    {
        var bar = parent.Add(Place.Top(Height), "TopBar");
        bar.Object.Add<Canvas>();
        UserInfo.Build(bar, 148, Place.At(28, 30, 148, 148));
        var gear = Place.On(Spot.TopRight, 116, 116, 32, 42);
        return bar.Object.Add(new TopBar
        {
            Coins = CoinInfo.Build(bar, Place.At(236, 62, 290, Counter.Height), autoSet: false),
            Lives = LifeInfo.Build(bar, Place.At(600, 62, 290, Counter.Height)),
            Settings = bar.AddButton(ButtonLook.Violet, icon: "gear", size: ButtonSize.Square, place: gear).TrackedAs(ButtonID.Setting),
        });
    }
}
