namespace Velkora.Game.Ui;

// The layout of the presentation. Heights are measured downwards from the centre of the screen.
partial class PrizeSpawner
{
    const float TitleY = -735, HelpY = 735, ChestSize = 680, ChestSinkDistance = 345, MouthY = 210;

    public static PrizeSpawner Build()
    {
        var root = new RectTransform(Place.Fill());
        new SceneObject(nameof(PrizeSpawner), transform: root).Add<Canvas>();
        root.Object.Add<TouchArea>();
        var dim = root.AddShape(new Plate(Palette.Night.WithAlpha(0.9f), 0), Place.Fill(-2));
        var backlight = root.Add(Place.Middle(1080, 1400), "Glory");
        backlight.AddShape(new Halo(Palette.VioletHi.WithAlpha(0.6f)), Place.Middle(1300, 1300)).Object.Add<Canvas>();
        backlight.AddRays(reach: 1000, strength: 0.26f);
        backlight.AddSparkles();
        var chests = root.Add(Place.Middle(), "Chests");
        foreach (string kind in new[] { "wood", "silver", "gold" }) AddChest(chests, $"chest-{kind}");
        return root.Object.Add(new PrizeSpawner
        {
            spawnObj = BuildPrize,
            transparentImage = dim,
            backlight = backlight.Object.Add<CanvasGroup>(),
            chests = chests,
            chestSpawnPosition = root.Add(Place.Middle(y: MouthY), "Mouth"),
            titleTxt = AddWords(root, Lettering.Display with { Size = 108 }, TitleY),
            helpTxt = AddWords(root, Lettering.Title, HelpY),
            spawnLayout = root.Add(new PrizeSlots()),
            appearParticle = Bursts.Stars,
            appearParticleScale = 3,
            moveTime = 0.7f,
        });
    }

    static Label AddWords(RectTransform root, TextStyle style, float y)
    {
        var words = root.AddText("", style, Place.Middle(980, 150, y: y));
        words.Object.Add<Canvas>();
        return words;
    }

    static void AddChest(RectTransform chests, string name)
    {
        var chest = chests.Add(Place.Middle(), name);
        var picture = chest.AddPicture(name, ChestSize);
        picture.Object.Add<Canvas>();
        chest.Object.Add<CanvasGroup>();
        chest.Object.Add(new Animator(
            ChestMotions.Arrive(ChestAnimation.APPEAR, picture.Rect),
            ChestMotions.Wiggle(picture.Rect),
            ChestMotions.Open(ChestAnimation.OPEN, picture, Art.Find($"{name}-open"), ChestSinkDistance)));
    }

    static SceneObject BuildPrize()
    {
        var face = NewSwellingItem("Prize");
        return face.Parent!.Object.Add(new SpawnPrize { prizeValue = face.AddPrize(PrizeSlots.PictureSize) }).Object;
    }
}
