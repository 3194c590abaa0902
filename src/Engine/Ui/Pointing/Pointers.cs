namespace Velkora.Engine.Ui.Pointing;

/// <summary>Turns the player's input into events for UI objects, once a frame, before anything moves.</summary>
public sealed partial class Pointers(Runtime runtime)
{
    /// <summary>How far a pointer must move before it starts to drag, in layout units.</summary>
    public const float DragThreshold = 20;

    /// <summary>The id of the virtual pointer that presses a button when its shortcut key is used.</summary>
    const int Keyboard = -2;

    readonly Pointer mouse = new(InputState.Mouse);

    /// <summary>The pointers that have been used so far. A mouse that has never moved doesn't point at anything.</summary>
    readonly List<Pointer> pointers = [];
    readonly List<Element> found = [];
    readonly List<SceneObject> chain = [];
    int seenVersion = -1;

    /// <summary>The object that receives keys, and is told when another one is selected.</summary>
    public SceneObject? Selected { get; private set; }

    /// <summary>The position of the last press, in window points.</summary>
    public Vector2 LastPress { get; private set; }

    /// <summary>
    /// Whether the mouse or any finger is over the UI, or was released there
    /// in this frame. Such input isn't meant for the models behind the UI.
    /// </summary>
    public bool IsOverUi => pointers.Exists(pointer => pointer.Hit != null);

    /// <summary>Returns whether there is UI at this point of the window, or something was clicked there a moment ago.</summary>
    public bool BelongsToUi(Vector2 point) => Top(point) != null || IsSoonAfterClick(point);

    /// <summary>
    /// Returns all elements that receive touches at a point of the window, topmost first. The list is reused by the next search.
    /// </summary>
    public IReadOnlyList<Element> At(Vector2 point)
    {
        runtime.Canvases.Find(point, found);
        return found;
    }

    /// <summary>Returns whether a press on the centre of an element would hit it or something inside it.</summary>
    public bool CanReach(Element target) =>
        Top(target.WindowCenter)?.Transform is { } top && (top == target.Transform || top.IsBelow(target.Transform));

    public void Select(SceneObject? next)
    {
        if (next == Selected) return;
        var before = Selected;
        Selected = next;
        Send<ISelect>(before, static (each, _) => each.OnDeselect(), mouse);
        if (next == Selected) Send<ISelect>(next, static (each, _) => each.OnSelect(), mouse);
    }

    internal void Run()
    {
        var input = runtime.Input;
        sinceClick += runtime.Clock.RealDelta;
        foreach (var pointer in pointers)
            if (pointer is { IsMouse: false, IsDown: false }) pointer.Hit = null;
        for (int i = 0; i < input.Events.Count; i++) Handle(input.Events[i]);
        if (seenVersion != runtime.Canvases.Version)
        {
            seenVersion = runtime.Canvases.Version;
            for (int i = 0; i < pointers.Count; i++)
                if (pointers[i].IsMouse || pointers[i].IsDown) Hover(pointers[i]);
        }
        if (Selected is { IsLive: false }) Select(null);
        if (input.Wheel != 0) Scroll(input.Wheel);
        for (int i = 0; i < input.Keys.Count; i++)
            if (input.Keys[i].Key == Key.Text) Type(input.Keys[i].Text);
            else Press(input.Keys[i]);
    }

    void Handle(PointerEvent pointerEvent)
    {
        if (pointerEvent.Phase != PointerPhase.Move) CatchUp();
        var pointer = pointers.Find(each => each.Id == pointerEvent.Pointer);
        if (pointer == null) pointers.Add(pointer = pointerEvent.Pointer == InputState.Mouse ? mouse : new(pointerEvent.Pointer));
        pointer.Delta = pointerEvent.Position - pointer.Position;
        pointer.Position = pointerEvent.Position;
        if (pointerEvent.Phase == PointerPhase.Down) pointer.IsDown = true;
        if (pointer.IsDown || pointer.IsMouse) Hover(pointer);
        switch (pointerEvent.Phase)
        {
            case PointerPhase.Down: Down(pointer); break;
            case PointerPhase.Move: Move(pointer); break;
            case PointerPhase.Up: Up(pointer, mayClick: true); break;
            case PointerPhase.Cancel: Up(pointer, mayClick: false); break;
        }
    }

