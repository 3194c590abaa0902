namespace Velkora.Game.Teams;

/// <summary>Shows how many teammates are asking for a life. Hidden if there are none.</summary>
public sealed class TeamInfo : Component
{
    public required List<SceneObject> objHelpCounts;
    public required List<Label> txtHelpCounts;

    public static TeamInfo Build(RectTransform parent, Place place)
    {
        var count = parent.AddBadge("", place: place);
        var badge = count.Transform.Parent!.Object;
        badge.Add<Canvas>();
        return parent.Object.Add(new TeamInfo { objHelpCounts = [badge], txtHelpCounts = [count] });
    }

    protected override void OnCreate() => Listen(ClanStatus.Instance.OnHelpCountChange, Show);

    protected override void OnStart() => Show();

    void Show()
    {
        int count = ClanStatus.Instance.currentHelpCount;
        foreach (var text in txtHelpCounts) text.Text = $"{count}";
        foreach (var badge in objHelpCounts) badge.Active = count > 0;
    }
}
