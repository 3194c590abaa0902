namespace Velkora.Game.LevelFlow;

/// <summary>Warns of a hard level when it starts, and closes by itself.</summary>
public sealed class HardWarningPopup : InstantiateSingletonPopup<HardWarningPopup>
{
    const float StaySeconds = 1;

    public required SceneObject hardObj, superhardObj;

    public static HardWarningPopup Build()
    {
        var frame = new Notice("hard_popup_text_title_hard", BandLook.Hard);
        var superHard = frame.AddBand("hard_popup_text_title_superhard", BandLook.SuperHard);
        var popup = new HardWarningPopup
        {
            hardObj = AddFace(frame.Body, "hard"),
            superhardObj = AddFace(superHard.Picture, "super-hard"),
            muteSound = true,
        };
        popup.superhardObj.Active = false;
        return frame.Finish(popup);

        static SceneObject AddFace(RectTransform place, string picture)
        {
            var face = place.AddPicture(picture, 500).Rect;
            face.Object.Add(new LoopingAnimation(0.14f, Tremble) { Ease = Motions.Sine, IsYoYo = true });
            return place.Parent!.Object;

            void Tremble(float share) => face.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.1f * (share - 0.5f));
        }
    }

    public void Show(LevelMark levelMark)
    {
        Show(overlay: true);
        if (levelMark != LevelMark.Normal)
            (hardObj.Active, superhardObj.Active) = (levelMark == LevelMark.Hard, levelMark == LevelMark.SuperHard);
        AudioAssistant.PlaySound("HardWarning");
        StartRoutine(Stay((hardObj.Active ? hardObj : superhardObj).Transform));
    }

    public void HidePopup() => Hide();

    IEnumerator Stay(Transform warning)
    {
        warning.LocalScale = new(1.5f);
        warning.ScaleTo(1, 0.25f).Ease(Motions.Overshoot).InRealTime();
        yield return Wait.RealSeconds(StaySeconds);
        HidePopup();
    }
}
