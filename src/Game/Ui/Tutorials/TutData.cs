namespace Velkora.Game.Ui;

/// <summary>The steps of all tutorials of the menus.</summary>
public sealed class TutData
{
    public List<TutorialData> dataList = [];
}

public sealed class TutorialData
{
    public TutID tutID;
    public List<TutStepData> steps = [];

    /// <summary>Holds for this run only.</summary>
    public bool Done { get; set; }
}

/// <summary>One step. Positions count to the right and upwards, from their anchor or else from the middle of the view.</summary>
public sealed class TutStepData
{
    /// <summary>The step waits until there is such a target.</summary>
    public TutUI tutItem = TutUI.None;

    /// <summary>It also waits, for a while, until that is switched on.</summary>
    public bool waitActive;

    public bool showDialog;

    /// <summary>The words, or the key of a text.</summary>
    public string dialogText = "";

    public Vector2 dialogPosition;

    /// <summary>Seconds before it shows, in which nothing can be tapped.</summary>
    public float delayTime;

    /// <summary>It ends by itself after so many seconds.</summary>
    public bool hasDuration;
    public float duration;

    /// <summary>A tap anywhere ends it.</summary>
    public bool skipable;

    /// <summary>It lies over toasts and flying rewards, too.</summary>
    public bool isOverlay;

    /// <summary>The hand points at the target.</summary>
    public bool showHand;

    /// <summary>The hand has a place of its own, and perhaps drags from there to another.</summary>
    public bool customHand, handDrag;
    public Spot handAnchor = Spot.Middle;
    public Vector2 customHandPosition, dragPosition;

    /// <summary>The dim layer has a hole.</summary>
    public bool hasFocusRange;
    public Spot focusAnchor = Spot.Middle;
    public Vector2 focusPosition, focusSize;

    /// <summary>The dim layer can be seen; it swallows taps.</summary>
    public bool showBlockImage = true, enableBlockRaycast = true;
}
