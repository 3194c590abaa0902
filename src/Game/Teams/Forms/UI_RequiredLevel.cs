namespace Velkora.Game.Teams;

/// <summary>The field for the level that a team requires. It can be typed, or changed with the buttons.</summary>
public sealed class UI_RequiredLevel : Component
{
    const int MaxDigits = 5;
    const float RepeatSeconds = 0.25f;

    int requiredLevel;

    public required HoldButton btnPrev, btnNext;
    public required TextField inputRequiredLevel;

    /// <summary>The required level. Setting it to less than 1 has no effect, but the player can type such a level.</summary>
    public int RequiredLevel
    {
        get => requiredLevel;
        set
        {
            if (value > 0) (requiredLevel, inputRequiredLevel.Text) = (value, $"{value}");
        }
    }

    public static UI_RequiredLevel Build(RectTransform parent)
    {
        var row = parent.AddRow(20);
        var stepper = new UI_RequiredLevel { btnPrev = Step("minus"), inputRequiredLevel = row.AddField(size: 44), btnNext = Step("plus") };
        (stepper.inputRequiredLevel.MaxLength, stepper.inputRequiredLevel.IsCentered) = (MaxDigits, true);
        return row.Object.Add(stepper);

        HoldButton Step(string icon)
        {
            var button = row.AddCustomButton(new HoldButton { interval = RepeatSeconds }, ButtonLook.Violet, ButtonSize.Round(104));
            button.AddPicture(icon);
            return button;
        }
    }

    public void OnNextClick() => RequiredLevel++;
    public void OnPrevClick() => RequiredLevel--;

    public void OnRequiredLevelChange(string text)
    {
        if (int.TryParse(text, out requiredLevel)) return;
        RequiredLevel = 1;
        inputRequiredLevel.SelectAll(); // the next digit replaces it
    }

    protected override void OnCreate()
    {
        Listen(btnPrev.OnHeldDown, OnPrevClick);
        Listen(btnNext.OnHeldDown, OnNextClick);
        Listen(inputRequiredLevel.Changed, OnRequiredLevelChange);
        if (requiredLevel == 0) RequiredLevel = 1;
    }
}
