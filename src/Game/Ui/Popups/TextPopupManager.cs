namespace Velkora.Game.Ui;

/// <summary>Keeps track of the toasts. Each part of the screen has at most one.</summary>
public sealed class TextPopupManager : Singleton<TextPopupManager>
{
    readonly ObjectPool toasts = new(() => TextPopup.Build().Object);
    readonly Dictionary<Transform, TextPopup> textPopupDict = [];

    public TextPopup CreateInstance(Transform parent) =>
        textPopupDict.TryGetValue(parent, out var shown) ? shown : textPopupDict[parent] = toasts.Spawn(parent).Get<TextPopup>()!;

    public void RemoveTextPopup(Transform? key)
    {
        if (key != null && textPopupDict.Remove(key, out var toast)) toast.Object.Despawn();
        else Runtime.Log.Error($"Không chứa key: {key?.Object.Name}");
    }

    internal void Forget(TextPopup toast)
    {
        foreach (var (parent, shown) in textPopupDict)
            if (shown == toast)
            {
                RemoveTextPopup(parent);
                return;
            }
    }
}
