using Silk.NET.OpenGL;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>A linked pair of vertex and fragment shaders.</summary>
sealed class GlProgram : IDisposable
{
    readonly GL gl;
    readonly uint program;

    public GlProgram(GL gl, string vertexSource, string fragmentSource)
    {
        this.gl = gl;
        program = gl.CreateProgram();
        uint vertex = Compile(ShaderType.VertexShader, vertexSource), fragment = Compile(ShaderType.FragmentShader, fragmentSource);
        gl.AttachShader(program, vertex);
        gl.AttachShader(program, fragment);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException(gl.GetProgramInfoLog(program));
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
    }

    public int Uniform(string name) => gl.GetUniformLocation(program, name);

    public void Use() => gl.UseProgram(program);

    public void Dispose() => gl.DeleteProgram(program);

    uint Compile(ShaderType type, string source)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, "#version 330 core\n" + source);
        gl.CompileShader(shader);
        return gl.GetShader(shader, ShaderParameterName.CompileStatus) != 0 ? shader
            : throw new InvalidOperationException(gl.GetShaderInfoLog(shader));
    }
}
