using Velkora.Game.Events;

namespace Velkora.Content.Gallery;

static class SeasonExhibits
{
    const int AllKeys = 234, BankKeys = 500;

    static SeasonPassStatus Season => SeasonPassStatus.Instance;
    static SeasonPassPopup Popup => SeasonPassPopup.Existing!;

    [Exhibit("season-home")]
    public static void Icon(Stand stand) => Join(stand, keys: 0);

    [Exhibit("season-pass", 12, 3, false, 2)]
    [Exhibit("season-start", 0, 0, false, 0)]
    [Exhibit("season-golden", 26, 4, true, 3)]
    [Exhibit("season-bank", AllKeys + 173, 29, false, 29)]
    [Exhibit("season-end", AllKeys + BankKeys, 29, true, 29)]
    public static void Track(Stand stand, int keys, int claimed, bool isGolden, int shown)
    {
        Join(stand, keys);
        Season.GoldenPassActivated = isGolden;
        for (int stage = 0; stage < claimed; stage++)
        {
            Season.MarkClaimed(isGolden: false, stage);
            if (isGolden) Season.MarkClaimed(isGolden: true, stage);
        }
        Season.SaveLastProgress();
        Open(stand);
        Popup.seasonPassManager.scroller!.JumpTo(shown + 1, 0.1f, at: 0.1f);
    }

    [Exhibit("season-star", 1.9f)]
    [Exhibit("season-unlock", 4.1f)]
    public static void Unlocking(Stand stand, float seconds)
    {
        Join(stand, keys: 7);
        Open(stand);
        stand.Game.Run(seconds);
        stand.Delay = 0;
    }

    [Exhibit("season-finished")]
    public static void Finished(Stand stand)
    {
        Track(stand, keys: 12, claimed: 2, isGolden: false, shown: 1);
        stand.Game.PassTime(TimeSpan.FromDays(28));
    }

    [Exhibit("season-rules")]
    public static void Rules(Stand stand)
    {
        Track(stand, keys: 12, claimed: 3, isGolden: false, shown: 2);
        SeasonPassPopup.OnSeasonPassInfo();
    }

    [Exhibit("golden-pass")]
    public static void GoldenPass(Stand stand)
    {
        Track(stand, keys: 12, claimed: 3, isGolden: false, shown: 2);
        stand.Game.Tap("season_popup_button_activate");
    }

    static void Join(Stand stand, int keys)
    {
        stand.Start(level: 2);
        Season.UnLockEvent();
        stand.Game.GoHome();
        Season.AccquiredKey = keys;
    }

    static void Open(Stand stand)
    {
        stand.Game.Tap(EventManager.Instance!.events.OfType<SeasonPassInfo>().Single().Get<Button>()!);
        stand.Game.Run(0.5f);
    }
}
