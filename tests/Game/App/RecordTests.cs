using System.Text;
using SkiaSharp;
using Velkora.Protocol;

namespace Velkora.Game.Tests.App;

public sealed class RecordTests : IDisposable
{
    readonly TestFolder folder = new();
    HeadlessHost host;

    public RecordTests() => host = new HeadlessHost(data: folder);

    public void Dispose()
    {
        try { host.Dispose(); }
        finally { folder.Dispose(); }
    }

    [Fact]
    public void Records_are_written_one_per_frame_in_their_state_at_that_moment()
    {
        SaveFive();
        SecuredDataSave<A>.Instance.coins = 7;
        SecuredDataSave<A>.Save();
        SecuredDataSave<A>.Instance.coins = 8;
        Assert.Equal("A5", Written());
        host.Step();
        host.Step();
        Assert.Equal("A5 B5 C5", Written());
        host.Run(1);
        Assert.Equal("A8 B5 C5 D5 E5", Written());
    }

    [Theory]
    [InlineData("put away, then saved")]
    [InlineData("saved, then put away")]
    [InlineData("saved, then closed")]
    [InlineData("saved on closing")]
    public void Everything_is_written_at_once_when_the_game_is_minimised_or_closed(string how)
    {
        if (how.StartsWith("put")) host.Minimize();
        if (how.EndsWith("closing")) host.Runtime.Application.Quitting.Add(SaveFive);
        else SaveFive();
        if (how.EndsWith("put away")) host.Minimize();
        if (how.Contains("clos")) Restart();
        Assert.Equal("A5 B5 C5 D5 E5", Written());
    }

    [Fact]
    public void What_the_disk_refuses_is_written_soon_after_it_accepts_writes_again()
    {
        host.Runtime.RefuseWrites(true);
        host.Runtime.Preferences.Set("Pending", 5);
        SaveFive();
        host.Run(1);
        host.Runtime.RefuseWrites(false);
        host.Run(5);
        Assert.Equal("A5 B5 C5 D5 E5", Written());
        Restart();
        Assert.Equal(5, host.Runtime.Preferences.GetInt("Pending"));
    }

    [Fact]
    public void A_record_may_use_itself_while_it_is_loaded_but_not_save()
    {
        var greedy = SecuredDataSave<Greedy>.Instance;
        Assert.Same(greedy, greedy.seen);
        host.Run(0.1f);
        Assert.False(host.Runtime.Records.Read("Greedy", out _));

        SecuredDataSave<Greedy>.Save();
        Restart();
        Assert.Equal(2, SecuredDataSave<Greedy>.Instance.loads);
    }

    [Fact]
    public void A_record_that_cannot_be_read_is_set_aside_and_replaced_by_a_new_one()
    {
        host.Runtime.Records.Write("A", Encoding.UTF8.GetBytes("{ \"coins\": "));
        Assert.Equal(0, SecuredDataSave<A>.Instance.coins);
        SecuredDataSave<A>.Save();
        Assert.Equal("A0", Written());
        Assert.True(host.Runtime.Records.Read("A-unreadable-1", out _));
        Assert.Contains(host.Messages(), text => text.Contains("A-unreadable-1"));
    }

    [Fact]
    public void A_damaged_record_counts_as_lost_even_if_the_disk_refuses_to_set_it_aside()
    {
        host.Runtime.Records.Write("Shared", "{"u8.ToArray());
        host.Runtime.RefuseWrites(true);
        Assert.Equal(0, SecuredDataSave<Shared>.Instance.coins);
        Assert.True(host.Runtime.Preferences.Has(DataFile.LossesKey));
    }

    [Theory]
    [InlineData("""{ "coins": "many", "keys": [1, 2], "inner": { "coins": 3 } }""", "0 1,2 3")]
    [InlineData("""{ "coins": 7, "keys": [1, "two"], "inner": { "coins": {} } }""", "7 9 0")]
    [InlineData("""{ "coins": null, "keys": 4, "inner": { "coins": 3 } }""", "0 9 3")]
    public void Only_the_field_with_the_wrong_type_is_lost_and_the_old_text_is_kept(string text, string expected)
    {
        host.Runtime.Records.Write("Chest", Encoding.UTF8.GetBytes(text));
        var chest = SecuredDataSave<Chest>.Instance;
        Assert.Equal(expected, $"{chest.coins} {string.Join(',', chest.keys)} {chest.inner.coins}");
        Assert.Contains(host.Messages(), message => message.StartsWith("Chest: Line 1, field "));
        Assert.True(host.Runtime.Records.Read("Chest-unreadable-1", out byte[] old));
        Assert.Equal(text, Encoding.UTF8.GetString(old));

        Restart();
        Assert.Equal(chest.coins, SecuredDataSave<Chest>.Instance.coins);
        Assert.Empty(host.Messages());
    }

