using Velkora.Game.Events;

namespace Velkora.Game.Home;

/// <summary>Takes a redeem code, and presents its rewards.</summary>
public sealed class RedeemPopup : InstantiateSingletonPopup<RedeemPopup>
{
    const int MaxCodeLength = 64;
    const float ToastOffset = 420;

    public required TextField txtInputCode;
    public required Button btnRedeem;

    public static RedeemPopup Build()
    {
        var frame = new Dialog("redeem_popup_text_title");
        frame.Body.AddShowcase("gift", height: 470, size: 340);
        var code = frame.Body.AddField("redeem_popup_text_hint", height: 120, size: 52);
        code.MaxLength = MaxCodeLength;
        var redeem = frame.AddButton(ButtonLook.Green, "redeem_popup_button_redeem");
        return frame.Finish(new RedeemPopup { txtInputCode = code, btnRedeem = redeem });
    }

    public void Show()
    {
        Show(overlay: true);
        txtInputCode.Text = "";
        txtInputCode.Focus();
    }

    public void OnClickRedeem()
    {
        if (!isShowed) return;
        var (item, refusal) = RedeemCodes.Find(txtInputCode.Text);
        if (item == null) TextPopup.Show(refusal);
        else Redeem(item);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btnRedeem.Clicked.Add(OnClickRedeem);
        txtInputCode.Submitted.Add(_ => OnClickRedeem());
    }

    /// <summary>Gives the player the prizes at once, but freezes their counters until the prizes land.</summary>
    static void Redeem(RedeemCodeItem item)
    {
        var home = HomeManager.Instance;
        PrizePresenter.HoldCounters();
        RedeemCodes.Grant(item);
        PopupManager.Instance!.CloseAllPopup(keepFirstAnim: true);
        if (item.Prizes.Length == 0) RefreshHome();
        else SpawnerManager.Instance!.GetSpawnerInstance<PrizeSpawner>().SpawnPrizeOneTime(item.Prizes, RefreshHome);
        TextPopup.Show("text_popup_redeem_success", down: ToastOffset);

        void RefreshHome()
        {
            if (home == null) return;
            PrizePresenter.ReleaseCounters();
            if (item.Level > 0) SceneLoader.Instance!.LoadScene(SceneName.MenuScene); // the path, Play and the events depend on the level
        }
    }
}
