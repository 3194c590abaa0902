using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velkora.Engine.Tests.Storage;

public sealed class JsonTests
{
    [Fact]
    public void An_object_is_written_field_by_field_starting_with_its_base_class()
    {
        var player = new Player { name = null!, share = 1.5f, lent = null, since = new(2026, 3, 5, 14, 7, 9, DateTimeKind.Utc) };
        player.Show(3);
        string text = """
            {"id":7,"name":"","colour":2,"share":1.5,"lent":null,"since":"2026-03-05T14:07:09Z",
            "boxes":[[{"x":1,"y":2}],[]],"at":{"x":3,"y":0},"prizes":{"4":"Прize"},"shown":3,"homeTown":"Ulm","hobby":"chess"}
            """.ReplaceLineEndings("");
        Assert.Equal(text, Json.Write(player));
        Assert.Equal(text, Json.Write(Json.Read<Player>(Json.Bytes(player))));
    }

    [Fact]
    public void A_text_only_replaces_the_fields_that_it_names()
    {
        var player = Json.Read<Player>("""
            { // what a person wrote
              "boxes": [], "name": null, "Secret": 9, "secret": 9, "changed": {}, "unknown": [{}], "lent": 4, "average": 1,
            }
            """);
        Assert.Empty(player.boxes);
        Assert.Equal(("", 4, 5, 7), (player.name, player.lent, player.secret, player.id));
        Assert.Equal("Прize", player.prizes[4]);
    }

    [Theory]
    [InlineData("{\n \"boxes\": [[\n {\"x\": \"one\"}]]}", "Line 3, field boxes[0][0].x: ")]
    [InlineData("{\n \"id\": 1\n \"share\": 2}", "Line 3: ")]
    [InlineData("", "Line 1: ")]
    [InlineData("null", "Line 1: ")]
    public void A_fault_names_its_line_and_field(string text, string start) =>
        Assert.StartsWith(start, Assert.Throws<JsonException>(() => Json.Read<Player>(text)).Message);

    [Fact]
    public void A_fault_in_a_bare_list_names_its_item() =>
        Assert.StartsWith("Line 1, item [1]: ", Assert.Throws<JsonException>(() => Json.Read<int[]>("[1, {}]")).Message);

    [Theory]
    [InlineData("""{ "boxes": null, "prizes": null }""", 2)]
    [InlineData("""{ "boxes": [null, [], null] }""", 1)]
    public void Null_keeps_what_the_constructor_created_and_leaves_no_gap_in_a_list(string text, int boxes)
    {
        var player = Json.Read<Player>(text);
        Assert.Equal((boxes, 1), (player.boxes.Count, player.prizes.Count));
    }

    enum Colour { Red = 1, Blue }

    struct Place { public int x, y; }

    class Record { public int id = 7; }

    sealed class Player : Record
    {
        public const int Limit = 3;
        public static int count = 1;
        public string name = "Ann";
        public Colour colour = Colour.Blue;
        public float share;
        public int? lent = 2;
        public DateTime since;
        public List<List<Place>> boxes = [[new() { x = 1, y = 2 }], []];
        public Place? at = new() { x = 3 };
        public Dictionary<int, string> prizes = new() { [4] = "Прize" };
        public Event<int> changed = new();
        public Action? done = () => { };
        [NotStored] public int secret = 5;
        [Stored] int shown;
        int hidden = 1;

        [field: Stored] public string HomeTown { get; set; } = "Ulm";
        [field: Stored, JsonPropertyName("hobby")] public string Pastime { get; set; } = "chess";
        public int Secret { get; set; }
        public int Shown => shown;
        public void Show(int times) => shown = hidden * times;
    }
}
