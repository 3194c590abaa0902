namespace Velkora.Content.Gallery;

/// <summary>What all screens share: notices, questions, toasts, flying rewards, and the patterns for new popups.</summary>
static partial class UiExhibits
{
    const string Question = "confirm_popup_text_title_restartlevel", Cost = "confirm_popup_text_content_loselife";

    [Exhibit("info-offline", "nointernet")]
    [Exhibit("info-damaged", "damagedsave")]
    public static void Info(Stand stand, string news)
    {
        stand.Start();
        InfoPopup.Instance!.Show("", "", $"info_popup_text_title_{news}", $"info_popup_text_content_{news}");
    }

    [Exhibit("confirm")]
    public static void Confirm(Stand stand)
    {
        stand.Start();
        ConfirmPopup.Instance!.Show("confirm_popup_text_title_leavelevel", Cost, null);
    }

    [Exhibit("toast")]
    public static void Toast(Stand stand)
    {
        stand.Start(level: 12, coins: 2450).GoHome().ShowShop();
        stand.Game.Run(1);
        TextPopup.Show("text_popup_text_purchasecancelled");
    }

    [Exhibit("coins")]
    public static void Coins(Stand stand)
    {
        var page = stand.AddPage(BackgroundGradients.Win);
        var counter = CoinInfo.Build(page, Place.On(Spot.TopLeft, Counter.Width, Counter.Height, 90, 54));
        stand.Game.Step();
        var spawner = SpawnerManager.Instance!.GetSpawnerInstance<CoinSpawner>();
        spawner.SetPosition(page.Position);
        spawner.SpawnCoin(250, counter);
        stand.Delay = 1.08f; // while they are on their way
    }

    [Exhibit("pattern-template")]
    public static void TemplatePattern(Stand stand)
    {
        stand.Start();
        TemplatePopup.Build().Show(null, null, null, overlay: true);
    }

    [Exhibit("pattern-example")]
    public static void ExamplePattern(Stand stand)
    {
        stand.Start();
        ExamplePopup.Build().Show(Text("internet_popup_text_wait"));
    }

    [Exhibit("pattern-question")]
    public static void QuestionPattern(Stand stand)
    {
        stand.Start();
        QuestionPopup.Build().Show(Text(Question), Text(Cost), overlay: true, null);
    }

    [Exhibit("pattern-loss")]
    public static void LossPattern(Stand stand)
    {
        stand.Start();
        LosePopup.Build().Show(47, overlay: true);
    }

    [Exhibit("pattern-loader")]
    public static void LoaderPattern(Stand stand)
    {
        stand.Start();
        Loader.Build().Show("Please wait a moment", overlay: true);
    }

    static string Text(string key) => LocalizationManager.Instance.GetLocalizedValue(key);
}
