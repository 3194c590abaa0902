namespace Velkora.Engine.Tests.Ui;

public sealed class ControlTests : UiTestBase
{
    [Fact]
    public void A_small_button_can_be_pressed_just_beside_it_and_is_released_when_the_finger_slides_off()
    {
        var button = Root.Add(Place.At(100, 100, 40, 40), new Button());
        int clicks = 0;
        button.Clicked.Add(() => clicks++);
        Host.Step();
        Down(75, 160);
        Assert.True(button.IsPressed);
        Move(300, 160);
        Assert.False(button.IsPressed);
        Move(160, 160);
        Assert.True(button.IsPressed);
        Up(160, 160);
        Assert.Equal(1, clicks);

        button.IsInteractable = false;
        Tap(120, 120);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_keeps_its_fill_round()
    {
        var slider = Root.Add(Place.At(100, 0, 400, 50), new Slider { MinFillLength = 50 });
        slider.Filling = slider.Rect.Add(Place.Fill());
        slider.Knob = slider.Rect.Add(Place.Middle(40, 40));
        Host.Step();
        Assert.False(slider.Filling.Object.Active);
        Down(200, 20, pointer: 0);
        Assert.Equal(0.25f, slider.Value, 0.001f);
        Move(420, 300, pointer: 0);
        Assert.Equal("100 0 320 50", Where(slider.Filling));
        Assert.Equal("400 5 40 40", Where(slider.Knob));
        slider.Value = 0.01f;
        Assert.Equal("100 0 50 50", Where(slider.Filling));
        slider.Changed.Add(value => slider.Value = value); // as if something else showed the same value
        slider.Value = float.NaN;
        Assert.Equal(0, slider.Value);
    }
}
