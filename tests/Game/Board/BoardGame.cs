using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

/// <summary>
/// A small level on a wall, written as text. Each word is a place with its pieces, from the wall outwards, and each letter is a screw:
/// "R BB/G" is a piece with a red screw, and beside it a piece with two blue screws under one with a green screw.
/// </summary>
sealed class BoardGame : IDisposable
{
    const string Colors = "YGRPBANOKJ";

    /// <param name="isWhole">
    /// Whether to build everything that the player sees and uses, and to wait until the level can be played.
    /// </param>
    public BoardGame(string level, string queue = "", bool swings = false, ulong seed = 1, LevelData? data = null,
        Action<SceneObject>? decorate = null, bool isWhole = false)
    {
        Host = new HeadlessHost(seed);
        data ??= new LevelData { forcePreset = true };
        data.boxColorQueue = [.. queue.Select(ColorOf)];
        Host.Runtime.Scenes.Register("Play", scene =>
        {
            if (isWhole) PlayScene.Build(scene);
            else
            {
                scene.Add(new SceneObject("Camera") { Transform = { Position = new(0, 0, 5) } }).Add<Camera>();
                BoardScene.Build(scene);
            }
            var model = LevelModel.Build(ToyOf(level), data);
            decorate?.Invoke(model);
            model.Transform.SetParent(scene.Find<ScrewGameManager>(includeInactive: true)!.TheWorld.Transform, keepWorld: false);
        });
        Host.Runtime.Scenes.Load("Play");
        Host.Step();
        Board = ScrewGameManager.Instance!;
        Board.OnGameResult.Add((_, isWon) => Results += isWon ? "won" : "lost");
        Host.Run(isWhole ? 4 : 0.1f);
        foreach (var piece in Board.activeLevelObjects) piece.doesRotate = swings;
        Screws = [.. Board.activeScrews];
    }

    public HeadlessHost Host { get; }
    public ScrewGameManager Board { get; }

    /// <summary>All screws of the level, in the order of the text.</summary>
    public Screw[] Screws { get; }

    /// <summary>All results so far.</summary>
    public string Results { get; private set; } = "";

    /// <summary>
    /// The board as text: boxes with their screws ("x" is locked, "-" empty, "!" full), free spots and tray, as in "R1 B0 x x|G....|".
    /// </summary>
    public string State => string.Join(' ', Board.boxes.Select(Say)) + "|"
        + string.Concat(Board.freeSpots.Select(spot => spot.HoldingScrew is { } screw ? Say(screw) : '.')) + "|"
        + string.Concat(Board.freeSpotStorage.holdingScrew.Select(Say));

    /// <summary>Taps the next screw of each colour that can come out, with this many seconds in between.</summary>
    public void Tap(string colors, float pause = 0.1f)
    {
        foreach (char color in colors)
        {
            Tap(Array.Find(Screws, screw => screw.IsAlive && screw.ScrewColor == ColorOf(color) && screw.CanRemove())!);
            Host.Run(pause);
        }
    }

    public void Tap(Screw screw)
    {
        if (screw.CanRemove()) screw.RemoveScrew();
        else screw.AnimateScrewCantRemove();
    }

    public void Tap(Box box) => Host.Tap(box.Look.Button);

    /// <summary>What the boosters have reported so far: + for one that was used, - for one that wasn't.</summary>
    public string Uses { get; private set; } = "";

    public void Use(ItemID booster) => Board.StartRoutine(Board.ActiveBooster(booster, isUsed => Uses += isUsed ? '+' : '-'));

    public void Dispose() => Host.Dispose();

    static string Say(Box box) => box.CurrentState switch
    {
        BoxState.LOCKED => "x",
        BoxState.EMPTY => "-",
        BoxState.DISABLED => "!",
        _ => $"{Colors[(int)box.BoxColor]}{box.ScrewCount}",
    };

    public static char Say(Screw screw) => Colors[(int)screw.ScrewColor];

    public static MyColor ColorOf(char letter) => (MyColor)Colors.IndexOf(letter);

    public static Toy ToyOf(string level)
    {
        const float Pitch = 0.41f, Half = 0.18f;
        string[] places = level.Split(' ');
        var plates =
            from place in places.Index()
            from piece in place.Item.Split('/').Index()
            let middle = new Vector2((place.Index - places.Length / 2f) * Pitch, 0)
            select new PlateRecipe
            {
                face = Solid.Cap,
                shell = piece.Index,
                tint = Tint.Cream,
                corners = [middle - new Vector2(Half), middle + new Vector2(Half)],
                screws = [.. piece.Item.Select((_, screw) => middle + new Vector2(0.1f - 0.1f * screw))],
                colors = [.. piece.Item.Select(ColorOf)],
            };
        var outline = Polygon.Rectangle((places.Length + 2) * Pitch, 1);
        var wall = new PartRecipe { outline = outline, depth = 0.1f, axis = Axis.Front, plates = [.. plates] };
        return new LevelRecipe { parts = [wall] }.Build();
    }
}
