namespace Velkora.Game.Events;

// The positions of the figures, and the animation of a stage.
partial class SurvivalBattlePopup
{
    /// <summary>How long the player has to look at the board, before a stage and after the last one, in seconds.</summary>
    const float ViewingTime = 1;

    /// <summary>How much smaller each figure is than the one before it.</summary>
    const float ScaleStep = 0.01f;

    /// <summary>The factor by which the player's figure grows as it falls towards the viewer.</summary>
    const float FallScale = 1.4f;

    const string Spurt = "splash";

    OilLand currentOil = null!, targetOil = null!;

    /// <summary>The columns and islands, in the order of the stages.</summary>
    public required List<OilLand> oilLands;

    public required SurvialBattlePlayer player;
    public required List<SurvialBattlePlayer> otherPlayers;

    /// <summary>The parent of figures that are in the air or in the lava.</summary>
    public required Transform playerJumpLayer;

    /// <summary>The arrow above the player's figure. It is hidden while the figure moves.</summary>
    public required SceneObject marker;

    /// <summary>The spurt of lava that throws figures off.</summary>
    public required CanvasGroup punkTarget;
    public required Animator punkAni;

    public required ParticleEmitter fireworkFx;

    public float oilJumpDelay = 0.1f, oilFallOffset = 0.2f, oilFxDelay = 0.5f, fallDelay = 0.5f;
    public float winJumpOffsetMin = 0.01f, winJumpOffsetMax = 0.05f;

    /// <summary>Whether any figures are moving.</summary>
    public bool isAnimating { get; private set; }

    public List<SurvialBattlePlayer> winPlayers => otherPlayers.GetRange(0, Step.Jumpers);
    public List<SurvialBattlePlayer> losePlayers => otherPlayers.GetRange(Step.Jumpers, Step.Fallers);

    public int ClampStage(int stage) => Math.Clamp(stage, 0, oilLands.Count - 1);

    public void SetPlayerPositions(int stage)
    {
        foreach (var (index, each) in oilLands.Index()) each.SetStanding(index >= stage);
        MarkNext(stage + 1);
        if (oilLands.ElementAtOrDefault(stage) is not { } land) return;
        PlaceFigure(player, land.playerPos, land.targetScale);
        foreach (var figure in otherPlayers) figure.Transform.SetParent(playerJumpLayer, keepWorld: false);
        foreach (var (i, figure) in otherPlayers.Take(Step.Figures).Index())
            if (land.GetUnoccupiedSurface() is { } pose) PlaceFigure(figure, pose, land.targetScale - ScaleStep * i);
    }

    public void OnDoneAnimation()
    {
        isAnimating = false;
        SetInfoInteractable(true);
    }

    static void PlaceFigure(SurvialBattlePlayer figure, Transform pose, float scale)
    {
        figure.Transform.SetParent(pose, keepWorld: false);
        figure.ResetValue(withScale: false);
        figure.Transform.LocalScale = new(scale);
    }

    void ShowFigures()
    {
        foreach (var figure in otherPlayers.Append(player)) figure.ResetOriginal();
        foreach (var figure in otherPlayers.Skip(Step.Figures)) figure.Object.Active = false;
        player.SetAvatar(PlayerStatus.Instance.FrameAvatar);
        foreach (var (figure, opponent) in otherPlayers.Zip(Battle.FakePlayerList)) figure.SetAvatar(opponent.avatarId);
        (isAnimating, marker.Active, punkTarget.Object.Active) = (false, true, false);
        SetPlayerPositions(Step.Column);
    }

    IEnumerator ShowWonStage()
    {
        yield return Wait.Seconds(ViewingTime);
        yield return JumpFrom(Step.Column, losePlayers);
        StartRoutine(CountStage());
        if (!Battle.IsClaimable) yield break;

        yield return JumpFrom(Step.Column + 1, fallers: []);
        marker.Active = false;
        fireworkFx.Play();
        chest.Cheer();
        AudioAssistant.PlaySound("WinFirework");
        yield return Wait.Seconds(ViewingTime);
        Hide();
    }

    IEnumerator ShowFall()
    {
        yield return Wait.Seconds(ViewingTime);
        BeginJump(Step.Column);
        targetOil.SetNext(false);
        StartRoutine(MoveSurvivors());
        yield return Wait.Seconds(fallDelay);
        player.Transform.ScaleTo(FallScale * currentOil.targetScale, player.jumpDuration).Delay(2 * player.delayJumpOutTime);
        yield return ThrowIntoLava([player, .. losePlayers]);
        fellTitle.PopIn(0.3f);
        OnDoneAnimation();
    }

