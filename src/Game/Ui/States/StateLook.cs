namespace Velkora.Game.Ui;

/// <summary>Defines what a <see cref="StateChangeManager"/> changes in certain states.</summary>
public sealed class StateLook(StateChangeManager manager, string states)
{
    public StateLook Show(params ReadOnlySpan<IOwner> things) => Switch(things, true);
    public StateLook Hide(params ReadOnlySpan<IOwner> things) => Switch(things, false);
    public StateLook Color(Label label, Color color) => Add<TextColorStateChange, TextColorState>(new(label, color));
    public StateLook Style(Label label, TextStyle style) => Add<TextFontStateChange, TextFontState>(new(label, style));
    public StateLook Place(RectTransform rect, Place place) =>
        Add<RectTransformStateChange, RectTransformState>(new(rect, RectTransformData.Capture(rect) with { Place = place }));

    public StateLook Picture(Graphic image, ILook? picture, bool isGray = false, Color? tint = null) =>
        Add<ImageStateChange, ImageState>(new(image, picture, isGray, tint));

    public StateLook Call(Action action)
    {
        var called = new Event();
        called.Add(action);
        return Add<EventStateChange, EventChangeState>(new(called));
    }

    StateLook Switch(ReadOnlySpan<IOwner> things, bool on)
    {
        foreach (var thing in things) Add<GameObjectStateChange, GameObjectState>(new(thing.Transform.Object, on));
        return this;
    }

    StateLook Add<TChange, TEntry>(TEntry entry) where TChange : GroupStateChange<TEntry>, new() where TEntry : IStateEntry
    {
        var change = manager.stateChanges.OfType<TChange>().FirstOrDefault();
        if (change == null) manager.stateChanges.Add(change = manager.Object.Add<TChange>());
        var group = change.states.Find(each => each.state == states);
        if (group == null) change.states.Add(group = new(states, []));
        group.entries.Add(entry);
        return this;
    }
}
