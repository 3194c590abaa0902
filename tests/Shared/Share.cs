namespace Velkora.Tests;

/// <summary>How much of a long random run to do.</summary>
static class Share
{
    public static int Of(string variable, int usually) =>
        int.TryParse(Environment.GetEnvironmentVariable(variable), out int count) ? count : usually;
}
