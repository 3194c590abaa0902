using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>The game's name: each letter has its own tilt, the "o" is a screw, and "3D" is on a plate that two screws hold.</summary>
public sealed record Logo : ILook
{
    public const float Width = 1080, Height = 520;
    const string Word = "Velkora";
    const float Size = 236, Gap = 6, Baseline = 250, ScrewWidth = 158, ScrewRadius = 78;

    static readonly float[] turns = [-5, 3, -3, 4, 0, -4, 4], rises = [0, 8, -6, 6, 0, 6, -4];
    static readonly Color shade = Color.Hex("#241458"), low = Color.Hex("#F4B45A"), gold = Color.Hex("#FFE08A");

    static readonly TextStyle plateLetters = new(150) { Outline = 12, Drop = 8, Soften = 5, OutlineColor = PanelLook.Red.Edge };

    /// <summary>The layers from back to front, each with all the letters: how far down it is, and its style.</summary>
    static readonly (float Down, TextStyle Style)[] passes =
    [
        (24, new(Size) { Fill = shade, Soften = 44 }),
        (0, new(Size) { Fill = Palette.VioletEdge, Soften = 44 }),
        (7, new(Size) { Fill = low, Soften = 7 }),
        (0, new(Size) { FillLow = gold, Soften = 7 }),
    ];

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X / Width);
        PaintPlate(canvas);
        foreach (var (down, style) in passes) PaintWord(canvas, down, style);
    }

    static void PaintPlate(SKCanvas canvas)
    {
        var red = ButtonLook.Red;
        var plate = new Plate(new Shade(red.Top, red.Bottom), 56)
        {
            Lip = new(20, red.Lip),
            Edge = new(7, red.Edge),
            Glint = ButtonSize.Large.Glint,
        };
        At(350, 316, () => plate.Paint(canvas, new(380, 176)));
        foreach (float x in (ReadOnlySpan<float>)[378, 654])
            At(x, 386, () => new ScrewHead(ScrewColors.Of(MyColor.GRAY)).Paint(canvas, new(48)));
        var text = new TextBlock { Text = "3D", Style = plateLetters };
        At(540 - text.Size.X / 2, 404 - text.Size.Y / 2, () => text.Paint(canvas, default));

        void At(float x, float y, Action paint)
        {
            canvas.Save();
            canvas.Translate(x, y);
            paint();
            canvas.Restore();
        }
    }

    static void PaintWord(SKCanvas canvas, float down, TextStyle style)
    {
        var letters = Word.Select(letter => new TextBlock { Text = $"{letter}", Style = style }).ToArray();
        float[] widths = [.. letters.Select(letter => letter.Text == "o" ? ScrewWidth : letter.Size.X)];
        float x = (Width - widths.Sum() - Gap * (Word.Length - 1)) / 2;
        for (int i = 0; i < letters.Length; i++)
        {
            canvas.Save();
            canvas.Translate(x + widths[i] / 2, Baseline + rises[i]);
            if (Word[i] == 'o') PaintScrew(canvas, down, style);
            else
            {
                canvas.RotateDegrees(turns[i]);
                // Capitals are vertically centred in their line.
                letters[i].Paint(canvas, new(-widths[i] / 2, down - letters[i].Size.Y / 2 - Size * TextStyle.CapitalHeight / 2));
            }
            canvas.Restore();
            x += widths[i] + Gap;
        }
    }

    static void PaintScrew(SKCanvas canvas, float down, TextStyle style)
    {
        canvas.Translate(0, -66);
        if (style.FillLow != null)
        {
            canvas.Translate(-ScrewRadius, -ScrewRadius);
            new ScrewHead(ScrewColors.Of(MyColor.YELLOW)).Paint(canvas, new(2 * ScrewRadius));
        }
        else if (style.Soften > 10)
        {
            using var paint = new SKPaint { IsAntialias = true, ColorF = style.Fill.ToSkia() };
            canvas.DrawCircle(0, down, ScrewRadius + 17, paint);
        }
    }
}