    void Down(Pointer pointer)
    {
        if (pointer.Pressed != null || pointer.ToDrag != null) Up(pointer, mayClick: false);
        (pointer.IsDown, pointer.PressPosition) = (true, pointer.Position);
        var hit = pointer.Hit?.Object;
        if (pointer.Id != Keyboard && IsMistaken(pointer.Position, hit)) return;
        LastPress = pointer.Position;
        Select(Nearest<ISelect>(hit));
        pointer.ToDrag = Nearest<IDrag>(hit);
        if (Ask<IDrag, Pointer>(pointer.ToDrag, static (each, pointer) => each.OnPress(pointer), pointer)) return;
        pointer.ToClick = Nearest<IPointerClick>(hit);
        pointer.Pressed = Nearest<IPointerDown>(hit) ?? pointer.ToClick;
        Send<IPointerDown>(pointer.Pressed, static (each, pointer) => each.OnPointerDown(pointer), pointer);
    }

    void Move(Pointer pointer)
    {
        if (pointer.ToDrag == null) return;
        if (!pointer.IsDragging)
        {
            float moved = Vector2.Distance(pointer.Position, pointer.PressPosition) / runtime.Screen.PointsPerUnit;
            if (moved < DragThreshold) return;
            TransferDrag(pointer);
            pointer.IsDragging = true;
            if (pointer.Pressed != pointer.ToDrag) Release(pointer);
            pointer.ToClick = null;
            Send<IDrag>(pointer.ToDrag, static (each, pointer) => each.OnDragStart(pointer), pointer);
        }
        Send<IDrag>(pointer.ToDrag, static (each, pointer) => each.OnDrag(pointer), pointer);
    }

    /// <summary>
    /// Passes a new drag on to the nearest object that handles its direction, since only the first move shows whether a pager
    /// or the list around it is meant. If there is none, the drag stays where it is.
    /// </summary>
    void TransferDrag(Pointer pointer)
    {
        var moved = Vector2.Abs(pointer.Position - pointer.PressPosition);
        var target = pointer.ToDrag;
        while (target != null && !Ask<IDrag, bool>(target, static (each, isSideways) => each.Follows(isSideways), moved.X > moved.Y))
            target = Nearest<IDrag>(target.Transform.Parent?.Object);
        if (target == null || target == pointer.ToDrag) return;
        Send<IDrag>(pointer.ToDrag, static (each, pointer) => each.OnRelease(pointer), pointer);
        pointer.ToDrag = target;
        Send<IDrag>(target, static (each, pointer) => each.OnPress(pointer), pointer);
    }

    void Up(Pointer pointer, bool mayClick)
    {
        pointer.IsDown = false;
        Release(pointer);
        var (toClick, toDrag) = (pointer.ToClick, pointer.ToDrag);
        (pointer.ToClick, pointer.ToDrag) = (null, null);
        if (mayClick && toClick != null && toClick == Nearest<IPointerClick>(pointer.Hit?.Object))
            Click(pointer, toClick);
        Send<IDrag>(toDrag, static (each, pointer) => each.OnRelease(pointer), pointer);
        pointer.IsDragging = false;
        if (!pointer.IsMouse) Enter(pointer, null);
    }

    void Release(Pointer pointer)
    {
        var pressed = pointer.Pressed;
        pointer.Pressed = null;
        Send<IPointerUp>(pressed, static (each, pointer) => each.OnPointerUp(pointer), pointer);
    }

