using Mewbay.Desktop;
using Xunit;

namespace Mewbay.Tests;

public class NoticeTests
{
    [Fact]
    public void The_title_says_one_thing_after_the_other_once_and_never_at_night()
    {
        List<string?> said = [];
        var notices = new TitleNotices(said.Add);
        var noon = new DateTime(2026, 3, 5, 12, 0, 0);
        foreach (var (minutes, text) in new[] { (3, "c"), (1, "a"), (1, "b"), (4, "d"), (11 * 60 + 30, "e") })
            notices.Schedule(noon.AddMinutes(minutes), text);
        void Until(DateTime from, DateTime to)
        {
            for (var now = from; now < to; now = now.AddSeconds(5))
                notices.Look(now);
        }
        Until(noon, noon.AddMinutes(1));
        Assert.Empty(said);
        Until(noon.AddMinutes(1), noon.AddHours(19.9));
        Assert.Equal(["a", "b", "c", "d"], said.Order());
        Until(noon.AddHours(20), noon.AddHours(21));
        Assert.Equal("e", said[^1]);
        notices.Schedule(noon.AddHours(22), "never");
        notices.CancelAll();
        Until(noon.AddHours(22), noon.AddHours(23));
        Assert.Equal((6, null), (said.Count, said[^1]));
    }
}
