using Silk.NET.OpenGL;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Where a mesh is stored in graphics memory.</summary>
sealed class GlMesh(GlMeshPage page, int number)
{
    public GlMeshPage Page => page;

    /// <summary>A serial number to sort by. Meshes on the same page mostly have neighbouring numbers.</summary>
    public int Number => number;

    public int FirstVertex { get; init; }
    public int FirstIndex { get; init; }
    public int Indices { get; init; }

    /// <summary>The version of the mesh whose vertices are stored here.</summary>
    public int Version { get; set; }

    public long LastDrawn { get; set; }
}

/// <summary>
/// Keeps meshes in graphics memory, many to a page, so that different ones can be drawn without switching buffers. Meshes
/// that haven't been drawn for a few seconds are dropped, and a page is freed along with its last mesh.
/// </summary>
sealed class GlMeshes(GL gl) : IDisposable
{
    readonly Dictionary<Mesh, GlMesh> stored = [];
    readonly List<GlMeshPage> pages = [];
    int nextNumber;

    public GlMesh Find(Mesh mesh, long frame)
    {
        if (!stored.TryGetValue(mesh, out var found)) stored[mesh] = found = PageFor(mesh).Add(mesh, nextNumber++);
        else if (found.Version != mesh.Version) found.Page.Write(mesh, found);
        found.LastDrawn = frame;
        return found;
    }

    public void Forget(long undrawnSince)
    {
        foreach (var (mesh, found) in stored)
        {
            if (found.LastDrawn >= undrawnSince) continue;
            stored.Remove(mesh);
            found.Page.Remove();
        }
        for (int i = pages.Count - 1; i >= 0; i--)
        {
            if (!pages[i].IsEmpty) continue;
            pages[i].Dispose();
            pages.RemoveAt(i);
        }
    }

    public void Dispose()
    {
        foreach (var page in pages) page.Dispose();
    }

    GlMeshPage PageFor(Mesh mesh)
    {
        foreach (var page in pages)
            if (page.HasRoomFor(mesh)) return page;
        var made = new GlMeshPage(gl, mesh);
        pages.Add(made);
        return made;
    }
}

sealed unsafe class GlMeshPage : IDisposable
{
    const int UsualVertices = 1 << 15, UsualIndices = 3 << 15;

    readonly GL gl;
    readonly uint array, vertexBuffer, indexBuffer;
    readonly int vertexRoom, indexRoom;
    int vertices, indices, meshes;

    public GlMeshPage(GL gl, Mesh first)
    {
        this.gl = gl;
        vertexRoom = Math.Max(UsualVertices, first.Vertices.Length);
        indexRoom = Math.Max(UsualIndices, first.Indices.Length);
        array = gl.GenVertexArray();
        vertexBuffer = gl.GenBuffer();
        indexBuffer = gl.GenBuffer();
        Bind();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(vertexRoom * sizeof(Vertex)), null, BufferUsageARB.StaticDraw);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(indexRoom * sizeof(ushort)), null, BufferUsageARB.StaticDraw);
        Floats(0, 3, 0);
        Floats(1, 3, sizeof(Vector3));
        Floats(2, 1, 2 * sizeof(Vector3));
        for (uint column = 0; column < 4; column++)
        {
            gl.EnableVertexAttribArray(GlInstance.Attribute + column);
            gl.VertexAttribDivisor(GlInstance.Attribute + column, 1);
        }
    }

    public bool IsEmpty => meshes == 0;

    public void Bind() => gl.BindVertexArray(array);

    public bool HasRoomFor(Mesh mesh) => vertices + mesh.Vertices.Length <= vertexRoom && indices + mesh.Indices.Length <= indexRoom;

    public GlMesh Add(Mesh mesh, int number)
    {
        var stored = new GlMesh(this, number) { FirstVertex = vertices, FirstIndex = indices, Indices = mesh.Indices.Length };
        Write(mesh, stored);
        Bind();
        gl.BufferSubData<ushort>(BufferTargetARB.ElementArrayBuffer, indices * sizeof(ushort), mesh.Indices);
        vertices += mesh.Vertices.Length;
        indices += mesh.Indices.Length;
        meshes++;
        return stored;
    }

    /// <summary>Uploads the mesh's vertices, over its previous ones.</summary>
    public void Write(Mesh mesh, GlMesh stored)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BufferSubData<Vertex>(BufferTargetARB.ArrayBuffer, stored.FirstVertex * sizeof(Vertex), mesh.Vertices);
        stored.Version = mesh.Version;
    }

    public void Remove() => meshes--;

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(vertexBuffer);
        gl.DeleteBuffer(indexBuffer);
    }

    void Floats(uint attribute, int count, int offset)
    {
        gl.EnableVertexAttribArray(attribute);
        gl.VertexAttribPointer(attribute, count, VertexAttribPointerType.Float, false, (uint)sizeof(Vertex), (void*)offset);
    }
}