    /// <summary>Makes the player jump first and the survivors follow. The column that they have left then sinks.</summary>
    IEnumerator JumpFrom(int column, List<SurvialBattlePlayer> fallers)
    {
        BeginJump(column);
        yield return Jump(player, targetOil.playerPos, targetOil.targetScale);
        MarkNext(column + 2);
        StartRoutine(MoveSurvivors());
        yield return Wait.Seconds(fallDelay);
        yield return fallers.Count > 0 ? ThrowIntoLava(fallers) : FallCurrentOil();
        marker.Active = true;
        OnDoneAnimation();
    }

    void BeginJump(int column)
    {
        (currentOil, targetOil) = (oilLands[ClampStage(column)], oilLands[ClampStage(column + 1)]);
        (isAnimating, marker.Active) = (true, false);
        SetInfoInteractable(false);
    }

    void MarkNext(int next)
    {
        foreach (var (index, land) in oilLands.Index()) land.SetNext(index == next);
    }

    IEnumerator MoveSurvivors()
    {
        var land = targetOil;
        foreach (var (i, figure) in winPlayers.Index())
        {
            StartRoutine(Jump(figure, land.winOtherPoses[i % land.winOtherPoses.Count], land.targetScale - ScaleStep * i));
            yield return Wait.Seconds(Runtime.CosmeticRandom.Range(winJumpOffsetMin, winJumpOffsetMax));
        }
    }

    IEnumerator Jump(SurvialBattlePlayer figure, Transform pose, float scale)
    {
        var land = targetOil;
        bool hasLanded = false;
        MoveToJumpLayer(figure);
        figure.JumpTo(pose.Position, null, () => hasLanded = true);
        figure.Transform.ScaleTo(scale, figure.jumpDuration);
        yield return Wait.Until(() => hasLanded);
        VibrateManager.HapticVerySoft();
        PlaceFigure(figure, pose, scale);
        land.Dip();
    }

    /// <summary>Throws figures into the lava, and their column sinks after them. Ends once all figures are in the lava.</summary>
    IEnumerator ThrowIntoLava(List<SurvialBattlePlayer> fallers)
    {
        var land = currentOil;
        int inTheAir = 0;
        foreach (var figure in fallers.Skip(land.fallPoses.Count)) figure.Object.Active = false;
        foreach (var (figure, pose) in fallers.Zip(land.fallPoses))
        {
            inTheAir++;
            MoveToJumpLayer(figure);
            Action? spurt = figure == fallers[0] ? () => StartRoutine(ShowPunkAnimation()) : null;
            figure.JumpOut(pose.Position, spurt, land.Sink, () => inTheAir--);
        }
        VibrateManager.HapticSoft();
        punkTarget.Transform.Position = fallers[0].Transform.Position;
        yield return Wait.Until(() => inTheAir == 0);
    }

    IEnumerator FallCurrentOil()
    {
        if (currentOil.IsIsland) yield break;
        yield return Wait.Seconds(oilJumpDelay + oilFallOffset);
        currentOil.Sink();
        yield return Wait.Seconds(oilFxDelay);
    }

    /// <summary>Plays the spurt of lava. It leans in the direction in which this column's figures are thrown.</summary>
    IEnumerator ShowPunkAnimation()
    {
        bool throwsLeft = currentOil.fallPoses[0].LocalPosition.X < 0;
        punkTarget.Transform.LocalScale = currentOil.targetScale * new Vector3(throwsLeft ? -1 : 1, 1, 1);
        (punkTarget.Object.Active, punkTarget.Alpha) = (true, 0);
        punkAni.Rebind();
        yield return punkTarget.FadeTo(1, 0.1f);
        VibrateManager.HapticVerySoft();
        punkAni.Play(Spurt);
        yield return Wait.Seconds(1.45f);
        yield return punkTarget.FadeTo(0, 0.05f);
        punkTarget.Object.Active = false;
    }

    void MoveToJumpLayer(SurvialBattlePlayer figure)
    {
        figure.Transform.SetParent(playerJumpLayer, keepWorld: true);
        figure.Transform.SiblingIndex = 0;
    }
}
