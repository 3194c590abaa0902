namespace Velkora.Tests;

/// <summary>A test that draws.</summary>
public sealed class DrawingFactAttribute : FactAttribute
{
    /// <summary>Why no test can draw here, or null.</summary>
    public static string? SkipReason { get; } =
        OperatingSystem.IsMacOS() ? "A Mac lets only a program's first thread open the window to draw in, and tests run on others." : null;

    public DrawingFactAttribute() => Skip = SkipReason;
}

/// <summary>A test that draws, with a table of cases.</summary>
public sealed class DrawingTheoryAttribute : TheoryAttribute
{
    public DrawingTheoryAttribute() => Skip = DrawingFactAttribute.SkipReason;
}
