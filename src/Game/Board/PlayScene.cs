namespace Velkora.Game.Board;

/// <summary>The scene in which levels are played: the board, the eye and the hand of the player, and what stands above.</summary>
public static class PlayScene
{
    /// <summary>The model shows its front and its right side.</summary>
    const float Yaw = -28;

    public static void Build(Scene scene)
    {
        SetGround(Runtime.Current.Stage);
        var eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new CameraController { mainCamera = eye.Add(new Camera()) });
        var board = BoardScene.Build(scene);
        board.TheWorld.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Yaw));
        var hand = scene.Add(new SceneObject("Hand"));
        hand.Add<UserInteractions>();
        hand.Add<VibrationManager>();
        scene.Add(new SceneObject("Party")).Add<Party>();
        var strips = board.freeSpotsController.Transform.Parent!.Object;
        var boxes = board.boxes[0].Transform.Parent!.Object.Add(new BoxController());
        UIManager.Build(scene, boxes, strips.Add(new CanvasGroup()));
    }

    /// <summary>A calm sky, light around the model, and its shadow below.</summary>
    static void SetGround(Stage stage)
    {
        var shadow = Palette.Well;
        stage.Background = Grounds.Play;
        stage.Glows =
        [
            new(new(540, 1037), new(900, 800), (0, Color.White.WithAlpha(0.75f)), (1, Color.White.WithAlpha(0))),
            new(new(540, 1488), new(480, 120), (0, shadow.WithAlpha(0.4f)), (0.55f, shadow.WithAlpha(0.16f)), (1, shadow.WithAlpha(0))),
        ];
    }
}
