using Velkora.Game.Director;

namespace Velkora.Game.Home;

/// <summary>The stops on the path through the hills: the player's level, and the ones after it.</summary>
public sealed class LevelGroup : Component
{
    /// <summary>The stops after the player's own. They get smaller towards the horizon.</summary>
    static readonly (float X, float Y, float Size)[] stopsAhead = [(600, 1134, 152), (429, 981, 130), (621, 861, 106), (510, 772, 84)];

    public required List<LevelGroupInfo> lvInfos;

    public static LevelGroup Build(RectTransform picture)
    {
        var ahead = stopsAhead.Select(stop => LevelGroupInfo.BuildStop(picture, Landscape.At(stop.X, stop.Y, stop.Size, stop.Size)));
        var own = LevelGroupInfo.BuildPlayerStop(picture, Landscape.At(541, 1404, 0, 0));
        return picture.Object.Add(new LevelGroup { lvInfos = [own, .. ahead] });
    }

    public void SetupLevel()
    {
        var levels = LevelFileManager.Instance;
        for (int i = 0; i < lvInfos.Count; i++)
        {
            int level = PlayerStatus.Instance.Level + i;
            lvInfos[i].SetLevel(level);
            var open = i == 0 ? LevelGroupState.Unlock : LevelGroupState.NextUnlock;
            lvInfos[i].SetState(level <= levels.maxLevel ? open : LevelGroupState.Lock);
            if (levels.GetLevelAssetReference(levels.GetLevelRemote(level).Source, level) is { } design) lvInfos[i].SetMark(design.type);
        }
    }

    protected override void OnStart() => SetupLevel();
}
