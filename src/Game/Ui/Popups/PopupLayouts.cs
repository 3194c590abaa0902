namespace Velkora.Game.Ui.Popups;

/// <summary>All popups, each with the builder that stands beside its class. A new one gets its line here.</summary>
static class PopupLayouts
{
    static readonly (PopupID Id, Func<BasePopup> Build)[] All =
    [
        (PopupID.InfoPopup, InfoPopup.Build),
        (PopupID.ConfirmPopup, ConfirmPopup.Build),
        (PopupID.PausePopup, PausePopup.Build),
    ];

    /// <summary>Makes their templates known, each under its popup's name.</summary>
    public static IEnumerable<PopupReference> Register()
    {
        foreach (var (id, build) in All)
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
