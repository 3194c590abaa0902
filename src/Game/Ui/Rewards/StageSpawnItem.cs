namespace Velkora.Game.Ui;

public enum StageSpawnItemId { Book, Flyer }

/// <summary>The item that a <see cref="BookSpawner"/> flies.</summary>
public sealed class StageSpawnItem : Component
{
    public required Image icon;
    public required Label txtValue;
    public required List<Picture> stageItemSprites;

    public static StageSpawnItem Build()
    {
        var face = SpawnerBase.NewSwellingItem("Book");
        return face.Parent!.Object.Add(new StageSpawnItem
        {
            icon = face.AddPicture("book", 240),
            txtValue = face.AddLabel("", Lettering.Outlined(84, 9, 7, 2), Place.Middle(300, 110, y: 150)),
            stageItemSprites = [Art.Find("book"), Art.Find("ticket")],
        });
    }

    public void SetData(StageSpawnItemId id, int value) => (icon.Picture, txtValue.Text) = (stageItemSprites[(int)id], $"{value}");
}
