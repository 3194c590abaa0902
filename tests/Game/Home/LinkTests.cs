using Velkora.Services.Links;

namespace Velkora.Game.Tests.Home;

public sealed class LinkTests
{
    [Theory]
    [InlineData("https://example.org/a b?c=1", "https://example.org/a%20b?c=1")]
    [InlineData("http://example.org", null)]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("--help", null)]
    [InlineData("https://example.org/\n-x", null)]
    [InlineData("", null)]
    public void Only_web_pages_and_emails_are_opened(string link, string? opened) => Assert.Equal(opened, Link.Checked(link));

    [Fact]
    public void No_part_of_an_email_can_spill_into_another() => Assert.Equal(
        "mailto:help@example.org?subject=A%26cc%3Dx&body=1%0A%222%22", Link.Checked(Link.Mail("help@example.org", "A&cc=x", "1\n\"2\"")));
}
