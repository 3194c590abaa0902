namespace Velkora.Game.Home;

/// <summary>One star in a rating.</summary>
public sealed class StarRateItem : Component
{
    const float Size = 140;

    int m_index = -1;

    public required SpriteChange stateStarSprite;

    public Event<int> E_OnItemClick { get; } = new();

    public static StarRateItem Build(RectTransform row)
    {
        var button = row.Add(Place.Middle(Size, Size), new SingleTouchButton());
        button.Object.Add<ButtonScaler>();
        var star = new SpriteChange { image = button.Rect.AddImage(Size), sprites = [Art.Find("star-empty"), Art.Find("star")] };
        return button.Object.Add(new StarRateItem { stateStarSprite = button.Object.Add(star) });
    }

    public void Setup(int index)
    {
        m_index = index;
        ActiveStar(false);
    }

    public void ActiveStar(bool value) => stateStarSprite.ChangeState(value ? 1 : 0);

    public void OnItemClick()
    {
        if (m_index >= 0) E_OnItemClick.Invoke(m_index);
    }

    protected override void OnCreate() => Get<Button>()?.Clicked.Add(OnItemClick);
}