    void Hover(Pointer pointer)
    {
        pointer.Hit = Top(pointer.Position);
        Enter(pointer, pointer.Hit);
    }

    /// <summary>
    /// Leaves the objects that are no longer under the pointer, innermost first, then enters the new ones, outermost first.
    /// </summary>
    void Enter(Pointer pointer, Element? hit)
    {
        chain.Clear();
        for (var transform = hit?.Transform; transform != null; transform = transform.Parent) chain.Add(transform.Object);
        var entered = pointer.Entered;
        for (int i = 0; i < entered.Count; i++)
        {
            if (chain.Contains(entered[i])) continue;
            var left = entered[i];
            entered.RemoveAt(i--);
            Send<IPointerExit>(left, static (each, pointer) => each.OnPointerExit(pointer), pointer);
        }
        for (int i = chain.Count - 1; i >= 0; i--)
        {
            if (entered.Contains(chain[i])) continue;
            entered.Insert(0, chain[i]);
            Send<IPointerEnter>(chain[i], static (each, pointer) => each.OnPointerEnter(pointer), pointer);
        }
    }

    void Scroll(float notches) =>
        Send<IScroll, (Pointer Mouse, float Notches)>(
            Nearest<IScroll>(mouse.Hit?.Object),
            static (each, turn) => each.OnScroll(turn.Mouse, turn.Notches),
            (mouse, notches));

    void Type(string text) => Send<ITyping, string>(Selected, static (each, text) => each.OnText(text), text);

    /// <summary>
    /// Sends a key to the selected object. If that doesn't use it, presses the topmost button that has it as its shortcut,
    /// provided that a pointer could reach the button now.
    /// </summary>
    void Press(KeyEvent key)
    {
        if (Ask<ITyping, KeyEvent>(Selected, static (each, key) => each.OnKey(key), key)) return;
        CatchUp();
        if (key.IsRepeat || runtime.Canvases.FindShortcut(key.Key) is not { } button) return;
        var middle = button.WindowCenter;
        if (!CanReach(button)) return;
        Handle(new(Keyboard, PointerPhase.Down, middle));
        Handle(new(Keyboard, PointerPhase.Up, middle));
    }

    /// <summary>
    /// Updates the canvases before the next event, because an earlier click
    /// in the same frame may have closed a popup or raised a blocker.
    /// </summary>
    void CatchUp() => runtime.Canvases.Run();

    Element? Top(Vector2 point)
    {
        runtime.Canvases.Find(point, found);
        return found.Count > 0 ? found[0] : null;
    }

    static SceneObject? Nearest<T>(SceneObject? from)
    {
        for (var transform = from?.Transform; transform != null; transform = transform.Parent)
        {
            var components = transform.Object.Components;
            for (int i = 0; i < components.Count; i++)
                if (components[i] is T && components[i].IsOn) return transform.Object;
        }
        return null;
    }

    void Send<T>(SceneObject? target, Action<T, Pointer> call, Pointer pointer) where T : class => Send<T, Pointer>(target, call, pointer);

    void Send<T, TArgument>(SceneObject? target, Action<T, TArgument> call, TArgument argument) where T : class =>
        Ask<T, (Action<T, TArgument> Call, TArgument Argument)>(
            target,
            static (each, sent) =>
            {
                sent.Call(each, sent.Argument);
                return false;
            },
            (call, argument));

    /// <summary>Asks all components of type T on an object. Returns true if any of them says yes.</summary>
    bool Ask<T, TArgument>(SceneObject? target, Func<T, TArgument, bool> question, TArgument argument) where T : class
    {
        bool answer = false;
        for (int i = 0; i < target?.Components.Count; i++)
        {
            if (target.Components[i] is not T each || !target.Components[i].IsOn) continue;
            try { answer |= question(each, argument); }
            catch (Exception error) { runtime.Log.Exception(error); }
        }
        return answer;
    }
}
