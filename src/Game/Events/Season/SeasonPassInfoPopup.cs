namespace Velkora.Game.Events;

/// <summary>The rules of the season pass.</summary>
public sealed class SeasonPassInfoPopup : InstantiateSingletonPopup<SeasonPassInfoPopup>
{
    public static SeasonPassInfoPopup Build() => new RulesDialog(
        SeasonPassPopup.Title,
        ("key", "season_info_text_keys"),
        ("ticket-free", "season_info_text_stages"),
        ("ticket-gold", "season_info_text_golden")).Finish(new SeasonPassInfoPopup());
}
