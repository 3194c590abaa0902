namespace Velkora.Game.Ui;

/// <summary>The steps of all menu tutorials.</summary>
public sealed class TutData
{
    public List<TutorialData> dataList = [];
}

public sealed class TutorialData
{
    public TutID tutID;
    public List<TutStepData> steps = [];

    /// <summary>Whether the tutorial is done. This isn't saved.</summary>
    public bool Done { get; set; }
}

/// <summary>
/// One step of a tutorial. Positions are measured to the right and upwards, from their anchor or, without one, from the centre of the view.
/// </summary>
public sealed class TutStepData
{
    /// <summary>The target of the step, which waits until there is one.</summary>
    public TutUI tutItem = TutUI.None;

    /// <summary>Whether the step also waits, for a limited time, until the target is active.</summary>
    public bool waitActive;

    public bool showDialog;

    /// <summary>The text of the dialog, or its key.</summary>
    public string dialogText = "";

    public Vector2 dialogPosition;

    /// <summary>The delay before the step is shown, in seconds. Nothing can be tapped meanwhile.</summary>
    public float delayTime;

    /// <summary>Whether the step ends by itself after <see cref="duration"/> seconds.</summary>
    public bool hasDuration;
    public float duration;

    /// <summary>Whether a tap anywhere ends the step.</summary>
    public bool skipable;

    /// <summary>Whether the step also covers toasts and flying rewards.</summary>
    public bool isOverlay;

    /// <summary>Whether the hand points at the target.</summary>
    public bool showHand;

    /// <summary>Whether the hand has a position of its own, and whether it drags from there to another.</summary>
    public bool customHand, handDrag;
    public Spot handAnchor = Spot.Middle;
    public Vector2 customHandPosition, dragPosition;

    /// <summary>Whether the dim layer has a hole.</summary>
    public bool hasFocusRange;
    public Spot focusAnchor = Spot.Middle;
    public Vector2 focusPosition, focusSize;

    /// <summary>Whether the dim layer is visible, and whether it blocks taps.</summary>
    public bool showBlockImage = true, enableBlockRaycast = true;
}
