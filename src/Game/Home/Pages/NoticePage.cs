namespace Velkora.Game.Home;

/// <summary>A page that isn't open yet.</summary>
sealed class NoticePage : MenuPage
{
    public static NoticePage Build(RectTransform page, string picture)
    {
        page.AddPicture(picture, 300);
        page.AddText("designPopup_text_item_comingsoon", Lettering.Title, Place.Middle(900, 100, y: 240));
        return page.Object.Add(new NoticePage());
    }

    public override void OnActive() { }
}
