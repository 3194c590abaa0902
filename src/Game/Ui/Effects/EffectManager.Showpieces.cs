namespace Velkora.Game.Ui;

// The large effects, for special moments.
partial class EffectManager
{
    /// <summary>The white layer, which covers the whole window.</summary>
    public required Element whiteImg;

    public required Label x2Text;

    /// <summary>Shows "x2" beside the target, then makes it jump onto the target.</summary>
    public void SpawnX2(Transform target, Transform parent, int textSize, float duration, Action? onComplete = null)
    {
        const float SideOffset = 1, JumpHeight = 0.5f;
        var (text, group) = (x2Text.Transform, x2Text.Get<CanvasGroup>()!);
        text.SetParent(parent);
        text.SiblingIndex = int.MaxValue;
        text.Position = target.Position + new Vector3(SideOffset, 0, 0);
        x2Text.Style = x2Text.Style with { Size = textSize };
        (x2Text.Object.Active, group.Alpha, text.LocalScale) = (true, 0, new(0.3f));
        group.FadeTo(1, duration);
        Runtime.Tweens.Sequence(x2Text.Object)
            .Add(text.ScaleTo(1, duration).Ease(Ease.OutBack))
            .Add(text.JumpTo(target.Position, JumpHeight, duration))
            .Then(() =>
            {
                text.SetParent(Transform);
                x2Text.Object.Active = false;
                onComplete.SafeInvoke();
            });
    }

    /// <summary>Fades meshes out. At the end they get their original tint back, and so are visible again.</summary>
    public void FadeOutMeshes(IReadOnlyList<MeshRenderer> meshRenderers, float duration, Action? onComplete = null) =>
        FadeMeshes(meshRenderers, 1, 0, duration, onComplete);

    public void FadeInMeshes(IReadOnlyList<MeshRenderer> meshRenderers, float duration, Action? onComplete = null) =>
        FadeMeshes(meshRenderers, 0, 1, duration, onComplete);

    public void FadeMeshes(IReadOnlyList<MeshRenderer> meshRenderers, float from, float to, float duration, Action? onComplete = null)
    {
        int left = meshRenderers.Count;
        foreach (var mesh in meshRenderers)
        {
            var tint = mesh.Tint;
            Runtime.Tweens.Value(from, to, duration, alpha => mesh.Tint = tint.WithAlpha(alpha), mesh).Ease(Ease.OutSine).Then(() =>
            {
                mesh.Tint = tint;
                if (--left == 0) onComplete.SafeInvoke();
            });
        }
    }

    /// <summary>Fades the screen to white, where it stays until <see cref="FadeWhiteOut"/>.</summary>
    public void FadeWhiteIn(float duration, Action? onComplete = null) => FadeWhite(0, 1, duration * 2 / 3).Then(onComplete.SafeInvoke);

    /// <summary>Fades from white back to the game.</summary>
    public void FadeWhiteOut(float duration, Action? onComplete = null) => FadeWhite(1, 0, duration).Then(() =>
    {
        whiteImg.Object.Active = false;
        onComplete.SafeInvoke();
    });

    /// <summary>Makes an object swell and shake, to draw attention to it.</summary>
    public void ShakeObjRotation(SceneObject obj) => Runtime.Tweens.Sequence(obj)
        .Add(obj.Transform.ScaleTo(1.5f, 0.2f).Ease(Ease.InOutSine))
        .Add(obj.Transform.ShakeRotation(new(0, 0, 30), 0.3f, vibrato: 20))
        .Add(obj.Transform.ScaleTo(1, 0.2f).Ease(Ease.InOutSine));

    /// <summary>Sends a trail of stars from one position in the world to another.</summary>
    public void SpawnStarTrail(Vector3 startPos, Vector3 endPos, Action? onComplete = null)
    {
        const float Seconds = 0.5f;
        var stars = Bursts.Play(fxStarTrail, Transform, float.PositiveInfinity, startPos);
        stars.Transform.FlyTo(endPos, Seconds).Ease(Ease.InOutQuad).Then(() =>
        {
            onComplete.SafeInvoke();
            stars.Destroy();
        });
    }

    Tween FadeWhite(float from, float to, float seconds)
    {
        whiteImg.Tint = whiteImg.Tint.WithAlpha(from);
        whiteImg.Object.Active = true;
        return whiteImg.FadeTo(to, seconds).Ease(Ease.InSine);
    }
}
