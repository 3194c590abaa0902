using System.Text;

namespace Velkora.Game.Tests.Player;

public sealed class StatusTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();

    static Feature Status => SecuredDataSave<Feature>.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_feature_is_told_about_each_sign_in_once_even_about_an_earlier_one_and_after_a_reset()
    {
        SignInManager.Instance!.OnLoginSuccess.Invoke();
        Assert.Equal(1, Status.signIns);
        SignInManager.Instance.OnLoginSuccess.Invoke();
        var old = Status;
        old.Clear();
        SignInManager.Instance.OnLoginSuccess.Invoke();
        Assert.Equal((2, 2), (old.signIns, Status.signIns));
    }

    [Fact]
    public void A_feature_that_is_told_twice_that_it_is_loaded_listens_once()
    {
        Status.OnLoaded();
        SignInManager.Instance!.OnLoginSuccess.Invoke();
        Assert.Equal(1, Status.signIns);
    }

    [Fact]
    public void A_feature_is_unlocked_by_its_level_or_permanently_once_the_player_was_told()
    {
        Assert.False(Status.IsUnlocked);
        PlayerStatus.Instance.SetLevel(3);
        Assert.True(Status.IsUnlocked);

        PlayerStatus.Instance.SetLevel(2);
        Status.UnlockShowed = true;
        Status.UnlockShowed = true;
        Assert.Equal((true, 1), (Status.IsUnlocked, Status.shown));
    }

    [Fact]
    public void Whatever_a_feature_knows_when_the_game_closes_is_there_at_the_next_start()
    {
        Status.points = 5;
        game.Restart();
        Assert.Equal(5, Status.points);
    }

    [Fact]
    public void A_booster_missing_from_a_record_is_given_once()
    {
        string record = """{"boosterDatas":[{"id":5,"amount":0},{"id":6,"amount":4}]}""";
        game.Runtime.Records.Write(nameof(BoosterStatus), Encoding.UTF8.GetBytes(record));
        BoosterStatus.Instance.AddBooster(ItemID.BroomBooster, 3);
        Assert.Equal([0, 7, 1, 1], new[] { 5, 6, 7, 8 }.Select(id => BoosterStatus.Instance[(ItemID)id]));
    }

    [Fact]
    public void A_booster_is_unlocked_by_its_level_and_costs_more_each_time()
    {
        BoosterConfig.Instance.allBoosterConfigs.cl =
            [new() { id = ItemID.DrillBooster, ul = 10, bc = [new() { c = 100, ad = true }, new() { c = 300 }] }];
        var boosters = BoosterStatus.Instance;
        Assert.Equal([100, 300, 300, 0], [Cost(0), Cost(1), Cost(5), boosters.GetBoosterCost(ItemID.OpenBox, 0)]);
        Assert.Equal((true, false),
            (boosters.GetBoosterAllowAds(ItemID.DrillBooster, 0), boosters.GetBoosterAllowAds(ItemID.DrillBooster, 1)));

        Assert.Equal((false, true), (IsUnlockedAt(9), IsUnlockedAt(10)));

        int Cost(int bought) => boosters.GetBoosterCost(ItemID.DrillBooster, bought);

        bool IsUnlockedAt(int level)
        {
            PlayerStatus.Instance.SetLevel(level);
            return boosters.GetBoosterData(ItemID.DrillBooster).isUnlock;
        }
    }

    sealed class Feature() : StatusBase(unlockLevel: 3)
    {
        public int points;
        [NotStored] public int signIns, shown;

        protected override void OnLoginSuccess() => signIns++;
        protected override void OnUnlockShowed() => shown++;
    }
}
