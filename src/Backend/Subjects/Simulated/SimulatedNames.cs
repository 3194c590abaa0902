namespace Velkora.Backend;

/// <summary>Creates names like those that people give themselves in games.</summary>
static class SimulatedNames
{
    static readonly string[] given = Words("""
        Ada Aiko Alba Amir Ana Anders Arjun Astrid Aylin Bea Ben Bianca Bruno Camila Carlos Chloe Clara Dana Dario Diego Elif Elsa
        Emeka Emil Emma Enzo Eva Farah Felix Finn Freya Gabi Greta Hana Hugo Ida Imani Ines Ivan Jade Jonas Jun Kai Kasia Kenji Kofi
        Lars Layla Lena Leo Linh Lola Luca Maja Malik Marco Marta Mateo Maya Mei Mika Milo Mina Nadia Nico Nina Noah Noor Nora Olga
        Omar Oscar Paolo Pia Priya Rafa Ravi Rosa Ruby Sami Sara Sofia Sven Tariq Tess Theo Tomas Uma Vera Wanda Yara Yuki Yusuf Zoe
        """);

    static readonly string[] traits = Words("""
        Brave Busy Calm Cozy Dizzy Fuzzy Happy Jolly Lazy Lucky Merry Mighty Nifty Rusty Shiny Sleepy Snappy Sunny Swift Tiny Twisty Witty
        """);

    static readonly string[] things = Words("""
        Acorn Badger Bolt Bunny Comet Cookie Fox Gecko Koala Lemon Mango Moose Noodle Otter Owl Panda Pebble Pickle Rivet Robin Waffle Yak
        """);

    /// <summary>Returns names that are all different, and no longer than 14 letters.</summary>
    public static List<string> Draw(int count, RandomSource random)
    {
        var names = new List<string>();
        while (names.Count < count)
        {
            string name = One(random);
            if (!names.Contains(name)) names.Add(name);
        }
        return names;
    }

    static string One(RandomSource random) => random.Range(1, 10) switch
    {
        <= 3 => random.Pick(given),
        4 => $"{random.Pick(given)} {(char)random.Range('A', 'W')}.",
        5 => $"{random.Pick(given)}{random.Range(70, 99)}",
        6 => $"{random.Pick(given)}_{random.Pick(things)}".ToLowerInvariant(),
        7 => $"{random.Pick(traits)} {random.Pick(given)}",
        _ => random.Pick(traits) + random.Pick(things),
    };

    static string[] Words(string text) => text.Split([' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries);
}
