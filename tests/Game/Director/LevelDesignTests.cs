using Velkora.Game.Director;

namespace Velkora.Game.Tests.Director;

public sealed class LevelDesignTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_old_level_is_read_only_as_far_as_needed()
    {
        const string Text =
            """<level deep="1" deepHeight="20" progType="" tryID="3" tD="7" r_colors="1"><goals><goal type="CoinGoal"/></goals></level>""";
        var head = LevelDesign.Preload(Text);
        Assert.Equal((Text, false, 11), (head.raw, head.deep, head.deepHeight));

        var level = head.Load();
        Assert.Equal((true, 20, 0, 3, 7, 0, true),
            (level.deep, level.deepHeight, level.progType, level.tryId, level.targetDiff, level.targetRM, level.randomizeColors));
        Assert.Equal("ProgressType null", Assert.Single(host.Lines).Text);
        Assert.True(level.IsBonusLevelEditor);
        Assert.Same(head, head.Load());
        Assert.Equal("""<level deep="1" deepHeight="20" tryID="3" progType="0" actionType="0" tD="7" tRM="0" />""",
            $"{level.Serialize("level")}");
    }

    [Fact]
    public void An_old_level_cannot_refer_to_another_file() =>
        Assert.ThrowsAny<System.Xml.XmlException>(
            () => LevelDesign.Preload("""<!DOCTYPE level [<!ENTITY a SYSTEM "file:///etc/hostname">]><level deep="&a;"/>"""));
}
