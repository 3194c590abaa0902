namespace Velkora.Game.Tests.Ui;

public sealed class AllPopupsTests
{
    [Fact]
    public void Every_popup_builds_shows_hides_and_comes_back_from_its_pool()
    {
        using var game = RunningGame.Start();
        foreach (var id in PopupManager.Instance!.popupTemplateRefs.Select(reference => reference.id))
        {
            var popup = PopupManager.CreateNewInstance<BasePopup>(id)!;
            popup.Show();
            game.Until(() => popup.DoneShow);
            popup.Hide(null);
            game.Until(() => popup.DoneHidden);
            Assert.Same(popup, PopupManager.CreateNewInstance<BasePopup>(id, hideInstance: true));
        }
    }
}
