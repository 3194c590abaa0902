namespace Velkora.Tests;

public sealed class TerminalTests
{
    [Fact]
    public void An_unexpected_failure_is_shown_once_with_its_cause()
    {
        var (terminal, written) = (Console.Error, new StringWriter());
        Console.SetError(written);
        try
        {
            var log = Terminal.Log();
            log.Warning("The cloud save can't be read", new FormatException());
            log.Exception(new TimeoutException());
        }
        finally { Console.SetError(terminal); }
        foreach (string cause in (string[])[nameof(FormatException), nameof(TimeoutException)])
            Assert.Equal(2, written.ToString().Split(cause).Length);
    }
}
