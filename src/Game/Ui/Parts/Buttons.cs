namespace Velkora.Game.Ui;

public static class Buttons
{
    /// <summary>
    /// Adds a button with an icon, a text, or both. It is as wide as its contents, unless its layout or place says otherwise.
    /// More can be put on it with <see cref="AddText"/>, <see cref="AddLabel"/> and <see cref="AddPicture"/>. A large green
    /// button is the screen's main one, and pulses.
    /// </summary>
    public static SingleTouchButton AddButton(
        this RectTransform parent, ButtonLook look, string key = "", string icon = "", ButtonSize? size = null, Place? place = null)
    {
        var button = parent.AddCustomButton(new SingleTouchButton(), look, size, place);
        if (icon != "") button.AddPicture(icon);
        if (key != "") button.AddText(key);
        return button;
    }

    /// <summary>Adds a button of any class, with the standard plate and nothing on it yet.</summary>
    public static T AddCustomButton<T>(this RectTransform parent, T button, ButtonLook look, ButtonSize? size = null, Place? place = null)
        where T : Button
    {
        size ??= ButtonSize.Medium;
        parent.Put(place, button);
        button.Object.Add(new ButtonScaler { scaleFactor = 0.95f });
        button.Object.Add(new Row { Stretches = true, DividesEvenly = true });
        button.Object.Add(size.IsSquare
            ? new Sizing { Width = size.Height, MinWidth = size.Height, Height = size.Height }
            : new Sizing { Height = size.Height });
        var face = button.Rect.Add(Place.Fill(), new ButtonFace { Button = button, Size = size, Look = look });
        face.Object.Add(new Row { Spacing = size.Gap, Padding = new(size.Padding / 2, 0, size.Padding / 2, 4) });
        face.Build();
        if (look == ButtonLook.Green && size == ButtonSize.Large) Pulse(face);
        return button;
    }

    /// <summary>Adds the round red button that closes a popup.</summary>
    public static SingleTouchButton AddCloseButton(this RectTransform parent, Place place)
    {
        var button = parent.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(104), place: place);
        button.Shortcut = Key.Escape;
        return button.TrackedAs(ButtonID.Close);
    }

    /// <summary>Sets the ID under which the button's clicks are sent to analytics.</summary>
    public static SingleTouchButton TrackedAs(this SingleTouchButton button, ButtonID id)
    {
        button.btnID = id;
        return button;
    }

    public static Label AddText(this Button button, string key) => Contents(button).AddText(key, Face(button).TextStyle);
    public static Label AddLabel(this Button button, string text = "") => Contents(button).AddLabel(text, Face(button).TextStyle);
    public static Image AddPicture(this Button button, string name) => Contents(button).AddPicture(name, Face(button).Size.Icon);

    /// <summary>Returns the button's plate, to change its look.</summary>
    public static ButtonFace Face(this Button button) => button.Object.GetBelow<ButtonFace>(includeInactive: true)!;

    /// <summary>Makes the screen's main button pulse, to draw the eye.</summary>
    static void Pulse(ButtonFace face)
    {
        face.Object.Add(new LoopingAnimation(0.8f, share => face.Transform.LocalScale = new(1 + 0.03f * share))
        {
            Ease = Motions.Sine,
            IsYoYo = true,
        });
    }

    static RectTransform Contents(Button button) => (RectTransform)button.Face().Transform;
}
