namespace Velkora.Game.Events;

// The counters for stages survived and players left.
partial class SurvivalBattlePopup
{
    public required ParticleEmitter levelTextFx, playerTextFx;

    public float textDuration = 0.2f, textScaleUp = 1.1f, delayTxtFalldown = 0.2f, playerTxtDuration = 1;

    void ShowCounters(int stages, int players)
    {
        txtLevel.Transform.LocalScale = txtPlayerCount.Transform.LocalScale = Vector3.One;
        ShowStages(stages);
        ShowPlayers(players);
    }

    void ShowStages(int stages) => txtLevel.Text = $"{stages}/{MAX_STAGE}";

    void ShowPlayers(int players) => txtPlayerCount.Text = $"{players}/{SurvivalBattleStatus.MaxPlayer}";

    IEnumerator CountStage()
    {
        var (stages, players) = (Battle.level, Battle.playerCount);
        yield return Change(txtLevel, levelTextFx, Runtime.Tweens.After(textDuration, () => ShowStages(stages), this));
        var countDown = Runtime.Tweens.Counter(Step.Players, players, playerTxtDuration, ShowPlayers, this);
        yield return Change(txtPlayerCount, playerTextFx, countDown);
    }

    /// <summary>Enlarges a counter and plays a counting sound while its number changes, then ends with a burst.</summary>
    IEnumerator Change(Label counter, ParticleEmitter burst, Tween change)
    {
        bool hasSettled = false;
        AudioAssistant.PlaySoundWhile("Score", () => !hasSettled && isShowed);
        counter.Transform.ScaleTo(textScaleUp, textDuration);
        yield return change;
        yield return counter.Transform.ScaleTo(1, textDuration).Ease(Ease.OutBack).Delay(delayTxtFalldown);
        hasSettled = true;
        AudioAssistant.PlaySound("PrizeOnLand");
        VibrateManager.HapticVerySoft();
        burst.Play();
    }
}
