namespace Velkora.Game.Board;

/// <summary>
/// The visible part of a screw. The thread shows only while the screw moves, and is hidden in the wood or a hole at other times.
/// </summary>
public sealed class ScrewBody : Component
{
    const float ShortThread = 0.6f;

    /// <summary>How much white is mixed into the colour of a highlighted screw.</summary>
    const float Highlight = 0.45f;

    /// <summary>How much brighter a screw is in a hole, so that it stands out.</summary>
    const float SeatedLight = 1.25f;

    MyColor color;

    /// <summary>How much of <see cref="SeatedLight"/> the screw has already, from 0 to 1.</summary>
    float seatedShare;

    bool isHighlighted;

    public required MeshRenderer Head { get; init; }
    public required MeshRenderer Thread { get; init; }

    /// <summary>The contact shadow on the plate.</summary>
    public required MeshRenderer Shadow { get; init; }

    public MyColor Color { get => color; set { color = value; Paint(); } }

    public bool IsHighlighted { get => isHighlighted; set { isHighlighted = value; Paint(); } }

    public bool IsShort { set => Thread.Transform.LocalScale = new(1, value ? ShortThread : 1, 1); }

    public int Order { set => Head.Order = Thread.Order = value; }

    public static ScrewBody Build(Transform screw, bool hasShadow = true, bool isWide = false)
    {
        var body = new SceneObject("Body", screw);
        if (isWide) body.Transform.LocalScale = new(ScrewShape.WideHeadScale, 1, ScrewShape.WideHeadScale);
        return body.Add(new ScrewBody
        {
            Head = body.Add(new MeshRenderer { Mesh = ScrewShape.Head, Material = ToyMaterials.Screw, VisibleSide = Vector3.UnitY }),
            Thread = new SceneObject("Thread", body.Transform).Add(new MeshRenderer
            {
                Mesh = ScrewShape.Thread,
                Material = ToyMaterials.Screw,
                Enabled = false,
            }),
            Shadow = screw.Object.Add(new MeshRenderer
            {
                Mesh = isWide ? ScrewShape.WideContactShadow : ScrewShape.ContactShadow,
                Material = ToyMaterials.ScrewShadow,
                VisibleSide = Vector3.UnitY,
                Enabled = hasShadow,
            }),
        });
    }

    /// <summary>Shows the whole screw in detail, because it can be seen from all sides and close up once it is out of the wood.</summary>
    public void ComeOut()
    {
        (Head.Mesh, Head.VisibleSide) = (ScrewShape.LargeHead, null);
        Shadow.Enabled = false;
        Thread.Enabled = true;
    }

    /// <summary>Gradually gives the screw the width and brightness that it has in a hole.</summary>
    public void PrepareForHole(float seconds)
    {
        Transform.ScaleTo(1, seconds);
        Runtime.Tweens.Value(seatedShare, 1, seconds, Lighten, this);

        void Lighten(float share)
        {
            seatedShare = share;
            Paint();
        }
    }

    /// <summary>Hides the thread, because only the head shows in a hole.</summary>
    public void GoIn() => Thread.Enabled = false;

    void Paint()
    {
        var tint = ScrewColors.Of(color);
        tint = tint.Mix(Brighter(tint), seatedShare);
        Head.Tint = Thread.Tint = isHighlighted ? tint.Mix(Engine.Drawing.Color.White, Highlight) : tint;
    }

    /// <summary>Returns a brighter version of a colour with the same hue. A colour that can't get any brighter stays the same.</summary>
    static Color Brighter(Color tint)
    {
        float light = Math.Min(SeatedLight, 1 / Math.Max(tint.R, Math.Max(tint.G, tint.B)));
        return tint.Times(new(light, light, light));
    }
}
