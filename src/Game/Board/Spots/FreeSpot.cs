namespace Velkora.Game.Board;

/// <summary>A hole of the row in which screws wait whose colour has no box yet.</summary>
public sealed class FreeSpot : Component, IBoardSpot
{
    /// <summary>Screws stand larger here than in boxes.</summary>
    const float Scale = 42 / 27.5f;

    public RectTransform Rect => (RectTransform)Transform;

    public required SpotLook Look { get; init; }

    /// <summary>Where its screw sits.</summary>
    public required RectTransform Hole { get; init; }

    /// <summary>False while it is in reserve. A screw may come before it is seen.</summary>
    public bool IsShown => Look.Object.Active;

    public bool IsFree { get; private set; } = true;

    /// <summary>The colour of the last screw that sat here.</summary>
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

    /// <summary>Gives its screw to a box of that colour.</summary>
    public void RemoveScrew(Box box)
    {
        if (Release() is not { } screw) return;
        var hole = box.GetHoleToFill()!;
        box.AddScrew(screw, affectGlobalCnt: false);
        screw.AnimateFreeToBox(hole);
        ScrewGameManager.Instance!.OnFreeSpotChange(lessFree: false);
    }

    /// <summary>Gives its screw to the tray, to leave after so many seconds.</summary>
    public void RemoveScrewToStorage(FreeSpotStorage storage, float delay)
    {
        if (Release() is not { } screw) return;
        storage.AddScrew(screw, affectGlobalCnt: false);
        screw.AnimateFreeToStorage(storage.activePos, delay);
    }

    /// <summary>Glows: the row gets tight.</summary>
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
