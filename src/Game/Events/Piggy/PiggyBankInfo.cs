using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>The piggy bank's icon, with the number of coins in it.</summary>
public sealed class PiggyBankInfo : InfoBase
{
    const string Trotting = "Home_idle_1", Rattling = "Home_idle_2";
    const int FlyingCoins = 5;

    public required Label coinText;

    /// <summary>The three pills: the coin count, the text that replaces it when the bank is full, and the one for a closed bank.</summary>
    public required SceneObject coinGroup, fullText, textFinishGroup;

    /// <summary>Switches between "Left" and "Right", so that the pig always faces the middle of the screen.</summary>
    public required StateChangeManager sideStateManager;

    PiggyBankStatus? piggyBankStatus => GetStatus<PiggyBankStatus>();

    public static PiggyBankInfo Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "piggy-bank");
        icon.Motion.Add(PigMotions.Trot(Trotting, icon.Picture.Rect));
        icon.Motion.Add(PigMotions.Rattle(Rattling, icon.Picture.Rect));
        var coins = icon.Front.Add(Place.Fill(), "Coins");
        var count = coins.AddPill("0", "coin", place: Place.On(Spot.Bottom, 130, 48));
        var full = coins.AddShape(Plates.Tab with { Edge = new(4, Palette.GoldEdge) }, Place.On(Spot.Bottom, 164, 52, y: -2));
        full.Rect.AddText("piggybank_text_full", Lettering.ChosenTab with { Size = 34 }, Place.Fill(12, 0, 12, 0));
        return icon.Finish(new PiggyBankInfo
        {
            coinText = count,
            coinGroup = coins.Object,
            fullText = full.Object,
            textFinishGroup = icon.Text.Transform.Parent!.Object,
            sideStateManager = AddSides(icon),
        });
    }

    public override void SetStatus(EventStatus status)
    {
        piggyBankStatus?.OnFullPiggyBank.Remove(OnFullPiggyCallback);
        base.SetStatus(status);
        coinText.WriteNumber(PiggyBankStatus.Instance.CoinNum);
    }

    public override void StartEvent()
    {
        base.StartEvent();
        ShowCoinGroup(!Status!.IsFinished);
        piggyBankStatus!.OnFullPiggyBank.AddOnce(OnFullPiggyCallback);
        OnFullPiggyCallback(piggyBankStatus.isFull);
    }

    public void ShowCoinGroup(bool show) => (coinGroup.Active, textFinishGroup.Active) = (show, !show);

    public void OnFullPiggyCallback(bool isFull)
    {
        if (isFull) animIcon?.Play(Rattling);
        CheckAlert(piggyBankStatus is { Claimable: true, isFull: false });
        (fullText.Active, coinText.Transform.Parent!.Object.Active) = (isFull, !isFull);
    }

    public void CheckAlert(bool show) => ShowAlert(show);

    public override void ChangeSide(EventSide side)
    {
        base.ChangeSide(side);
        sideStateManager.ChangeState($"{side}");
    }

    public override void OnIconClick()
    {
        base.OnIconClick();
        if (piggyBankStatus is { } bank) PiggyBankPopup.Open(bank);
    }

    public override void PlayResultAnimation(int number, Action? onComplete)
    {
        int target = PiggyBankStatus.Instance.CoinNum, shown = Math.Max(0, target - number);
        int step = Math.Max(1, (number + FlyingCoins - 1) / FlyingCoins);
        FlyIn(EventItemID.Coin, FlyingCoins, number, Transform, Land, End);

        void Land()
        {
            if (IsDestroyed) return;
            shown = Math.Min(shown + step, target);
            coinText.WriteNumber(shown);
            AudioAssistant.PlaySound("CoinCollect");
            EffectManager.Instance!.PlayClickEffect(Object, withParticle: true);
        }

        void End()
        {
            if (!IsDestroyed) coinText.WriteNumber(target);
            onComplete.SafeInvoke();
        }
    }

    /// <summary>The bank can be bought, or its week can end, while the icon is visible.</summary>
    protected override void OnStateChange(EventState state)
    {
        base.OnStateChange(state);
        coinText.WriteNumber(piggyBankStatus!.CoinNum);
        ShowCoinGroup(piggyBankStatus.HasJoined);
    }

    protected override void PlayIconIdleAnimation() => animIcon?.Play(piggyBankStatus is { isFull: true } ? Rattling : Trotting);

    protected override void OnDestroy()
    {
        piggyBankStatus?.OnFullPiggyBank.Remove(OnFullPiggyCallback);
        base.OnDestroy();
    }

    static StateChangeManager AddSides(HomeIcon icon)
    {
        var mirror = icon.Root.Add(Place.Fill(), "Mirror");
        mirror.SiblingIndex = 0;
        icon.Picture.Transform.SetParent(mirror, keepWorld: false);
        var sides = mirror.Object.Add<StateChangeManager>();
        sides.When("Left").Call(() => mirror.LocalScale = Vector3.One);
        sides.When("Right").Call(() => mirror.LocalScale = new(-1, 1, 1));
        return sides;
    }
}
