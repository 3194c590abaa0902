namespace Velkora.Game.Home;

/// <summary>The state of a level: it doesn't exist yet (Lock), is the one to play (Unlock), or is still ahead (NextUnlock).</summary>
public enum LevelGroupState { Lock, Unlock, NextUnlock }

/// <summary>One stop on the path through the hills.</summary>
public sealed class LevelGroupInfo : Component
{
    public Label? txtLevel;

    /// <summary>Switches the look by the name of a <see cref="LevelGroupState"/>, or of a hard <see cref="LevelMark"/>.</summary>
    public StateChangeManager? stateManager;

    public LevelGroupState State { get; private set; }

    /// <summary>Builds a disc with the level's number. For a hard level, it is red and has a grim face.</summary>
    public static LevelGroupInfo BuildStop(RectTransform parent, Place place)
    {
        float size = place.Size.X, markSize = 0.46f * size;
        var disc = parent.AddShape(Disc(ButtonLook.Violet), place);
        var lettering = Lettering.Outlined(MathF.Round(0.42f * size), 0.04f * size, 0.03f * size, 1.5f);
        var number = disc.Rect.AddLabel("", lettering, Place.Fill(0.06f * size));
        var corner = Place.On(Spot.TopRight, markSize, markSize, -0.12f * size, -0.12f * size);
        var (padlock, hard, superHard) = (AddMark("lock"), AddMark("hard"), AddMark("super-hard"));

        var looks = disc.Object.Add(new StateChangeManager());
        AddLook("Unlock|NextUnlock", ButtonLook.Violet).Hide(padlock, hard, superHard);
        AddLook(nameof(LevelGroupState.Lock), ButtonLook.Disabled).Show(padlock).Hide(hard, superHard);
        AddLook(nameof(LevelMark.Hard), ButtonLook.Red).Show(hard);
        AddLook(nameof(LevelMark.SuperHard), ButtonLook.Red).Show(superHard);
        return disc.Object.Add(new LevelGroupInfo { txtLevel = number, stateManager = looks });

        Plate Disc(ButtonLook look) => look.Plate(ButtonSize.Round(size));
        Image AddMark(string name) => disc.Rect.AddPicture(name, markSize, corner);
        StateLook AddLook(string states, ButtonLook look) =>
            looks.When(states).Picture(disc, Disc(look)).Style(number, lettering.On(look.Edge));
    }

    /// <summary>Builds the player's own stop: their avatar, hovering over a spot. The level's number is on the Play button below.</summary>
    public static LevelGroupInfo BuildPlayerStop(RectTransform parent, Place spot)
    {
        const float Size = 140;
        var stop = parent.Add(spot, "Own");
        stop.AddShape(new Oval(Palette.GoldEdge.WithAlpha(0.3f)), Place.Middle(84, 28, y: 8));
        var pin = stop.AddShape(new Pin(), Place.Middle(Size, Size, y: -Size / 2 - 26)).Rect;
        pin.Object.Add(new LoopingAnimation(1.1f, share => pin.Shift = new(0, 16 * share)) { Ease = Motions.Sine, IsYoYo = true });

        var (face, player) = (pin.AddImage(0.92f * Size), PlayerStatus.Instance);
        ShowFace();
        face.Listen(player.OnVariableChange, ShowFace);
        return stop.Object.Add(new LevelGroupInfo());

        void ShowFace() => face.Picture = MenuSpriteManager.Instance!.GetAvatarIconSprite(player.Avatar);
    }

    public void SetLevel(int level) => txtLevel?.Text = $"{level}";

    public void SetState(LevelGroupState state)
    {
        State = state;
        stateManager?.ChangeState($"{state}");
    }

    public void SetMark(LevelMark mark) => stateManager?.ChangeState($"{mark}");
}
