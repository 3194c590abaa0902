using System.Reflection;

namespace Velkora.Game.Ui;

/// <summary>Shows a prize that was just claimed: it pops up and floats away.</summary>
public sealed class ClaimPrizePopup : ShortPopup
{
    public required Image icon;
    public required SceneObject infiniteIcon;
    public required Label numberTxt;

    public static ClaimPrizePopup Build()
    {
        var root = new RectTransform();
        new SceneObject(nameof(ClaimPrizePopup), transform: root)
            .Add(new Canvas { Order = ScreenOrder.Toasts, TakesTouches = false, IgnoresClipping = true });
        var clip = Motions.Gain(root.Object.Add<CanvasGroup>());
        root.AddShape(new Halo(Color.White, Core: 0.5f), Place.Middle(290, 290));
        var prize = root.AddPrize(150);
        return root.Object.Add(new ClaimPrizePopup
        {
            animator = root.Object.Add(new Animator(clip)),
            showAnimation = clip,
            icon = prize.imageIcon!,
            infiniteIcon = prize.infiniteIcon!,
            numberTxt = prize.prizeNumTxts[0],
        });
    }

    public static T CopyComponent<T>(T from, T to) where T : notnull
    {
        foreach (var field in from.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            field.SetValue(to, field.GetValue(from));
        return to;
    }

    public void ShowPopup(PrizeID id, int number) => ShowPopup(new PrizeData(id, number));

    public void ShowPopup(PrizeData prize)
    {
        AudioAssistant.PlaySound("BonusBoosterCreation");
        Object.GetBelow<PrizeValue>()!.SetData(prize.itemID, prize.number);
        numberTxt.WriteTime(prize.GetPrizeNumber());
        Show();
    }

    /// <summary>Shows a copy of an image and a label.</summary>
    public void ShowPopup(Image icon, Label numberTxt)
    {
        Object.GetBelow<PrizeValue>()!.SetData(PrizeID.None, 0);
        (this.icon.Picture, this.icon.Fit) = (icon.Picture, icon.Fit);
        (this.numberTxt.Text, this.numberTxt.Style, this.numberTxt.Tint) = (numberTxt.Text, numberTxt.Style, numberTxt.Tint);
        Show();
    }
}
