namespace Velkora.Game.Events;

/// <summary>Builds the card for a prize on the season's track: a plate and a mark for each state, and room for the prize.</summary>
sealed class SeasonPassPrizeCard
{
    static readonly ButtonSize claimSize = ButtonSize.Small with { Padding = 16 };

    /// <param name="claim">The size and place of the claim button. Defaults to a small one over the bottom edge.</param>
    public SeasonPassPrizeCard(RectTransform row, Place place, (ButtonSize Size, Place Place)? claim = null)
    {
        Root = row.Add(place, "Card");
        var plate = Root.AddShape(Plates.Locked, Place.Fill());
        Contents = Root.Add(Place.Fill(), "Prize");
        var fading = Contents.Object.Add<CanvasGroup>();
        var (size, at) = claim ?? (claimSize, Place.Bottom(claimSize.Height, 8, -26, 8));
        Claim = Root.AddButton(ButtonLook.Green, EventCountdown.Claim, size: size, place: at);
        var (padlock, tick) = (Root.AddLock(), Root.AddTick(place: Place.On(Spot.BottomRight, 72, 72, -8, -8)));
        Glitter = Root.AddSparkles().Object;
        foreach (var glint in Glitter.AllBelow<Shape>(includeInactive: true)) glint.Tint = Palette.GoldLow;
        Spawner = Root.AddClaimSpawner(Place.Top(120, top: -70));
        Spawner.isRow = true;
        States = Root.Object.Add(new PrizeLooks { Plate = plate, Contents = fading, Marks = [padlock.Object, tick.Object, Claim.Object] });
    }

    public RectTransform Root { get; }
    public RectTransform Contents { get; }
    public SingleTouchButton Claim { get; }
    public SceneObject Glitter { get; }
    public ClaimPrizeSpawner Spawner { get; }

    /// <summary>Switches the look by the number of a <see cref="PrizeState"/>.</summary>
    public StateChange States { get; }

    sealed class PrizeLooks : StateChange
    {
        static readonly Plate[] plates = [Plates.Locked, Plates.Done, Plates.Open with { Shadow = Plates.Open.Shadow with { Blur = 20 } }];

        public required Shape Plate { get; init; }
        public required CanvasGroup Contents { get; init; }
        public required SceneObject[] Marks { get; init; }

        public override void ChangeState(int index)
        {
            base.ChangeState(index);
            Plate.Look = plates[index];
            Contents.Alpha = index == (int)PrizeState.Claimed ? 0.5f : 1;
            foreach (var (state, mark) in Marks.Index()) mark.Active = state == index;
        }
    }
}
