namespace Velkora.Game.Board;

/// <summary>A hole where a screw waits until there is a box of its colour.</summary>
public sealed class FreeSpot : Component, IBoardSpot
{
    /// <summary>The scale of a screw here. It is larger than in a box.</summary>
    const float Scale = 42 / 27.5f;

    public RectTransform Rect => (RectTransform)Transform;

    public required SpotLook Look { get; init; }

    /// <summary>The place where the screw sits.</summary>
    public required RectTransform Hole { get; init; }

    /// <summary>False while the spot is in reserve. A screw may arrive before the spot is visible.</summary>
    public bool IsShown => Look.Object.Active;

    public bool IsFree { get; private set; } = true;

    /// <summary>The colour of the latest screw in this spot.</summary>
    public MyColor HoldingScrewColor { get; private set; }

    public Screw? HoldingScrew { get; private set; }

    IBoardScrew? IBoardSpot.Screw => HoldingScrew;

    public static FreeSpot Build(RectTransform row, bool isShown)
    {
        var spot = row.Add(Place.Middle(FreeSpotsController.size, FreeSpotsController.size), "Spot");
        var hole = spot.Add(Place.Middle(y: -3), "Hole");
        hole.LocalScale = new(Scale);
        var look = SpotLook.Build(spot);
        look.Object.Active = isShown;
        return spot.Object.Add(new FreeSpot { Look = look, Hole = hole });
    }

    /// <summary>Takes a screw from the model.</summary>
    public void AddScrew(Screw screw)
    {
        if (!IsFree)
        {
            Runtime.Log.Error("Trying to add screw to a non-free spot");
            return;
        }
        (HoldingScrew, IsFree, HoldingScrewColor) = (screw, false, screw.ScrewColor);
        ScrewGameManager.Instance!.CountRemovedScrew(screw.ScrewColor);
    }

    /// <summary>Moves the screw to a box of its colour.</summary>
    public void RemoveScrew(Box box)
    {
        if (Release() is not { } screw) return;
        var hole = box.GetHoleToFill()!;
        box.AddScrew(screw, affectGlobalCnt: false);
        screw.AnimateFreeToBox(hole);
        ScrewGameManager.Instance!.OnFreeSpotChange(lessFree: false);
    }

    /// <summary>Hands the screw over to the tray. The screw takes off after the given number of seconds.</summary>
    public void RemoveScrewToStorage(FreeSpotStorage storage, float delay)
    {
        if (Release() is not { } screw) return;
        storage.AddScrew(screw, affectGlobalCnt: false);
        screw.AnimateFreeToStorage(storage.activePos, delay);
    }

    /// <summary>Makes the spot glow as a warning.</summary>
    public void ActiveWarning() => Look.Glows = true;

    public void DisableWarning() => Look.Glows = false;

    Screw? Release()
    {
        if (IsFree)
        {
            Runtime.Log.Error("Trying to remove screw from a free spot");
            return null;
        }
        var screw = HoldingScrew;
        (HoldingScrew, IsFree) = (null, true);
        ScrewGameManager.Instance!.IsFreeSpotRecycling = true;
        return screw;
    }
}