    [Theory]
    [InlineData(false, "A5 B5 C5 D5 E5", "told, pushed")]
    [InlineData(true, "", "")]
    public void A_reward_and_its_journal_are_saved_together_or_not_at_all_and_then_pushed(bool isCut, string written, string heard)
    {
        var (preferences, shared) = (host.Runtime.Preferences, SecuredDataSave<Shared>.Instance);
        preferences.Set("Pending", 5);
        var failure = Record.Exception(() => DataPersistent.RunInTransaction(() =>
        {
            preferences.Delete("Pending");
            DataPersistent.RunInTransaction(SaveFive);
            SecuredDataSave<Shared>.Save();
            DataPersistent.RunAfterCommit(() => shared.heard.Insert(0, "told"));
            Assert.Empty(shared.heard);
            if (isCut) throw new TimeoutException();
        }));
        Assert.Equal((isCut, isCut), (failure != null, preferences.Has("Pending")));
        Assert.Equal((written, heard), (Written(), string.Join(", ", shared.heard)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_change_that_fails_is_undone_in_memory_too(bool isCaughtByOuterTransaction)
    {
        var chest = SecuredDataSave<Chest>.Instance;
        chest.coins = 3;
        var (before, inner) = (Json.Write(chest), chest.inner);
        if (isCaughtByOuterTransaction) DataPersistent.RunInTransaction(() =>
        {
            SaveFive();
            Assert.Throws<TimeoutException>(() => DataPersistent.RunInTransaction(Fail));
        });
        else Assert.Throws<TimeoutException>(() => DataPersistent.RunInTransaction(Fail));

        int kept = isCaughtByOuterTransaction ? 5 : 0;
        Assert.Equal((before, kept), (Json.Write(chest), SecuredDataSave<A>.Instance.coins));
        Assert.Same(inner, SecuredDataSave<Chest>.Instance.inner); // others may be listening to its events
        SecuredDataSave<Chest>.Save();
        Restart();
        Assert.Equal((before, kept), (Json.Write(SecuredDataSave<Chest>.Instance), SecuredDataSave<A>.Instance.coins));

        void Fail()
        {
            (chest.coins, chest.inner.coins, chest.gift, chest.slots[1]) = (4, 5, new(), 6);
            chest.keys.Clear();
            chest.prices["key"] = 7;
            SecuredDataSave<A>.Instance.coins = 8;
            SecuredDataSave<A>.Save();
            DataPersistent.RunAfterCommit(() => Assert.Fail("The change wasn't kept."));
            throw new TimeoutException();
        }
    }

    [Fact]
    public void A_reset_that_the_disk_refuses_fails_and_changes_nothing()
    {
        var record = SecuredDataSave<A>.Instance;
        host.Runtime.RefuseWrites(true);
        Assert.Throws<IOException>(() => DataPersistent.RunInTransaction(DataPersistent.ClearAll));
        Assert.Same(record, SecuredDataSave<A>.Instance);
    }

    [Fact]
    public void After_a_full_reset_every_record_starts_from_scratch()
    {
        SaveFive();
        DataSave<Plain>.Instance.volume = 0.5f;
        DataSave<Plain>.Save();
        DataPersistent.ClearAll();
        host.Run(0.1f);
        Assert.Equal("", Written());
        Assert.Equal((0, 1f), (SecuredDataSave<E>.Instance.coins, DataSave<Plain>.Instance.volume));
    }

    [Fact]
    public void A_saved_picture_is_read_in_the_requested_size()
    {
        using var red = new SKBitmap(4, 4);
        red.Erase(SKColors.Red);
        using var kept = SKImage.FromBitmap(red);
        DataPersistent.SaveTexture2D("Photo", kept);
        using var read = DataPersistent.ReadTexture2D("Photo", 10, 6)!;
        Assert.Equal((10, 6, SKColors.Red), (read.Width, read.Height, SKBitmap.FromImage(read).GetPixel(5, 3)));

        host.Runtime.Records.Write("Broken", [1, 2, 3]);
        Assert.Null(DataPersistent.ReadTexture2D("Broken", 10, 6));
        Assert.Null(DataPersistent.ReadTexture2D("Missing", 10, 6));
    }

    void Restart()
    {
        host.Dispose();
        host = new HeadlessHost(data: folder);
    }

    void SaveFive()
    {
        Save<A>();
        Save<B>();
        Save<C>();
        Save<D>();
        Save<E>();

        static void Save<T>() where T : Purse, new()
        {
            SecuredDataSave<T>.Instance.coins = 5;
            SecuredDataSave<T>.Save();
        }
    }

    string Written() => string.Join(' ', "ABCDE".Select(name => $"{name}")
        .Where(name => host.Runtime.Records.Read(name, out _))
        .Select(name => name + DataPersistent.ReadSecuredData<Purse>(name)!.coins));

    class Purse : I_DataSave
    {
        public int coins;
        public void OnLoaded() { }
    }

    sealed class A : Purse;
    sealed class B : Purse;
    sealed class C : Purse;
    sealed class D : Purse;
    sealed class E : Purse;

    sealed class Chest : Purse
    {
        public List<int> keys = [9];
        public int[] slots = [1, 2];
        public Dictionary<string, int> prices = new() { ["key"] = 3 };
        public Purse inner = new();
        public Purse? gift;
    }

    sealed class Shared : Purse, I_ServerData
    {
        [NotStored] public List<string> heard = [];

        public void PushServer(OnHttpResponseCallback? onResponseCallback = null) => heard.Add("pushed");
        public void ReadServer(Action? OnReadDone = null) { }
    }

    sealed class Plain { public float volume = 1; }

    sealed class Greedy : SecuredDataSave<Greedy>, I_DataSave
    {
        public int loads;
        [NotStored] public Greedy? seen;

        public override void OnLoaded()
        {
            loads++;
            seen = Instance;
            Save();
        }
    }
}
