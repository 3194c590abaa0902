using Silk.NET.OpenGL;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Draws the meshes and particles on the stage.</summary>
sealed unsafe class GlModels : IDisposable
{
    const string VertexShader = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in float shade;
        layout(location = 3) in vec4 placeX;
        layout(location = 4) in vec4 placeY;
        layout(location = 5) in vec4 placeZ;
        layout(location = 6) in vec4 colour;
        uniform mat4 projection;
        out vec3 seenNormal;
        out vec2 spot;
        out float light;
        out vec4 tint;
        void main() {
            vec4 at = vec4(position, 1.0);
            gl_Position = projection * vec4(dot(placeX, at), dot(placeY, at), dot(placeZ, at), 1.0);
            seenNormal = vec3(dot(placeX.xyz, normal), dot(placeY.xyz, normal), dot(placeZ.xyz, normal));
            spot = vec2(0.5 + position.x, 0.5 - position.y);
            light = shade;
            tint = colour;
        }
        """;

    /// <summary>
    /// Up to "full", the matcap darkens the tint; above it, it brightens the tint towards white, but not in dark corners.
    /// </summary>
    const string SolidShader = """
        const float full = 0.8;
        uniform sampler2D matcap;
        in vec3 seenNormal;
        in float light;
        in vec4 tint;
        out vec4 pixel;
        void main() {
            vec3 n = normalize(seenNormal);
            vec3 lit = texture(matcap, vec2(0.5 + 0.495 * n.x, 0.5 - 0.495 * n.y)).rgb;
            vec3 c = tint.rgb * min(lit / full, 1.0);
            vec3 shine = max(lit - full, 0.0) / (1.0 - full) * max(4.0 * light - 3.0, 0.0);
            c += (1.0 - c) * shine;
            pixel = vec4(c * light, tint.a);
        }
        """;

    /// <summary>Multiplies what has been drawn already. Shadows fade out when seen edge-on, where they would look like wires.</summary>
    const string ShadowShader = """
        in vec3 seenNormal;
        in float light;
        in vec4 tint;
        out vec4 pixel;
        void main() {
            float facing = min(3.0 * abs(normalize(seenNormal).z), 1.0);
            pixel = vec4(1.0 - facing * tint.a * light * (1.0 - tint.rgb), 1.0);
        }
        """;

    const string GlowShader = """
        uniform sampler2D picture;
        in vec2 spot;
        in float light;
        in vec4 tint;
        out vec4 pixel;
        void main() { pixel = texture(picture, spot) * vec4(tint.rgb, 1.0) * tint.a * light; }
        """;

    readonly GL gl;
    readonly GlMeshes meshes;
    readonly GlTextures textures;
    readonly DrawList list;
    readonly GlProgram solid, shadow, glow;
    readonly int solidProjection, shadowProjection, glowProjection;
    readonly uint instances;
    readonly Dictionary<int, long> changes = [];

    /// <summary>
    /// Whether a draw call can start at any instance, which saves a costly change of state. Drivers for OpenGL 4.2 and later can.
    /// </summary>
    readonly bool hasBaseInstance;

    uint texture;
    GlMeshPage? page;
    int next;

    public GlModels(GL gl)
    {
        this.gl = gl;
        meshes = new GlMeshes(gl);
        textures = new GlTextures(gl);
        list = new DrawList(meshes, textures);
        solid = new GlProgram(gl, VertexShader, SolidShader);
        shadow = new GlProgram(gl, VertexShader, ShadowShader);
        glow = new GlProgram(gl, VertexShader, GlowShader);
        solidProjection = solid.Uniform("projection");
        shadowProjection = shadow.Uniform("projection");
        glowProjection = glow.Uniform("projection");
        instances = gl.GenBuffer();
        hasBaseInstance = gl.IsExtensionPresent("GL_ARB_base_instance");
    }

    /// <summary>Collects everything that the camera sees.</summary>
    public void Gather(Runtime runtime, long frame)
    {
        list.Clear();
        if (runtime.Stage.Camera is { } camera) list.Fill(runtime, camera, frame);
    }

    /// <summary>Uploads what <see cref="Gather"/> has collected, ready to be drawn order by order.</summary>
    public void Begin()
    {
        next = 0;
        if (list.Batches.Count == 0) return;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instances);
        gl.BufferData<GlInstance>(BufferTargetARB.ArrayBuffer, list.Instances, BufferUsageARB.StreamDraw);
        var projection = list.Projection;
        solid.Use();
        gl.UniformMatrix4(solidProjection, 1, false, (float*)&projection);
        shadow.Use();
        gl.UniformMatrix4(shadowProjection, 1, false, (float*)&projection);
        glow.Use();
        gl.UniformMatrix4(glowProjection, 1, false, (float*)&projection);
    }

    /// <summary>The z-orders of everything that the camera sees, from the lowest.</summary>
    public IReadOnlyList<int> Orders => list.Orders;

    /// <summary>Returns the last frame in which something of this order or below changed in appearance.</summary>
    public long LastChange(int order, long frame)
    {
        if (!list.IsStill(order)) changes[order] = frame;
        return changes.GetValueOrDefault(order);
    }

    /// <summary>Skips everything of the next order.</summary>
    public void SkipNext()
    {
        for (int order = list.Batches[next].Order; next < list.Batches.Count && list.Batches[next].Order == order; next++) { }
    }

    /// <summary>Draws everything of the next order, and returns the areas that it may have covered.</summary>
    public List<ViewArea> DrawNext()
    {
        int order = list.Batches[next].Order;
        DrawOrder(order);
        return list.AreasOf(order);
    }

    public void Forget(long undrawnSince) => meshes.Forget(undrawnSince);

    public void Dispose()
    {
        meshes.Dispose();
        textures.Dispose();
        solid.Dispose();
        shadow.Dispose();
        glow.Dispose();
        gl.DeleteBuffer(instances);
    }

    void DrawOrder(int order)
    {
        (texture, page) = (0, null);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.Enable(EnableCap.CullFace);
        gl.DepthMask(true);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.Disable(EnableCap.Blend);
        solid.Use();
        while (IsNext(order, Surface.Solid)) Draw(list.Batches[next++]);
        gl.Flush(); // software rendering paints these while the rest is being prepared

        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.Zero);
        gl.DepthMask(false);
        shadow.Use();
        while (IsNext(order, Surface.Shadow)) Draw(list.Batches[next++]);

        gl.BlendFunc(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha);
        gl.DepthMask(true);
        solid.Use();
        while (IsNext(order, Surface.Transparent)) DrawTransparent(list.Batches[next++]);

        if (!IsNext(order, Surface.Glow)) return;
        gl.DepthMask(false);
        gl.Disable(EnableCap.CullFace);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        glow.Use();
        while (IsNext(order, Surface.Glow)) Draw(list.Batches[next++]);
    }

    bool IsNext(int order, Surface surface) =>
        next < list.Batches.Count && list.Batches[next].Order == order && list.Batches[next].Surface == surface;

    /// <summary>Draws the depth first and then the colours, so that no part of the mesh shows through another.</summary>
    void DrawTransparent(in Batch batch)
    {
        gl.ColorMask(false, false, false, false);
        Draw(batch);
        gl.ColorMask(true, true, true, true);
        Draw(batch);
    }

    void Draw(in Batch batch)
    {
        if (batch.Texture != texture) gl.BindTexture(TextureTarget.Texture2D, texture = batch.Texture);
        if (batch.Mesh.Page != page)
        {
            (page = batch.Mesh.Page).Bind();
            PointTo(0);
        }
        uint indices = (uint)batch.Mesh.Indices;
        void* first = (void*)(batch.Mesh.FirstIndex * sizeof(ushort));
        if (hasBaseInstance)
            gl.DrawElementsInstancedBaseVertexBaseInstance(PrimitiveType.Triangles, indices, DrawElementsType.UnsignedShort, first,
                (uint)batch.Count, batch.Mesh.FirstVertex, (uint)batch.First);
        else
        {
            PointTo(batch.First);
            gl.DrawElementsInstancedBaseVertex(PrimitiveType.Triangles, indices, DrawElementsType.UnsignedShort, first,
                (uint)batch.Count, batch.Mesh.FirstVertex);
        }
    }

    /// <summary>Makes the bound page read its instances starting with this one.</summary>
    void PointTo(int first)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instances);
        for (uint column = 0; column < 4; column++)
            gl.VertexAttribPointer(GlInstance.Attribute + column, 4, VertexAttribPointerType.Float, false, (uint)sizeof(GlInstance),
                (void*)(first * sizeof(GlInstance) + column * sizeof(Vector4)));
    }
}
