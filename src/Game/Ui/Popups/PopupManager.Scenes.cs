namespace Velkora.Game.Ui;

// What popups do when the scene changes, and the area they have in the window.
public sealed partial class PopupManager
{
    /// <summary>Builds the layer for all popups, with nothing on it yet.</summary>
    public static PopupManager Build()
    {
        var root = new SceneObject("Popups", transform: new RectTransform());
        var canvas = root.Add(new Canvas { Order = ScreenOrder.Popups, FillsWindow = true });
        var room = canvas.Rect.Add(Place.View, "View").Add(Place.Fill(), "Room");
        room.Object.Add<MySafeArea>();
        var dark = room.Add(Place.Middle(), new CanvasGroup { Alpha = 0 });
        (dark.Object.Name, dark.Object.Active) = ("Dark", false);
        dark.Object.Add<Canvas>();
        dark.Object.Add<WindowCover>();
        dark.Object.Add(new DimOverlay { Tint = Palette.Night });
        return root.Add(new PopupManager
        {
            popupTemplateRefs = [.. Register()],
            canvas = canvas,
            parent = room,
            transparent = dark,
            hiddenPopupTrans = canvas.Rect.Add(Place.Fill(), "Parked"),
        });
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        defaultSortingOrder = canvas.Order ?? 0;
    }

    protected override void OnStart()
    {
        Listen(SceneLoader.Instance!.OnSceneStartChange, _ => ClearAllPopup());
        FollowBanner();
    }

    /// <summary>Closes all open popups and destroys the parked ones. The top popup stays.</summary>
    public void ClearAllPopup()
    {
        foreach (var popup in hiddenPopupTrans.Object.AllBelow<BasePopup>(includeInactive: true).ToArray())
        {
            if (popup == topPopup) continue;
            RemoveSingletonPopup(popup);
            popup.Object.Destroy();
        }
        CloseAllPopup(keepFirstAnim: false);
    }

    /// <summary>Closes all popups, newest first, except the one that <see cref="AddTopPopup"/> keeps on top.</summary>
    /// <param name="keepFirstAnim">Whether the newest popup closes with its animation. The others never do.</param>
    public void CloseAllPopup(bool keepFirstAnim)
    {
        while (popupStacks.FindLast(popup => popup != topPopup) is { } newest)
        {
            newest.Hide(null, withAnim: keepFirstAnim);
            keepFirstAnim = false;
        }
        transparent.Object.Active = false;
    }

    /// <summary>Extends a part of a popup to the edges of the window.</summary>
    public void StretchFullScreen(RectTransform rect) => (rect.Object.Get<WindowCover>() ?? rect.Object.Add<WindowCover>()).Fit();

    /// <summary>Registers the templates, each under its popup's name.</summary>
    static IEnumerable<PopupReference> Register()
    {
        foreach (var (id, build) in NamedBuilders<PopupID, BasePopup>.All)
        {
            Runtime.Current.Assets.AddTemplate($"{id}", () =>
            {
                var popup = build();
                popup.id = id;
                return popup.Object;
            });
            yield return new() { id = id, asset = new($"{id}") };
        }
    }
}
