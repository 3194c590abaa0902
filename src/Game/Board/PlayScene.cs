namespace Velkora.Game.Board;

/// <summary>Builds the scene in which levels are played: the board, the camera, the player's input and the HUD.</summary>
public static class PlayScene
{
    public static void Build(Scene scene)
    {
        (Runtime.Current.Stage.Background, Runtime.Current.Stage.Glows) = (BackgroundGradients.Play, BackgroundGradients.PlayGlows);
        scene.Add(new SceneObject("Cleaner")).Add<AddressableCleaner>();
        var eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new CameraController { mainCamera = eye.Add(new Camera()), initialDelay = 0, camDelay = 0 });
        eye.Add(new ControlAssistant { controlCamera = eye.Get<Camera>()! });
        var board = BoardScene.Build(scene);
        board.TheWorld.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(FirstView.Yaw));
        var hand = scene.Add(new SceneObject("Hand"));
        hand.Add(new UserInteractions { hoveringRotationVelocity = new(0, 1.5f, 0) }); // slow enough for the player to think
        hand.Add<VibrationManager>();
        scene.Add(new SceneObject("Party")).Add<WinCelebration>();
        TutorialManager.Build(scene, HudScene.Build(scene, board));
    }
}
