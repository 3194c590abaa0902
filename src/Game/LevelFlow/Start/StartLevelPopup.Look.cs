namespace Velkora.Game.LevelFlow;

partial class StartLevelPopup
{
    public static StartLevelPopup Build()
    {
        var frame = new Dialog();
        var warning = frame.Body.AddShape(BandLook.Hard with { IsFlat = true, StripeHeight = 16, StripeWidth = 26, Inset = 0 }).Rect;
        warning.Object.Add(new Sizing { Height = 124 });
        warning.AddText("hard_popup_text_title_hard", Lettering.Heading.On(PanelLook.Red.Edge), Place.Fill(20));
        var fire = AddFlames(frame.Panel);
        frame.Body.Object.Get<Column>()!.Spacing = 60;
        var invitation = frame.AddText("startlevel_popup_text_boosters");
        var slots = frame.Body.AddRow(26);
        string[] boosters = ["drill", "broom", "magnet", "hammer"];
        var play = frame.AddButton(ButtonLook.Green, size: ButtonSize.Large).TrackedAs(ButtonID.Play);
        PanelLook[] looks = [PanelLook.Red, PanelLook.Violet];
        return frame.Finish(new StartLevelPopup
        {
            txtPlay = play.AddText(PlayKey),
            txtLevel = frame.Title,
            playButton = play,
            closeButton = frame.CloseButton!,
            slotStateCtrls = [.. boosters.Select((picture, index) => SlotStateCtrl.Build(slots, picture, index))],
            bannerStateChange = frame.Root.Object.Add(new PanelChange(frame, looks, fire)),
            titleTextChange = frame.Root.Object.Add(new TextChange
            {
                text = frame.Title,
                fontMaterials = [.. looks.Select(look => Lettering.Title.On(look.Edge))],
            }),
            levelTypeChange = frame.Root.Object.Add(new ObjectChange { objs = [warning.Object, invitation.Object] }),
        });
    }

    static SceneObject AddFlames(RectTransform panel)
    {
        var fire = panel.Put(Place.On(Spot.Top, 920, 240, y: -236), new Canvas { TakesTouches = false }).Rect;
        foreach (var (x, size) in ((float, float)[])[(-340, 170), (340, 170), (-190, 240), (190, 240)])
        {
            var flame = fire.AddPicture("flame", size, Place.On(Spot.Bottom, size, size, x, -size * 0.06f)).Rect;
            flame.Object.Add(
                new LoopingAnimation(size / 500, share => flame.LocalScale = new(1, 0.96f + 0.08f * share, 1)) { IsYoYo = true });
        }
        LoopingAnimation.EnsureCanvas(fire.AddPicture("hard", 290, Place.On(Spot.Bottom, 290, 290, y: -30)).Object);
        return fire.Object;
    }

    /// <summary>Switches the colours of the panel, and shows the flames if the level is hard.</summary>
    sealed class PanelChange(Dialog frame, PanelLook[] looks, SceneObject flames) : StateChange
    {
        public override void ChangeState(int index)
        {
            base.ChangeState(index);
            frame.Panel.Object.Get<Shape>()!.Look = looks[index].Plate;
            frame.Body.Object.Get<Shape>()!.Look = looks[index].Sheet;
            flames.Active = index == HardLook;
        }
    }
}
