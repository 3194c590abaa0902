using Clip = Velkora.Engine.Audio.Sound;

namespace Velkora.Game.Ui;

/// <summary>The sounds with their clips, and the music tracks, from content/config/AudioAssistant.json.</summary>
public sealed class AudioAssistant_SO
{
    public List<MusicTrack> musics = [];
    public List<Sound> sounds = [];

    public static AudioAssistant_SO Instance => ResourceManager.Get<AudioAssistant_SO>(nameof(AudioAssistant));

    public sealed class MusicTrack : Entry
    {
        public AssetReference<Clip> trackRef = new();
    }

    /// <summary>A sound effect. Each time, one of its clips is played at random.</summary>
    public sealed class Sound : Entry
    {
        public List<AssetReference<Clip>> clipRefs = [];
    }

    public abstract class Entry
    {
        public string name = "", path = "";

        public string fullName => path == "" ? name : $"{path}/{name}";
    }
}
