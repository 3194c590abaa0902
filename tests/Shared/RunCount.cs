namespace Velkora.Tests;

/// <summary>How much of a long random run to do.</summary>
static class RunCount
{
    public static int Of(string variable, int defaultCount) =>
        int.TryParse(Environment.GetEnvironmentVariable(variable), out int count) ? count : defaultCount;
}
