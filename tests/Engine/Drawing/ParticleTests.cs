namespace Velkora.Engine.Tests.Drawing;

public class ParticleTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_emitter_sprays_its_particles_and_switches_its_object_off_when_the_last_is_gone()
    {
        var emitter = Emit(new() { Burst = 5, Rate = 10, Duration = 1, Life = 0.5f, WhenDone = ParticleEnd.SwitchedOff });
        Assert.Equal(5, emitter.Count);
        host.Run(0.95f);
        Assert.True(emitter.IsPlaying);
        Assert.Equal(5, emitter.Count);
        host.Run(0.1f);
        Assert.False(emitter.IsPlaying);
        Assert.True(emitter.Object.IsLive);
        host.Run(0.5f);
        Assert.False(emitter.Object.IsLive);

        emitter.Object.Active = true;
        Assert.Equal(5, emitter.Count);
    }

    [Theory]
    [InlineData(false, 6)]
    [InlineData(true, 0)]
    public void After_a_stop_particles_live_on_unless_they_are_cleared(bool atOnce, int left)
    {
        var parent = Emit(new() { StartsByItself = false });
        var below = new SceneObject("Below", parent.Transform).Add(new ParticleEmitter { Burst = 6, Loops = true, StartsByItself = false });
        parent.Play();
        host.Run(0.5f);
        parent.Stop(atOnce);
        Assert.Equal(left, below.Count);
        host.Run(1);
        Assert.Equal(0, below.Count);
    }

    ParticleEmitter Emit(ParticleEmitter emitter)
    {
        var made = new SceneObject("Emitter");
        made.Add(emitter);
        host.Runtime.Scenes.Persistent.Add(made);
        return emitter;
    }
}
