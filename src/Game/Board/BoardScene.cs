using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>Builds the board: the world that holds the model, and the boxes, free spots and tray above it.</summary>
public static class BoardScene
{
    const int BoxCount = 4, SpotCount = 5, SpareSpots = 3;

    public static ScrewGameManager Build(Scene scene)
    {
        var world = scene.Add(new SceneObject("World"));
        var strips = scene.AddCanvas("Strips", new Canvas { Order = BoardOrder.Strips });
        var props = scene.AddCanvas("Props", new Canvas { Order = BoardOrder.Strips });
        var row = BuildSpots(strips);
        scene.Add(new SceneObject("Effects")).Add(new ParticleManager());
        scene.Add(new SceneObject("Game")).Add(new GameManager());
        scene.Add(new SceneObject("Director")).Add(new ScrewSmartBoxGenerator());
        scene.Add(new SceneObject("Bot")).Add(new ScrewBot());
        var board = scene.Add(new SceneObject("Board")).Add(new ScrewGameManager
        {
            screwColorHelper = scene.Add(new SceneObject("Colors")).Add<ScrewColorHelper>(),
            boxes = BuildBoxes(strips),
            freeSpotsController = row,
            freeSpots = [.. row.freeSpots[..SpotCount]],
            freeSpotStorage = BuildTray(strips),
            TheWorld = world,
            removedObjectHolder = scene.Add(new SceneObject("Removed")).Transform,
            decoreateTransform = scene.Add(new SceneObject("Decorations")).Transform,
            drillAnimator = BoosterTool.Build(props, "Drill", Drill.Build),
            broomAnim = BoosterTool.Build(props, "Broom", Broom.Build),
            magnetAnim = BoosterTool.Build(props, "Magnet", Magnet.Build),
            hammerAnimator = BoosterTool.Build(props, "Hammer", Hammer.Build),
        });
        board.OnGameResult.Add(static (_, isWon) => GameManager.Instance?.OnGameResult(isWon));
        return board;
    }

    static List<Box> BuildBoxes(RectTransform strips)
    {
        const float Left = 42, Top = 212, Pitch = 256;
        var row = strips.Add(Place.Top(BoxLook.Height, top: Top), "Boxes");
        return [.. Enumerable.Range(0, BoxCount).Select(i => Box.Build(row, Place.At(Left + i * Pitch, 0, BoxLook.Width, BoxLook.Height)))];
    }

    static FreeSpotsController BuildSpots(RectTransform strips)
    {
        const float Middle = 476;
        var row = strips.Add(Place.On(Spot.Top, 0, 0, y: Middle), "Spots");
        var panel = row.AddShape(new SpotPanel(), Place.Middle());
        var spots = Enumerable.Range(0, SpotCount + SpareSpots).Select(i => FreeSpot.Build(row, isShown: i < SpotCount)).ToArray();
        return row.Object.Add(new FreeSpotsController { freeSpots = spots, Panel = panel.Rect });
    }

    /// <summary>Builds the tray, which waits off-screen and slides in from the right.</summary>
    static FreeSpotStorage BuildTray(RectTransform strips)
    {
        const float Size = 150, Top = 580;
        var active = strips.Add(Place.On(Spot.TopRight, Size, Size, 30, Top), "TrayPlace");
        var away = strips.Add(Place.On(Spot.TopRight, Size, Size, -Size - 60, Top), "TrayRest");
        var tray = strips.Add(Place.On(Spot.TopRight, Size, Size, -Size - 60, Top), "Tray");
        var look = tray.AddPicture("box-open", Size, Place.Fill());
        look.Object.Add(new Canvas());
        return tray.Object.Add(new FreeSpotStorage { activePos = active, deactivePos = away, transRoot = look.Rect });
    }
}
