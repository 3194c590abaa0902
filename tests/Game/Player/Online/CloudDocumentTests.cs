namespace Velkora.Game.Tests.Player;

public sealed class CloudDocumentTests
{
    const string Empty = """
        {"c":0,"ipt":0,"adt":0,"s":0,"ia":0,"ra":false,"sa":false,"sbb":false,"prD":"","cb":0,"efj":[],
        "bD":{"ha":0,"f":0,"aG":0,"aM":0,"p":0},
        "lD":{"n":0,"rT":0,"iT":0,"lL":[]},
        "dlD":{"sN":0,"sC":0,"sP":0,"sD":0},
        "oD":{"eC":0,"eS":0,"sC":0,"wlS":0},
        "abD":{"r":[],"j":[],"grId":""},
        "pl":{"s":0},
        "sD":{"fC":0,"s":0,"eT":0,"wCE":0,"kN":0,"st":0,"cS":"","vA":false},
        "pD":{"fC":0,"s":0,"eT":0,"wCE":0,"cN":0},
        "bhD":{"fC":0,"s":0,"eT":0,"wCE":0,"bN":0,"st":0},
        "dtD":{"fC":0,"s":0,"eT":0,"wCE":0,"wN":0,"wsN":0,"nd":"","tDC":0,"oBT":0,"cCBP":0,"cBP":0,"tS":[],"tP":[]},
        "sbD":{"fC":0,"s":0,"eT":0,"wCE":0,"l":0,"p":0,"d":0,"w":0,"e":0,"r":0,"i":0}}
        """;

    [Theory]
    [InlineData("{}")]
    [InlineData("""{"prD":null,"efj":null,"sbD":null,"lD":{"lL":null},"abD":{"r":null},"dtD":{"tS":null,"nd":null},"newer":1}""")]
    public void Anything_missing_from_a_text_is_as_in_a_new_document(string text) =>
        Assert.Equal(Empty.ReplaceLineEndings(""), Json.Write(Json.Read<ServerData>(text)));
}
