using SkiaSharp;

namespace Velkora.Engine.Tests.Text;

public class TextBlockTests
{
    // The width is measured with letters of the text itself, so the results hold for any font.
    [Theory]
    [InlineData("Tap the screws now", "Tap the", "Tap the|screws|now")]
    [InlineData("go to\u00A0it", "go to", "go|to\u00A0it")]
    [InlineData("earn 2\u202F500", "earn 2", "earn|2\u202F500")]
    [InlineData("a well-known toy", "a well-kn", "a well-|known|toy")]
    [InlineData("win 3-1 again", "win 3-", "win|3-1|again")]
    [InlineData("graj w sieci", "graj w si", "graj|w sieci")]
    [InlineData("a wonderful toy", "wonderful", "a|wonderful|toy")]
    [InlineData("완료 후 다시", "완료 후", "완료 후|다시")]
    [InlineData("แตะ\u200Bสกรู\u200Bเลย", "แตะสกรู", "แตะ\u200Bสกรู\u200B|เลย")]
    [InlineData("ネジを外す。次へ", "ネジを外す", "ネジを外|す。次へ")]
    [InlineData("外すレベル今", "外すレベ", "外す|レベル今")]
    [InlineData("ネジを\u200B外す\u200B次へ", "ネジを外", "ネジを\u200B|外す\u200B次へ")]
    [InlineData("나사를 풀어요", "나사를 풀", "나사를|풀어요")]
    [InlineData("Donaudampfschiff ahoi", "Donaudampf", "Donaudampf|schiff ahoi")]
    [InlineData("one\ntwo three", "one two three", "one|two three")]
    public void Lines_break_where_a_reader_expects_it(string text, string asWideAs, string lines)
    {
        var block = new TextBlock { Text = text, Fit = TextFit.Wrap, Width = WidthOf(asWideAs) + 0.1f };
        Assert.Equal(lines, string.Join('|', block.Lines.Select(line => text[line.Start..line.End].TrimEnd(' '))));
    }

    [Theory]
    [InlineData("Check your internet and try again.", "Check your internet and try", "Check your internet|and try again.")]
    [InlineData("Donaudampfschiff ahoi", "Donaudampf", "Donaudampf|schiff ahoi")]
    public void Even_lines_are_equally_long(string text, string asWideAs, string lines)
    {
        var block = new TextBlock { Text = text, Fit = TextFit.WrapEvenly, Width = WidthOf(asWideAs) + 0.1f };
        Assert.Equal(lines, string.Join('|', block.Lines.Select(line => text[line.Start..line.End].TrimEnd(' '))));
    }

    [Theory]
    [InlineData("Play", 1, 1, 1)]
    [InlineData("Play once again", 1, 0.7f, 0.99f)]
    [InlineData("Play all of it again", 2, 0.8f, 1)]
    [InlineData("Rindfleischetikettierung", 1, 0.4f, 0.69f)]
    public void Labels_shrink_before_they_take_a_second_line(string text, int lines, float smallest, float largest)
    {
        var block = new TextBlock { Text = text, Fit = TextFit.Shrink, Width = WidthOf("Play all of i") };
        Assert.Equal(lines, block.Lines.Count);
        Assert.InRange(block.Scale, smallest, largest);
        Assert.InRange(block.Size.X, 0, block.Width + 0.1f);
    }

    [Fact]
    public void Long_texts_shrink_to_fit_a_low_box()
    {
        string text = string.Join(' ', Enumerable.Repeat("screw", 20));
        var block = new TextBlock { Text = text, Fit = TextFit.Wrap, Width = 400, Height = 260 };
        Assert.InRange(block.Scale, 0.7f, 0.95f);
        Assert.InRange(block.Size.Y, 150, 260);
    }

    [Fact]
    public void A_narrow_space_is_visible_but_narrower_than_a_normal_one()
    {
        float bare = WidthOf("2500"), plain = WidthOf("2 500") - bare;
        Assert.InRange(WidthOf("2\u202F500") - bare, 0.7f * plain, 0.9f * plain);
    }

    [Theory]
    [InlineData("office")]
    [InlineData("Tom 👨‍👩‍👧 e\u0301a")]
    [InlineData("น้ำที่")]
    [InlineData("ab محمد 12")]
    [InlineData("日本語です")]
    [InlineData("two lines of words\nand one more")]
    public void Every_letter_is_found_at_its_own_caret_position(string text)
    {
        var block = new TextBlock { Text = text, Fit = TextFit.Wrap, Width = 300, Alignment = TextAlignment.Center };
        for (int index = 0; index < text.Length; index = Letters.Next(text, index))
        {
            var caret = block.CaretAt(index);
            int found = block.IndexAt(caret + new Vector2(0, block.LineHeight / 2));
            Assert.Equal(caret, block.CaretAt(found));
        }
        Assert.Equal(text.Length, block.IndexAt(new(1000, 1000)));
    }

    [Theory]
    [InlineData("th", "น้ำที่สุด")]
    [InlineData("hi", "हिन्दी में")]
    [InlineData("ja", "漢字とカナ、ok")]
    [InlineData("vi", "Ợ Ế")]
    public void Letters_are_joined_with_their_marks_whichever_font_has_them(string language, string text)
    {
        if (!Fonts.CanDraw(text, language)) return;     // this system has no such fonts
        Assert.DoesNotContain(new ShapedText(text, language).Glyphs, glyph => glyph.Id == 0);
        Assert.Equal(WidthOf(text), WidthOf(text.Normalize(System.Text.NormalizationForm.FormD)), 0.01f);
    }

    [Theory]
    [InlineData("")]
    [InlineData("\t\r\n \u200B")]
    [InlineData("\uD83D broken \uDE00")]
    [InlineData("\u0301\u200D\uFE0F")]
    [InlineData("😀🇩🇪👨‍👩‍👧 שלום Zͭͨa̐lgo 𠮷")]
    public void Whatever_players_type_can_be_painted(string text)
    {
        using var picture = new SKBitmap(400, 200);
        using var canvas = new SKCanvas(picture);
        var block = new TextBlock
        {
            Text = text + "!",
            Style = new(40) { Outline = 5, Drop = 4, FillLow = Color.Black },
            Width = 350,
            Fit = TextFit.Wrap,
        };
        block.Paint(canvas, new(20, 20));
        Assert.Contains(picture.Pixels, pixel => pixel.Alpha > 0);
    }

    [Fact]
    public void Painting_again_allocates_nothing_and_stays_inside_its_bounds()
    {
        using var picture = new SKBitmap(400, 200);
        using var canvas = new SKCanvas(picture);
        var block = new TextBlock { Text = "Ấyj", Style = new(80) { Outline = 10, Drop = 12, Soften = 3 } };
        block.Paint(canvas, new(100, 50));
        long before = GC.GetAllocatedBytesForCurrentThread();
        block.Paint(canvas, new(100, 50));
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        var bounds = block.PaintedBounds;
        canvas.Translate(100, 50);
        canvas.ClipRect(bounds);
        canvas.Clear();
        Assert.All(picture.Pixels, pixel => Assert.Equal(0, pixel.Alpha));
    }

    static float WidthOf(string text) => new TextBlock { Text = text }.Size.X;
}
