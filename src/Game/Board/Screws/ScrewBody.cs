namespace Velkora.Game.Board;

/// <summary>What is seen of a screw. Its thread shows only while it moves: else it is in the wood.</summary>
public sealed class ScrewBody : Component
{
    const float ShortThread = 0.6f;

    /// <summary>How much white is in a screw that is pointed out.</summary>
    const float Highlight = 0.45f;

    /// <summary>How much brighter it is in a hole, which it must stand out from.</summary>
    const float SeatedLight = 1.25f;

    MyColor color;

    /// <summary>How much of that light it has already.</summary>
    float seatedShare;

    bool isHighlighted;

    public required MeshRenderer Head { get; init; }
    public required MeshRenderer Thread { get; init; }

    /// <summary>Where it touches its plate.</summary>
    public required MeshRenderer Shadow { get; init; }

    public MyColor Color { get => color; set { color = value; Paint(); } }

    public bool IsHighlighted { get => isHighlighted; set { isHighlighted = value; Paint(); } }

    public bool IsShort { set => Thread.Transform.LocalScale = new(1, value ? ShortThread : 1, 1); }

    public int Order { set => Head.Order = Thread.Order = value; }

    public static ScrewBody Build(Transform screw, bool hasShadow = true, bool isWide = false)
    {
        var body = new SceneObject("Body", screw);
        if (isWide) body.Transform.LocalScale = new(ScrewShape.WideHead, 1, ScrewShape.WideHead);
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

    /// <summary>Out of the wood: it is seen from all sides and up close.</summary>
    public void ComeOut()
    {
        (Head.Mesh, Head.VisibleSide) = (ScrewShape.LargeHead, null);
        Shadow.Enabled = false;
        Thread.Enabled = true;
    }

    /// <summary>On its way to a hole it takes on the width and the light that it has there.</summary>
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

    /// <summary>In a hole, only the head looks out.</summary>
    public void GoIn() => Thread.Enabled = false;

    void Paint()
    {
        var tint = ScrewColors.Of(color);
        tint = tint.Mix(Brighter(tint), seatedShare);
        Head.Tint = Thread.Tint = isHighlighted ? tint.Mix(Engine.Drawing.Color.White, Highlight) : tint;
    }

    /// <summary>Keeps the hue: a colour that is as bright as it can be stays as it is.</summary>
    static Color Brighter(Color tint)
    {
        float light = Math.Min(SeatedLight, 1 / Math.Max(tint.R, Math.Max(tint.G, tint.B)));
        return tint.Times(new(light, light, light));
    }
}
