using Velkora.Game.Events;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Content.Gallery;

static class EventExhibits
{
    /// <summary>Shows an icon while its event runs, after it has ended, and before it unlocks, on both sides.</summary>
    [Exhibit("event-icons")]
    public static void Icons(Stand stand)
    {
        stand.Start(level: 25);
        var page = stand.AddPage();
        foreach (var (side, place) in new[] { (EventSide.Left, Place.Left(190, top: 220)), (EventSide.Right, Place.Right(190, top: 420)) })
        {
            var column = page.AddColumn(20, Spot.Top, place);
            Add(column, side, "ticket", EventState.Joined, hours: 148);
            Add(column, side, "volcano", EventState.Joined, hours: 23);
            Add(column, side, "piggy-bank", EventState.Claimed, hours: 1);
            Add(column, side, "book", EventState.NotStart, hours: 1).lockHandler!.Show();
        }
    }

    /// <summary>Starts the piggy bank and the season, as if both had been introduced already.</summary>
    public static void UnlockEvents()
    {
        foreach (var status in new EventStatus[] { PiggyBankStatus.Instance, SeasonPassStatus.Instance })
        {
            status.UnLockEvent();
            status.StartFromCalendar();
        }
        PiggyBankStatus.Instance.CoinNum = 640;
    }

    static SampleIcon Add(RectTransform column, EventSide side, string picture, EventState state, int hours)
    {
        var status = new SampleStatus
        {
            UnlockShowed = state != EventState.NotStart,
            EndTime = EventTimeManager.SecondsFromNow(hours * 3600),
        };
        status.ChangeState(state);
        var icon = new HomeIcon(column, picture).Finish(new SampleIcon(), hasTeaser: true);
        icon.ChangeSide(side);
        icon.SetStatus(status);
        return icon;
    }

    sealed class SampleStatus() : EventStatus(LiveOpsID.None, unlockLevel: 30);

    sealed class SampleIcon : InfoBase;
}
