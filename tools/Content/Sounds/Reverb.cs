namespace Velkora.Content.Sounds;

/// <summary>
/// The reverb of a room: sound travels between eight walls at different distances, and loses some of its brightness at each.
/// </summary>
sealed class Reverb(double seconds)
{
    static readonly int[] distances = [1031, 1277, 1499, 1747, 2003, 2269, 2551, 2803], corners = [113, 271, 443];

    readonly Wall[] walls = [.. distances.Select(distance => new Wall(distance, Math.Pow(0.001, distance / (seconds * Tape.Rate))))];
    readonly float[][] scatter = [.. corners.Select(corner => new float[corner])];
    int time;

    /// <summary>Takes the next sample, and returns what the left and the right ear hear.</summary>
    public (float Left, float Right) Next(float sound)
    {
        foreach (float[] corner in scatter)
        {
            float late = corner[time % corner.Length], now = sound + 0.6f * late;
            corner[time % corner.Length] = now;
            sound = late - 0.6f * now;
        }
        time++;

        float all = 0, left = 0, right = 0;
        foreach (var wall in walls) all += wall.Hear();
        for (int i = 0; i < walls.Length; i++)
        {
            float heard = walls[i].Heard;
            if (i % 2 == 0) left += i % 4 == 0 ? heard : -heard;
            else right += i % 4 == 1 ? heard : -heard;
            walls[i].Send(sound + heard - all / 4);
        }
        return (left / 2, right / 2);
    }

    sealed class Wall(int distance, double keeps)
    {
        const float Dullness = 0.5f;

        readonly float[] way = new float[distance];
        int at;

        public float Heard { get; private set; }

        public float Hear() => Heard += (1 - Dullness) * ((float)keeps * way[at] - Heard);

        public void Send(float sound)
        {
            way[at] = sound;
            at = (at + 1) % way.Length;
        }
    }
}
